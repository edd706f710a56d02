/*
 * Checks how login data, platform flags and page hooks steer PlatParams and SDKManager. Both keep
 * their state in static fields and read shared objects, so a test sets up its case by writing into
 * Platform, pageGlobals, miniGameHost and AppConfig. The hooks around the tests put those values
 * back, which keeps one case from deciding the next.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Platform } from "../../engine/platform/Platform";
import { ReportManager } from "../report/ReportManager";
import { AppConfig } from "./AppConfig";
import { miniGameHost } from "./MiniGameHost";
import { PlatParams } from "./PlatParams";
import { pageGlobals } from "./pageGlobals";
import { SDKManager } from "./SDKManager";
import { superSdk } from "./sdk/superSdk";

/**
 * A copy taken before a test changes a flag; a plain reference would change along with Platform
 * and could restore nothing.
 */
const browser = { ...Platform };
/**
 * The operator is the number before the bar in `extend`: parseInt stops at "|", so "3427|2" gives
 * 3427. The package is text here and comes out as the number 1001.
 */
const account = {
  userId: "u",
  userIdPay: "p",
  osdk_user_id: "o",
  cdn: "",
  newregister: 0,
  gsdk: "",
  package: "1001",
  loginInfo: { sdkinfo: { extend: "3427|2", ip: "1.2.3.4", channel_id: "12", country: "cn" } },
};

beforeEach(() => {
  // init leaves op_id alone when the login has no ticket, so without this the second case would
  // still see 3427 from the first.
  PlatParams.op_id = 0;
});

afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(Platform, browser);
  Object.assign(pageGlobals, { sdk: undefined, record_step: undefined });
  Object.assign(miniGameHost, { openMiniProgram: undefined });
  AppConfig.channel = "";
});

test.each<[flags: Partial<typeof Platform>, loginInfo: typeof account.loginInfo | object, operator: number]>([
  [{}, account.loginInfo, 3427],
  [{}, {}, 0],
  [{ isWeChat: true, isQQ: true }, account.loginInfo, 69575],
])("%o: the login's ticket %o names operator %d", (flags, loginInfo, operator) => {
  Object.assign(Platform, flags);
  PlatParams.init({ ...account, loginInfo });
  expect([PlatParams.op_id, PlatParams.package]).toEqual([operator, 1001]);
});

test("steps reach the reports and the host; a host that fails stops nothing", () => {
  const report = vi.spyOn(ReportManager, "report").mockReturnValue();
  const error = vi.spyOn(console, "error").mockReturnValue();
  PlatParams.facts = { steps: () => ({ level: 3 }), role: () => null, actorId: 7 };
  // The hook throws after it has been called; tellHost catches that and logs it, which is the
  // single console error expected below.
  const told = vi.fn(() => {
    throw new Error("the host's own");
  });
  pageGlobals.record_step = told;
  PlatParams.recordStep(10130, "x");
  expect(report).toHaveBeenCalledWith(10130, undefined, { level: 3 }, "x");
  expect(told).toHaveBeenCalledWith(10130, 7);
  expect(error).toHaveBeenCalledOnce();
});

// In a browser the channel alone decides, so type 1 changes nothing there. In the app and on
// WeChat only the SDK's type counts, and it must be the number 1.
test.each<[flags: Partial<typeof Platform>, sdkType: string | number, channel: string, name: string]>([
  [{}, 1, "", "穹岚秘卷"],
  [{}, "online", "jichuan", "霁川游侠"],
  [{ isApp: true }, "online", "jichuan", "穹岚秘卷"],
  [{ isWeChat: true }, 1, "", "霁川游侠"],
])("%o with an SDK of type %o in channel %o is called %s", (flags, sdkType, channel, name) => {
  Object.assign(Platform, flags);
  pageGlobals.sdk = new superSdk(sdkType);
  AppConfig.channel = channel;
  expect(SDKManager.getGameName()).toBe(name);
});

test("only the survey's own mini-program earns its reward", () => {
  const openMiniProgram = vi.fn(async () => {});
  const asked = vi.fn();
  Object.assign(miniGameHost, { openMiniProgram });
  Object.assign(SDKManager, { askAppID: "survey", player: () => "3_7", onAsked: asked });
  SDKManager.openAsk("12", "ab");
  const path = "pages/survey/index?sid=12&hash=ab&navigateBackMiniProgram=true&openid=3_7";
  expect(openMiniProgram).toHaveBeenCalledWith({ appId: "survey", path });
  // A return from a mini-program whose id differs from askAppID must not pay out.
  SDKManager.callBack("other");
  expect(asked).not.toHaveBeenCalled();
  SDKManager.callBack("survey");
  expect(asked).toHaveBeenCalledOnce();
});
