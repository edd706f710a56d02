/*
 * Registers the wing with the game: its controller, three windows, a tab and its ways. The
 * controller and the panels stand behind functions, so a panel's module is imported when its
 * window's function is called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { lines } from "../growthLine/lines";
import { ATLASES, panelsOf, waysOf } from "../growthLine/screens";
import { WingCtrl } from "./WingCtrl";

export default {
  controllers: [() => WingCtrl.instance],
  windows: [
    [91, PANEL, () => import("./WingShengjiPanel"), ATLASES, 1, 901411],
    [122, PANEL, () => import("./WingHuanhuaPanel"), ATLASES, 1, 901412],
    [123, PANEL, () => import("./WingFuhunPanel"), ATLASES, 1, 901413],
  ],
  tabs: [{ enterFuncId: 124, label: "灵翼", icon: "btn_lingyi", panels: panelsOf(lines.wing), place: 1 }],
  ways: waysOf(lines.wing),
} satisfies Feature;
