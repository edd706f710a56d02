/*
 * Declares the controller and the windows of the copies to the core. Each window's code sits
 * behind a dynamic import, so it is fetched only when its loader is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import main from "../main/feature";
import { DungeonCtrl } from "./DungeonCtrl";

/**
 * Every window here lists these; 58 adds lilian.atlas for itself.
 */
const ATLASES = ["res/atlas/common.atlas", "res/atlas/zhujiemian.atlas", "res/atlas/item.atlas"];

export default {
  // Its windows of a fight stand above the main screen.
  after: [main],
  controllers: [() => DungeonCtrl.instance],
  windows: [
    [28, PANEL, () => import("./DungeonLBPanel"), ATLASES, 0, 0],
    [64, PANEL, () => import("./EndTimePanel"), ATLASES, 0, 0],
    [58, DIALOG, () => import("./DungeonDegreeAlert"), [...ATLASES, "res/atlas/lilian.atlas"], 0, 0],
    [51, DIALOG, () => import("./InspireAlert"), ATLASES, 0, 0],
    [901101, DIALOG, () => import("./SingleInspireAlert"), ATLASES, 0, 0],
    [901102, PANEL, () => import("./InspireButtons"), ATLASES, 0, 0],
  ],
} satisfies Feature;
