/*
 * Registers the module's controller and its one dialog, whose code is imported when the loader is
 * called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { RealNameCtrl } from "./RealNameCtrl";

export default {
  controllers: [() => RealNameCtrl.instance],
  windows: [
    [364, DIALOG, () => import("./RealNameAlert"), ["res/atlas/common.atlas", "res/atlas/real_name.atlas"], 0, 228],
  ],
} satisfies Feature;
