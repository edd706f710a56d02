/*
 * Draws a round function button of the main screen and keeps its icon, countdown, red dot, bubble
 * and passing message up to date. What differs between functions comes from entryRule, looked up
 * by function id; this class adds the drawing and the timers. Set funcId before the listeners are
 * added, because addListeners reads the rule once to choose its events and then draws the first
 * state.
 */
import { GlobalData } from "../../base/GlobalData";
import { Image } from "../../engine/ui/Image";
import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { DAY, msToDayHourMin, msToHHMMSS } from "../common/timeFormats";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { FIRST_PAY, setFlyTarget } from "./entries";
import { type CountdownKind, entryRule, type Flash } from "./entryRules";
import { LeftTopRPConfig } from "./LeftTopRPConfig";
import { ActivityIconItemUI } from "./ui/ActivityIconItemUI";

const NEWS_RP = "entryIsNewsRP";

const SECOND = 1000;
const FLASH_MS = 3000;
const ENDINGS: Readonly<Record<CountdownKind, string>> = { 0: "", 1: " 即将开始", 2: " 后结束" };
/** The bubble is made for four characters. */
const [BUBBLE, BUBBLE_TEXT, CHARACTER] = [200, 4, 20];

/** The round button of one function in a corner of the main screen. */
export class ActivityIconItem extends ActivityIconItemUI {
  private _funcId = 0;
  /** On the server's clock: the time goes on while the page sleeps. */
  private _endTime = 0;
  private _type: CountdownKind = 0;
  private offerImg: Image | null = null;

  get funcId(): number {
    return this._funcId;
  }

