/*
 * Carries the player's settings, name and class between the server and RenameModel. The handlers
 * pass what has changed on to the model, whose events wake the views. Requests return nothing, so
 * a caller learns the outcome through those events or a notice.
 */
import { AppConfig } from "../../base/platform/AppConfig";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { SoundCtrl } from "../sound/SoundCtrl";
import * as messages from "./messages";
import { RenameModel } from "./RenameModel";
import { NEWS, Setting } from "./settings";

/**
 * An id for the red dots, unlike the window id 1302 that the dialogs hold under the same name.
 */
const SETTINGS = 901757;

/** The player's settings on the server. */
export class RenameCtrl extends BaseCtrl {
  static get instance(): RenameCtrl {
    return BaseCtrl.single(RenameCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.settings, this, this.settingsChanged)
      .subscribe(messages.settingStored, this, this.settingStored)
      .subscribe(messages.renamed, this, this.renamed)
      .subscribe(messages.nameChanged, this, this.nameChanged)
      .subscribe(messages.occupationChanged, this, this.occupationChanged);
    // Comes after the subscriptions, so that the answer finds its handler.
    this.getSettingReq();
  }

  /** The way to the announcements and to the answers of the service. */
  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDPropertys(SETTINGS, NEWS);
  }

  getSettingReq(): void {
    Channel.instance.publish(messages.askSettings);
  }

  /** Views show the new value when the list comes back. */
  getSettingSetReq(id: number, value: number): void {
    Channel.instance.publish(messages.storeSetting, [id, value]);
  }

  rename(name: string): void {
    Channel.instance.publish(messages.rename, [name]);
  }

  getPushTemplateId(id: number): string {
    // An id without a template gives an empty string.
    return AppConfig.hostIds.pushTemplates[id] ?? "";
  }

  private settingsChanged(body: Parameters<RenameModel["getSettingsRes"]>[0]): void {
    const model = RenameModel.instance;
    // The model must take the list first, for the volumes are read back from it; one that was
    // never stored counts as 0.
    model.getSettingsRes(body);
    SoundCtrl.instance.setVolumes(model.getSettingInfoByID(Setting.music), model.getSettingInfoByID(Setting.effects));
  }

  private settingStored(body: readonly [code: number]): void {
    RenameModel.instance.getSettingsSetRes(body);
  }

  private renamed([code]: readonly [code: number]): void {
    if (code === 0) SystemNoticeManager.instance.addNotice("改名成功");
    else noticeError(code);
  }

  private nameChanged(body: readonly [actorId: number, name: string]): void {
    const [actorId, name] = body;
    // Sets the player's own name before the model sends its event, so listeners already find the
    // new one. Other players' names reach the model alone.
    if (actorId === PlayerModel.instance.actorId) PlayerModel.instance.roleName = name;
    RenameModel.instance.updateNameReply = body;
  }

  private occupationChanged(body: readonly [actorId: number, occupation: number]): void {
    RenameModel.instance.updateOccReply = body;
  }
}
