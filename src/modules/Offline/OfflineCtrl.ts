/*
 * Asks for the offline earnings at setup, stores the reply in OfflineModel and opens the dialog if
 * the absence was long enough and the last showing is long enough ago. The time of showing is kept
 * in the device's storage, so the pause outlasts a restart.
 */
import { deviceStorage } from "../../base/deviceStorage";
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { askOfflineEarnings, offlineEarnings } from "./messages";
import { type OfflineEarnings, OfflineModel } from "./OfflineModel";

const EARNINGS = 96;
/** [the most minutes that are paid, the fewest that are told] */
const RULE = 15101;
const SHOWN = "outfit_profit";
const PAUSE_MS = 1_800_000;

export class OfflineCtrl extends BaseCtrl {
  static get instance(): OfflineCtrl {
    return BaseCtrl.single(OfflineCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(offlineEarnings, this, this.getOutlineInfoReply);
    // Sent after subscribing, so the reply finds its listener.
    Channel.instance.publish(askOfflineEarnings);
  }

  getOutlineInfoReply(earnings: OfflineEarnings): void {
    OfflineModel.instance.getOutlineInfoReply(earnings);
    const [, least = 0] = BlendCfg.instance.getIntParam(RULE) ?? [];
    // The limit itself stays silent: with a least of 10, 10 minutes show nothing and 11 open the
    // dialog.
    if (SceneUtil.isMiniGameScene || earnings[2] <= least || !this.checkNeedShow()) return;
    WindowManager.instance.openDialog(EARNINGS);
    this.setPush();
  }

  /** Who has just been told isn't told again. */
  checkNeedShow(): boolean {
    const shownAt = Number(deviceStorage.get(SHOWN));
    // A missing or unreadable mark becomes 0 or NaN; !(shownAt > 0) holds for both, whereas
    // shownAt <= 0 would miss NaN.
    return !(shownAt > 0) || GlobalData.serverTime - shownAt > PAUSE_MS;
  }

  setPush(): void {
    deviceStorage.set(SHOWN, `${GlobalData.serverTime}`);
  }
}
