/*
 * Declares the arena's controller, windows, tabs and scene as one table. Windows are keyed by id,
 * and the tabs and the scene refer to them by that id, so a changed id must be changed in both
 * places. The code of a window sits behind a dynamic import and is loaded when its function is
 * called, not together with this table.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ArenaCtrl } from "./ArenaCtrl";
import { ARENA_SCENE } from "./places";

/**
 * One id serves the main panel and both tabs, the shop's included.
 */
const ARENA = 165;
const ATLASES = ["common", "item", "arena"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The shop's list has its own names and leaves out the arena atlas.
 */
const SHOP_ATLASES = ["common", "item", "draw", "ride", "store"].map((name) => `res/atlas/${name}.atlas`);

/**
 * satisfies checks the table against Feature but keeps its own narrower type.
 */
export default {
  controllers: [() => ArenaCtrl.instance],
  windows: [
    [902001, PANEL, () => import("./JiuMenArenaPanel"), ATLASES, 1, ARENA],
    [298, DIALOG, () => import("./JiuMenArenaSelectAlert"), ATLASES, 0, 0],
    [290, DIALOG, () => import("./JiuMenArenaRankAlert"), ATLASES, 0, 0],
    [291, DIALOG, () => import("./JiuMenArenaRecordsAlert"), ATLASES, 0, 0],
    [902002, DIALOG, () => import("./ArenaRankAlert"), ATLASES, 0, 0],
    [902003, DIALOG, () => import("./ArenaRecordsAlert"), ATLASES, 0, 0],
    [902004, DIALOG, () => import("./ArenaWinAlert"), ATLASES, 0, 0],
    [902005, DIALOG, () => import("./JiuMenArenaWinAlert"), ATLASES, 0, 0],
    [902006, PANEL, () => import("./ArenaHeadWidget"), [...ATLASES, "res/atlas/qingyuan.atlas"], 0, 0],
    [235, PANEL, () => import("./HonourStorePanel"), SHOP_ATLASES, 1, 0],
  ],
  tabs: [
    { enterFuncId: ARENA, label: "竞技", icon: "btn_jingji", panels: [[902001, "arenaRP"]], place: -1 },
    { enterFuncId: ARENA, label: "荣誉商店", icon: "btn_rongyushangdian", panels: [[235]], place: 1 },
  ],
  // The server's judgement opens the result.
  scenes: { [ARENA_SCENE]: { windows: [902006], isDuel: true, settle: () => {} } },
} satisfies Feature;
