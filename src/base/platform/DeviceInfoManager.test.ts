/*
 * Plays the hosts through by setting flags on Platform and putting a made-up device in place, then
 * checks the strength, the use of compressed pictures, the covered top and the names told to the
 * server. The app row goes through AppPlatform.shell, the others through miniGameHost. All of this
 * is global state, so it is put back after each test.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Platform } from "../../engine/platform/Platform";
import { AppPlatform, type AppShell } from "./AppPlatform";
import { DeviceInfoManager } from "./DeviceInfoManager";
import type { DeviceInfo, HostDevice } from "./HostDevice";
import { type MiniGameHost, miniGameHost } from "./MiniGameHost";

type Flags = Partial<typeof Platform>;

/**
 * A copy taken before any test changes the flags; afterEach restores Platform from it.
 */
const browser = { ...Platform };
const weChat: Flags = { isWeChat: true, isRealWeChat: true };
/**
 * The other mini-game hosts carry isWeChat too; only isRealWeChat tells WeChat itself.
 */
const qq: Flags = { isWeChat: true, isQQ: true };
const douyin: Flags = { isWeChat: true, isDouyin: true };
const alipay: Flags = { isWeChat: true, isAlipay: true };
const app: Flags = { isApp: true };
/**
 * The shell counts memory in kilobytes, so 6 gives 6,291,456.
 */
const gigabytes = (count: number): number => count * 1024 * 1024;

function runOn(flags: Flags, device: HostDevice): void {
  Object.assign(Platform, flags);
  // The given device is spread last, so a row can replace the default offset.
  if (flags.isApp) AppPlatform.shell = { screenOffset: () => 90, ...device } as AppShell;
  else Object.assign(miniGameHost, { device } satisfies MiniGameHost);
}

beforeEach(() => {
  vi.spyOn(console, "log").mockReturnValue();
  // With a GPU that unpacks ASTC, uiUseAstc shows the manager's own choice alone.
  DeviceInfoManager.gpu = { astc: () => true, s3tc: () => false };
});

afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(Platform, browser);
  Object.assign(miniGameHost, { device: undefined });
  AppPlatform.shell = null;
  // deviceInfo must be cleared, because init leaves it alone on hosts it doesn't ask and an
  // earlier row would show through.
  Object.assign(DeviceInfoManager, { deviceInfo: null, stageScale: 1, gpu: { astc: () => false, s3tc: () => false } });
});

const answers = (info: DeviceInfo): HostDevice => ({ getDeviceInfo: () => info });

// The steps count only when exceeded: a benchmark of 25 gives level 2 and 30 gives level 3, and
// the app's 6 GB stay at 2 on Android but reach 3 on iOS. Of the three iOS rows in WeChat, the
// first two take compressed pictures for their old versions, the third has enough memory to do
// without.
test.each<[string, Flags, HostDevice, level: number, astc: boolean]>([
  ["a browser", {}, {}, 3, true],
  ["an Android app, 6 GB", app, { system: "android", memorySize: gigabytes(6) }, 2, false],
  ["an iOS app, 6 GB", app, { system: "ios", memorySize: gigabytes(6) }, 3, false],
  ["WeChat, strong", weChat, { system: "Android 13", ...answers({ benchmarkLevel: 30 }) }, 3, false],
  ["WeChat, at the step", weChat, { system: "Android 13", ...answers({ benchmarkLevel: 25 }) }, 2, false],
  [
    "WeChat, by its processor",
    weChat,
    { system: "Android 13", ...answers({ benchmarkLevel: -1, cpuScore: 6 }) },
    2,
    true,
  ],
  ["WeChat, nothing known", weChat, { system: "Android 13" }, 1, true],
  ["WeChat, by system information", weChat, { system: "Android 13", deviceScore: { cpu: 9, memory: 7 } }, 3, false],
  [
    "an old WeChat on iOS",
    weChat,
    { system: "iOS 16.1", version: "8.0.44", ...answers({ memorySize: 4000 }) },
    2,
    true,
  ],
  [
    "WeChat on an old iOS",
    weChat,
    { system: "iOS 13.7", version: "8.0.45", ...answers({ memorySize: 4000 }) },
    2,
    true,
  ],
  ["WeChat on iOS", weChat, { system: "iOS 16.1", version: "8.0.45", ...answers({ memorySize: 4000 }) }, 2, false],
  ["WeChat on a desktop", weChat, { system: "Windows 10" }, 1, false],
])("the strength of %s", (_, flags, device, level, astc) => {
  runOn(flags, device);
  DeviceInfoManager.init();
  expect([DeviceInfoManager.deviceLevel, DeviceInfoManager.uiUseAstc]).toEqual([level, astc]);
  // A forced level wins over the found one, whatever the row.
  DeviceInfoManager.init(2);
  expect(DeviceInfoManager.deviceLevel).toBe(2);
});

