/*
 * Registers the main screen with the program as one plain object: its controller, its windows and
 * the settings of some entries. The controller and the window modules are given as functions.
 * MainCtrl is imported at once but its instance is fetched when asked for, while a panel's module
 * is loaded by the call of its function.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { MainCtrl } from "./MainCtrl";

/**
 * Several windows share this very array, so a change in place would reach them all; window 5
 * spreads it into a longer copy.
 */
const ATLASES = [
  "res/atlas/common.atlas",
  "res/atlas/bottom_tab.atlas",
  "res/atlas/zhujiemian.atlas",
  "res/atlas/top.atlas",
  "res/atlas/left_top.atlas",
];

export default {
  controllers: [() => MainCtrl.instance],
  windows: [
    [1, PANEL, () => import("./TopPanel"), ATLASES, 0, 0],
    [2, PANEL, () => import("./BottomPanel"), ATLASES, 0, 0],
    [3, PANEL, () => import("./LeftTopPanel"), ATLASES, 0, 0],
    [5, PANEL, () => import("./RightTopPanel"), [...ATLASES, "res/atlas/right_top.atlas"], 0, 0],
    [6, PANEL, () => import("./LeftBottomPanel"), ATLASES, 0, 0],
    [900900, PANEL, () => import("./RightBottomPanel"), ATLASES, 0, 0],
    [414, DIALOG, () => import("./BottomMorePanel"), ["res/atlas/common.atlas", "res/atlas/bottom.atlas"], 0, 0],
    [900912, DIALOG, () => import("./LeftTtDialog"), "res/atlas/common.atlas", 0, 0],
    [28167, DIALOG, () => import("./H5AwardDialog"), "res/atlas/common.atlas", 0, 0],
  ],
  collects: { 1213: [399, 116, 360, 362, 87320, 87310, 87210, 87220, 87410, 87420, 87430, 87510, 85030, 85020, 85040] },
  entries: {
    // The drawer.
    0: { bar: { icon: "zhujiemian/icon_zjm_gengduo.png", label: "更多" } },
    390: { redPoints: ["entry390RP"] },
    79000: { isNeverUnlisted: true },
    79050: { isNeverUnlisted: true },
    81000: { redPoints: ["entry81000RP"] },
  },
} satisfies Feature;
