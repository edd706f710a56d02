import { Platform } from "../../engine/platform/Platform";
import { AppPlatform } from "./AppPlatform";
import { miniGameHost } from "./MiniGameHost";

/** How strong a device is. What is not known is missing or -1. */
export interface DeviceInfo {
  readonly benchmarkLevel?: number;
  readonly memorySize?: number;
  readonly cpuScore?: number;
  readonly gpuScore?: number;
  readonly memoryScore?: number;
  readonly overallScore?: number;
}

/** The host's system information and its queries about the device. */
export interface HostDevice {
  readonly model?: string;
  /** "iOS 16.1" */
  readonly system?: string;
  /** Of the host itself: "8.0.45" */
  readonly version?: string;
  readonly pixelRatio?: number;
  /** Edges in the host's own pixels. */
  readonly safeArea?: { readonly top: number; readonly bottom: number };
  /** Kilobytes in the app shell. */
  readonly memorySize?: number;
  readonly benchmarkLevel?: number;
  readonly deviceScore?: {
    readonly cpu?: number;
    readonly gpu?: number;
    readonly memory?: number;
    readonly overall?: number;
  };
  /** Where the host's own menu covers the page. */
  menuButton?(): { readonly top: number; readonly bottom: number } | null;
  getDeviceInfo?(): DeviceInfo;
  /** `modelLevel` is the host's own verdict, 1 for the strongest devices. */
  getDeviceBenchmarkInfo?(): Promise<{ readonly benchmarkLevel: number; readonly modelLevel: number }>;
}

const nothing: HostDevice = {};

/** A browser tells nothing of its device. */
export const hostDevice = (): HostDevice => (Platform.isApp ? AppPlatform.shell : miniGameHost.device) ?? nothing;
