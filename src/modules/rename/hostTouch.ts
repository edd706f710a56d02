import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { PagePoint } from "../../base/platform/MiniGameHost";
import type { Sprite } from "../../engine/display/Sprite";
import { Platform } from "../../engine/platform/Platform";

/** Where a node begins on the page of the host. */
export function pagePlace(node: Sprite): PagePoint {
  const corner = node.localToGlobal({ x: 0, y: 0 });
  DeviceInfoManager.getWXDevicePos(corner);
  return corner;
}

/** Whether a finger has lifted on a node that is so large on the page. */
export function isLiftedOn(node: Sprite, { x, y }: PagePoint, width: number, height: number): boolean {
  const corner = pagePlace(node);
  return x >= corner.x && x < corner.x + width && y >= corner.y && y < corner.y + height;
}

/** WeChat and those of its family that send reminders. */
export const sendsReminders = (): boolean =>
  Platform.isWeChat && !Platform.isHuawei && !Platform.isMeituan && !Platform.isAlipay;

/** WeChat itself. */
export const isWeChatProper = (): boolean => sendsReminders() && !Platform.isDouyin && !Platform.isQQ;

export const isWeb = (): boolean => !Platform.isWeChat && !Platform.isApp;
