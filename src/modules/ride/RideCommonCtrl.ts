/*
 * Carries the traffic between one appearance system and the server. Requests go out through the
 * channel with the message ids of the system, and full records come back through keep, which
 * stores them in the model before open pages are told. The answers to single requests carry little
 * more than a code, so they mainly report errors and trigger follow-ups. A subclass supplies the
 * model, and setup subscribes before it asks for the first record.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { goldNotEnoughAlert } from "../common/costs";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { registerShowcase } from "../growthDialogs/showcases";
import { registerTipModel } from "../item/tipModels";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { registerWealth } from "../player/currencies";
import { appearanceBag } from "./appearanceBag";
import { enterMember } from "./members";
import type { AppearanceRecord } from "./messages";
import type { RideCommonModel } from "./RideCommonModel";
import type { AppearanceSystem } from "./systems";

const NO_INGOTS = 12012;

/** What one appearance system says to the server, and what it makes of the answers. */
export abstract class RideCommonCtrl extends BaseCtrl {
  constructor(
    readonly system: AppearanceSystem,
    /** Its data is asked for again when this function opens. */
    private readonly openingFuncID = system.rankFuncID,
  ) {
    super();
    enterMember(this);
    // The callbacks read this.model only when they are called, so registering them here does not
    // touch the model during construction.
    registerTipModel(system.itemSubType, (showId) => this.model.getItemTipInfo(showId));
    registerShowcase(system.activeType, (showId) => ({ exterior: showId, attrs: this.model.attrsOf(showId, 1) }));
    registerWealth(system.name, () => this.model.getShenjia());
  }

  abstract get model(): RideCommonModel;

  override setup(): void {
    const { messages } = this.system;
    // A first record and a later change have the same shape and share one handler, which replaces
    // the whole state.
    Channel.instance
      .subscribe(messages.info, this, this.keep)
      .subscribe(messages.changed, this, this.keep)
      .subscribe(messages.rankedUp, this, this.rankedUp)
      .subscribe(messages.refined, this, this.refined)
      .subscribe(messages.raised, this, this.raised)
      .subscribe(messages.shown, this, this.shown);
    appearanceBag.listen();
    FuncOpenCtrl.instance.registeFuncReq(this.openingFuncID, messages.askInfo);
    this.getRideInfo();
  }

  override redDotInit(): void {
    this.model.redDotInit();
  }

  getRideInfo(): void {
    Channel.instance.publish(this.system.messages.askInfo);
  }

  /** One star, or with one key as far as the material reaches. */
  rankRide(isOneKey: boolean): void {
    // Both switches travel as 1 or 0: automatic buying with a single star is sent as [1, 0].
    Channel.instance.publish(this.system.messages.rankUp, [this.model._bollZiDong ? 1 : 0, isOneKey ? 1 : 0]);
  }

  riseRideRefine(type: number, skinId: number): void {
    // The message wants the skin first, the reverse of the parameter order.
    Channel.instance.publish(this.system.messages.refine, [skinId, type]);
  }

  /** Activates a skin, or gives it one more star. */
  addRideSkin(skinId: number): void {
    // The answer brings only a code, so the skin is remembered here for popActivateAlert. A second
    // request before the answer replaces it.
    this.model._huanhuaActId = skinId;
    Channel.instance.publish(this.system.messages.raise, [skinId]);
  }

  changeSkin(skinId: number): void {
    Channel.instance.publish(this.system.messages.show, [skinId]);
  }

  protected keep(record: AppearanceRecord): void {
    // The model has to be filled first, because listeners of the event read from it.
    this.model.getRideInfoReply(record);
    GlobalData.dispatcher.event("MAGIC_WEAPON_UPDATE");
  }

  private rankedUp([code]: readonly [code: number]): void {
    // Missing ingots get their own prompt instead of the general error notice. Success does
    // nothing here, since the new rank arrives with a record through keep.
    if (code === NO_INGOTS) goldNotEnoughAlert();
    else if (code !== 0) noticeError(code);
  }

  private refined([code]: readonly [code: number]): void {
    if (code !== 0) noticeError(code);
  }

  private raised([code]: readonly [code: number]): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    this.model.popActivateAlert();
    GlobalData.dispatcher.event("WEAPONFZHUANHUA_UPDATA");
    this.model.huanhuaRedPoint();
  }

  private shown([code, worn]: readonly [code: number, worn: number]): void {
    if (code === 0) SystemNoticeManager.instance.addNotice("更换成功");
    else noticeError(code);
    // The worn skin is taken from the answer even after an error, so the server's word counts and
    // not the skin that was asked for.
    this.model.fazhenId = worn;
    GlobalData.dispatcher.event("WEAPONFZCHANGE_HUANHUA");
  }
}
