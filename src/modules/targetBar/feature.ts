import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";

/** The owner of what a boss drops stands below its life. */
const OWNER = [
  "res/atlas/top.atlas",
  "res/atlas/common.atlas",
  "res/atlas/item.atlas",
  "res/atlas/jiumenliansai.atlas",
];
const ATLASES = ["res/atlas/zhujiemian.atlas", ...OWNER];

export default {
  windows: [
    [45, PANEL, () => import("./HealthPointPanelNew"), ATLASES, 0, 0],
    [900913, PANEL, () => import("./HealthPointPanel"), [...ATLASES, "res/atlas/health_point.atlas"], 0, 0],
  ],
} satisfies Feature;
