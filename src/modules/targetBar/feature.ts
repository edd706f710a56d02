import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";

const ATLASES = ["res/atlas/zhujiemian.atlas", "res/atlas/health_point.atlas"];

export default {
  windows: [
    [45, PANEL, () => import("./HealthPointPanelNew"), "res/atlas/zhujiemian.atlas", 0, 0],
    [900913, PANEL, () => import("./HealthPointPanel"), ATLASES, 0, 0],
  ],
} satisfies Feature;
