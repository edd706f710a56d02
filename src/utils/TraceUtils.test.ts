/*
 * Checks the logger's line format, its time differences and which console methods survive `init`
 * in four kinds of build. The console's methods are replaced by functions that collect their
 * arguments in `lines`, and the logger is imported anew in each test because it keeps its state in
 * static fields.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";

const plain = { log: console.log, warn: console.warn, trace: console.trace };
const lines: unknown[][] = [];

beforeEach(() => {
  // Without fresh modules the second build would meet `_isInited` already set, and `init` would do
  // nothing.
  vi.resetModules();
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 9, 5, 3) });
  lines.length = 0;
  console.log = (...args) => lines.push(args);
  console.warn = (...args) => lines.push(["warning", ...args]);
});

afterEach(() => {
  Object.assign(console, plain);
  vi.useRealTimers();
});

test("lines begin with the local time; traces tell the milliseconds since the last one", async () => {
  const { TraceUtils } = await import("./TraceUtils");
  TraceUtils.reset("start");
  vi.advanceTimersByTime(15);
  TraceUtils.traceByTag("load", "map");
  vi.setSystemTime(new Date(2026, 9, 12, 23, 59, 59));
  TraceUtils.log("late");
  expect(lines).toEqual([
    ["03-05 9:5:3", `${new Date(2026, 2, 5, 9, 5, 3).getTime()}`, "start"],
    ["03-05 9:5:3", "15:", "load", "map"],
    ["10-12 23:59:59", "late"],
  ]);
});

test.each([
  { build: "debug", isRelease: false, formal: true, hideLog: true, heard: ["plain", "warning", "traced"] },
  { build: "open", isRelease: true, formal: false, hideLog: false, heard: ["plain", "warning", "traced"] },
  { build: "quiet", isRelease: true, formal: false, hideLog: true, heard: ["traced"] },
  { build: "formal", isRelease: true, formal: true, hideLog: true, heard: ["warning", "traced"] },
])("what a $build build still writes", async ({ isRelease, formal, hideLog, heard }) => {
  const { AppConfig } = await import("../base/platform/AppConfig");
  Object.assign(AppConfig, { isRelease, formal, hideLog });
  const { TraceUtils } = await import("./TraceUtils");
  TraceUtils.init();
  // The second call must change nothing: if it ran in full it would save the silenced console.log,
  // and "traced" would be lost.
  TraceUtils.init();
  console.log("plain");
  console.warn();
  TraceUtils.log("traced");
  expect(lines.map((line) => line.at(-1))).toEqual(heard);
});
