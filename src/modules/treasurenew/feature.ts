/*
 * Registers the controller, the page of targets and its tab with a red dot; the tab finds the page
 * by window id 902503.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { TreasureNewCtrl } from "./TreasureNewCtrl";

export default {
  controllers: [() => TreasureNewCtrl.instance],
  windows: [
    [902503, PANEL, () => import("./TreasureTaskPanel"), ["res/atlas/common.atlas", "res/atlas/item.atlas"], 1, 491],
  ],
  tabs: [{ enterFuncId: 92, label: "目标", icon: "btn_mubiao", panels: [[902503, "treasureRpTask"]], place: 8 }],
} satisfies Feature;
