/*
 * Registers the controller, the windows and the tab of the amulets.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { TalismanCtrl } from "./TalismanCtrl";

const ATLASES = ["common", "item", "talisman"].map((name) => `res/atlas/${name}.atlas`);

/**
 * A window's module loads when its import function is called. The ids 47 and 53 must match those
 * that TalismanCtrl and TalismanItem open and close.
 */
export default {
  controllers: [() => TalismanCtrl.instance],
  windows: [
    [901013, PANEL, () => import("./TalismanPanel"), ATLASES, 1, 901021],
    [47, DIALOG, () => import("./TalismanAlert"), ATLASES, 0, 0],
    [53, DIALOG, () => import("./TalismanUpAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 101, label: "护符", icon: "btn_hufu", panels: [[901013, "talismanRP"]], place: 3 }],
} satisfies Feature;
