/*
 * Declares the carnival to the window system: one controller, five panels with a dialog, and five
 * tabs. Page code is loaded on demand, because each window row holds a function around `import()`.
 * The tabs all hang on the same entry and point to windows by id, so an id changed in `windows`
 * must be changed in `tabs` too. The ranking tab names no red point.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { CarnivalCtrl } from "./CarnivalCtrl";

const ENTRY = 902440;
const ATLASES = ["common", "item", "top"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => CarnivalCtrl.instance],
  windows: [
    [902440, PANEL, () => import("./CarnivalAwardPage"), ATLASES, 1, 902440],
    [902441, PANEL, () => import("./CarnivalTaskPage"), ATLASES, 1, 902441],
    [902442, PANEL, () => import("./CarnivalWuPage"), ATLASES, 1, 902442],
    [902443, PANEL, () => import("./CarnivalFanliPage"), ATLASES, 1, 902443],
    [902444, PANEL, () => import("./CarnivalRankPage"), [...ATLASES, "res/atlas/top.atlas"], 1, 902444],
    [902445, DIALOG, () => import("./CarnivalWuBuyAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: ENTRY, label: "礼包", icon: "btn_jianianlibao", panels: [[902440, "carnivalAwardRP"]] },
    { enterFuncId: ENTRY, label: "任务", icon: "btn_jianianrenwu", panels: [[902441, "carnivalTaskRP"]] },
    { enterFuncId: ENTRY, label: "五匣", icon: "btn_jianianwuxia", panels: [[902442, "carnivalWuRP"]] },
    { enterFuncId: ENTRY, label: "返利", icon: "btn_jiananfanli", panels: [[902443, "carnivalRebateRP"]] },
    { enterFuncId: ENTRY, label: "排行", icon: "btn_jianianbang", panels: [[902444]] },
  ],
} satisfies Feature;
