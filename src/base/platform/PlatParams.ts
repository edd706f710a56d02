import { Platform } from "../../engine/platform/Platform";
import type { pay } from "../../modules/recharge/pay";
import type { checkNeedPush, requestSubscribeMessage } from "../../modules/rename/pushConsent";
import { deviceStorage } from "../deviceStorage";
import { type GameUserInfo, ReportManager } from "../report/ReportManager";
import { miniGameHost } from "./MiniGameHost";
import { pageGlobals, tellHost } from "./pageGlobals";
import type { RoleReport } from "./sdk/records";
import type { LoginData, superSdk } from "./sdk/superSdk";

const QQ_OPERATOR = 69575;

/** What the login screen hands to the game, but for the server. */
export interface AccountParams {
  readonly userId: string;
  readonly userIdPay: string;
  readonly osdk_user_id: string;
  readonly cdn: string;
  readonly newregister: number;
  readonly gsdk: string;
  readonly package: number | string;
  readonly loginInfo: LoginData;
}

interface DebugConfig {
  readonly statShow?: boolean;
  /** 1 halts the file system once its version table is read, 2 the preload before it completes. */
  readonly pauseType?: number;
  readonly deviceLevel?: number;
  readonly loaderNumber?: number;
}

/** What reports say of the player; the role's owners fill it in. */
export interface RoleFacts {
  /** For steps and events. */
  steps(): GameUserInfo;
  /** For the host; null before the role is known. */
  role(): RoleReport | null;
  readonly actorId: number;
}

const nobody: RoleFacts = { steps: () => ({}), role: () => null, actorId: 0 };

/** The launch's parameters and the road from the game to its host. */
export class PlatParams {
  static userId = "";
  /** Sent with every order. */
  static userIdPay = "";
  static osdk_user_id = "";
  static cdn = "";
  static package = 0;
  /** 1 when the account has registered in this login. */
  static newRegister = 0;
  static gsdk = "";
  static logininfo: LoginData = {};
  static op_id = 0;
  static clientIP = "";
  static channel_id = 0;
  static country = "";
  static showGM = false;
  static debugConfig: DebugConfig = {};
  /** The login takes its proof from these texts instead of the SDK's. */
  static useToken = false;
  static token0 = "";
  static token2 = "";
  static token3 = "";
  static facts: RoleFacts = nobody;
  /** Hosts with friends to invite. */
  static onAutoShare: ((title: string, query: string, pictureUrl: string, pictureId: string) => void) | null = null;

  /** Needs the game's features, as the next two do; it is there when the game is loaded. */
  static pay: typeof pay;
  static requestSubscribeMessage: typeof requestSubscribeMessage;
  static checkNeedPush: typeof checkNeedPush;

  static get sdk(): superSdk | undefined {
    return pageGlobals.sdk;
  }

  /** The kind of the host's web page; 0 without one. */
  static get webKind(): number {
    return PlatParams.sdk?._h5 ?? 0;
  }

  static init(params: AccountParams, debugConfig: DebugConfig = {}): void {
    const { loginInfo } = params;
    PlatParams.userId = params.userId;
    PlatParams.userIdPay = params.userIdPay;
    PlatParams.osdk_user_id = params.osdk_user_id;
    PlatParams.cdn = params.cdn;
    PlatParams.package = Number.parseInt(`${params.package}`, 10) || 0;
    PlatParams.newRegister = params.newregister;
    PlatParams.gsdk = params.gsdk;
    PlatParams.logininfo = loginInfo;
    const ticket = loginInfo.sdkinfo;
    if (ticket) {
      if (ticket.extend) PlatParams.op_id = Number.parseInt(`${ticket.extend}`, 10) || 0;
      PlatParams.clientIP = `${ticket.ip ?? ""}`;
      PlatParams.channel_id = Number.parseInt(`${ticket.channel_id}`, 10) || 0;
      PlatParams.country = `${ticket.country ?? ""}`;
    }
    if (Platform.isQQ) PlatParams.op_id = QQ_OPERATOR;
    if (Platform.isWeChat) {
      PlatParams.onAutoShare = (...share) => PlatParams.sdk?.onAutoShare(...share);
    }
    PlatParams.debugConfig = debugConfig;
  }

  static submitFunctin(): RoleReport | null {
    return PlatParams.facts.role();
  }

  /** Reports how far the launch or the game is. */
  static recordStep(step: number, extra = ""): void {
    ReportManager.report(step, undefined, PlatParams.facts.steps(), extra);
    tellHost("record_step", step, PlatParams.facts.actorId);
  }

  /** An event for the host's analytics. */
  static shushuEnent(type: string, extra: object = {}): void {
    if (!Platform.isWeChat) return;
    PlatParams.sdk?.shushuEvent(type, { ...PlatParams.facts.steps(), event_id: type, ...extra });
  }

  static adEvent(name: string): void {
    PlatParams.shushuEnent(name);
  }

  static playerRegister(): void {
    PlatParams.reportRole("adRegister");
  }

  static playerLogin(): void {
    PlatParams.reportRole("adLogin");
  }

  static playerCreate(): void {
    PlatParams.reportRole("adCreateRole");
  }

  static playerLevelUp(): void {
    PlatParams.reportRole("adUpgradeRole");
  }

  static playerEnter(): void {
    PlatParams.reportRole("adEnter");
  }

  /** Starts the host's real-name check; status 0 means that the player has passed it. */
  static playerRealName(answered: (status: number, data: unknown) => void): void {
    PlatParams.sdk?.realName(answered);
  }

  static playerFollow(answered: (status: number, data: unknown) => void): void {
    PlatParams.sdk?.follow(answered);
  }

  /** Puts the game on the device's desktop, where the host can do that. */
  static addWindow(done: () => void): void {
    miniGameHost.addToDesktop?.().then(done, (error) => console.log("not on the desktop:", error));
  }

  /** The host's page where the player allows messages. */
  static openSetting(): void {
    miniGameHost.openSetting?.();
  }

  /** 1: the host may send messages of that template; 2: the player has switched all of them off. */
  static async getPushState(templateId: string): Promise<number> {
    return (await miniGameHost.getPushState?.(templateId)) ?? 0;
  }

  static getLanguage(): string {
    return "zh";
  }

  static getOpenId(): string {
    return PlatParams.osdk_user_id;
  }

  /** "" where the host doesn't tell. */
  static getUserInfoField(field: "nickName" | "gender"): string {
    return miniGameHost.user?.[field] ?? "";
  }

  /** A random name of this device, kept in its storage. */
  static getDeviceIdStr(): string {
    const key = "deviceId";
    const known = PlatParams.sdk?.getDeviceId() || deviceStorage.get(key);
    if (known) return known;
    const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
      byte.toString(16).padStart(2, "0"),
    ).join("");
    deviceStorage.set(key, made);
    return made;
  }

  private static reportRole(how: "adRegister" | "adLogin" | "adCreateRole" | "adUpgradeRole" | "adEnter"): void {
    const report = PlatParams.submitFunctin();
    if (report) PlatParams.sdk?.[how](report);
  }
}
