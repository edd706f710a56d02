/*
 * Offers three controllers behind functions, so none is fetched while this module loads, and
 * window 74, whose panel is imported on demand.
 */
import type { Feature } from "../../modules/core/Feature";
import { PANEL } from "../../modules/core/WindowConfig";
import { GroundTaps } from "./GroundTaps";
import { GuideArrowCtrl } from "./GuideArrowCtrl";
import { SceneGroupCtrl } from "./SceneGroupCtrl";

export default {
  controllers: [() => SceneGroupCtrl.instance, () => GroundTaps.instance, () => GuideArrowCtrl.instance],
  windows: [[74, PANEL, () => import("./BossComePanel"), null, 0, 0]],
} satisfies Feature;
