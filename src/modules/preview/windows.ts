import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";

const COMMON = "res/atlas/common.atlas";

export const previewWindows: readonly WindowRow[] = [
  [2498, PANEL, () => import("./ActionPreviewPanel"), COMMON, 0, 0],
  [256, DIALOG, () => import("./ActionPreviewList"), [COMMON, "res/atlas/store.atlas"], 0, 0],
  [257, DIALOG, () => import("./ActionPreviewNewAlert"), COMMON, 0, 0],
];
