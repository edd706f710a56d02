/*
 * Registers the controller that reminds of activities and the forecast dialog it opens.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { ActivityPreviewCtrl } from "./ActivityPreviewCtrl";

const ATLASES = ["common", "item", "huodongtixing"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ActivityPreviewCtrl.instance],
  windows: [[288, DIALOG, () => import("./ActivityForeCastDialog"), ATLASES, 0, 72100]],
  windowRules: { 288: { rank: 5, isToldBy: 2499 } },
} satisfies Feature;
