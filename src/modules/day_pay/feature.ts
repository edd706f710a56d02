/*
 * Registers the controller and one dialog, whose panel is imported when the window's function is
 * called, not at start.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { DayPayCtrl } from "./DayPayCtrl";

const ATLASES = ["common", "item", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => DayPayCtrl.instance],
  windows: [[145, DIALOG, () => import("./DayPayPanel"), ATLASES, 0, 111]],
} satisfies Feature;
