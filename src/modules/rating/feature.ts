/*
 * Registers the rating controller and its dialog, whose code is loaded only when the window needs
 * it.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { RatingCtrl } from "./RatingCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => RatingCtrl.instance],
  windows: [[901723, DIALOG, () => import("./RatingDialogue"), ATLASES, 0, 0]],
} satisfies Feature;
