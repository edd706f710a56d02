/*
 * Registers the mission controller, the dialog and the announcing panel, whose classes load
 * through import functions, and the entry 46 with its icon and label.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { MissionCtrl } from "./MissionCtrl";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/item.atlas"];

export default {
  controllers: [() => MissionCtrl.instance],
  windows: [
    [19, DIALOG, () => import("./MissionDialog"), ATLASES, 0, 46],
    [900901, PANEL, () => import("./MissionMaskPanel"), ATLASES, 0, 0],
  ],
  entries: {
    46: { bar: { icon: "zhujiemian/icon_zjm_tianguan.png", label: "探墓" }, flyFuncs: [18200] },
  },
} satisfies Feature;
