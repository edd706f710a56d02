/*
 * Lists window 28, whose panel module is imported only when the row's function is called.
 */
import { PANEL, type WindowRow } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/zhujiemian.atlas", "res/atlas/item.atlas"];

export const dungeonWindows: readonly WindowRow[] = [[28, PANEL, () => import("./DungeonLBPanel"), ATLASES, 0, 0]];
