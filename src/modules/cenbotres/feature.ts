/*
 * Declares the two editions of the event: a window and a tab for each, with one controller for
 * both. The windows share the same page class, which finds its event from its window id, so each
 * id must stay paired with the right function id here.
 */
import type { Feature } from "../core/Feature";
import { PANEL, type WindowRow } from "../core/WindowConfig";
import { CenboTresCtrl } from "./CenboTresCtrl";

const ATLASES = ["common", "item", "ride", "treasure", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);
const panel = (id: number, funcId: number): WindowRow => [
  id,
  PANEL,
  () => import("./CenboTresPanel"),
  ATLASES,
  1,
  funcId,
];

export default {
  controllers: [() => CenboTresCtrl.instance],
  windows: [panel(902515, 410), panel(902516, 474)],
  tabs: [
    { enterFuncId: 410, label: "七日寻宝", icon: "btn_qirixunbao", panels: [[902515, "cenbotresRP410"]] },
    { enterFuncId: 474, label: "半月寻宝", icon: "btn_banyuexunbao", panels: [[902516, "cenbotresRP474"]] },
  ],
} satisfies Feature;
