/*
 * Registers the river game with its controller and three windows: the game panel, the level dialog
 * and the result. The window classes load through import() when asked for, each entry naming the
 * atlases that go with it.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ShootingGameCtrl } from "./ShootingGameCtrl";

const ATLASES = ["common", "shooting"].map((name) => `res/atlas/${name}.atlas`);
const RESULT = ["common", "item", "jiesuan", "immortal"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ShootingGameCtrl.instance],
  windows: [
    [1001, PANEL, () => import("./ShootingGameView"), ATLASES, 0, 0],
    [
      2853,
      DIALOG,
      () => import("./ShootingLevelDialog"),
      ["common", "item"].map((name) => `res/atlas/${name}.atlas`),
      0,
      0,
    ],
    [902605, DIALOG, () => import("./ShootingGameResult"), RESULT, 0, 0],
  ],
  windowRules: { 902605: { isNeverHeld: true } },
} satisfies Feature;
