import { Platform } from "../../engine/platform/Platform";
import { AppConfig } from "./AppConfig";
import { DeviceInfoManager } from "./DeviceInfoManager";
import { miniGameHost } from "./MiniGameHost";
import { PlatParams } from "./PlatParams";

const SECOND_EDITION = 1;

/** Questions of views about the host and the edition of the game. */
export class SDKManager {
  /** The survey mini-program; a setting of the deployment. */
  static askAppID = "";
  /** Who answers, as the survey wants it: server group and role. */
  static player: () => string = () => "";
  /** The survey has been filled in; set by the feature that rewards it. */
  static onAsked: () => void = () => {};

  static isJichuan(): boolean {
    if (DeviceInfoManager.isOnMinigame() || Platform.isApp) return PlatParams.sdk?._type === SECOND_EDITION;
    return AppConfig.channel === "jichuan";
  }

  static getGameName(): string {
    return SDKManager.isJichuan() ? "霁川游侠" : "穹岚秘卷";
  }

  static openAsk(questionnaire: string, checkCode: string): void {
    const query = `sid=${questionnaire}&hash=${checkCode}&navigateBackMiniProgram=true&openid=${SDKManager.player()}`;
    miniGameHost
      .openMiniProgram?.({ appId: SDKManager.askAppID, path: `pages/survey/index?${query}` })
      .catch((error) => console.warn("the survey can't be opened:", error));
  }

  /** The player is back from another mini-program. */
  static callBack(appId: string, _data?: unknown): void {
    if (SDKManager.askAppID && appId === SDKManager.askAppID) SDKManager.onAsked();
  }

  static navigateToSideBar(): void {
    if (!Platform.isDouyin) return;
    miniGameHost
      .openScene?.("sidebar")
      .then(() => console.log("navigateToSideBar"))
      .catch((error) => console.log("navigateToSideBar", error));
  }

  static isTTIOS(): boolean {
    return DeviceInfoManager.isTTIOS;
  }
}
