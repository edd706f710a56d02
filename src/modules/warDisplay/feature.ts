/*
 * Registers the power display as a window, without controller or tab.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";

export default {
  windows: [[901304, PANEL, () => import("./WarDisplay"), "res/atlas/common.atlas", 0, 0]],
} satisfies Feature;
