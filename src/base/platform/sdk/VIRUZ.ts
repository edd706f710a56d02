/*
 * Connects the game to the app shell: it keeps the login result, forwards role reports and posts
 * launch events to a log collector. onloginCallBack fills the login data that the getters and the
 * log record read, and jhReport drops reports until then. Role reports end in submitExtraData as
 * JSON text, while customEvent sends its record over HTTP and needs no login.
 */
import type { GameUserInfo, StepReport } from "../../report/ReportManager";
import { AppConfig } from "../AppConfig";
import { AppPlatform } from "../AppPlatform";
import type { RoleReport } from "./records";
import { type LoginData, superSdk } from "./superSdk";

/**
 * Sent as `dataType`, which tells the receiver what happened to the role.
 */
const SERVER_CHOSEN = 1;
const CREATED = 2;
const ENTERED = 3;
const LEVEL_UP = 4;

/** Settings of a deployment: which operator an app belongs to, and where client logs go. */
export interface AppSettings {
  /**
   * Keys are app IDs as plain decimal numbers, since the login looks them up after parsing.
   */
  readonly operators: Readonly<Record<string, number>>;
  /**
   * While this is empty, customEvent sends nothing.
   */
  readonly logCollector: string;
  readonly gameId: string;
}

/** The SDK object of the app shell. */
export class VIRUZ extends superSdk {
  settings: AppSettings = { operators: {}, logCollector: "", gameId: "" };

  /** The result itself is the login. */
  override onloginCallBack(result: LoginData | null): void {
    // Null and an object without keys both count as a failed login: the state stays as it was and
    // the login callback isn't called.
    if (!result || Object.keys(result).length === 0) {
      console.error("login fail");
      return;
    }
    this._data = result;
    this._hasLogin = this._logined = true;
    // Parsing brings the app ID into the form of the keys, so "0012" finds the entry "12". An
    // unlisted app keeps the operator it had.
    this._opid = this.settings.operators[`${Number.parseInt(`${result.appID}`, 10)}`] ?? this._opid;
    // Called last, so that the callback already finds the user, the token and the operator in
    // place.
    this._callBackLogin?.(result);
  }

  override getLoginUserID(): string {
    return this._data?.userId ?? "";
  }

  override getPayUserID(): string {
    return this._data?.userId ?? "";
  }

  override getTokenSign(): string {
    return this._data?.token ?? "";
  }

  override getTimeTick(): string | number {
    return this._data?.lastLoginTime ?? "";
  }

  override getGSDKString(): string {
    return `${this._data?.appID ?? ""}`;
  }

  override openLoginPage(): void {}
  /**
   * Sends nothing; ENTERED goes out with adLogin.
   */
  override adEnter(): void {}

  override adLogin(report: RoleReport): void {
    this.reportAs(ENTERED, report);
  }

  override adCreateRole(report: RoleReport): void {
    this.reportAs(CREATED, report);
  }

  override adUpgradeRole(report: RoleReport): void {
    this.reportAs(LEVEL_UP, report);
  }

  /** An empty role, whether or not somebody has logged in. */
  jhReportByType(type = SERVER_CHOSEN): void {
    // Goes straight to the shell, past jhReport with its login check and its shortening of the
    // server ID.
    submitExtraData({ ...this.getDefaultReportArg(), dataType: type });
  }

  jhReport(report: RoleReport): void {
    if (!this._logined) return;
    // Changes the caller's own object. A report must bring its full server ID each time, because a
    // shortened one would be cut again.
    report.server_id = this.formatServerID(report.server_id);
    submitExtraData(report);
  }

  getDefaultReportArg(): RoleReport {
    return { coinNum: 0, create_time: 0, role_id: "", role_name: "", level: 0, server_id: 0, server_name: "" };
  }

  /** Ten digits lose their fifth and sixth. */
  override formatServerID(id: number): number {
    // 1234567890 gives "1234" + "7890", so 12347890. IDs of up to four digits stay as they are.
    const digits = `${id}`;
    return Number.parseInt(digits.slice(0, 4) + digits.slice(6, 10), 10);
  }

  getEventType(): string {
    return "APP_VIRUZ";
  }

  override customEvent(report: StepReport, info?: GameUserInfo): void {
    const { logCollector } = this.settings;
    if (!logCollector) return;
    const body = toLine(this.logRecord(report, info));
    // Nobody waits for the request, and a network failure costs only this one record.
    fetch(`${logCollector}/custom/`, { method: "POST", headers: { "content-type": "application/json" }, body }).catch(
      (error) => console.warn("a launch report was lost:", error),
    );
  }

  private reportAs(dataType: number, report: RoleReport): void {
    report.dataType = dataType;
    this.jhReport(report);
  }

  /**
   * What isn't known here goes out as an empty text or 0, so the collector still gets those
   * fields. The extras are turned into JSON text here and once more with the whole record, so they
   * arrive as text within text; an extra that is undefined drops out of the body.
   */
  private logRecord(report: StepReport, info?: GameUserInfo): object {
    // One moment serves both time fields, so they can't disagree; the timestamp is in whole
    // seconds.
    const now = new Date();
    return {
      log_type: "mini_app",
      event_id: `${report.eventid}`,
      gameid: this.settings.gameId,
      createtime_local: now.toString(),
      timestamp: Math.floor(now.getTime() / 1000),
      time_zone: 0,
      ...empty("net_type", "os", "device_info", "package_name", "version", "model", "factory", "resolution"),
      benchmark_level: 0,
      is_vpn: 0,
      client_ip: "xx",
      ...empty("language", "channel_id"),
      game_ver: AppConfig.version,
      ...empty("bundle_id", "op_id", "opgame_id", "server_id"),
      account: this.getLoginUserID(),
      role_id: `${info?.role_id ?? ""}`,
      role_name: info?.role_name ?? "",
      role_level: `${info?.level ?? 0}`,
      vip_level: `${info?.vip_level ?? 0}`,
      role_paid: "",
      extra_1: toLine(report.msg),
      extra_2: toLine(report.extra2),
      extra_3: toLine(report.extra_3),
      extra_4: toLine(report.extra4),
      extra_5: this.getEventType(),
      ...empty("extra_6", "extra_7", "extra_8", "extra_9", "extra_10"),
      rc_time: 0,
      rc_millisecond_time: 0,
      ...empty("rc_client_ip", "app_id", "open_id", "union_id"),
      scene: 0,
      trace_params: "",
    };
  }
}

/**
 * A text "a\nb" with a line break is sent as "a<n>b".
 */
const MARKS: Readonly<Record<string, string>> = { "\r": "<r>", "\n": "<n>", "\t": "<t>" };

/** JSON for a collector that reads lines: breaks and tabs inside texts become marks. */
const toLine = (value: unknown): string | undefined =>
  JSON.stringify(value, (_, part) =>
    typeof part === "string" ? part.replace(/[\r\n\t]/g, (letter) => MARKS[letter] ?? letter) : part,
  );

/**
 * empty("os", "model") gives { os: "", model: "" }, ready to be spread into the record.
 */
const empty = (...names: readonly string[]): Record<string, ""> =>
  Object.fromEntries(names.map((name) => [name, "" as const]));

function submitExtraData(report: RoleReport): void {
  // The shell's function takes a single argument, so the report travels as one JSON text.
  AppPlatform.callAppFuncOneArg("submitExtraData", JSON.stringify(report));
}
