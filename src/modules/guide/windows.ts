/*
 * Lists window 248 with its atlas and its panel, imported on demand.
 */
import { PANEL, type WindowRow } from "../core/WindowConfig";

export const guideWindows: readonly WindowRow[] = [
  [248, PANEL, () => import("./GuidePanel"), "res/atlas/guide.atlas", 0, 0],
];
