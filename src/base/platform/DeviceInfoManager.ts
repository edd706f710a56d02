import { Platform } from "../../engine/platform/Platform";
import { Stage } from "../../engine/stage/Stage";
import { AppConfig } from "./AppConfig";

/** What a host tells of its device. Numbers that are not known are 0 or less. */
export interface DeviceInfo {
  readonly benchmarkLevel?: number;
  readonly memorySize?: number;
  readonly cpuScore?: number;
  readonly memoryScore?: number;
}

/** What hosts with a runtime of their own answer; a browser has none of it. */
export interface HostDevice {
  readonly model?: string;
  /** Kilobytes in the app shell. */
  readonly memorySize?: number;
  /** "iOS 16.1" */
  readonly system?: string;
  readonly hostVersion?: string;
  readonly info?: DeviceInfo | null;
  /** The host's own level, 1 for the strongest; it may answer late. */
  readonly benchmark?: () => Promise<{ readonly benchmarkLevel: number; readonly modelLevel: number }>;
  /** Covered pixels of the design at the top, where the host itself knows. */
  readonly topOffset?: () => number | null;
}

type Steps = readonly [above: number, level: number][];
type System = "ios" | "android" | "ohos" | "other";

/** Levels by measure: the first measure that is known decides. */
const LEVELS: Readonly<Record<"android" | "ios", readonly [keyof DeviceInfo, Steps][]>> = {
  android: [
    [
      "benchmarkLevel",
      [
        [25, 3],
        [21, 2],
      ],
    ],
    [
      "cpuScore",
      [
        [8, 3],
        [5, 2],
      ],
    ],
    [
      "memorySize",
      [
        [10000, 3],
        [6000, 2],
      ],
    ],
  ],
  ios: [
    [
      "benchmarkLevel",
      [
        [25, 3],
        [21, 2],
      ],
    ],
    [
      "cpuScore",
      [
        [8, 3],
        [5, 2],
      ],
    ],
    [
      "memorySize",
      [
        [5000, 3],
        [3000, 2],
      ],
    ],
  ],
};
const APP_LEVELS: Readonly<Record<"android" | "ios", Steps>> = {
  android: [
    [6, 3],
    [4, 2],
  ],
  ios: [
    [4, 3],
    [3, 2],
  ],
};
/** Weak devices take the compressed pictures: below these. */
const WEAK: Readonly<Record<"android" | "ios", readonly [keyof DeviceInfo, number][]>> = {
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

/** Top offsets of notched devices by a part of their model. */
const NOTCHES: readonly [model: string, offset: number][] = [
  ["iphone x", 60],
  ["iphone 11", 60],
  ["iphone 12", 64],
  ["iphone 13", 64],
  ["iphone 14 pro", 76],
  ["iphone 14", 64],
  ["iphone 15", 76],
  ["iphone 16", 76],
];

const OS_NUMBERS: readonly [flag: keyof typeof Platform, os: number][] = [
  ["isApp", 61],
  ["isQQ", 8],
  ["isDouyin", 2],
  ["isHuawei", 5],
  ["isMeituan", 6],
  ["isAlipay", 7],
  ["isRealWeChat", 1],
];

const levelFor = (value: number, steps: Steps): number => steps.find(([above]) => value > above)?.[1] ?? 1;
const isKnown = (value: number | undefined): value is number => value !== undefined && value > 0;

/** Answers what the client runs on. */
export class DeviceInfoManager {
  static host: HostDevice = {};
  static deviceInfo: DeviceInfo | null = null;
  /** 1 to 3, 3 for the strongest. */
  static deviceLevel = 0;
  static uiUseAstc = false;
  static useLowMemory = false;
  static stageScale = 1;
  /** What the GPU can unpack; set by its probe. */
  static gpu: { readonly astc: () => boolean; readonly s3tc: () => boolean } = { astc: () => false, s3tc: () => false };
  /** Shrinks the pools of released files; set by their owner. */
  static onLowMemory: () => void = () => {};

  static get isTTIOS(): boolean {
    return Platform.isDouyin && DeviceInfoManager.onIOS();
  }

  static init(forcedLevel = 0): void {
    DeviceInfoManager.useLowMemory = DeviceInfoManager.needLowMemory();
    if (DeviceInfoManager.useLowMemory) DeviceInfoManager.onLowMemory();
    DeviceInfoManager.setDeviceInfo(forcedLevel);
  }

  static getDeviceLevel(): number {
    const system = DeviceInfoManager.system();
    const known = system === "ios" || system === "android" ? system : null;
    if (!Platform.isWeChat) {
      if (!Platform.isApp || !known) return 3;
      return levelFor((DeviceInfoManager.host.memorySize ?? 0) / 1024 / 1024, APP_LEVELS[known]);
    }
    if (!known) return 1;
    for (const [measure, steps] of LEVELS[known]) {
      const value = DeviceInfoManager.deviceInfo?.[measure];
      if (isKnown(value)) return levelFor(value, steps);
    }
    return 1;
  }

  /** Whether the interface takes compressed pictures where the GPU can unpack them. */
  static needAstc(): boolean {
    if (Platform.isApp) return false;
    if (!Platform.isWeChat) return true;
    const system = DeviceInfoManager.system();
    if (system !== "ios" && system !== "android") return false;
    const info = DeviceInfoManager.deviceInfo;
    if (!info || !(Platform.isRealWeChat || Platform.isQQ)) return true;
    if (system === "ios") {
      const hostVersion = (DeviceInfoManager.host.hostVersion ?? "").split(".");
      if (hostVersion.length >= 3 && Number.parseInt(hostVersion[2] ?? "", 10) < 45) return true;
      const systemVersion = (DeviceInfoManager.host.system ?? "").split(" ")[1];
      if (systemVersion && Number.parseInt(systemVersion, 10) < 14) return true;
    }
    for (const [measure, below] of WEAK[system]) {
      const value = info[measure];
      if (isKnown(value)) return value < below;
    }
    return true;
  }

  /** Pixels of the design that a notch or a menu of the host covers at the top. */
  static getTopSafeValue(): number {
    const own = DeviceInfoManager.host.topOffset?.();
    if (Platform.isQQ && isKnown(own ?? undefined)) return own ?? 0;
    const model = DeviceInfoManager.onIOS() ? (DeviceInfoManager.host.model ?? "").toLowerCase() : "";
    const notch = model ? NOTCHES.find(([part]) => model.includes(part)) : undefined;
    return notch ? notch[1] : (own ?? 0);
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

  static isApp(): boolean {
    return Platform.isApp;
  }

  static onIOS(): boolean {
    return DeviceInfoManager.system() === "ios";
  }

  static onAndroid(): boolean {
    return DeviceInfoManager.system() === "android";
  }

  static onOHos(): boolean {
    return DeviceInfoManager.system() === "ohos";
  }

  static isWeixinPC(): boolean {
    return Platform.isRealWeChat && /windows|mac/i.test(DeviceInfoManager.host.system ?? "");
  }

  /** Tall tablets get a taller design. */
  static onIPadPro(): boolean {
    return /ipad pro/i.test(DeviceInfoManager.host.model ?? "");
  }

  static supportASTC(): boolean {
    return DeviceInfoManager.gpu.astc();
  }

  static supportS3tc(): boolean {
    return DeviceInfoManager.gpu.s3tc();
  }

  /** The number of the host; 0 for the web. */
  static os(): number {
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
    return DeviceInfoManager.host.model ?? "";
  }

  /** Hours from UTC. */
  static getTimeZoon(): number {
    return -new Date().getTimezoneOffset() / 60;
  }

  /** Turns a stage point in place into the host's screen coordinates. */
  static getWXDevicePos(point: { x: number; y: number }): void {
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

  static isLocalTest(): boolean {
    return AppConfig.isLocalTest;
  }

  static restart(): void {
    location.reload();
  }

  private static setDeviceInfo(forcedLevel: number): void {
    const { info = null, benchmark } = DeviceInfoManager.host;
    DeviceInfoManager.deviceInfo = info;
    if (!benchmark) {
      DeviceInfoManager.onGetDeviceInfo(0, forcedLevel);
      return;
    }
    benchmark()
      .then(({ benchmarkLevel, modelLevel }) => {
        DeviceInfoManager.deviceInfo = { ...info, benchmarkLevel };
        DeviceInfoManager.onGetDeviceInfo(modelLevel, forcedLevel);
      })
      .catch((error) => console.error("the device's benchmark:", error));
  }

  private static onGetDeviceInfo(modelLevel: number, forcedLevel: number): void {
    DeviceInfoManager.uiUseAstc = DeviceInfoManager.supportASTC() && DeviceInfoManager.needAstc();
    const own = modelLevel > 0 ? 4 - modelLevel : DeviceInfoManager.getDeviceLevel();
    DeviceInfoManager.deviceLevel = forcedLevel || own;
  }

  private static needLowMemory(): boolean {
    const { memorySize } = DeviceInfoManager.host.info ?? {};
    return Platform.isWeChat && isKnown(memorySize) && memorySize < 3000;
  }

  private static system(): System {
    const text = `${DeviceInfoManager.host.system ?? ""} ${navigator.userAgent}`;
    if (/harmony|openharmony/i.test(text)) return "ohos";
    if (/iphone|ipad|\bios\b/i.test(text)) return "ios";
    return /android/i.test(text) ? "android" : "other";
  }
}
