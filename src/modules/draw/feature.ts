/*
 * Registers the draw pages with the program: their controllers, their windows and the tabs that
 * lead to the windows. Windows and tabs are tied by number, since a tab names the ids of its
 * windows, and each window row names its function. Controllers and window modules are given as
 * functions, so nothing of them is created or loaded until someone calls these.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { DrawBoxCtrl } from "./DrawBoxCtrl";
import { DrawCtrl } from "./DrawCtrl";

/**
 * Every window row below shares this one list, whose entries read like res/atlas/common.atlas.
 */
const ATLASES = ["common", "item", "draw", "immortal", "ride", "treasure", "store"].map(
  (name) => `res/atlas/${name}.atlas`,
);
/**
 * Function numbers, not window ids; 460 stands in five window rows, so the order of those rows
 * matters.
 */
const [DRAWS, GIFTS, SPIRITS, SHOP] = [391, 393, 460, 75];
/** The entry of the gifts for draws of spirits; no function has this number. */
const SPACE_GIFTS = 902511;

/**
 * For example, panel(902506, 391, draws) gives [902506, PANEL, draws, ATLASES, 1, 391].
 */
const panel = (id: number, funcId: number, load: WindowRow[2]): WindowRow => [id, PANEL, load, ATLASES, 1, funcId];
/**
 * Dialogs carry 0 in the place of a function, as they are not tied to one.
 */
const dialog = (id: number, load: WindowRow[2]): WindowRow => [id, DIALOG, load, ATLASES, 0, 0];
/**
 * Three windows share this page and four share spaceGifts, so only the window id tells their uses
 * apart.
 */
const draws: WindowRow[2] = () => import("./DrawPanel");
const gifts: WindowRow[2] = () => import("./DrawGiftPanel");
const spaceGifts: WindowRow[2] = () => import("./DrawSpaceGiftPanel");

/**
 * In a tab, each entry of panels starts with a window id from the list above, followed by the red
 * points that belong to it; these names must match those declared in RedPoints. The check with
 * satisfies keeps the literal types.
 */
export default {
  controllers: [() => DrawCtrl.instance, () => DrawBoxCtrl.instance],
  windows: [
    panel(616, SPIRITS, spaceGifts),
    panel(902511, SPIRITS, spaceGifts),
    panel(902512, SPIRITS, spaceGifts),
    panel(902513, SPIRITS, spaceGifts),
    // The function leads to the last one.
    panel(902507, SPIRITS, draws),
    panel(902506, DRAWS, draws),
    panel(612, 465, draws),
    panel(902508, 902508, gifts),
    panel(902509, 902509, gifts),
    panel(902510, 902510, gifts),
    panel(902514, 392, () => import("./DrawBoxPanel")),
    panel(902527, 74, () => import("./DrawStorePanel")),
    dialog(427, () => import("./DrawBoxDialog")),
    dialog(610, () => import("./DrawChangeDialog")),
    dialog(611, () => import("./DrawUnitDialog")),
    dialog(618, () => import("./DrawRankAlert")),
    dialog(902533, () => import("./DrawBox")),
  ],
  tabs: [
    { enterFuncId: DRAWS, label: "寻访", icon: "btn_xunfang", panels: [[902506, "drawRp"]] },
    {
      enterFuncId: DRAWS,
      label: "通灵",
      icon: "btn_shikong",
      place: 1,
      panels: [[902507, "drawSpaceRp", "drawbzRp", "drawlbRp", "drawkzRp", "drawlcRp"]],
    },
    { enterFuncId: DRAWS, label: "限定", icon: "btn_xianding", panels: [[612, "drawLimitRp"]], place: 2 },
    { enterFuncId: DRAWS, label: "秘宝", icon: "btn_mibao", panels: [[902514, "drawBoxRp"]], place: 3 },
    { enterFuncId: GIFTS, label: "积分", icon: "btn_jifen", panels: [[902508, "drawjfRp"]] },
    { enterFuncId: GIFTS, label: "非酋", icon: "btn_feiqiu", panels: [[902509, "drawfqRp"]], place: 1 },
    { enterFuncId: GIFTS, label: "欧气", icon: "btn_ouqi", panels: [[902510, "drawoqRp"]], place: 2 },
    { enterFuncId: SPACE_GIFTS, label: "宝藏", icon: "btn_baozang", panels: [[616, "drawbzRp"]] },
    { enterFuncId: SPACE_GIFTS, label: "礼包", icon: "btn_tonglinglibao", panels: [[902511, "drawlbRp"]], place: 1 },
    { enterFuncId: SPACE_GIFTS, label: "馈赠", icon: "btn_kuizeng", panels: [[902512, "drawkzRp"]], place: 2 },
    { enterFuncId: SPACE_GIFTS, label: "累充", icon: "btn_tonglingleichong", panels: [[902513, "drawlcRp"]], place: 3 },
    { enterFuncId: SHOP, label: "寻访币", icon: "btn_xunfangshangdian", panels: [[902527]], place: 5 },
  ],
  windowRules: { 902533: { rank: 8 } },
} satisfies Feature;
