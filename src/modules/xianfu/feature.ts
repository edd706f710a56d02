import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { XianfuCtrl } from "./XianfuCtrl";

const ATLASES = ["common", "item", "pankou"].map((name) => `res/atlas/${name}.atlas`);
const IN_SCENE = [...ATLASES, "res/atlas/xianfu.atlas"];

export default {
  controllers: [() => XianfuCtrl.instance],
  windows: [
    [170, PANEL, () => import("./XianfuShengjiPanel"), ATLASES, 1, 116],
    [208, DIALOG, () => import("./XianfuOverviewAlert"), ATLASES, 0, 116],
    // what produces, and the furnaces
    [901626, DIALOG, () => import("./JulingAccountAlert"), IN_SCENE, 0, 116],
    [178, DIALOG, () => import("./XianfuSmeltAlert"), ATLASES, 0, 116],
    [901623, DIALOG, () => import("./XianfuSmeltingAlert"), IN_SCENE, 0, 116],
    [371, DIALOG, () => import("./XianfuSmeltEndAlert"), ATLASES, 0, 116],
    [901624, DIALOG, () => import("./XianfuSmeltDetailsAlert"), ATLASES, 0, 116],
    [901625, DIALOG, () => import("./XianfuDanluAttrAlert"), ATLASES, 0, 116],
    // animals at home and away
    [190, DIALOG, () => import("./XianfuPetTravelAlert"), ATLASES, 0, 116],
    [192, DIALOG, () => import("./XianfuPetTravelAlert"), ATLASES, 0, 116],
    [193, DIALOG, () => import("./XianfuPetAtOnceEndAlert"), ATLASES, 0, 116],
    [901627, DIALOG, () => import("./XianfuPetBuyPropAlert"), ATLASES, 0, 116],
  ],
  tabs: [{ enterFuncId: 116, label: "盘口", icon: "btn_pankou", panels: [[170, "xianfuShengjiRP"]], place: -1 }],
} satisfies Feature;
