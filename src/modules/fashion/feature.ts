/*
 * Registers three fashion windows and the tab that holds them. The tab's panels and the ways are
 * derived from lines.fashion, the same record that the model is built on, so a change there
 * reaches all of them.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { lines } from "../growthLine/lines";
import { ATLASES, panelsOf, waysOf } from "../growthLine/screens";
import { FashionCtrl } from "./FashionCtrl";

export default {
  controllers: [() => FashionCtrl.instance],
  windows: [
    [319, PANEL, () => import("./FashionShengJiPanel"), ATLASES, 1, 901431],
    [320, PANEL, () => import("./FashionHuanHuaPanel"), ATLASES, 1, 901432],
    [321, PANEL, () => import("./FashionFuHunPanel"), ATLASES, 1, 901433],
  ],
  tabs: [{ enterFuncId: 181, label: "霓裳", icon: "btn_nichang", panels: panelsOf(lines.fashion), place: 1 }],
  ways: waysOf(lines.fashion),
} satisfies Feature;
