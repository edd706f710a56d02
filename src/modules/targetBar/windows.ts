import { PANEL, type WindowRow } from "../core/WindowConfig";

export const targetBarWindows: readonly WindowRow[] = [
  [45, PANEL, () => import("./HealthPointPanelNew"), "res/atlas/zhujiemian.atlas", 0, 0],
];
