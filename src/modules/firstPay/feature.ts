/*
 * Registers the first-payment controller and its dialog, window 118, whose panel is imported when
 * its loader is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { FirstPayCtrl } from "./FirstPayCtrl";

const ATLASES = ["common", "item", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => FirstPayCtrl.instance],
  windows: [[118, DIALOG, () => import("./FirstPayPanel"), ATLASES, 0, 51]],
} satisfies Feature;
