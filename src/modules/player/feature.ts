/*
 * Declares the role panel as window 7 and the wealth dialog as 900810, the id PlayerPanel opens it
 * by. Each import() loads its module only when the function around it is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";

const COMMON = "res/atlas/common.atlas";

export default {
  windows: [
    [7, PANEL, () => import("./PlayerPanel"), [COMMON, "res/atlas/item.atlas", "res/atlas/player.atlas"], 1, 101],
    [900810, DIALOG, () => import("./PlayerWealthAlert"), COMMON, 0, 0],
  ],
  tabs: [{ enterFuncId: 101, label: "角色", icon: "btn_juese", panels: [[7]] }],
  collects: { 7: [123, 100, 124, 182, 323] },
  entries: {
    101: { bar: { icon: "zhujiemian/icon_zjm_juese_nan.png", sprints: [2663] }, flyFuncs: [26, 10, 11, 238, 101] },
  },
} satisfies Feature;
