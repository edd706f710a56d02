import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { MarriageCtrl } from "./MarriageCtrl";

const ATLASES = ["common", "item", "ride", "immortal", "marriageChild"].map((name) => `res/atlas/${name}.atlas`);

const RING_ATLASES = ["common", "item", "ride", "immortal", "right_top"].map((name) => `res/atlas/${name}.atlas`);

const COUPLE_ATLASES = ["common", "top", "qingyuan"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => MarriageCtrl.instance],
  windows: [
    [901703, PANEL, () => import("./MarriagePanel"), COUPLE_ATLASES, 1, 400],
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
  ],
} satisfies Feature;
