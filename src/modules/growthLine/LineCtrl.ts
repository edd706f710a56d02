/*
 * Carries one growth line's requests to the server and turns the replies into model changes and
 * events. Full records arrive through takeInfo and replace what the model holds; the raise replies
 * bring only a code, where 0 means success, and lead to an effect, an event or an error notice.
 * Requests for a look or a soul first store its id in the model, because the reply to them names
 * none. Lines that were set up are kept in one shared set, so that an item can be traced to the
 * line it belongs to.
 */
import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { registerTipModel } from "../item/tipModels";
import { codeDispose, noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { LineModel } from "./LineModel";
import type { LineMessages } from "./messages";
import { LEVEL_ROSE } from "./successPictures";

type Code = readonly [code: number];

/** The items that activate looks, of all lines. */
const LOOK_ITEMS = 17;

/** Speaks with the server about one growth line. */
export abstract class LineCtrl extends BaseCtrl {
  /**
   * Shared by all subclasses; a line joins it in setup.
   */
  private static readonly all = new Set<LineCtrl>();

  abstract get model(): LineModel;

  private get messages(): LineMessages {
    return this.model.line.messages;
  }

  override setup(): void {
    const { messages } = this;
    const channel = Channel.instance;
    channel.subscribe(messages.info, this, this.takeInfo);
    channel.subscribe(messages.changed, this, this.takeInfo);
    channel.subscribe(messages.fed, this, this.levelRose);
    channel.subscribe(messages.skillRaised, this, this.skillRaised);
    channel.subscribe(messages.lookRaised, this, this.lookRaised);
    channel.subscribe(messages.lookShown, this, this.lookShown);
    channel.subscribe(messages.soulRaised, this, this.soulRaised);
    for (const cause of ["BAG_UPDATE", "BAG_DATA_GOT", "PLAYER_UPDATE_LEVEL"] as const) {
      GlobalData.dispatcher.on(cause, this, this.lookAgain);
    }
    LineCtrl.all.add(this);
    // The callback searches the shared set when a tip is asked for, so it answers alike whichever
    // line registered it and also finds lines set up later. An item of no line gives null.
    registerTipModel(LOOK_ITEMS, (showId, itemId) => LineCtrl.ownerOf(itemId)?.tipOf(showId) ?? null);
    FuncOpenCtrl.instance.registeFuncReq(this.model.line.levels.funcId, messages.askInfo);
    // Asked last, when the listeners for the answer are already in place.
    channel.publish(messages.askInfo);
  }

  override redDotInit(): void {
    const { levels, looks, souls } = this.model.line;
    for (const { funcId, redPoints } of [levels, looks, souls]) {
      RedPointCtrl.instance.registerFuncIDPropertys(funcId, redPoints);
    }
  }

  private static ownerOf(itemId: number): LineModel | undefined {
    return [...LineCtrl.all].map(({ model }) => model).find(({ cfg }) => cfg.haveItem(itemId));
  }

  /** One step up for the cost of the level. */
  feedShenbing(): void {
    Channel.instance.publish(this.messages.feed);
  }

  /** Activates a look or gives it one more star. */
  magicLev(showId: number): void {
    // Kept for lookRaised, whose reply holds a code but no look id.
    this.model._huanhuaActId = showId;
    Channel.instance.publish(this.messages.raiseLook, [showId]);
  }

  changeMagic(showId: number): void {
    Channel.instance.publish(this.messages.showLook, [showId]);
  }

  refineLev(kind: number): void {
    // The soul panel reads this later to place its spark at the soul that was raised.
    this.model.refineType = kind;
    Channel.instance.publish(this.messages.raiseSoul, [kind]);
  }

  /**
   * Puts the check off rather than running it inside the event, as it may walk through the looks
   * of three qualities.
   */
  private lookAgain(): void {
    timer.callLater(this, this.checkRedPoints);
  }

  private checkRedPoints(): void {
    this.model.checkRedPoints();
  }

  private takeInfo(record: Replied<LineMessages["info"]>): void {
    this.model.saveData(record);
  }

  /**
   * A line may leave an event undefined, and then nobody is told.
   */
  private tell(event: GameEvent | undefined): void {
    if (event) GlobalData.dispatcher.event(event);
  }

  private levelRose([code]: Code): void {
    if (code === 0) SuccessEffectCtrl.instance.play(LEVEL_ROSE);
    noticeError(code);
  }

  private skillRaised([code]: Code): void {
    noticeError(code);
    if (code === 0) this.tell(this.model.line.events.skillRaised);
  }

  private lookRaised([code]: Code): void {
    if (code === 0) {
      // The alert opens only if the model already counts exactly one star, so the new record has
      // to be in before this reply.
      this.model.popActivateAlert();
      this.tell(this.model.line.events.lookRaised);
    }
    noticeError(code);
  }

  /** The server says what is really worn, whether it has changed or not. */
  private lookShown([code, shown]: Replied<LineMessages["lookShown"]>): void {
    codeDispose(code, "更换成功");
    // This is an appearance id, not the look id that changeMagic sends: isShown compares it with
    // appearanceOf(showId).
    this.model.setHuanhuaId(shown);
    this.tell(this.model.line.events.lookShown);
  }

  private soulRaised([code]: Code): void {
    noticeError(code);
    if (code === 0) this.tell(this.model.line.events.soulRaised);
  }
}
