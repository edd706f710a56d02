/*
 * Lists the gather window's row, with its panel imported on demand.
 */
import { PANEL, type WindowRow } from "../../modules/core/WindowConfig";

export const npcWindows: readonly WindowRow[] = [
  [166, PANEL, () => import("./GatherPanel"), ["res/atlas/common.atlas", "res/atlas/left_top.atlas"], 0, 0],
];
