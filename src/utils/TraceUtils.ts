/*
 * Writes time-stamped lines and, in release builds, can silence the global console. `init` keeps
 * the original console.log in `saved` before replacing it, and `log`, through which the tracing
 * methods go, prefers that copy. `reset` and `trace` share `_lastUpdateTime`, so a trace measures
 * from whichever of them ran last.
 */
import { AppConfig } from "../base/platform/AppConfig";
import { Platform } from "../engine/platform/Platform";
import { timer } from "../engine/time/Timer";

const two = (value: number): string => `${value}`.padStart(2, "0");

/** The client's console logger: every line begins with the local date and time. */
export class TraceUtils {
  private static saved: typeof console.log | null = null;
  private static _resetTime = 0;
  /**
   * Zero until the first `reset` or `trace`, so a trace with neither before it prints the
   * milliseconds since 1970.
   */
  private static _lastUpdateTime = 0;
  private static _isInited = false;

  static readonly empty = (): void => {};

  /** Silences the console of a built client, once; this logger goes on. */
  static init(): void {
    if (TraceUtils._isInited) return;
    TraceUtils._isInited = true;
    if (Platform.isWeChat) console.trace = TraceUtils.empty;
    if (!AppConfig.isRelease) return;
    // Must come before the replacement below, or `log` would fall silent as well.
    TraceUtils.saved = console.log;
    // A formal build loses console.log but keeps console.warn, whatever `hideLog` says; otherwise
    // `hideLog` takes both.
    if (AppConfig.formal) console.log = TraceUtils.empty;
    else if (AppConfig.hideLog) console.log = console.warn = TraceUtils.empty;
  }

  static log(...args: readonly unknown[]): void {
    (TraceUtils.saved ?? console.log)(TraceUtils.getNowTime(), ...args);
  }

  static logByTag(tag: string, ...args: readonly unknown[]): void {
    TraceUtils.log(tag, ...args);
  }

  static reset(...args: readonly unknown[]): void {
    TraceUtils._resetTime = TraceUtils._lastUpdateTime = Date.now();
    TraceUtils.log(`${TraceUtils._resetTime}`, ...args);
  }

  /** As `log`, with the milliseconds since the last trace. */
  static trace(...args: readonly unknown[]): void {
    const now = Date.now();
    const delta = now - TraceUtils._lastUpdateTime;
    TraceUtils._lastUpdateTime = now;
    TraceUtils.log(`${delta}:`, ...args);
  }

  static traceByTag(tag: string, ...args: readonly unknown[]): void {
    TraceUtils.trace(tag, ...args);
  }

  static traceWithStack(...args: readonly unknown[]): void {
    const now = Date.now();
    TraceUtils.log(now, `stack:${TraceUtils.getStack()}`);
    TraceUtils.log(now, ...args);
  }

  static warn(...args: readonly unknown[]): void {
    // Goes straight to the console, so it falls silent once `init` has replaced console.warn.
    console.warn(timer.frame, `stack:${TraceUtils.getStack()}`);
    console.warn(timer.frame, ...args);
  }

  static getStack(): string {
    return new Error().stack ?? "";
  }

  static getNowTime(): string {
    const now = new Date();
    const day = `${two(now.getMonth() + 1)}-${two(now.getDate())}`;
    // Month and day are padded, the clock isn't: "03-05 9:5:3".
    return `${day} ${now.getHours()}:${now.getMinutes()}:${now.getSeconds()}`;
  }
}
