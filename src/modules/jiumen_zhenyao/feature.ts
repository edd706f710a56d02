/*
 * Registers the controller and the windows of this feature, each window with its id, kind, lazy
 * import and atlases. The ids have to agree with the numbers that the other classes pass to
 * WindowManager, such as 2408 for the result of a blow.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";

/**
 * Turns short names into paths: "item" becomes "res/atlas/item.atlas".
 */
const atlases = (...names: readonly string[]): string[] => names.map((name) => `res/atlas/${name}.atlas`);
const COMMON = atlases("common", "item", "ride", "top", "zhujiemian");

/**
 * The controller stands in a function, so its instance is not created while this module loads.
 */
export default {
  controllers: [() => JiuMenZhenYaoCtrl.instance],
  windows: [
    [901940, PANEL, () => import("./JiuMenZhenYaoPanel"), [...COMMON, ...atlases("jiumenzhenyao", "team")], 1, 0],
    [901941, PANEL, () => import("./JiuMenDuoBaoPanel"), [...COMMON, ...atlases("jiumenduobao")], 1, 0],
    [2416, PANEL, () => import("./ClanRankPage"), COMMON, 1, 0],
    [901943, PANEL, () => import("./ClanRankPage"), COMMON, 1, 0],
    [2408, DIALOG, () => import("./JiuMenZhenYaoResult"), COMMON, 0, 0],
    [2413, DIALOG, () => import("./JiuMenDuoBaoXieZhuJiaSuDlg"), COMMON, 0, 0],
    [901942, DIALOG, () => import("./JiuMenDuoBaoXieZhuRiZhiDlg"), COMMON, 0, 0],
  ],
} satisfies Feature;
