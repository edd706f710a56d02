/*
 * Works out what kind of device and host the client runs on and keeps the outcome in static
 * fields. Calling init gathers the device's measures, derives the strength level and the choice of
 * compressed pictures from them, and reports low memory to the owner of the pools. On WeChat and
 * QQ the level can arrive later, when the host answers a query. Most other methods read Platform
 * and the host device afresh at each call and don't need init.
 */
import { Platform } from "../../engine/platform/Platform";
import { Stage } from "../../engine/stage/Stage";
import { AppConfig } from "./AppConfig";
import { type DeviceInfo, type HostDevice, hostDevice } from "./HostDevice";
import { miniGameHost } from "./MiniGameHost";
import { pageGlobals } from "./pageGlobals";
import { getTopSafeValuePri } from "./topOffset";

type System = "ios" | "android" | "ohos" | "other";
/**
 * The order counts: the first measure that is known decides and the rest are not looked at.
 */
type Measures = readonly [measure: keyof DeviceInfo, value: number][];

/** What a device must exceed for the levels 2 and 3. The first measure that is known decides. */
const MEASURES = ["benchmarkLevel", "cpuScore", "memorySize"] as const;
/**
 * Each pair holds the steps to levels 2 and 3. A memory of 4000 is level 2 on iOS, above 3000 but
 * not 5000, and level 1 on Android.
 */
const LEVELS = {
  android: { benchmarkLevel: [21, 25], cpuScore: [5, 8], memorySize: [6000, 10000] },
  ios: { benchmarkLevel: [21, 25], cpuScore: [5, 8], memorySize: [3000, 5000] },
};
/** The same for the app shell, in gigabytes. */
const APP_LEVELS = { android: [4, 6], ios: [3, 4] };

/** Weak devices take the compressed pictures: those below these values. */
const WEAK: Readonly<Record<"android" | "ios", Measures>> = {
  android: [
    ["benchmarkLevel", 25],
    ["memorySize", 3000],
    ["memoryScore", 5],
  ],
  ios: [
    ["memorySize", 3000],
    ["memoryScore", 5],
    ["benchmarkLevel", 28],
  ],
};
const LOW_MEMORY = 3000;
const OLD_WECHAT = 45;
const OLD_IOS = 14;

/**
 * The first flag that is set wins, and several can be set at once. isWeChat is left out because
 * other hosts carry it too.
 */
const OS_NUMBERS: readonly [flag: keyof typeof Platform, os: number][] = [
  ["isApp", 61],
  ["isQQ", 8],
  ["isDouyin", 2],
  ["isHuawei", 5],
  ["isMeituan", 6],
  ["isAlipay", 7],
  ["isRealWeChat", 1],
];

/**
 * Counts the steps exceeded: 25 against 21 and 25 passes only the first and gives 2; a value equal
 * to a step doesn't pass it.
 */
const levelFor = (value: number, steps: readonly number[]): number => 1 + steps.filter((step) => value > step).length;
/**
 * Both 0 and the -1 of getDeviceInfoFromSystem stand for a measure that the host doesn't tell.
 */
const isKnown = (value: number | undefined): value is number => value !== undefined && value > 0;

/** Answers what the client runs on. */
export class DeviceInfoManager {
  /**
   * Filled on WeChat, QQ and Douyin only; elsewhere it stays null and the measures count as
   * unknown.
   */
  static deviceInfo: DeviceInfo | null = null;
  /** 1 to 3, 3 for the strongest. */
  static deviceLevel = 0;
  /**
   * Holds its value only once onGetDeviceInfo has run, which can be after init returns; the same
   * goes for deviceLevel.
   */
  static uiUseAstc = false;
  static useLowMemory = false;
  static stageScale = 1;
  /** What the GPU can unpack; set by its probe. */
  static gpu: { readonly astc: () => boolean; readonly s3tc: () => boolean } = { astc: () => false, s3tc: () => false };
  /** Shrinks the pools of released files; set by their owner. */
  static onLowMemory: () => void = () => {};

  static get isApp(): boolean {
    return Platform.isApp;
  }

  /** Files without a version may be read. */
  static get isLocalTest(): boolean {
    return pageGlobals.isLocalTest === true;
  }

  /** Douyin on an iOS device. */
  static get isTTIOS(): boolean {
    return Platform.isDouyin && DeviceInfoManager.onIOS();
  }

  /** `forcedLevel` takes the place of whatever the device is found to be. */
  static init(forcedLevel = 0): void {
    // Has to come first, since needLowMemory reads the memory size that it stores. The host's
    // later answer changes only the benchmark, so the memory check needn't wait for it.
    DeviceInfoManager.setDeviceInfo(forcedLevel);
    DeviceInfoManager.useLowMemory = DeviceInfoManager.needLowMemory();
    console.log("useLowMemory", DeviceInfoManager.useLowMemory);
    if (DeviceInfoManager.useLowMemory) DeviceInfoManager.onLowMemory();
  }

