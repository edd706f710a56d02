/*
 * Registers the controller, the panel and the dialog for fetching back; both windows load through
 * dynamic imports and share the same atlases.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ResBackCtrl } from "./ResBackCtrl";

const ATLASES = ["common", "item", "marriageToken", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ResBackCtrl.instance],
  windows: [
    [902313, PANEL, () => import("./ResBackPanel"), ATLASES, 1, 243],
    [902314, DIALOG, () => import("./ResBackAlert"), ATLASES, 0, 0],
  ],
} satisfies Feature;
