/*
 * Registers the zombie game's controller and its two windows. Each window's class comes through an
 * import function, so its module isn't loaded before that function is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { MiniZombieCtl } from "./MiniZombieCtl";

const ATLASES = ["common", "zombie"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => MiniZombieCtl.instance],
  windows: [
    [1003, PANEL, () => import("./ZombieGameView"), ATLASES, 0, 0],
    [260017, DIALOG, () => import("./ZombieBuffAlert"), ATLASES, 0, 0],
  ],
  windowRules: { 260017: { isNeverHeld: true } },
} satisfies Feature;