test("the host's own verdict on the device counts, when it comes", async () => {
  // The verdict 1 becomes level 4 - 1 = 3, although the benchmark of 22 from the device would give
  // only 2.
  const getDeviceBenchmarkInfo = vi.fn().mockResolvedValueOnce({ benchmarkLevel: 10, modelLevel: 1 });
  const info = { benchmarkLevel: 22, memorySize: 2000 };
  runOn(weChat, { system: "Android 13", getDeviceInfo: () => info, getDeviceBenchmarkInfo });
  const shrink = vi.spyOn(DeviceInfoManager, "onLowMemory");
  DeviceInfoManager.init();
  // The level is set when the promise answers, after init has returned.
  await vi.waitFor(() => expect(DeviceInfoManager.deviceLevel).toBe(3));
  // The benchmark of 10 from the answer is below 25, hence compressed pictures; the 2000 of memory
  // are below 3000, hence one call to shrink the pools.
  expect([DeviceInfoManager.uiUseAstc, shrink.mock.calls.length]).toEqual([true, 1]);

  vi.spyOn(console, "warn").mockReturnValue();
  getDeviceBenchmarkInfo.mockRejectedValueOnce(new Error("not now"));
  DeviceInfoManager.init();
  // After a refusal the device's own 22 decides, just above the step of 21.
  await vi.waitFor(() => expect(DeviceInfoManager.deviceLevel).toBe(2));
});

test.each<[string, Flags, HostDevice, offset: number]>([
  ["a browser", {}, {}, 0],
  ["a named iPhone", weChat, { system: "iOS 17.0", model: "iPhone 14 Pro Max<iPhone15,3>" }, 76],
  ["an iPhone known by its number", weChat, { system: "iOS 17.0", model: "unknown<iPhone15,2>" }, 60],
  ["an iPhone without a notch", weChat, { system: "iOS 17.0", model: "iPhone SE<iPhone14,6>" }, 0],
  ["a notch on Android", weChat, { system: "Android 13", safeArea: { top: 40, bottom: 800 } }, 64],
  ["QQ's menu, on iOS too", qq, menu(30, 70, { system: "iOS 17.0", model: "iPhone 13" }), 128],
  ["Alipay's menu", alipay, menu(30, 70, { system: "Android 13", pixelRatio: 3 }), 45],
  ["the app shell", app, { system: "android", model: "M1" }, 45],
])("the covered top of %s", (_, flags, device, offset) => {
  runOn(flags, device);
  // At this scale the 90 covered pixels of the shell come out as 45.
  DeviceInfoManager.stageScale = 2;
  expect(DeviceInfoManager.getTopSafeValue()).toBe(offset);
});

function menu(top: number, bottom: number, device: HostDevice): HostDevice {
  // The safe area starts at 0, so that no notch adds to what the menu covers.
  return { ...device, safeArea: { top: 0, bottom: 800 }, menuButton: () => ({ top, bottom }) };
}

// A system that is neither iOS nor Android, such as Windows, is told as "web" even inside WeChat,
// while the number still names the host. isTTIOS needs Douyin and iOS together.
test.each<[Flags, HostDevice, os: number, platform: string, isTTIOS: boolean]>([
  [{}, {}, 0, "web", false],
  [weChat, { system: "Windows 10" }, 1, "web", false],
  [douyin, { system: "iOS 17.0" }, 2, "ios", true],
  [douyin, { system: "Android 13" }, 2, "android", false],
  [{ isWeChat: true, isHuawei: true }, { system: "Android 13" }, 5, "android", false],
  [app, { system: "ios" }, 61, "ios", false],
])("%o is told to the server as %o", (flags, device, os, platform, isTTIOS) => {
  runOn(flags, device);
  expect([DeviceInfoManager.os(), DeviceInfoManager.onPlatform(), DeviceInfoManager.isTTIOS]).toEqual([
    os,
    platform,
    isTTIOS,
  ]);
});
