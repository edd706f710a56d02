/*
 * Passes requests to the server's channel and its answers on to the client. The collections
 * message is the one that fills CollectionModel; the other replies start effects, notices or
 * windows. The constructor hooks the module into tips, wealth, showcases and item finds, setup
 * subscribes and asks for the first data, and redDotInit ties red points to function ids. Panels
 * call the request methods and learn of new data through events.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { formatItemData } from "../common/items";
import { FunctionEffectCfg } from "../config/FunctionEffectCfg";
import { WindowManager } from "../core/WindowManager";
import { FunctionEffectCtrl } from "../functionEffect/FunctionEffectCtrl";
import { registerShowcase, showNewAppearance } from "../growthDialogs/showcases";
import { registerTipModel } from "../item/tipModels";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { registerWealth } from "../player/currencies";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CollectionModel } from "./CollectionModel";
import { APPRAISAL, kinds } from "./kinds";
import * as messages from "./messages";

const ITEM_SUB_TYPE = 88;
/** How dialogs call it that celebrate a new collectible. */
const SHOWCASE = 14;
const GAINS = 212;

/** Collectibles and their appraisal: what is asked of the server, and what is made of its answers. */
export class collectionCtrl extends BaseCtrl {
  static get instance(): collectionCtrl {
    return BaseCtrl.single(collectionCtrl);
  }

  constructor() {
    super();
    // These callbacks fetch the model when they are called, so they also work with an instance
    // made later.
    registerTipModel(ITEM_SUB_TYPE, (showId) => CollectionModel.instance.getItemTipInfo(showId));
    registerWealth("藏品", () => CollectionModel.instance.getShenjia());
    registerShowcase(SHOWCASE, (id) => ({
      exterior: id,
      attrs: CollectionModel.instance.getActiveAtttBySKinId(id),
    }));
    // One field, not a list of listeners: setting it elsewhere would cut off self-activation.
    DropNoticeManager.instance.autoActive = (item) => CollectionModel.instance.autoActive(item);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.collections, this, this.updateCollectionData)
      .subscribe(messages.collectionRaised, this, this.getRiseCollectionLevel)
      .subscribe(messages.appraisalSpedUp, this, this.getCollectionIdentifySpeedUp)
      .subscribe(messages.appraisalLevelRaised, this, this.CollectionIdentifyLevelReply)
      .subscribe(messages.functionEffectClaimed, this, this.getFunctionEffectAward);
    GlobalData.dispatcher.on("BAG_UPDATE", this, this.bagChanged);
    // Asked last, once the handlers are in place, so the answer can't arrive unheard.
    this.getCollectionData();
  }

  override redDotInit(): void {
    const points = RedPointCtrl.instance;
    for (const { funcId, redPoint } of kinds) points.registerFuncIDPropertys(funcId, [redPoint]);
    // The names must equal those that checkRP lights, or the appraisal entry stays dark.
    points.registerFuncIDPropertys(APPRAISAL, ["collectionRP", "collectionAddRP", "collectionLvUpRP"]);
  }

  // ---- what is asked

  getCollectionData(): void {
    Channel.instance.publish(messages.askCollections);
  }

  /** Activates a collectible, or gives it one more star. */
  RiseCollectionLevel(showId: number): void {
    // One message for both cases; getRiseCollectionLevel tells them apart by the star in the
    // model.
    Channel.instance.publish(messages.raiseCollection, [showId]);
  }

  AddCollection(itemId: number): void {
    Channel.instance.publish(messages.addToAppraise, [itemId]);
  }

  /** Takes what was found in the item of a place. */
  CollectionIdentifyAward(slot: number): void {
    Channel.instance.publish(messages.claimAppraisal, [slot]);
  }

  /** Pays to have the item of a place sooner. */
  CollectionIdentify(slot: number): void {
    Channel.instance.publish(messages.speedUpAppraisal, [slot]);
  }

  CollectionIdentifyLevel(): void {
    Channel.instance.publish(messages.raiseAppraisalLevel);
  }

  FunctionEffectAward(effect: readonly [funcId: number, showId: number]): void {
    Channel.instance.publish(messages.claimFunctionEffect, effect);
  }

  // ---- what comes back

  private bagChanged(): void {
    // Costs and items to appraise are counted among what the player holds, so the lights can
    // change without a new collections message.
    CollectionModel.instance.checkRP();
  }

  private updateCollectionData(data: messages.CollectionData): void {
    CollectionModel.instance.dataInit(data);
  }

  private getRiseCollectionLevel([code, showId]: Replied<typeof messages.collectionRaised>): void {
    if (code !== 0) return;
    const model = CollectionModel.instance;
    model.levelUp();
    // Looks at the star that the model holds now, so the collections message must have come before
    // this reply. Star 1 means just activated and opens the showcase; going from 1 to 2 leaves it
    // at the event.
    if (model.getSkinInfoById(showId)?.[1] === 1) showNewAppearance(showId, SHOWCASE);
  }

  private getCollectionIdentifySpeedUp([code]: readonly [code: number]): void {
    if (code === 0) SystemNoticeManager.instance.addNotice("加速成功");
  }

  private CollectionIdentifyLevelReply([code]: readonly [code: number]): void {
    // The reply carries no level; the new one reaches the model with the next collections message.
    noticeError(code);
  }

  private getFunctionEffectAward([code, funcId, showId]: Replied<typeof messages.functionEffectClaimed>): void {
    noticeError(code);
    // A refused claim ends here, with neither refreshed progress nor a gains window.
    if (code !== 0) return;
    FunctionEffectCtrl.instance.UpdateFunctionEffectDataByFuncId(funcId);
    const awards = FunctionEffectCfg.instance.getFunction(funcId, showId)?.awards ?? [];
    if (awards.length > 0) WindowManager.instance.open(GAINS, [formatItemData(awards)]);
  }
}
