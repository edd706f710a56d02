import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { actionPreviewCtrl } from "./actionPreviewCtrl";

const COMMON = "res/atlas/common.atlas";

export default {
  controllers: [() => actionPreviewCtrl.instance],
  windows: [
    [2498, PANEL, () => import("./ActionPreviewPanel"), COMMON, 0, 0],
    [256, DIALOG, () => import("./ActionPreviewList"), [COMMON, "res/atlas/store.atlas"], 0, 0],
    [257, DIALOG, () => import("./ActionPreviewNewAlert"), COMMON, 0, 0],
  ],
  windowRules: { 257: { rank: 12 } },
} satisfies Feature;
