/*
 * Checks that log lines survive a restart and a failed write, and that they reach a host's file or
 * clipboard. Each test loads the module anew against an in-memory `localStorage`, then compares
 * what was cached with what can be read back. The storage is emptied between tests but not between
 * the runs inside one.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";

const storage = new Map<string, string>();
const setItem = vi.fn((key: string, value: string) => void storage.set(key, value));

beforeEach(() => {
  storage.clear();
  vi.stubGlobal("localStorage", { getItem: (key: string) => storage.get(key) ?? null, setItem });
  vi.spyOn(console, "log").mockReturnValue();
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/** A new start of the client. */
async function startRun() {
  // Makes the next import build a new `Log` without the old run's memory; only `storage` carries
  // over.
  vi.resetModules();
  const { Log } = await import("./Log");
  Log.init();
  return Log;
}

test("the log of a run can be read in the next one, three pieces at most", async () => {
  const first = await startRun();
  expect(first.getLastLog()).toBeNull();
  const long = "x".repeat(1_048_577);
  for (const line of ["a", long, `b${long}`, `c${long}`, "d"]) first.cacheLog(line);
  expect([...storage.keys()].sort()).toEqual(["log_0", "log_1", "log_2", "logindex"]);
  // Pieces are joined without a line break. The "d" comes after the third piece and stays in
  // memory, so the next run doesn't see it.
  expect(first.getAllCurrentLog()).toBe(`a\n${long}b${long}c${long}d`);

  const second = await startRun();
  expect(second.getLastLog()).toBe(`a\n${long}b${long}c${long}`);
  second.cacheLaunchLog("start", { step: 1 });
  expect((await startRun()).getLastLog()).toBe('launch:start{"step":1}');
});

test("a full storage stops nothing", async () => {
  const log = await startRun();
  // Fails one write only; the next one stores both lines.
  setItem.mockImplementationOnce(() => {
    throw new Error("full");
  });
  log.cacheLog("one");
  log.cacheLog("two");
  expect([log.getAllCurrentLog(), storage.get("log_0")]).toEqual(["one\ntwo", "one\ntwo"]);
});

test("a host with files keeps the whole run in one, a host with a clipboard takes it over", async () => {
  const log = await startRun();
  // Imported after the reset, to get the instances that `Log` uses.
  const { Platform: platform } = await import("../../engine/platform/Platform");
  const { miniGameHost: host } = await import("../platform/MiniGameHost");
  const { FileLog } = await import("./FileLog");
  const writeFile = vi.fn(async () => {});
  const copy = vi.fn();
  platform.isWeChat = true;
  Object.assign(host, { writeFile, copy, userFolder: "user" });
  // Dropped, because no path is set before `init`.
  FileLog.write("too early");
  FileLog.init("dev");
  log.cacheLog("one");
  log.cacheLog("two");
  log.clipboardLog();
  expect(writeFile).toHaveBeenLastCalledWith("user/log_dev.txt", "one\ntwo");
  expect(copy).toHaveBeenCalledWith("one\ntwo");
});
