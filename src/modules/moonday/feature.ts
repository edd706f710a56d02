/*
 * Registers the festival's controller, its two windows, whose code loads on demand through dynamic
 * imports, and a tab that leads to the store panel with the moonAward key.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { MoonCtrl } from "./MoonCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => MoonCtrl.instance],
  windows: [
    [2854, DIALOG, () => import("./MoonTaskDialog"), ATLASES, 0, 0],
    [902270, PANEL, () => import("./MoonStoreView"), ATLASES, 1, 88292],
  ],
  tabs: [
    { enterFuncId: 902271, label: "月桂", icon: "btn_yueguishangdian", panels: [[902270, "moonAward"]], place: 1 },
  ],
} satisfies Feature;
