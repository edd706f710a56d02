/*
 * Enters the marriage windows, tabs, scenes and ways into the game as one table. Window ids are
 * what ties it together: the tabs name the panels that they hold, a scene names the windows that
 * belong to it, and toTab takes the id of a panel. An id that changes in `windows` has to change
 * in those places too, and 2418 is also written out in leaveSparring.ts. Each window's code stands
 * behind an import(), so it is loaded when that function is called and not with this table.
 */
import { toTab } from "../bottomTab/toTab";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { Marriage2v2Ctrl } from "./contest/Marriage2v2Ctrl";
import { SPARRING_SCENE, TRIAL_SCENE } from "./contest/maps";
import { showSparringResult, showTrialResult } from "./contest/results";
import { MarriageCtrl } from "./MarriageCtrl";
import { MarriageModel } from "./MarriageModel";

/**
 * Each name becomes a path, so "common" gives "res/atlas/common.atlas".
 */
const ATLASES = ["common", "item", "ride", "immortal", "marriageChild"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The same as ATLASES but for right_top, which stands in the place of marriageChild.
 */
const RING_ATLASES = ["common", "item", "ride", "immortal", "right_top"].map((name) => `res/atlas/${name}.atlas`);

const COUPLE_ATLASES = ["common", "top", "qingyuan"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The controllers are wrapped in functions, so reading the table doesn't touch their `instance`
 * yet. A tab's entry in `panels` starts with the window id, and the red points of that panel
 * follow: 901703 has two of them, 901711 has none, and 同修 holds two panels with a point each.
 */
export default {
  controllers: [() => MarriageCtrl.instance, () => Marriage2v2Ctrl.instance],
  windows: [
    [901703, PANEL, () => import("./MarriagePanel"), COUPLE_ATLASES, 1, 400],
    [901704, PANEL, () => import("./MarriageTaskPanel"), COUPLE_ATLASES, 1, 901751],
    [901705, PANEL, () => import("./MarriageForeverTaskPanel"), COUPLE_ATLASES, 1, 485],
    [2471, DIALOG, () => import("./MarriageListAlert"), COUPLE_ATLASES, 0, 0],
    [2473, DIALOG, () => import("./MarriageDivorceAlert"), COUPLE_ATLASES, 0, 0],
    [2500, DIALOG, () => import("./MarriageNoticeAlert"), COUPLE_ATLASES, 0, 0],
    [2501, DIALOG, () => import("./MarriagePublishAlert"), COUPLE_ATLASES, 0, 0],
    [901706, DIALOG, () => import("./MarriageLogAlert"), COUPLE_ATLASES, 0, 0],
    [901708, PANEL, () => import("./contest/MarriageSparringPanel"), COUPLE_ATLASES, 1, 901752],
    [901711, PANEL, () => import("./contest/MarriageTraitPanel"), COUPLE_ATLASES, 1, 901753],
    [2418, DIALOG, () => import("./contest/MarriageMatchPanel"), COUPLE_ATLASES, 0, 0],
    [901709, PANEL, () => import("./contest/Fight2v2HeadWidget"), COUPLE_ATLASES, 0, 0],
    [901710, PANEL, () => import("./contest/Fight2v2EndTimeWidget"), COUPLE_ATLASES, 0, 0],
    [2480, PANEL, () => import("./child/MarriageChildPanel"), ATLASES, 1, 402],
    [901707, PANEL, () => import("./child/MarriageChildUpstarPanel"), ATLASES, 1, 901758],
    [2486, PANEL, () => import("./ring/MarriageRingRankPanel"), RING_ATLASES, 1, 401],
    [2487, PANEL, () => import("./ring/MarriageRingSkinPanel"), RING_ATLASES, 1, 404],
    [2484, DIALOG, () => import("./child/MarriageChildGotoWarAlert"), ATLASES, 0, 0],
    [2485, DIALOG, () => import("./child/MarriageChildDrawcardAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: 402, label: "福娃", icon: "btn_fuwa", panels: [[2480, "childBattleRP"]] },
    { enterFuncId: 402, label: "升星", icon: "btn_fuwa_shengxing", panels: [[901707, "childStarRP"]] },
    { enterFuncId: 402, label: "缘戒", icon: "btn_yuanjie", panels: [[2486, "ringRankRP"]] },
    { enterFuncId: 402, label: "幻戒", icon: "btn_huanjie", panels: [[2487, "ringSkinRP"]] },
    {
      enterFuncId: 399,
      label: "情缘",
      icon: "btn_qingyuan",
      panels: [[901703, "marriagebeList", "marriageItemList"]],
    },
    {
      enterFuncId: 399,
      label: "同修",
      icon: "btn_tongxiu",
      panels: [
        [901704, "marriageTask"],
        [901705, "marriageForeverTask"],
      ],
    },
    { enterFuncId: 399, label: "切磋", icon: "btn_qiecuo", panels: [[901708, "marriageSparring"]] },
    { enterFuncId: 399, label: "试炼", icon: "btn_shilian", panels: [[901711]] },
  ],
  scenes: {
    [SPARRING_SCENE]: { windows: [901709, 901710], settle: (ending) => void showSparringResult(ending) },
    [TRIAL_SCENE]: {
      // `void` drops what showTrialResult returns, so nothing here waits for it. _mapId is left as
      // it is at this step.
      settle: (ending) => void showTrialResult(ending),
      // The model outlives the scene, so the map of this trial has to be cleared on the way out.
      // It is done here and not in `settle`, which leaves the number readable for the result.
      leave: () => {
        MarriageModel.instance._mapId = 0;
      },
    },
  },
  ways: { 402: toTab(2480), 901758: toTab(901707), 401: toTab(2486), 404: toTab(2487) },
} satisfies Feature;
