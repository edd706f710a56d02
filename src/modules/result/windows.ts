/*
 * Lists two result dialogs with their atlases; each dialog's module is imported only when its
 * loader is called.
 */
import { DIALOG, type WindowRow } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/item.atlas", "res/atlas/left_top.atlas"];

export const resultWindows: readonly WindowRow[] = [
  [2836, DIALOG, () => import("./CommonResultDlg"), ATLASES, 0, 0],
  [2837, DIALOG, () => import("./CommonResultLoseDlg"), ATLASES, 0, 0],
];
