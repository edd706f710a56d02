/*
 * Declares the controller, windows, tab and scene windows of the climb as one feature.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { NINE_SCENE } from "./messages";
import { NineCtrl } from "./NineCtrl";

/**
 * Both similar names are needed: the title alert takes a skin from xiezhanluolan, the defeat view
 * from xuezhanloulan. Each name becomes a path, as nine becomes res/atlas/nine.atlas.
 */
const ATLASES = [
  "common",
  "item",
  "ride",
  "top",
  "zhujiemian",
  "team",
  "nine",
  "zujian",
  "xiezhanluolan",
  "xuezhanloulan",
  "shekuangzhengduo",
].map((name) => `res/atlas/${name}.atlas`);
/**
 * Both ids are used under windows and again under scenes, and must agree there.
 */
const [FLOOR, SEARCH] = [901910, 901911];

/**
 * A window's module is imported when its arrow function is called, not together with this one. The
 * tab points to its panel by id, so its 158 must match the first window.
 */
export default {
  controllers: [() => NineCtrl.instance],
  windows: [
    [158, PANEL, () => import("./NineEntryPanel"), ATLASES, 1, 120],
    [160, DIALOG, () => import("./NineTitleAlert"), ATLASES, 0, 0],
    [163, DIALOG, () => import("./NineResultAlert"), ATLASES, 0, 0],
    [1252, DIALOG, () => import("./NineRankPanel"), ATLASES, 0, 0],
    [FLOOR, PANEL, () => import("./NineBottomPanel"), ATLASES, 0, 0],
    [SEARCH, PANEL, () => import("./NineRBPanel"), ATLASES, 0, 0],
    [901912, PANEL, () => import("./NineDefeatPanel"), ATLASES, 0, 0],
    [901913, DIALOG, () => import("./NineTopAwardAlert"), ATLASES, 0, 0],
    [901914, DIALOG, () => import("./NinePlayersAlert"), ATLASES, 0, 0],
    [901915, DIALOG, () => import("./NineKilledAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 60, label: "楼兰", icon: "btn_loulan", panels: [[158]], place: 9 }],
  scenes: { [NINE_SCENE]: { windows: [FLOOR, SEARCH] } },
} satisfies Feature;
