/*
 * Registers the adventure controller and its two windows, and ties the window of drops to the
 * scene of the treasure cave.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { AdventureCtrl, TREASURE_CAVE } from "./AdventureCtrl";

const ATLASES = ["common", "item", "lanyuan"].map((name) => `res/atlas/${name}.atlas`);
/**
 * Serves both as the window's id and in the scene's list, which must agree.
 */
const DROPS = 250;

export default {
  controllers: [() => AdventureCtrl.instance],
  windows: [
    [901115, PANEL, () => import("./AdventureShopPanel"), ATLASES, 1, 149],
    [DROPS, PANEL, () => import("./AdventureMonsterPanel"), ATLASES, 0, 0],
  ],
  scenes: { [TREASURE_CAVE]: { windows: [DROPS] } },
} satisfies Feature;
