/*
 * Declares what the tianZhu line adds to the program: a controller, three windows, a tab and its
 * ways. Controller and panels stand behind functions, so loading this module creates no controller
 * and imports no panel.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { lines } from "../growthLine/lines";
import { ATLASES, panelsOf, waysOf } from "../growthLine/screens";
import { TianZhuCtrl } from "./TianZhuCtrl";

export default {
  controllers: [() => TianZhuCtrl.instance],
  windows: [
    [322, PANEL, () => import("./TianZhuShengJiPanel"), ATLASES, 1, 901421],
    [323, PANEL, () => import("./TianZhuHuanHuaPanel"), ATLASES, 1, 901422],
    [324, PANEL, () => import("./TianZhuFuHunPanel"), ATLASES, 1, 901423],
  ],
  tabs: [{ enterFuncId: 182, label: "天珠", icon: "btn_lingzhu", panels: panelsOf(lines.tianZhu), place: 1 }],
  ways: waysOf(lines.tianZhu),
} satisfies Feature;