  static getDeviceLevel(): number {
    const system = DeviceInfoManager.system();
    const known = system === "ios" || system === "android" ? system : null;
    if (!Platform.isWeChat) {
      // Browsers count as strong, and so does an app on a system without steps of its own.
      if (!Platform.isApp || !known) return 3;
      // Kilobytes become gigabytes: 6,291,456 / 1024 / 1024 = 6, which is level 2 on Android and 3
      // on iOS. A missing size counts as 0 and gives level 1.
      return levelFor((hostDevice().memorySize ?? 0) / 1024 / 1024, APP_LEVELS[known]);
    }
    // Mini-game hosts on a desktop or on Harmony end here with the lowest level.
    if (!known) return 1;
    // With a benchmark of -1 and a cpuScore of 6 the processor decides: above 5 but not 8, so
    // level 2, however large the memory is.
    const measure = MEASURES.find((name) => isKnown(DeviceInfoManager.deviceInfo?.[name]));
    return measure ? levelFor(DeviceInfoManager.deviceInfo?.[measure] ?? 0, LEVELS[known][measure]) : 1;
  }

  /** Whether the interface takes compressed pictures where the GPU can unpack them. */
  static needAstc(): boolean {
    if (Platform.isApp) return false;
    if (!Platform.isWeChat) return true;
    const system = DeviceInfoManager.system();
    if (system !== "ios" && system !== "android") return false;
    const info = DeviceInfoManager.deviceInfo;
    // Only WeChat and QQ are judged by measures; other mini-game hosts take compressed pictures on
    // both systems.
    if (!info || !(Platform.isRealWeChat || Platform.isQQ)) return true;
    if (system === "ios" && DeviceInfoManager.isOldIOS()) return true;
    for (const [measure, below] of WEAK[system]) {
      const value = info[measure];
      // A known measure settles it even when it says no: on Android a benchmark of 30 means
      // uncompressed pictures, though the memory may be below 3000.
      if (isKnown(value)) return value < below;
    }
    // A device that tells nothing about itself is treated as a weak one.
    return true;
  }

  /** Pixels of the design that a notch or a menu of the host covers at the top. */
  static getTopSafeValue(): number {
    return getTopSafeValuePri(DeviceInfoManager.onIOS(), DeviceInfoManager.stageScale);
  }

  static getTopSafeValueHalf(): number {
    return DeviceInfoManager.getTopSafeValue() / 2;
  }

  static isShenhe(): boolean {
    return DeviceInfoManager.isIOSShenhe() || DeviceInfoManager.isSn_shenhe();
  }

  static isIOSShenhe(): boolean {
    return Platform.isApp && DeviceInfoManager.onIOS() && AppConfig.isShenhe;
  }

  static isSn_shenhe(): boolean {
    return DeviceInfoManager.isOnMinigame() && AppConfig.isShenhe;
  }

  static isOnMinigame(): boolean {
    return Platform.isWeChat || Platform.isQQ || Platform.isDouyin || Platform.isMeituan || Platform.isAlipay;
  }

  static onIOS(): boolean {
    return DeviceInfoManager.system() === "ios";
  }

  static isIos14(): boolean {
    // Needs a version in the host's text: "iOS 14.2" fits, a plain "ios" doesn't.
    return DeviceInfoManager.onIOS() && /^ios 14\b/i.test(hostDevice().system ?? "");
  }

  static onAndroid(): boolean {
    return DeviceInfoManager.system() === "android";
  }

  static onOHos(): boolean {
    return DeviceInfoManager.system() === "ohos";
  }

  static isWeixinPC(): boolean {
    return Platform.isRealWeChat && /windows|mac/i.test(hostDevice().system ?? "");
  }

  /** Tall tablets get a taller design. */
  static onIPadPro(): boolean {
    return /ipad pro|tah-an00|psd-aloo/i.test(hostDevice().model ?? "");
  }

  static supportASTC(): boolean {
    return DeviceInfoManager.gpu.astc();
  }

  static supportS3tc(): boolean {
    return DeviceInfoManager.gpu.s3tc();
  }

  /** The number of the host; 0 for the web. */
  static os(): number {
    // Without a matching flag the number is 0, also when isWeChat alone is set.
    return OS_NUMBERS.find(([flag]) => Platform[flag])?.[1] ?? 0;
  }

  static onPlatform(): string {
    const system = DeviceInfoManager.system();
    return system === "ios" || system === "android" ? system : "web";
  }

  static getAppInfo(): string {
    return AppConfig.version;
  }

  static getModelInfo(): string {
    return hostDevice().model ?? "";
  }

  /** Hours from UTC. */
  static getTimeZoon(): number {
    // JavaScript counts the minutes from local time to UTC, so the sign is turned: -480 gives 8
    // and -330 gives 5.5.
    return -new Date().getTimezoneOffset() / 60;
  }

  /** Turns a stage point in place into the host's screen coordinates. */
  static getWXDevicePos(point: { x: number; y: number }): void {
    // Both coordinates are worked out before the point is overwritten, as the caller's object is
    // input and output at once.
    const { x, y } = Stage.instance.toPage(point.x, point.y);
    point.x = x;
    point.y = y;
  }

