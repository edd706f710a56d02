/*
 * Holds the row of window 8, equal to the one in feature.ts, as a typed read-only table.
 */
import { PANEL, type WindowRow } from "../core/WindowConfig";

export const createRoleWindows: readonly WindowRow[] = [
  [8, PANEL, () => import("./CreateRoleView"), "res/atlas/create_role.atlas", 0, 0],
];
