/*
 * Registers window 902118 with its atlases; the panel's code is imported on demand.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";

const ATLASES = ["common", "top"].map((name) => `res/atlas/${name}.atlas`);

export default {
  windows: [[902118, PANEL, () => import("./PayRankPanel"), ATLASES, 1, 213]],
} satisfies Feature;