  static isFormalVersion(): boolean {
    return AppConfig.formal;
  }

  static isOutVersion(): boolean {
    return false;
  }

  /** Starts the client over from its start page. */
  static restart(): void {
    if (miniGameHost.restart) miniGameHost.restart();
    else location.reload();
  }

  /**
   * Stores the measures, then leads to onGetDeviceInfo by one of two ways: at once with the
   * verdict 0, or when the host's benchmark query has answered or failed.
   */
  private static setDeviceInfo(forcedLevel: number): void {
    const device = hostDevice();
    const hasBenchmark = Platform.isRealWeChat || Platform.isQQ;
    if (hasBenchmark || Platform.isDouyin) {
      // The system's information steps in when the host has no query or the query gives nothing.
      DeviceInfoManager.deviceInfo = device.getDeviceInfo?.() ?? getDeviceInfoFromSystem(device);
    }
    if (!hasBenchmark || !device.getDeviceInfo || !device.getDeviceBenchmarkInfo) {
      DeviceInfoManager.onGetDeviceInfo(0, forcedLevel);
      return;
    }
    device.getDeviceBenchmarkInfo().then(
      (result) => {
        console.log("getDeviceBenchmarkInfo", result);
        // The new benchmark must be stored before the next call, which reads it to choose the
        // pictures; the other measures are kept.
        DeviceInfoManager.deviceInfo = { ...DeviceInfoManager.deviceInfo, benchmarkLevel: result.benchmarkLevel };
        DeviceInfoManager.onGetDeviceInfo(result.modelLevel, forcedLevel);
      },
      (error) => {
        console.warn("getDeviceBenchmarkInfo", error);
        // A refused query still has to set the level, now from the measures stored above.
        DeviceInfoManager.onGetDeviceInfo(0, forcedLevel);
      },
    );
  }

  private static onGetDeviceInfo(modelLevel: number, forcedLevel: number): void {
    const astcSupport = DeviceInfoManager.supportASTC();
    DeviceInfoManager.uiUseAstc = astcSupport && DeviceInfoManager.needAstc();
    // The host counts the other way round, 1 for the strongest: its 1, 2 and 3 become 3, 2 and 1.
    // A verdict of 0 means none, and the measures decide.
    const own = modelLevel > 0 ? 4 - modelLevel : DeviceInfoManager.getDeviceLevel();
    // A forced level of 0 means not forced. It replaces the level only; uiUseAstc has already been
    // chosen from the device.
    DeviceInfoManager.deviceLevel = forcedLevel || own;
    const { deviceInfo, uiUseAstc, deviceLevel } = DeviceInfoManager;
    console.log("deviceInfo", deviceInfo, "astcSupport:", astcSupport, "uiUseAstc:", uiUseAstc);
    console.log("deviceLevel", deviceLevel);
  }

  private static isOldIOS(): boolean {
    const { version = "", system = "" } = hostDevice();
    // Compares the third part of the version: "8.0.44" gives 44, below 45 and so old. From "iOS
    // 13.7" the next line takes 13. A part that is missing becomes NaN, which is below nothing, so
    // it never counts as old.
    const wxVersion = Number.parseInt(version.split(".")[2] ?? "", 10);
    const systemVersion = Number.parseInt(system.split(" ")[1] ?? "", 10);
    return wxVersion < OLD_WECHAT || systemVersion < OLD_IOS;
  }

  private static needLowMemory(): boolean {
    const memorySize = DeviceInfoManager.deviceInfo?.memorySize;
    // An unknown size is not low memory, so the pools keep their size on hosts that don't tell it.
    return isKnown(memorySize) && memorySize < LOW_MEMORY;
  }

  private static system(): System {
    // The browser's own text is added, so that the system is found even where the host names none.
    const text = `${hostDevice().system ?? ""} ${navigator.userAgent}`;
    // The order decides when a text names several systems: Harmony wins over iOS, and iOS over
    // Android. The word limits around "ios" below keep it from matching inside a word such as
    // "kiosk".
    if (/harmony|openharmony/i.test(text)) return "ohos";
    if (/iphone|ipad|\bios\b/i.test(text)) return "ios";
    return /android/i.test(text) ? "android" : "other";
  }
}

/** For hosts without a query of their own. */
function getDeviceInfoFromSystem({ benchmarkLevel, memorySize, deviceScore }: HostDevice): DeviceInfo {
  // Here 0 becomes -1 while a score of 0 further down stays 0; isKnown takes both for unknown.
  return {
    benchmarkLevel: benchmarkLevel || -1,
    memorySize: memorySize || -1,
    cpuScore: deviceScore?.cpu ?? -1,
    gpuScore: deviceScore?.gpu ?? -1,
    memoryScore: deviceScore?.memory ?? -1,
    overallScore: deviceScore?.overall ?? -1,
  };
}
