import { getItemCfgById } from "../common/items";
import { GetWayCfg } from "../config/GetWayCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";

/** Stands for all that happens in the game. */
const EVENTS = 500;

/** The ids of the sources of an item. */
export function getWaysOf(itemId: number): readonly number[] {
  const row = getItemCfgById(itemId);
  return row && "getWays" in row ? row.getWays : [];
}

export const iconOfWay = (wayId: number): string => {
  const icon = GetWayCfg.instance.getCfgById(wayId)?.icon;
  return icon ? `resources/icon/tab/${icon}.png` : "";
};

/** Leads to a source of things. */
export function openGetWay(wayId: number): void {
  if (wayId === EVENTS) SystemNoticeManager.instance.addNotice("请多关注游戏内活动哦");
  else leaveFor(GetWayCfg.instance.getCfgById(wayId)?.target[0] ?? 0);
}

/** Goes to the window of a function; all dialogs make way for it. */
export function leaveFor(funcId: number): void {
  WindowManager.instance.closeAllDialog();
  if (funcId > 0) WindowManager.instance.openByActionId(funcId);
}
