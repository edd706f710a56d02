/*
 * Registers the controller and the dialog of the trial hunt; the dialog's code loads only when its
 * import function is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { LilianXunBaoCtrl } from "./LilianXunBaoCtrl";
import { TRIAL_HUNT } from "./LilianXunBaoModel";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => LilianXunBaoCtrl.instance],
  windows: [[902505, DIALOG, () => import("./LilianXunBaoWealAlert"), ATLASES, 0, TRIAL_HUNT]],
} satisfies Feature;
