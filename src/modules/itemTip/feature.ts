/*
 * Registers the dialogs of item, skill and equipment tips under their window ids. Each entry loads
 * its module through a dynamic import when its loader is called, and they share one list of
 * atlases. The ids 1210 and 1211 are also written in closeTips, so change them together.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/common_sg.atlas", "res/atlas/item.atlas", "res/atlas/tips.atlas"];

export default {
  windows: [
    [252, DIALOG, () => import("./ActivationTip"), ATLASES, 0, 0],
    [1210, DIALOG, () => import("./ItemTipMat"), ATLASES, 0, 0],
    [1211, DIALOG, () => import("./ItemTipMatBig"), ATLASES, 0, 0],
    [1009, DIALOG, () => import("./SkillPassiveTip"), ATLASES, 0, 0],
    [1010, DIALOG, () => import("./SkillActiveTip"), ATLASES, 0, 0],
    [900802, DIALOG, () => import("./EquipWearAlert"), ATLASES, 0, 0],
    [900803, DIALOG, () => import("./ItemTipEquipCompare"), ATLASES, 0, 0],
    [900804, DIALOG, () => import("./ItemTipBeast"), ATLASES, 0, 0],
  ],
  windowRules: { 252: { rank: 10, isSeenEachTime: true } },
} satisfies Feature;
