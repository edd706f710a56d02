/*
 * Registers window 12, whose module loads only once its import function is called.
 */
import { DIALOG, type WindowRow } from "../core/WindowConfig";

const COMMON = "res/atlas/common.atlas";

export const commonWindows: readonly WindowRow[] = [[12, DIALOG, () => import("./ConfirmDialog"), COMMON, 0, 0]];
