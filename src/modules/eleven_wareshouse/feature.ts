/*
 * Registers the warehouse with the game: its controller, its windows and the tabs that lead to
 * them. Each window row pairs an id with a layer, a loader that imports the panel when called, the
 * atlases and a function id. Tabs point at windows by that id, so a number under panels must also
 * stand in a window row. The optional second entry of a panel names its red point.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { ElevenWarehouseCtrl } from "./ElevenWarehouseCtrl";
import { WAREHOUSE } from "./ElevenWarehouseUtil";

const ATLASES = ["common", "item", "immortal", "equip_suit", "elevenWarehouse"].map(
  (name) => `res/atlas/${name}.atlas`,
);

/**
 * Seven windows share one panel module and differ here only in window id and function id.
 */
const setList = (windowId: number, funcId: number): WindowRow => [
  windowId,
  PANEL,
  () => import("./ElevenWarehouseSuitPanel"),
  ATLASES,
  1,
  funcId,
];

/**
 * Tabs may share an enterFuncId while their windows keep function ids of their own: 87410 leads to
 * windows 437, 438 and 439, which carry 87410, 87420 and 87430.
 */
export default {
  controllers: [() => ElevenWarehouseCtrl.instance],
  windows: [
    [901441, PANEL, () => import("./ElevenWarehouseEntrancePanel"), ATLASES, 1, WAREHOUSE],
    [442, PANEL, () => import("./ElevenWarehouseFashionPanel"), ATLASES, 1, 362],
    [441, DIALOG, () => import("./ElevenWarehouseRewardAlert"), ATLASES, 0, 0],
    [448, PANEL, () => import("./ElevenWarehouseCollectionPanel"), ATLASES, 1, 87510],
    setList(433, 87210),
    setList(434, 87220),
    setList(435, 87310),
    setList(436, 87320),
    setList(437, 87410),
    setList(438, 87420),
    setList(439, 87430),
  ],
  tabs: [
    { enterFuncId: 360, label: "典藏馆", icon: "btn_diancang", panels: [[901441]] },
    { enterFuncId: 362, label: "衣柜", icon: "btn_yigui", panels: [[442, "elevenWarehouseSuitRP_yigui"]] },
    { enterFuncId: 87210, label: "通灵", icon: "btn_tongling", panels: [[433, "elevenWarehouseSuitRP_tongling"]] },
    { enterFuncId: 87210, label: "纹身", icon: "btn_wenshen", panels: [[434, "elevenWarehouseSuitRP_wenshen"]] },
    { enterFuncId: 87310, label: "天眼", icon: "btn_tianyan", panels: [[435, "elevenWarehouseSuitRP_tianyan"]] },
    { enterFuncId: 87310, label: "座驾", icon: "btn_zuoqi", panels: [[436, "elevenWarehouseSuitRP_zuoqi"]] },
    { enterFuncId: 87410, label: "伙伴", icon: "btn_huoban", panels: [[437, "elevenWarehouseSuitRP_huoban"]] },
    { enterFuncId: 87410, label: "宠物", icon: "btn_chongwu", panels: [[438, "elevenWarehouseSuitRP_chongwu"]] },
    { enterFuncId: 87410, label: "福娃", icon: "btn_fuwa", panels: [[439, "elevenWarehouseSuitRP_zinv"]] },
    { enterFuncId: 87510, label: "藏品", icon: "btn_cangpin", panels: [[448, "elevenWarehouseSuitRP_cangpin"]] },
  ],
} satisfies Feature;
