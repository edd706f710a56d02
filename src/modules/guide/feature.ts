/*
 * Offers the tutorial's controller and window 248, whose code is imported only when asked for.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { GuideCtrl } from "./GuideCtrl";

export default {
  controllers: [() => GuideCtrl.instance],
  windows: [[248, PANEL, () => import("./GuidePanel"), "res/atlas/guide.atlas", 0, 0]],
} satisfies Feature;
