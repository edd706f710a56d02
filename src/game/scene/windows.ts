/*
 * Describes window 74, whose panel is imported only on demand.
 */
import { PANEL, type WindowRow } from "../../modules/core/WindowConfig";

export const sceneWindows: readonly WindowRow[] = [[74, PANEL, () => import("./BossComePanel"), null, 0, 0]];
