/*
 * Describes the hunt's windows, tab and scene as plain data for the core to read. Each window's
 * class sits behind a dynamic import, so loading this table doesn't load the windows. The tab
 * leads to window 2440, which also has the rule for members, and the hunt's scene names IN_SCENE
 * as its window.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { forMembers } from "../jiazu/forMembers";
import { JiazuModel } from "../jiazu/JiazuModel";
import { HUNT, HUNT_SCENE } from "../jiazu/params";
import { CommonResultUtil } from "../result/CommonResultUtil";

const ATLASES = ["common", "item", "jiazu"].map((name) => `res/atlas/${name}.atlas`);
const IN_SCENE = 901807;

export default {
  windows: [
    [2440, PANEL, () => import("./JiazuSuppressPanel"), [...ATLASES, "res/atlas/pankou.atlas"], 1, HUNT],
    [2442, DIALOG, () => import("./JiazuHurtAlert"), ATLASES, 0, 0],
    [2443, DIALOG, () => import("./JiazuSweepAlert"), ATLASES, 0, 0],
    [2448, DIALOG, () => import("./JiazuSuppressAssist"), ATLASES, 0, 0],
    [2449, DIALOG, () => import("./JiazuHuntLog"), ATLASES, 0, 0],
    [2450, DIALOG, () => import("./JiazuHuntRewardPreviewDlg"), ATLASES, 0, 0],
    [901806, DIALOG, () => import("./JiazuHuntAlert"), ATLASES, 0, 0],
    [IN_SCENE, PANEL, () => import("./JiazuHuntWidget"), ATLASES, 0, 0],
  ],
  windowRules: { 2440: forMembers(2440) },
  tabs: [
    {
      enterFuncId: HUNT,
      label: "围猎",
      icon: "btn_jiazu_weilie",
      panels: [[2440, "rp_jiazu_hunt_join", "rp_jiazu_hunt_reward", "rp_jiazu_hunt_assist"]],
    },
  ],
  scenes: {
    [HUNT_SCENE]: {
      windows: [IN_SCENE],
      // A function, so that the added score is read from the model when the fight has ended, not
      // when this module loads.
      won: (ending) => CommonResultUtil.getResultJiazuBoss(ending, JiazuModel.instance.getAddedWrilieScore()),
    },
  },
} satisfies Feature;
