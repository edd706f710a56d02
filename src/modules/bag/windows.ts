/*
 * Importing this module adds a row to the shared tabRows at once, while the windows are merely
 * exported. In that row the lists run side by side: the first window, label, red point and icon
 * make one tab, the second ones the other.
 */
import { tabRows } from "../bottomTab/tabRows";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";

const ITEMS = ["res/atlas/common.atlas", "res/atlas/common_sg.atlas", "res/atlas/item.atlas"];

tabRows.push([
  [[900801], [108]],
  ["背包", "回收"],
  [[["bagRP"]], [["smeltRP"]]],
  ["btn_beibao", "btn_huishou"],
  105,
  1,
]);

export const bagWindows: readonly WindowRow[] = [
  [900801, PANEL, () => import("./BagPanel"), ITEMS, 1, 105],
  [108, PANEL, () => import("./SmeltPanel"), [...ITEMS, "res/atlas/jiesuan.atlas"], 1, 900800],
  [106, DIALOG, () => import("./LackPropAlert"), ITEMS, 0, 0],
  [138, DIALOG, () => import("./ManualGiftAlert"), ITEMS, 0, 0],
  [900806, DIALOG, () => import("./SmeltUpgradeAlert"), ["res/atlas/common.atlas", "res/atlas/bag.atlas"], 0, 0],
  [738, DIALOG, () => import("./BagRecycleAlert"), ["res/atlas/common.atlas", "res/atlas/bag.atlas"], 0, 0],
];
