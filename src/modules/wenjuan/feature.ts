/*
 * Describes the questionnaire feature to the core: a controller, a dialog window loaded on demand,
 * and the entry 77000, which counts as over while hasWenjuan() is false.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { wenjuanFacts } from "./facts";
import { WenjuanCtrl } from "./WenjuanCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => WenjuanCtrl.instance],
  windows: [[901722, DIALOG, () => import("./WenJuan_Alert"), ATLASES, 0, 77000]],
  entries: {
    77000: { isOver: () => !wenjuanFacts.hasWenjuan(), isNew: () => true },
  },
} satisfies Feature;
