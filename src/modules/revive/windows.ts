/*
 * Registers a dialog and a panel by number; their code is imported only when the row's loader is
 * called.
 */
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/zujian.atlas", "res/atlas/jingjifuben.atlas"];

export const reviveWindows: readonly WindowRow[] = [
  [52, DIALOG, () => import("./ReviveAlert"), ATLASES, 0, 0],
  [706, PANEL, () => import("./ReviveTimeWidget"), ATLASES, 0, 0],
];
