import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import type { SceneKind } from "../dungeon/sceneKinds";
import { LilianCtrl } from "./LilianCtrl";
import { LilianModel } from "./LilianModel";

const HALL = 341;
const ATLASES = ["common", "item", "ride", "lilian"].map((name) => `res/atlas/${name}.atlas`);

const INSPIRATION = 901102;
const SCORE = 901128;
const trial: SceneKind = { windows: [INSPIRATION, SCORE], leave: () => LilianModel.instance.trialWent(null) };

export default {
  controllers: [() => LilianCtrl.instance],
  windows: [
    [901117, PANEL, () => import("./LilianGoldDupPanel"), ATLASES, 1, 370],
    [901118, PANEL, () => import("./LilianZhenqiDupPanel"), ATLASES, 1, 371],
    [901119, PANEL, () => import("./LilianXueqingDupPanel"), ATLASES, 1, 372],
    [SCORE, PANEL, () => import("./TrialScore"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: HALL, label: "聚宝", icon: "btn_jubao", panels: [[901117, "goldDupRP"]], place: 1 },
    { enterFuncId: HALL, label: "凝元", icon: "btn_ningyuan", panels: [[901118, "zhenqiDupRP"]], place: 2 },
    { enterFuncId: HALL, label: "血魄", icon: "btn_xuepo", panels: [[901119, "xueqingDupRP"]], place: 3 },
  ],
  scenes: { 5: trial, 6: trial, 35: trial },
} satisfies Feature;
