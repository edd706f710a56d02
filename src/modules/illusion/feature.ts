/*
 * Registers the illusion controller and its window, whose panel is imported only when the loader
 * function is called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { IllusionCtrl } from "./IllusionCtrl";

const ATLASES = ["common", "item", "immortal", "magicPet"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => IllusionCtrl.instance],
  windows: [[901461, PANEL, () => import("./PetIllusionPanel"), ATLASES, 1, 0]],
} satisfies Feature;
