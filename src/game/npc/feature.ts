/*
 * Registers the NPC controller and window 166, whose panel module is imported only when its loader
 * runs.
 */
import type { Feature } from "../../modules/core/Feature";
import { PANEL } from "../../modules/core/WindowConfig";
import { NpcCtrl } from "./NpcCtrl";

export default {
  controllers: [() => NpcCtrl.instance],
  windows: [[166, PANEL, () => import("./GatherPanel"), ["res/atlas/common.atlas", "res/atlas/left_top.atlas"], 0, 0]],
} satisfies Feature;
