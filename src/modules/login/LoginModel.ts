/*
 * Keeps the chosen server and derives from it what the login and the configuration need. Choosing
 * a server stores it, makes the configuration drop its switches and then tells listeners, in that
 * order, so handlers already find the new server. The launcher reads the server and the client
 * details from here, and writes back the server numbers confirmed by the login.
 */
import { configStore } from "../../base/config/ConfigStore";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import type { Value } from "../../net/codec";

/** The server that the player has chosen, as the login screen hands it over. */
export interface SelectedServer {
  readonly server_id: number;
  readonly server_num: number;
  readonly server_name: string;
  readonly channel_num: number;
  readonly login_host: string;
  readonly login_port: number;
  /** Seconds. */
  readonly open_time: number;
  /**
   * Not readonly, since the launcher may overwrite the sign and the tick with its own tokens just
   * before logging in.
   */
  sign: string;
  tick: number | string;
}

const EVENING = 19;

/** Where and as whom the player logs in. */
export class LoginModel {
  private static _instance: LoginModel | null = null;

  static get instance(): LoginModel {
    LoginModel._instance ??= new LoginModel();
    return LoginModel._instance;
  }

  /** Confirmed by the login. */
  serverId = 0;
  oldServerID = 0;
  private server: SelectedServer | null = null;

  private constructor() {
    // Hands over a function and not a value, so the store sees the opening time of whichever
    // server is chosen later.
    configStore.serverOpenTime = () => this.serverOpenTime;
  }

  get selectedServer(): SelectedServer | null {
    return this.server;
  }

  set selectedServer(value: SelectedServer | null) {
    this.server = value;
    // Logs a copy with the sign and the tick masked; null is logged as it is.
    console.log("服务器 info:", value && { ...value, sign: "***", tick: "***" });
    configStore.forgetSwitches();
    GlobalData.dispatcher.event("SELECT_SERVER");
  }

  /** Milliseconds; 0 without a server. */
  get serverOpenTime(): number {
    return (this.server?.open_time ?? 0) * 1000;
  }

  get isServerOpenOfNineTime(): boolean {
    // True for openings from 19:00 to 23:59 in the device's time zone; without a server the time
    // is 0 and the answer is false.
    return this.serverOpenTime > 0 && new Date(this.serverOpenTime).getHours() >= EVENING;
  }

  /** What the login tells of the client, by place. */
  get loginParam(): readonly Value[] {
    // Places carry the meaning, so an entry can't be dropped or moved. The language is sent twice,
    // at places 6 and 9.
    const param = [
      PlatParams.op_id,
      PlatParams.getDeviceIdStr(),
      PlatParams.clientIP,
      PlatParams.channel_id,
      DeviceInfoManager.getAppInfo(),
      DeviceInfoManager.getModelInfo(),
      PlatParams.getLanguage(),
      PlatParams.country,
      `${DeviceInfoManager.getTimeZoon()}`,
      PlatParams.getLanguage(),
      PlatParams.getOpenId(),
      DeviceInfoManager.onPlatform(),
      DeviceInfoManager.os(),
      0,
    ];
    console.log("loginParam:", param);
    return param;
  }
}
