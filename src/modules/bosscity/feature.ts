import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";

export default {
  windows: [[2817, DIALOG, () => import("./CommonLogDialoguePanel"), ["res/atlas/common.atlas"], 0, 0]],
} satisfies Feature;
