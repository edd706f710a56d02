import { AppConfig } from "../../base/platform/AppConfig";
import { PlatParams } from "../../base/platform/PlatParams";
import { ReportManager } from "../../base/report/ReportManager";
import { timer } from "../../engine/time/Timer";
import type { AppInfo } from "./AppInfo";
import {
  ask,
  BackendError,
  type RecommendedServer,
  recall,
  remember,
  type ServerClock,
  type ServerList,
  type ServerRecord,
} from "./backend";
import { pickNewest, type Zone, zonesOf } from "./zones";

const RECOMMENDED_KEY = "serverList";
const LIST_KEY = "serverList2";
/** Asks for an account that the backend doesn't know yet. */
const NOBODY = "100000001";

/** What the backend says of the game servers, and its clock. */
export class LoginServers {
  /** The newest server on offer, drawn once for the life of the login screen. */
  _randomServer: ServerRecord | null = null;
  NowTime = 0;
  EndTime = 0;
  private answeredAt = 0;

  constructor(
    private readonly info: AppInfo,
    /** Runs at the end of a maintenance. */
    private readonly freshState: () => void,
  ) {}

  /** Seconds; the backend's clock goes on by itself. */
  get serverTime(): number {
    return this.NowTime + Math.floor((timer.now - this.answeredAt) / 1000);
  }

  /** The server for this account; null when there is neither an answer nor an older one. */
  async recommended(): Promise<RecommendedServer | null> {
    const fixed = this.info.fixedAnswer();
    const answer = fixed ?? (await this.askRecommended());
    if (answer) this.starLoop(answer);
    return answer;
  }

  /** All zones in the order of their display. */
  async zones(): Promise<readonly Zone[] | null> {
    const answer = await this.askList();
    if (!answer) return null;
    this.starLoop(answer);
    this._randomServer ??= pickNewest(answer);
    return zonesOf(answer, this._randomServer);
  }

  destroy(): void {
    timer.clearOwner(this);
  }

  private async askRecommended(): Promise<RecommendedServer | null> {
    const { version } = AppConfig;
    const query = { token: this.token, pack: this.info.getPackID(), version };
    try {
      const answer = await ask<RecommendedServer>(this.root, "/Ny_serverMgr/getNy_recentlyLogin", query);
      ReportManager.report(10050);
      remember(RECOMMENDED_KEY, answer);
      return answer;
    } catch (error) {
      if (error instanceof BackendError) {
        ReportManager.report(10060, "服务器列表数据错误", undefined, `${error.code}`);
        return null;
      }
      console.error("服务器列表网络错误", error);
      ReportManager.report(10060, "服务器列表网络错误");
      const kept = recall<RecommendedServer>(RECOMMENDED_KEY);
      return kept && { ...kept, list: { ...kept.list, new_register: 0 } };
    }
  }

  private async askList(): Promise<ServerList | null> {
    try {
      const query = { token: this.token, pack: this.info.getPackID() };
      const answer = await ask<ServerList>(this.root, "/Ny_serverMgr/getNy_serverNewList", query);
      remember(LIST_KEY, answer);
      return answer;
    } catch (error) {
      if (error instanceof BackendError) return null;
      console.error("已有角色列表网络错误", error);
      ReportManager.report(10060, "已有角色列表网络错误");
      return recall<ServerList>(LIST_KEY);
    }
  }

  private get root(): string {
    return this.info.getHttpReqURL(true);
  }

  private get token(): string {
    return (this.info.onSDK && PlatParams.sdk?.getLoginUserID()) || NOBODY;
  }

  private starLoop({ NowTime, EndTime }: ServerClock): void {
    this.NowTime = NowTime;
    this.EndTime = EndTime;
    this.answeredAt = timer.now;
    if (EndTime > NowTime) timer.after((EndTime - NowTime) * 1000, this, this.freshState);
  }
}
