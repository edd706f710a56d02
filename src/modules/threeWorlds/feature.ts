/*
 * Registers the controller and two windows of this feature; the dynamic imports load a panel's
 * code only when its window entry is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { BOSS_ATLASES } from "../zongzi/bossWindows";
import { ThreeWorldsCtrl } from "./ThreeWorldsCtrl";

/**
 * Builds the atlas paths for the ranking dialog: "common" becomes "res/atlas/common.atlas".
 */
const RANKING = ["common", "item", "jiesuan", "zujian"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The ids 75 and 88 are how windows are opened: the boss panels pass 88 to openDialog for the
 * ranking.
 */
export default {
  controllers: [() => ThreeWorldsCtrl.instance],
  windows: [
    [75, PANEL, () => import("./YaoWangBossPanel"), BOSS_ATLASES, 1, 41],
    [88, DIALOG, () => import("./ThreeWorldsRankPanel"), RANKING, 0, 0],
  ],
} satisfies Feature;
