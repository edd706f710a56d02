/*
 * Describes the estate to the rest of the program: its two controllers, its windows, its tabs and
 * the windows that belong to scene 15. Controllers and windows are given as functions, so an
 * instance is fetched or a module loaded only when the function is called. Tabs and scenes name
 * windows by id, and these ids have to match rows of the window list.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { XianfuSceneCtrl } from "./scene/XianfuSceneCtrl";
import { XianfuCtrl } from "./XianfuCtrl";

/**
 * Turns short names into paths: "common" becomes "res/atlas/common.atlas".
 */
const atlases = (...names: readonly string[]): string[] => names.map((name) => `res/atlas/${name}.atlas`);
const ATLASES = atlases("common", "item", "pankou");
const IN_SCENE = [...ATLASES, ...atlases("xianfu")];
const GROUND = atlases("common", "xianfu", "bottom", "common_sg");
/**
 * These ids are named because they are used twice, in the window list and in scene 15.
 */
const [SHORTCUTS, HOUSEKEEPER, WAYS] = [901629, 901630, 901945];

/**
 * The order of the window rows matters: 170 is the last one with 116, so another such row put
 * below it would change where that function leads. Ids 190 and 192 open the same class. The check
 * with satisfies holds the object to Feature but keeps its own, narrower type.
 */
export default {
  controllers: [() => XianfuCtrl.instance, () => XianfuSceneCtrl.instance],
  windows: [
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
    // The last window of a function is the one that it leads to.
    [170, PANEL, () => import("./XianfuShengjiPanel"), ATLASES, 1, 116],
    // luck, beasts and tasks
    [901620, PANEL, () => import("./fengshui/XianfuWindWaterPanel"), ATLASES, 1, 901600],
    [251, DIALOG, () => import("./fengshui/FengshuiAttAlert"), ATLASES, 0, 0],
    [901621, PANEL, () => import("./handbook/XianfuHandBookPanel"), ATLASES, 1, 901601],
    [1268, DIALOG, () => import("./handbook/XianfuHandBookAlert"), ATLASES, 0, 0],
    [901622, PANEL, () => import("./handbook/XianfuTaskPanel"), [...ATLASES, ...atlases("richang")], 1, 901602],
    // on the estate's own ground
    [901628, PANEL, () => import("./scene/XianfuTopPanel"), GROUND, 0, 0],
    [SHORTCUTS, PANEL, () => import("./scene/XianfuLeftBottomPanel"), GROUND, 0, 0],
    [WAYS, PANEL, () => import("./scene/PanKouWidget"), GROUND, 0, 0],
    [HOUSEKEEPER, PANEL, () => import("./scene/XianfuRightBottomPanel"), GROUND, 0, 0],
  ],
  tabs: [
    { enterFuncId: 116, label: "盘口", icon: "btn_pankou", panels: [[170, "xianfuShengjiRP"]], place: -1 },
    {
      enterFuncId: 116,
      label: "风水",
      icon: "btn_fengshui",
      panels: [[901620, "xianfuArticleRP_0", "xianfuArticleRP_1", "xianfuArticleRP_2"]],
    },
    {
      enterFuncId: 116,
      label: "画纪",
      icon: "btn_huaji",
      panels: [
        [901621, "xianfuBlueHandBookRP", "xianfuVioletHandBookRP", "xianfuOrangeHandBookRP", "xianfuRedHandBookRP"],
      ],
    },
    { enterFuncId: 116, label: "任务", icon: "btn_xfrenwu", panels: [[901622, "xianfuTaskRP"]] },
  ],
  scenes: { 15: { windows: [SHORTCUTS, HOUSEKEEPER, WAYS] } },
} satisfies Feature;
