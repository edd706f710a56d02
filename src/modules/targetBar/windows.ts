/*
 * Lists two panels, each with its number, the atlases it goes with and an import that runs only
 * when its loader is called.
 */
import { PANEL, type WindowRow } from "../core/WindowConfig";

const ATLASES = ["res/atlas/zhujiemian.atlas", "res/atlas/health_point.atlas"];

export const targetBarWindows: readonly WindowRow[] = [
  [45, PANEL, () => import("./HealthPointPanelNew"), "res/atlas/zhujiemian.atlas", 0, 0],
  [900913, PANEL, () => import("./HealthPointPanel"), ATLASES, 0, 0],
];
