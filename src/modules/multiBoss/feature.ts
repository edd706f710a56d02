/*
 * Registers window 40 as a panel whose code is imported only when asked for.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { BOSS_ATLASES } from "../zongzi/bossWindows";

export default {
  windows: [[40, PANEL, () => import("./ShiJieBossPanel"), BOSS_ATLASES, 1, 20]],
} satisfies Feature;
