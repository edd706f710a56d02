/*
 * Keeps the feedback entries and derives the red dot from them. Whole lists and single entries
 * both end in update, which stores them, raises the event and sets the dot. The model and the
 * controller import each other, which works because each uses the other only inside methods.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FeedBackCtrl } from "./FeedBackCtrl";
import { ANSWERED, type Feedback } from "./messages";

const FEEDBACK = 224;
const LENGTHS = 44001;
const DESCRIPTION = 44003;
const WORDS = "我们会尽快答复您提交的问题,感谢您的反馈与支持!<br/>客服工作时间:周一至周日8:00-23:00";

/** What the player has written to the game's service, and its answers. */
export class FeedBackModel {
  static get instance(): FeedBackModel {
    return ModulesUtil.getInstance(FeedBackModel);
  }

  readonly minInputChar: number;
  readonly maxInputChar: number;
  /** HTML */
  readonly desStr: string;
  /** So often a player may write on one day. */
  readonly cishu = 10;
  private _listDate: readonly Feedback[] = [];

  constructor() {
    // Without the parameter both values are undefined and the limits become 5 and 50; a configured
    // 0 falls back as well.
    const [least, most] = BlendCfg.instance.getIntParam(LENGTHS) ?? [];
    this.minInputChar = least || 5;
    this.maxInputChar = most || 50;
    this.desStr = BlendCfg.instance.getStringParam(DESCRIPTION)?.[0] || WORDS;
  }

  get listDate(): readonly Feedback[] {
    return this._listDate;
  }

  getInfo([entries]: readonly [readonly Feedback[]]): void {
    this.update(entries);
  }

  /** An entry that is known comes again when it has been answered. */
  updateInfo([entry]: readonly [Feedback]): void {
    // The old version is dropped and the new one goes to the end: with A, B, C, an answer to A
    // gives B, C, A.
    this.update([...this._listDate.filter(([uuid]) => uuid !== entry[0]), entry]);
  }

  /**
   * Only tells the server. The states here stay ANSWERED, and the dot lit, until the entries come
   * again.
   */
  ChangeFeedbackState(): void {
    if (this._listDate.length === 0) return;
    const unseen = this._listDate.filter(([, , , , state]) => state === ANSWERED);
    FeedBackCtrl.instance.ChangeFeedbackState(unseen.map(([uuid]) => uuid));
  }

  getgRadeRP(): boolean {
    return this._listDate.some(([, , , , state]) => state === ANSWERED);
  }

  setRP(): void {
    // Both are needed: an answer doesn't light the dot while the function is closed.
    const isLit = FuncOpenModel.instance.getFuncIsOpen(FEEDBACK) && this.getgRadeRP();
    RedPointCtrl.instance.setRPProperty("feedBackRP", isLit);
  }

  private update(entries: readonly Feedback[]): void {
    // Stored before the event, so that listeners read the new list.
    this._listDate = entries;
    GlobalData.dispatcher.event("FEED_BACK_UPDATE");
    this.setRP();
  }
}
