/*
 * Describes the escort screens as plain data: windows, the two tabs that lead to them, and a duel
 * scene with its own result. Panels stand behind dynamic imports, so their code loads when one is
 * first asked for.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { FairyCtrl } from "./FairyCtrl";
import { FairyModel } from "./FairyModel";

/**
 * Turns "fairy" into "res/atlas/fairy.atlas", for instance.
 */
const ATLASES = ["common", "item", "fairy"].map((name) => `res/atlas/${name}.atlas`);
const ESCORTS = 901800;
/** The fight with the owner of an escort. */
const ROAD_TYPE = 183;

export default {
  controllers: [() => FairyCtrl.instance],
  windows: [
    [901860, PANEL, () => import("./FairyPanel"), ATLASES, 1, ESCORTS],
    [901861, PANEL, () => import("./FairyRobList"), ATLASES, 1, 0],
    [901862, DIALOG, () => import("./FairyholdSucceedAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: ESCORTS, label: "押镖", icon: "btn_yabiao", panels: [[901860, "fairyRP"]] },
    { enterFuncId: ESCORTS, label: "协助", icon: "btn_xiezhu", panels: [[901861]] },
  ],
  scenes: {
    [ROAD_TYPE]: {
      isDuel: true,
      // The name is read when the fight has been won, so the model must still hold it by then.
      won: (ending) => CommonResultUtil.getResultFairyRob(ending, FairyModel.instance.targetRobPlayerName),
    },
  },
} satisfies Feature;
