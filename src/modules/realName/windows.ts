/*
 * Holds the real-name dialog's window row, equal to the one in feature.ts.
 */
import { DIALOG, type WindowRow } from "../core/WindowConfig";

export const realNameWindows: readonly WindowRow[] = [
  [364, DIALOG, () => import("./RealNameAlert"), ["res/atlas/common.atlas", "res/atlas/real_name.atlas"], 0, 228],
];
