import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";

const ITEMS = ["res/atlas/common.atlas", "res/atlas/common_sg.atlas", "res/atlas/item.atlas"];

export const bagWindows: readonly WindowRow[] = [
  [900801, PANEL, () => import("./BagPanel"), ITEMS, 1, 105],
  [106, DIALOG, () => import("./LackPropAlert"), ITEMS, 0, 0],
  [738, DIALOG, () => import("./BagRecycleAlert"), ITEMS, 0, 0],
];
