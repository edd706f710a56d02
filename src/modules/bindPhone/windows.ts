/*
 * Lists the phone dialog's window row, with its class imported on demand.
 */
import { DIALOG, type WindowRow } from "../core/WindowConfig";

export const bindPhoneWindows: readonly WindowRow[] = [
  [524, DIALOG, () => import("./BindPhoneAlert"), ["res/atlas/common.atlas", "res/atlas/shequ.atlas"], 0, 524],
];
