import { EventDispatcher } from "../engine/events/EventDispatcher";
import { timer } from "../engine/time/Timer";
import { ConfigTables } from "./config/ConfigTables";
import type { GameDispatcher } from "./GameEvents";
import { tellHost } from "./platform/pageGlobals";
import { ReportManager } from "./report/ReportManager";

const DAY = 86_400_000;

/** What the hub needs of a window's registry row: its id comes first. */
type WindowRowLike = readonly [windowId: number, kind: number, ...rest: unknown[]];

/** The hub that every feature reaches: the global events, the server's clock and a few flags of this run. */
export class GlobalData extends ConfigTables {
  static readonly dispatcher: GameDispatcher = new EventDispatcher();

  static user = "";
  static startTime = 0;
  static isContextLost = false;
  static isContaxtRestored = false;
  static lostMessage: string | undefined;
  /** 1 when the start-up data held the word table, -1 when it did not. */
  static wordsStatus = 0;
  /** The daily-pay entrance still plays its effect in this run. */
  static dayPayEffState = true;
  /** Questions that the player doesn't want to be asked again in this run. */
  static readonly noMoreNoticeArr: boolean[] = [];
  /** Functions whose icon effect is switched off for this run. */
  static readonly effState = new Map<number, boolean>();
  /** The window that stands for a function. */
  static funcTable: ReadonlyMap<number, WindowRowLike> = new Map();
  /** Where the player is; set by the world. */
  static currentMap: () => number = () => 0;

  /** The next midnight; 0 until the clock is set. */
  static zeroTime = 0;
  private static _localTime = 0;
  private static _serverTime = 0;

  /** The device's clock when the server's time arrived. */
  static get localTime(): number {
    return GlobalData._localTime;
  }

  static set localTime(value: number) {
    GlobalData._localTime = value;
  }

  /** The server's clock in milliseconds. */
  static get serverTime(): number {
    return Date.now() - GlobalData._localTime + GlobalData._serverTime;
  }

  static set serverTime(value: number) {
    GlobalData._serverTime = value;
    timer.every(1000, GlobalData, GlobalData.checkZeroTime);
  }

  /** Raises "on_zero_time" once the server's clock has passed midnight. */
  static checkZeroTime(): void {
    const now = GlobalData.serverTime;
    if (GlobalData.zeroTime !== 0 && GlobalData.zeroTime >= now) return;
    if (GlobalData.zeroTime !== 0) GlobalData.dispatcher.event("on_zero_time");
    GlobalData.zeroTime = new Date(now + DAY).setHours(0, 0, 0, 0);
  }

  static getWindowConfigByFuncId(funcId: number): WindowRowLike | null {
    return funcId === 0 ? null : (GlobalData.funcTable.get(funcId) ?? null);
  }

  static getPanelIDByFuncID(funcId: number): number {
    return GlobalData.getWindowConfigByFuncId(funcId)?.[0] ?? 0;
  }

  /** What every recorded error says of the run. */
  static getCommonMessage(): string {
    const { user, isContextLost, isContaxtRestored, lostMessage, startTime } = GlobalData;
    return [
      `user: ${user}`,
      `webgl: ${isContextLost}, ${isContaxtRestored}, ${lostMessage}`,
      `config: ${GlobalData.configStatus}, ${GlobalData.configDataSize}, object`,
      `words: ${GlobalData.wordsStatus}`,
      `start: ${startTime}`,
      `time: ${Date.now() - startTime}`,
      `map: ${GlobalData.currentMap()}`,
    ].join("\n");
  }

  static recordError(event: string, error: unknown): void {
    const stack = error instanceof Error ? (error.stack ?? error) : error;
    const text = `${GlobalData.getCommonMessage()}\nerror: ${event}\nstack: ${stack}`;
    console.error(text);
    tellHost("reqRecordError", text);
  }

  /** What a mini-game host reports of errors that nobody caught. */
  static recordErrorWinxin({ message, stack }: { readonly message: string; readonly stack?: string }): void {
    const text = `${GlobalData.getCommonMessage()}\nerror: ${message}\nstack: ${stack}`;
    console.log(text);
    ReportManager.report(50000, text);
  }
}
