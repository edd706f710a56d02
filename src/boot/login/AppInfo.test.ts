/*
 * Checks which addresses, package and notices AppInfo picks for a build's type, channel and host.
 * The inputs are shared mutable objects, Platform, pageGlobals and the shell, which a test sets
 * before it constructs AppInfo, as the constructor reads them and writes its findings to
 * AppConfig. What a test changed there is put back after it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { AppConfig } from "../../base/platform/AppConfig";
import { AppPlatform, type AppShell } from "../../base/platform/AppPlatform";
import { pageGlobals } from "../../base/platform/pageGlobals";
import { Platform } from "../../engine/platform/Platform";
import { AppInfo } from "./AppInfo";

/**
 * A copy taken before any test sets a flag; afterEach writes these values back into the one shared
 * Platform object.
 */
const browser = { ...Platform };
/**
 * The roots differ in every field, so an expected string tells which setting it came from. In
 * cdnHttps, place 0 is the version table's root and place 1 that of the files; cdn1 has its slash
 * already, to show that none is doubled.
 */
const settings = {
  type: 1,
  atlasPath: "login",
  string: [],
  cdnHttps: "cdn0;cdn1/;cdn2",
  veloraCdnHttps: "qa0;qa1",
  devCdnHttps: "dev",
  httpSn: "sn",
  httpSnServer: "snServer",
  https: "web",
  PackSnId: "3414",
  PackID: "1001",
  channels: { ujw: { cdnHttps: "u0/ujw;u1/ujw;u2/ujw", httpSn: "uSn", PackSnId: "77" } },
};

beforeEach(() => {
  vi.spyOn(console, "log").mockReturnValue();
});

afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(Platform, browser);
  // AppConfig is not reset here, because each new AppInfo writes the type, version, log and formal
  // fields again.
  Object.assign(pageGlobals, { appCType: undefined, appVersionType: undefined, sdk: undefined });
  AppPlatform.shell = null;
  AppPlatform.connect();
});

test.each([
  { type: "online", version: "cdn0/", files: "cdn1/online/wx_login/", asks: ["web", "web", "web"], pack: "1001" },
  { type: "dev", version: "", files: "dev/dev/wx_login/", asks: ["web", "web", "web"], pack: "1001" },
  { type: "sn", version: "cdn0/", files: "cdn1/sn/wx_login/", asks: ["sn", "sn", "snServer"], pack: "3414" },
  { type: "qa", version: "qa0/", files: "qa1/qa/wx_login/", asks: ["sn", "sn", "snServer"], pack: "3414" },
  {
    type: "dev",
    channel: "ujw",
    version: "u0/ujw/",
    files: "u1/ujw/dev/wx_login/",
    asks: ["web", "web", "web"],
    pack: "1001",
  },
  {
    type: "sn",
    channel: "ujw",
    version: "u0/ujw/",
    files: "u1/ujw/sn/wx_login/",
    asks: ["uSn", "uSn", "snServer"],
    pack: "3414",
  },
])("where a build of type $type asks (channel $channel)", ({ type, channel, version, files, asks, pack }) => {
  pageGlobals.appCType = channel;
  // The channel's roots win over the type: a dev build with channel ujw reads from u1/ujw, not
  // from dev.
  const info = new AppInfo({ type, version: "1.2.3" }, settings);
  const before = info.getHttpReqURL(true);
  // From here a review type asks httpSnServer for servers and takes its package from the main
  // settings: with channel ujw, getPackID() goes from 77 to 3414.
  info.setSnServerHttpUrl();
  expect([info.root(0), info.loginFiles, info.getPackID()]).toEqual([version, files, pack]);
  expect([before, info.getHttpReqURL(false), info.getHttpReqURL(true)]).toEqual(asks);
});

test("the shell may set the build's type; without a word on logs there are none", () => {
  // The page's type counts only inside the app, so without this flag "sn" below would be ignored.
  Platform.isApp = true;
  AppPlatform.shell = { system: "ios", nativeClass: () => ({ call: () => null }) } as Partial<AppShell> as AppShell;
  pageGlobals.appVersionType = "";
  new AppInfo({ type: "online", version: "1.2.3" }, settings);
  expect([AppConfig.versionType, AppConfig.hideLog, AppConfig.formal]).toEqual(["online", true, false]);
  pageGlobals.appVersionType = "sn";
  new AppInfo({ type: "online", version: "1.2.3", log: true, formal: true }, settings);
  expect([AppConfig.versionType, AppConfig.hideLog, AppConfig.formal]).toEqual(["sn", false, true]);
});

// The flags are tried in a fixed order and the first match gives the id; isWeChat is not among
// them, so WeChat alone falls back to 1. The channel ujw is tested before all flags, hence 16
// although isDouyin would give 2.
test.each<[flags: Partial<typeof Platform>, channel: string | undefined, id: number]>([
  [{}, undefined, 1],
  [{ isWeChat: true, isRealWeChat: true }, undefined, 1],
  [{ isWeChat: true, isHuawei: true }, undefined, 5],
  [{ isWeChat: true, isDouyin: true }, undefined, 2],
  [{ isDouyin: true }, "ujw", 16],
])("%o reads the notices of its host", (flags, channel, id) => {
  Object.assign(Platform, flags);
  pageGlobals.appCType = channel;
  expect(new AppInfo({ type: "online", version: "1" }, settings).getNoticeID()).toBe(id);
});
