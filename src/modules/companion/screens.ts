import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import type { Way } from "../core/windowRules";

const atlases = (...names: readonly string[]): readonly string[] => names.map((name) => `res/atlas/${name}.atlas`);

/** What the pages and dialogs of partners and pets load before they open. */
export const ATLASES = atlases("common", "item", "ride", "immortal", "partner", "partner_star", "pet", "right_top");

/** Functions lead to their pages with the bar of tabs below. */
export const toPage =
  (windowId: number): Way =>
  (_funcId, param) => {
    BottomTabCtrl.instance.openTabByPanel(windowId, param);
    return 0;
  };
