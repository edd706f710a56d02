import { Platform } from "../../engine/platform/Platform";
import { AppPlatform } from "./AppPlatform";
import { hostDevice } from "./HostDevice";

const DESIGN_HEIGHT = 1280;
const NOTCH = 60;

/** Pixels of the design above the screen's free part, by a part of the model's name; the first that fits counts. */
const iphoneXUIOffset: Readonly<Record<string, number>> = {
  "iphone x": 60,
  "iphone 11": 60,
  "iphone 12": 64,
  "iphone 13": 64,
  "iphone 14 pro": 76,
  "iphone 14": 64,
  "iphone 15": 76,
  "iphone 16": 76,
  "iphone 17": 76,
};
/** Hosts know new phones by their maker's number only. Those without a notch are left out. */
const iphoneXmStr = [
  "iphone10,3",
  "iphone10,6",
  "iphone11,",
  "iphone12,1",
  "iphone12,3",
  "iphone12,5",
  "iphone13,",
  "iphone14,2",
  "iphone14,3",
  "iphone14,4",
  "iphone14,5",
  "iphone14,7",
  "iphone14,8",
  "iphone15,",
  "iphone16,",
  "iphone17,",
  "iphone18,",
];

/** Pixels of the design that a notch or a menu of the host covers at the top. */
export function getTopSafeValuePri(onIOS: boolean, stageScale: number): number {
  const device = hostDevice();
  const { model, pixelRatio = 1, safeArea } = device;
  const menu = Platform.isQQ || Platform.isAlipay ? device.menuButton?.() : null;
  if (Platform.isQQ && menu && safeArea) return ((menu.bottom + 10) * DESIGN_HEIGHT) / safeArea.bottom;
  if (onIOS && model) return notchOf(model.toLowerCase()) ?? getWxSafeValue();
  if (Platform.isApp) return AppPlatform.getScreenOffset() / stageScale;
  if (Platform.isAlipay && menu && menu.top > 0) return (menu.top * pixelRatio) / 2;
  return getWxSafeValue();
}

function notchOf(model: string): number | undefined {
  const known = Object.keys(iphoneXUIOffset).find((part) => model.includes(part));
  if (known) return iphoneXUIOffset[known];
  return iphoneXmStr.some((part) => model.includes(part)) ? NOTCH : undefined;
}

/** What the host says of its screen, in pixels of the design. */
function getWxSafeValue(): number {
  const { safeArea } = hostDevice();
  return safeArea && safeArea.bottom > 0 ? (safeArea.top * DESIGN_HEIGHT) / safeArea.bottom : 0;
}
