/*
 * Registers the windows, tabs and bar entry of the games as plain data. The views stand behind
 * import functions, so a view's module is loaded only once its function is called. Two window ids
 * share the level view, which tells its game by the id it was opened under, so a new id there also
 * needs an entry in that view's table.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { GAMES } from "../miniGame/games";

const ATLASES = ["common", "item", "ride", "mini_game"].map((name) => `res/atlas/${name}.atlas`);
/**
 * The result dialogs take jiesuan and immortal in place of ride and mini_game.
 */
const RESULT = ["common", "item", "jiesuan", "immortal"].map((name) => `res/atlas/${name}.atlas`);
const levels = () => import("./MiniLevelChooseView");

/**
 * The satisfies at the end checks the shape without widening the type of the export.
 */
export default {
  windows: [
    [902601, PANEL, () => import("./MiniGameListView"), ATLASES, 1, GAMES],
    [902602, PANEL, levels, ATLASES, 1, 902602],
    [902603, PANEL, levels, ATLASES, 1, 902603],
    [1005, PANEL, () => import("./MiniGameSubListPnl"), ATLASES, 1, 902606],
    [260015, DIALOG, () => import("./MiniGameResultLoseDlg"), RESULT, 0, 0],
    [260016, DIALOG, () => import("./MiniGameResultWinDlg"), RESULT, 0, 0],
  ],
  windowRules: { 260015: { isNeverHeld: true }, 260016: { isNeverHeld: true } },
  // The way to the games in the bar, before the tomb has opened.
  ways: { 9004: () => GAMES },
  entries: { 9004: { bar: { icon: "zhujiemian/icon_zjm_zongzi.png" }, flyFuncs: [9004] } },
  tabs: [
    { enterFuncId: GAMES, label: "小游戏", icon: "btn_xiaoyouxi", panels: [[902601, "mini_gameRP"]] },
    { enterFuncId: GAMES, label: "倒斗秘境", icon: "btn_daodoumijing", panels: [[902602]], place: 1 },
    { enterFuncId: GAMES, label: "粽子狂潮", icon: "btn_zongzikuangchao", panels: [[902603]], place: 2 },
    { enterFuncId: 902271, label: "江上神机", icon: "btn_jiangshangshenji", panels: [[1005, "moonAward"]], place: 2 },
  ],
} satisfies Feature;
