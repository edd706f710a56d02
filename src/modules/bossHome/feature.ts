/*
 * Registers the windows of the bosses' home and the scenes that use them, after the main feature.
 * Each window module is loaded through a dynamic import, with the atlases it needs listed beside
 * it.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import main from "../main/feature";
import { BossHomeCtrl } from "./BossHomeCtrl";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/zhujiemian.atlas"];
const WITH_ITEMS = [...ATLASES, "res/atlas/item.atlas"];
/**
 * The window entry and scenes 12 and 44 must all use the same id.
 */
const LAYER = 901206;

/** The bosses' home. Its dialogs also serve the holy domain. */
export default {
  after: [main],
  controllers: [() => BossHomeCtrl.instance],
  windows: [
    [LAYER, PANEL, () => import("./VipBossInformationPanel"), ATLASES, 0, 0],
    [901209, DIALOG, () => import("./LeaveScenceAlert"), [...ATLASES, "res/atlas/zujian.atlas"], 0, 0],
    [901228, DIALOG, () => import("./SceneLists"), ATLASES, 0, 0],
    [410, DIALOG, () => import("./BossHomeAwardAlert"), WITH_ITEMS, 0, 0],
    [408, DIALOG, () => import("./BossHomeAwardAlert"), WITH_ITEMS, 0, 0],
  ],
  scenes: {
    12: { windows: [LAYER] },
    44: { windows: [LAYER] },
  },
} satisfies Feature;
