/*
 * Turns the query of a page's address into the launch parameters that the login screen would
 * otherwise supply, and enters the game with them. The game's code is imported on demand, and its
 * features are registered before initserver is called. An address without account or server makes
 * the returned promise fail, and no game starts.
 */
import { AppConfig } from "../base/platform/AppConfig";
import type { AppInfo } from "./login/AppInfo";
import type { LaunchParams } from "./login/LoginUI";

/** Starts the game for pages that have chosen account and server already, and say so in the address. */
export class MainWeb {
  constructor(private readonly info: AppInfo) {}

  async initSmallGame(query: URLSearchParams): Promise<void> {
    const { initserver, prepare } = await import("./game");
    await prepare();
    initserver(this.launchParams(query), false);
  }

  private launchParams(query: URLSearchParams): LaunchParams {
    const text = (name: string, other = ""): string => query.get(name) ?? other;
    // Zero and unreadable text both give way to the fallback: "12" gives 12, while "0" for
    // channel_num gives 1. On a page without an explicit port login_port ends as 0, for which Main
    // adds no port to the address.
    const number = (name: string, other = 0): number => Number.parseInt(text(name), 10) || other;
    const userId = text("userId");
    const serverId = number("server_id");
    const login_host = text("login_host", location.hostname);
    if (!userId || !serverId) throw new Error("the address names no account or no server");
    AppConfig.channel = text("channel");
    return {
      userId,
      userIdPay: text("userIdPay", userId),
      osdk_user_id: text("osdk_user_id", userId),
      cdn: this.info.getResourceURL(),
      res_test: 0,
      newregister: number("newregister"),
      gsdk: text("gsdk"),
      package: text("package", this.info.getPackID()),
      loginInfo: {},
      selectedServer: {
        server_id: serverId,
        server_num: number("server_num", serverId),
        server_name: text("server_name"),
        channel_num: number("channel_num", 1),
        login_host,
        login_port: number("login_port", Number(location.port)),
        open_time: number("open_time"),
        sign: text("sign"),
        tick: text("tick"),
      },
      channel: text("channel"),
      NowTime: Math.floor(Date.now() / 1000),
      EndTime: 0,
    };
  }
}
