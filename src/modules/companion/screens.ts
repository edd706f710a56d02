import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import type { Way } from "../core/windowRules";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";

const atlases = (...names: readonly string[]): readonly string[] => names.map((name) => `res/atlas/${name}.atlas`);

/** What the pages and dialogs of partners and pets load before they open. */
export const ATLASES = atlases("common", "item", "ride", "immortal", "partner", "partner_star", "pet", "right_top");

/** An item that wakes a companion leads to him, as soon as there is a page that shows them all. */
export const toMember =
  (windowId: number, starWindow: number, starFunction: number): Way =>
  (_funcId, itemId) => {
    const isAsked = typeof itemId === "number" && itemId > 0 && FuncOpenModel.instance.getFuncIsOpen(starFunction);
    BottomTabCtrl.instance.openTabByPanel(isAsked ? starWindow : windowId, itemId);
    return 0;
  };

/** Functions lead to their pages with the bar of tabs below. */
export const toPage =
  (windowId: number): Way =>
  (_funcId, param) => {
    BottomTabCtrl.instance.openTabByPanel(windowId, param);
    return 0;
  };
