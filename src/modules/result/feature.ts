/*
 * Registers the result windows by id, each with the atlases it needs and a function that imports
 * its module, so that a module is not loaded before that function is called. The rules at the end
 * are built from the list of ids.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/item.atlas", "res/atlas/left_top.atlas"];
const VICTORY = [...ATLASES, "res/atlas/immortal.atlas", "res/atlas/jiesuan.atlas"];

/**
 * Only these ids get the rank; 901109, 901121 and 2615 are registered below without a rule. A new
 * window that should have the rank needs its id here too.
 */
const results = [2836, 2837, 901103, 901104, 901105, 901106, 901107];

export default {
  windows: [
    [2836, DIALOG, () => import("./CommonResultDlg"), VICTORY, 0, 0],
    [2837, DIALOG, () => import("./CommonResultLoseDlg"), ATLASES, 0, 0],
    [901103, DIALOG, () => import("./WinPanel"), VICTORY, 0, 0],
    [901104, DIALOG, () => import("./FirstWinPanel"), VICTORY, 0, 0],
    [901105, DIALOG, () => import("./CoinWinView"), VICTORY, 0, 0],
    [901106, DIALOG, () => import("./PetWinView"), [...VICTORY, "res/atlas/lilian.atlas"], 0, 0],
    [901107, DIALOG, () => import("./LoseView"), ATLASES, 0, 0],
    [901109, DIALOG, () => import("./MvpWinAlert"), [...ATLASES, "res/atlas/zongzi.atlas"], 0, 0],
    [901121, DIALOG, () => import("./SkyEyeCards"), VICTORY, 0, 0],
    [2615, DIALOG, () => import("./SingleWinAlert"), ATLASES, 0, 0],
  ],
  // Whatever else there is to tell waits until the player has seen how his fight has ended.
  windowRules: Object.fromEntries(results.map((id) => [id, { rank: 0 }])),
} satisfies Feature;
