/*
 * Declares the growth dialogs by window number, each with a class that loads on demand and the
 * atlases it needs. The numbers must match those in the modules that open them, such as 92 in
 * `showcases`.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";

const COMMON = ["res/atlas/common.atlas", "res/atlas/item.atlas"];
const TIPS = [...COMMON, "res/atlas/tips.atlas"];
/**
 * Window 92 adds three atlases to these for the pictures it shows for things without a model.
 */
const RESULTS = [...COMMON, "res/atlas/immortal.atlas"];

/** The dialogs that all growth systems share; `totals`, `showcases`, `results` and `liveTips` open them. */
export default {
  windows: [
    [26, DIALOG, () => import("./MagicPetAttrAlert"), COMMON, 0, 0],
    [
      92,
      DIALOG,
      () => import("./ExteriorActiveAlert"),
      [...RESULTS, "res/atlas/lanyuan.atlas", "res/atlas/jiesuan.atlas", "res/atlas/qiyuanchi.atlas"],
      0,
      0,
    ],
    [512, DIALOG, () => import("./CommonUpgradeTip"), TIPS, 0, 0],
    [513, DIALOG, () => import("./TalentTip"), TIPS, 0, 0],
    [515, DIALOG, () => import("./CommonStarUp"), RESULTS, 0, 0],
    [518, DIALOG, () => import("./CommonGradeUp"), RESULTS, 0, 0],
  ],
} satisfies Feature;
