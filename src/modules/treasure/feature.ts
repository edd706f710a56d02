/*
 * Registers the treasure hunts: their controller, their windows and the tabs that lead to them.
 * Four windows share one panel class and differ in window and function id; the others load a class
 * of their own. A tab names its windows by id, so each id there needs a row among the windows.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { TreasureCtrl } from "./TreasureCtrl";

const ATLASES = ["common", "item", "treasure", "longmaixunbao", "ride"].map((name) => `res/atlas/${name}.atlas`);
const HUNT = 92;

/**
 * The import sits in a function, so the panel is loaded when that is called and not with this
 * table.
 */
const panel = (id: number, funcId: number): WindowRow => [
  id,
  PANEL,
  () => import("./TreasurePanel"),
  ATLASES,
  1,
  funcId,
];

/**
 * Names in more become paths after the shared atlases: "store" gives res/atlas/store.atlas.
 */
const own = (id: number, funcId: number, load: WindowRow[2], ...more: readonly string[]): WindowRow => [
  id,
  PANEL,
  load,
  [...ATLASES, ...more.map((name) => `res/atlas/${name}.atlas`)],
  1,
  funcId,
];

/**
 * Window and function ids repeat those in hunts.ts and must change together: hunt 3 has window 393
 * and function 95 in both.
 */
export default {
  controllers: [() => TreasureCtrl.instance],
  windows: [
    // The function leads to the last one.
    own(24971, HUNT, () => import("./TreasureChangePanel"), "store", "draw"),
    panel(93, HUNT),
    panel(115, 93),
    panel(116, 94),
    panel(902501, 492),
    own(113, 91, () => import("./TreasureTalismanPanel")),
    own(393, 95, () => import("./TreasureRunePanel")),
    own(902502, 902502, () => import("./TreasureSixKarmaPanel"), "liuzhuanyangcheng"),
    [94, DIALOG, () => import("./TreasureAlert"), ATLASES, 0, 0],
    [95, DIALOG, () => import("./TreasureGetAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: HUNT,
      label: "寻宝",
      icon: "btn_xunbao",
      panels: [
        [93, "treasureRp0"],
        [115, "treasureRp1"],
        [116, "treasureRp2"],
      ],
    },
    { enterFuncId: HUNT, label: "灵宝", icon: "btn_lingbao", panels: [[393, "treasureRp3"]], place: 1 },
    { enterFuncId: HUNT, label: "法宝", icon: "btn_fabao", panels: [[113, "treasureRp4"]], place: 2 },
    { enterFuncId: HUNT, label: "四灵", icon: "btn_siling", panels: [[902501, "treasureRp7"]], place: 3 },
    { enterFuncId: HUNT, label: "六道", icon: "btn_liudao", panels: [[902502, "treasureRp6"]], place: 4 },
    { enterFuncId: HUNT, label: "兑换", icon: "btn_duihuan", panels: [[24971]], place: 9 },
  ],
} satisfies Feature;
