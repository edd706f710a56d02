/*
 * Registers the quiz controller and its two dialogs, which are given as import functions so that
 * their code loads only when needed.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { PreventFoolCtrl } from "./PreventFoolCtrl";

const ATLASES = ["common", "item", "prevent_fool"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => PreventFoolCtrl.instance],
  windows: [
    [901724, DIALOG, () => import("./PreventFoolPanel"), ATLASES, 0, 247],
    [901725, DIALOG, () => import("./PreventFoolAlert"), ATLASES, 0, 0],
  ],
} satisfies Feature;
