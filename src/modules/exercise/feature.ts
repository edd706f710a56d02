/*
 * Registers the controller, the two windows with the atlases they draw from, and the tab that
 * leads to the panel. The window code is imported when its loader is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ExerciseCrtl } from "./ExerciseCrtl";

const ATLASES = ["common", "item", "exercise"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ExerciseCrtl.instance],
  windows: [
    [901305, PANEL, () => import("./ExercisePanel"), ATLASES, 1, 901305],
    [73, DIALOG, () => import("./ExerciseAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 60, label: "历练", icon: "btn_daoxing", panels: [[901305, "exerciseRP"]] }],
} satisfies Feature;
