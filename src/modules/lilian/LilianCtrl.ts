/*
 * Carries the messages of the trials between the server and `LilianModel`. Replies are stored in
 * the model, which mostly fires the events itself, and the panels redraw from there; requests go
 * out through the small methods that the views call. It also switches merged fights off when the
 * server reports them on while the halo's flag is off. `setup` subscribes before it asks for
 * anything, so that an answer finds its handler.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { checkCopyTimesRP } from "../dungeon/copyTimes";
import { guanghuanFacts } from "../guanghuan/facts";
import { noticeError } from "../notice/noticeError";
import { LilianModel } from "./LilianModel";
import * as messages from "./messages";

export class LilianCtrl extends BaseCtrl {
  static get instance(): LilianCtrl {
    return BaseCtrl.single(LilianCtrl);
  }

  /** Scene types whose merged fights have been switched off because the halo was over. */
  private readonly _mergeTempTypeList = new Set<number>();

  override setup(): void {
    // Forgets which scene types were switched off, so each may be switched off once more after a
    // new setup.
    this._mergeTempTypeList.clear();
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", null, checkCopyTimesRP);
    Channel.instance
      .subscribe(messages.mergeFightSet, this, this.ReqSetCopyMergeFightReply)
      .subscribe(messages.mergeFight, this, this.UpdateCopyMergeFight)
      .subscribe(messages.trialGoesOn, this, (state) => LilianModel.instance.trialWent(state))
      .subscribe(messages.partnerTrial, this, this.updatePartnerBossTrait)
      .subscribe(messages.skyEye, this, this.updateSkyEyeBossTrait)
      .subscribe(messages.firstKills, this, this.getBossInfo);
    // The partner red dot depends on the player's fight as well as on the server's data, so a
    // change of either must check it again.
    GlobalData.dispatcher.on("PLAYER_UPDATE_FIGHT", this, () => LilianModel.instance.checkRedDotHuban());
    this.getPartnerCopyInfo();
    this.getSkyEyeCopyInfo();
  }

  override redDotInit(): void {
    LilianModel.instance.redDotInit();
  }

  getPartnerCopyInfo(): void {
    Channel.instance.publish(messages.askPartnerTrial);
  }

  /** The server tells it by itself. */
  getSkyEyeCopyInfo(): void {}

  startGetPartnerBigAward(level: number): void {
    Channel.instance.publish(messages.claimPartnerAward, [level, 1]);
  }

  ReqCopyMergeFight(sceneType: number): void {
    Channel.instance.publish(messages.askMergeFight, [sceneType]);
  }

  ReqSetCopyMergeFight(sceneType: number, isMerge: boolean): void {
    Channel.instance.publish(messages.setMergeFight, [sceneType, isMerge]);
  }

  private updatePartnerBossTrait([state]: Replied<typeof messages.partnerTrial>): void {
    LilianModel.instance.getCopyPartnerReply(state);
  }

  private updateSkyEyeBossTrait([state]: Replied<typeof messages.skyEye>): void {
    LilianModel.instance.getSkyEyeReply(state);
  }

  private getBossInfo(records: Replied<typeof messages.firstKills>): void {
    LilianModel.instance.bossinfo = records;
    // `bossinfo` is a plain field that fires nothing, so the event is sent here. It is the one
    // `getSkyEyeReply` uses, and one listener redraws for both.
    GlobalData.dispatcher.event("GET_COPY_SKYEYE");
  }

  private ReqSetCopyMergeFightReply([code, ...state]: Replied<typeof messages.mergeFightSet>): void {
    // The state is taken over whatever the code says, so the check box is redrawn from the
    // server's answer even when a notice follows.
    LilianModel.instance.UpdaeCopyMergeStats(...state);
    noticeError(code);
  }

  private UpdateCopyMergeFight([sceneType, isMerged]: Replied<typeof messages.mergeFight>): void {
    LilianModel.instance.UpdaeCopyMergeStats(sceneType, isMerged);
    // Acts only on a merge that is on without the halo, and once per scene type. Without the set,
    // a server that kept reporting "on" would be sent the request again with each report.
    if (!isMerged || guanghuanFacts.flag() || this._mergeTempTypeList.has(sceneType)) return;
    // Noted before the request goes out, so a further report arriving meanwhile doesn't send a
    // second one.
    this._mergeTempTypeList.add(sceneType);
    this.ReqSetCopyMergeFight(sceneType, false);
  }
}