  set funcId(value: number) {
    this._funcId = value;
    this.name = `${value}`;
    this.updateView();
  }

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.flowTex.style, { fontSize: 16, color: "#f3ead2", valign: "middle", wordWrap: true });
  }

  updateView(): void {
    const row = ActionOpenCfg.instance.getCfgById(this._funcId);
    // A function without a table row keeps its former picture, name and countdown.
    if (!row) {
      console.error("功能id错误 ", this._funcId);
      return;
    }
    this.icon.skin = `left_top/${row.uiName}`;
    this.nameTxt.text = row.name;
    const end = FuncOpenModel.instance.getCloseType1CloseLevel3Time(this._funcId);
    const own = entryRule(this._funcId).countdown;
    // A countdown of the rule's own wins over the function's closing time. A closing time in the
    // past gives a negative rest, which countDown shows as no text.
    this.countDown(own?.left() ?? end - GlobalData.serverTime, own?.kind ?? 0);
  }

  /** Shows the time that is left; nothing when it is over. */
  countDown(ms: number, kind: CountdownKind): void {
    this._endTime = GlobalData.serverTime + ms;
    this._type = kind;
    // Clearing first keeps to one timer per button. The direct call at the end writes the text at
    // once, and empties it when ms is 0 or less.
    this.clearTimer(this, this.loopHandler);
    if (ms > 0) this.timerLoop(SECOND, this, this.loopHandler);
    this.loopHandler();
  }

  /**
   * Works the rest out from the stored end instead of counting ticks, so late or missed ticks put
   * themselves right. A tick that finds 58,970 ms left rounds to 59 s and shows 00:00:59.
   */
  loopHandler(): void {
    const left = this._endTime - GlobalData.serverTime;
    const { countdown, hasOffer } = entryRule(this._funcId);
    // The rule hears the rest before the check for the end, so it also learns that the time has
    // run out, by a value of 0 or less.
    countdown?.passed?.(left);
    if (left <= 0) {
      this.clearTimer(this, this.loopHandler);
      this.txtTime.text = "";
      this.showOffer(false);
      return;
    }
    // The ticks come a little late.
    const time = left > DAY ? msToDayHourMin(left, 1) : msToHHMMSS(Math.round(left / SECOND) * SECOND);
    this.txtTime.text = time + ENDINGS[this._type];
    if (hasOffer) this.showOffer(hasOffer());
  }

  /** The words of its offer hang below the button. */
  get hasOffer(): boolean {
    return this.offerImg?.visible ?? false;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this, "click", this, this.openEventHandler);
    this.addAutoListener(dispatcher, "ON_ACTIVITY_DAILYREWARD", this, this.updateRedDot);
    const { countdown, bubble, flash } = entryRule(this._funcId);
    for (const event of ["FUNC_OPEN_UPDATE", "SERVER_DAY_CHANGE", ...(countdown ? [countdown.event] : [])] as const) {
      this.addAutoListener(dispatcher, event, this, this.updateView);
    }
    for (const event of ["RESIZE_UI", "ACTION_PREVIEW_RESIZE_UI"] as const) {
      this.addAutoListener(dispatcher, event, this, this.setActionPreviewPos);
    }
    for (const event of bubble?.events ?? []) this.addAutoListener(dispatcher, event, this, () => this.updateBubble());
    if (bubble?.redPoints) {
      this.addAutoRegisteRedPoint(this.tipImg, bubble.redPoints);
      // It reaches over the next icon.
      this.zOrder = 1;
    }
    if (flash) this.addAutoListener(dispatcher, flash.event, this, () => this.showFlash(flash));
    // Events only tell of later changes, so the present state is drawn here once.
    this.updateView();
    this.updateRedDot();
    this.updateBubble();
    this.showPrizeEffect();
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.loopHandler);
    this.clearTimer(this, this.closeFlash);
  }

  /**
   * The picture is made at the first offer and afterwards only shown or hidden, so a button that
   * never has an offer never creates it.
   */
  private showOffer(isOn: boolean): void {
    if (isOn && !this.offerImg) {
      this.offerImg = new Image();
      this.offerImg.name = "imgInfo";
      this.offerImg.skin = "left_top/icon_zjm_mengxingwenzi.png";
      this.offerImg.size(104, 28);
      // Index 0 puts it beneath the button's other children.
      this.addChildAt(this.offerImg.pos(-10, 80), 0);
    }
    if (this.offerImg) this.offerImg.visible = isOn;
  }

  // ---- what is new

  private updateRedDot(): void {
    const isNews = entryRule(this._funcId).isNew?.() ?? false;
    // The property is shared by all these buttons, so one with nothing new does not set it to
    // false, which would put out the dots of the others. It registers its configured red points
    // instead.
    if (isNews) RedPointCtrl.instance.setRPProperty(NEWS_RP, true);
    this.addAutoRegisteRedPoint(this.dotImg, isNews ? [NEWS_RP] : LeftTopRPConfig.getRps(this._funcId));
  }

  /** Activities shine until the player has looked at them. */
  private showPrizeEffect(): void {
    if (this._funcId === FIRST_PAY) this.addChildAt(this.addEffect("ring", "roleWuxie").pos(-8, -17), 2);
    // Only a stored false stops the shine; a function with no entry yet counts as not looked at.
    const shines = ActionOpenCfg.instance.isActivity(this._funcId) && GlobalData.effState.get(this._funcId) !== false;
    if (shines) this.addChildAt(this.addEffect("shine", "activityEnter").pos(-9, -9), 1);
    else this.removeEffect("shine");
  }

  private openEventHandler(): void {
    // The mark has to be set first, because showPrizeEffect reads it to decide whether the shine
    // goes.
    GlobalData.effState.set(this._funcId, false);
    this.showPrizeEffect();
    // A function that belongs to a tab bar opens there; any other opens as a window by its id.
    if (BottomTabConfig.instance.getTabInfoByEnterId(this._funcId)) {
      BottomTabCtrl.instance.openTabByFunc(this._funcId, true);
    } else WindowManager.instance.openByActionId(this._funcId);
  }

  // ---- bubbles

  private updateBubble(): void {
    const { text } = entryRule(this._funcId).bubble ?? {};
    // A bubble without words of its own is left alone here; its red points, if it has them, are
    // registered in addListeners.
    if (!text) return;
    const words = text();
    this.tipImg.visible = words !== null;
    this.zOrder = words === null ? 0 : 1;
    // Null means there is nothing to say: the bubble is already hidden and the button back at its
    // normal depth.
    if (words === null) return;
    this.txtTip.text = words;
    // Eight characters give 200 + (8 - 4) * 20 = 280. Three would give 180 and are held at 200,
    // the width of the picture's four.
    this.tipImg.width = Math.max(BUBBLE, BUBBLE + (words.length - BUBBLE_TEXT) * CHARACTER);
  }

  private showFlash({ html }: Flash): void {
    this.clearTimer(this, this.closeFlash);
    const words = html();
    if (words === null) return;
    this.flowTex.innerHTML = words;
    this.flowImg.visible = true;
    this.zOrder = 1;
    // A message that follows within this time gets its full three seconds, because the older
    // closing timer was dropped above.
    this.timerOnce(FLASH_MS, this, this.closeFlash);
  }

  private closeFlash(): void {
    this.flowImg.visible = false;
    this.zOrder = 0;
  }

  private setActionPreviewPos(): void {
    setFlyTarget(this, [this._funcId]);
  }
}
