import { AppConfig } from "../platform/AppConfig";
import { pageGlobals } from "../platform/pageGlobals";
import { Log } from "./Log";
import { steps } from "./steps";

/** Errors of a launch; only review builds report them, and without their text. */
const ERRORS = [50000, 50001];

/** Who plays, beside a step's report. */
export type GameUserInfo = Readonly<Record<string, string | number>>;

/** What the SDK object is told of a step. What is undefined is left out. */
export interface StepReport {
  readonly eventid: number;
  readonly msg: string | undefined;
  readonly isKeyStep: 0 | 1;
  readonly extra_3: string;
  readonly extra2: "0" | "1";
  readonly serverID: number | undefined;
  readonly extra4: string | undefined;
}

/** Tells the host's analytics how far each launch has come, and writes it into the launch log. */
export class ReportManager {
  /** The first launch on this device. */
  static isFirst = false;
  /** The recommended server. */
  static serverID: number | undefined;
  /** A plain page has nobody to tell. */
  static isSilent = false;
  private static readonly _ids: number[] = [];

  static report(eventid: number, msg?: string, gameuserinfo?: GameUserInfo, extra4?: string): void {
    if (ReportManager.isSilent) return;
    const step = steps[eventid];
    if (!pageGlobals.GSDKInited || !pageGlobals.sdk) {
      console.error("the SDK is not ready for step", eventid, msg);
      return;
    }
    const isError = ERRORS.includes(eventid);
    if (isError && !AppConfig.versionType.includes("sn")) return;
    const text = isError ? "error" : (msg ?? step?.text);
    const report: StepReport = {
      eventid,
      msg: text,
      isKeyStep: step?.isKey ? 1 : 0,
      extra_3: isError ? "2" : AppConfig.versionType,
      extra2: ReportManager.isFirst ? "1" : "0",
      serverID: ReportManager.serverID,
      extra4,
    };
    pageGlobals.sdk.customEvent(report, gameuserinfo);
    if (!AppConfig.isRelease) ReportManager._ids.push(eventid);
    Log.cacheLaunchLog(text ?? null);
  }

  static trace(): void {
    console.log(ReportManager._ids);
  }
}
