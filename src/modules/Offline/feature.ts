/*
 * Registers the controller and window 96, the one OfflineCtrl opens; the dialog's module is
 * imported on demand.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { OfflineCtrl } from "./OfflineCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => OfflineCtrl.instance],
  windows: [[96, DIALOG, () => import("./OfflineAlert"), ATLASES, 0, 0]],
  windowRules: { 96: { rank: 2 } },
} satisfies Feature;
