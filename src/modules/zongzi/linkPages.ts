/*
 * Ties a row of buttons to sibling windows and hangs a red point on each dot. Pages, buttons and
 * dots are matched by position alone.
 */
import type { RedPoint } from "../../base/GameEvents";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { WindowManager } from "../core/WindowManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BtnGroup } from "../widgets/BtnGroup";

/** Windows with their red points. */
type Pages = readonly (readonly [windowId: number, redPoint: RedPoint])[];

export const FIELD_PAGES: Pages = [
  [901201, "singleBossRP"],
  [40, "multiBossRP"],
  [224, "yunMengBossRP"],
];
/**
 * Callers give their own place in this order, so moving an entry changes which button stays
 * chosen.
 */
export const HOME_PAGES: Pages = [
  [75, "threeWorldsRP"],
  [400, "shenYuBossRP"],
  [80, "bossHomeRP"],
];

/** Buttons in a panel that lead to its neighbours. Its own stays chosen. */
export function linkPages(pages: Pages, own: number, buttons: readonly Button[], dots: readonly Image[]): void {
  const group = new BtnGroup<Button>();
  group.setBtns(...buttons);
  // Set before the listener is added, so this first choice opens nothing.
  group.selectedIndex = own;
  group.on("change", null, () => {
    const [windowId] = pages[group.selectedIndex] ?? [];
    if (!windowId || group.selectedIndex === own) return;
    // The window's number is read before the choice goes back, and the check above stops a change
    // event caused by this.
    group.selectedIndex = own;
    WindowManager.instance.open(windowId);
  });
  for (const [i, dot] of dots.entries()) RedPointCtrl.instance.registeRedPoint(dot, [pages[i]?.[1] ?? ""]);
}
