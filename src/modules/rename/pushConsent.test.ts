/*
 * Checks how the host's answers to a reminder request become stored settings, and when Douyin's
 * players are due to be asked again. Before each test the browser storage, the server clock and
 * the sending of settings are replaced, so `stored` collects what would be sent and `now` moves
 * time. `ask` then plays the host, answering at once with choices or an error code.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { GlobalData } from "../../base/GlobalData";
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { pageGlobals } from "../../base/platform/pageGlobals";
import { superSdk } from "../../base/platform/sdk/superSdk";
import { Platform } from "../../engine/platform/Platform";
import { checkNeedPush, requestSubscribeMessage } from "./pushConsent";
import { RenameCtrl } from "./RenameCtrl";
import { RenameModel } from "./RenameModel";

const DAY = 86_400_000;
/**
 * Copied before any test changes the flags, so that `afterEach` can put them back.
 */
const browser = { ...Platform };
const openSetting = vi.fn();
let stored: number[][];
let now: number;

beforeEach(() => {
  const storage = new Map<string, string>();
  vi.stubGlobal("localStorage", {
    getItem: (key: string) => storage.get(key) ?? null,
    setItem: (key: string, value: string) => storage.set(key, value),
  });
  now = 100 * DAY;
  // The getter reads `now` at each call, so a test moves the clock by assigning it.
  vi.spyOn(GlobalData, "serverTime", "get").mockImplementation(() => now);
  stored = [];
  vi.spyOn(RenameCtrl.instance, "getSettingSetReq").mockImplementation((id, value) => void stored.push([id, value]));
  // Setting 15 starts switched on and 16 has no value, which is why accepting both gives different
  // results on Douyin.
  RenameModel.instance.getSettingsRes([[[15, 1]]]);
  openSetting.mockClear();
  miniGameHost.openSetting = openSetting;
  pageGlobals.sdk = new superSdk(0);
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  Object.assign(Platform, browser);
  pageGlobals.sdk = undefined;
  delete miniGameHost.openSetting;
});

/** Asks for the reminders 15 and 16; the player answers, or the host fails with a code. */
function ask(answer: Record<string, string> | number): void {
  // Overrides the method on the sdk made in `beforeEach`. It calls back synchronously, so a test
  // can check the results right after `ask`.
  Object.assign(pageGlobals.sdk ?? {}, {
    requestSubscribeMessage: (
      _: object,
      success: (answers: object) => void,
      failure: (error: { errCode: number }) => void,
    ) => (typeof answer === "number" ? failure({ errCode: answer }) : success(answer)),
  });
  requestSubscribeMessage(["a", "b"], [15, 16], true);
}

test.each<[host: string, answer: Record<string, string> | number, stored: number[][], opened: number]>([
  [
    "isRealWeChat",
    { a: "accept", b: "reject" },
    [
      [15, 1],
      [16, 0],
    ],
    0,
  ],
  ["isRealWeChat", 4002, [], 0],
  // 15 is on already: only the host's own page can change more.
  ["isDouyin", { a: "accept", b: "accept" }, [[16, 1]], 1],
  [
    "isDouyin",
    4001,
    [
      [15, 0],
      [16, 0],
    ],
    1,
  ],
  [
    "isDouyin",
    3001,
    [
      [15, 0],
      [16, 0],
    ],
    0,
  ],
])("%s: the answer %o is kept with the player's settings", (host, answer, kept, opened) => {
  // `isWeChat` is set for Douyin too, since without it the request returns before reaching the
  // sdk.
  Object.assign(Platform, { isWeChat: true, [host]: true });
  ask(answer);
  expect([stored, openSetting.mock.calls.length]).toEqual([kept, opened]);
});

test("Douyin's players are asked again after two days", () => {
  expect(checkNeedPush(15)).toBe(false);
  Object.assign(Platform, { isWeChat: true, isDouyin: true });
  expect(checkNeedPush(15)).toBe(true);
  ask({ a: "reject", b: "accept" });
  const answers = [1, 2, 3].map((days) => {
    now = (100 + days) * DAY;
    return checkNeedPush(15);
  });
  // Asked on day 100: days 101 and 102 are one and two days later, and exactly two is not yet more
  // than two. Day 103 is.
  expect(answers).toEqual([false, false, true]);
});
