import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { type HostButton, miniGameHost } from "../../base/platform/MiniGameHost";
import type { Sprite } from "../../engine/display/Sprite";
import { pagePlace } from "../rename/hostTouch";

/** The host's button is a little larger than what it lies over. */
const MARGIN = 15;

/** A button of the host that can't be seen, over one of the game. */
export function clubButtonOver(node: Sprite, openLink?: string): HostButton | null {
  const { x, y } = pagePlace(node);
  const end = node.localToGlobal({ x: node.width, y: node.height });
  DeviceInfoManager.getWXDevicePos(end);
  const size = [end.x - x + 2 * MARGIN, end.y - y + 2 * MARGIN] as const;
  return miniGameHost.createGameClubButton?.("", x - MARGIN, y - MARGIN, ...size, openLink) ?? null;
}
