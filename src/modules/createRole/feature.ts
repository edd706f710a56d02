/*
 * Declares window 8 as a panel whose view module loads when the import function is called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";

export default {
  windows: [[8, PANEL, () => import("./CreateRoleView"), "res/atlas/create_role.atlas", 0, 0]],
} satisfies Feature;
