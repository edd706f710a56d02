import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ActivityCommonCtl } from "./ActivityCommonCtl";

const ATLASES = ["common", "item", "activitycommon", "top"].map((name) => `res/atlas/${name}.atlas`);

/** A further activity of the same kind is one more line here, with a window of its own, and rows. */
export default {
  controllers: [() => ActivityCommonCtl.instance],
  windows: [
    [902201, PANEL, () => import("./ActivityCommonTaskPanel"), ATLASES, 1, 902201],
    [902202, PANEL, () => import("./ActivityCommonCardTurnPanel"), ATLASES, 1, 902202],
    [902203, PANEL, () => import("./ActivityCommonRebatePanel"), ATLASES, 1, 902203],
    [902204, PANEL, () => import("./ActivityCommonPackPanel"), ATLASES, 1, 902204],
    [902205, PANEL, () => import("./ActivityCommonRankPanel"), ATLASES, 1, 902205],
    [902206, PANEL, () => import("./ActivityCommonCarnivalPanel"), ATLASES, 1, 902206],
    [902207, PANEL, () => import("./ActivityCommonRebatePanel"), ATLASES, 1, 902207],
    [902208, DIALOG, () => import("./ActivityCommonCarnivalBuyAlert"), ATLASES, 0, 0],
    [902211, PANEL, () => import("./ActivityCommonPayPanel"), ATLASES, 1, 902211],
    [902212, PANEL, () => import("./ActivityCommonSinglePayPanel"), ATLASES, 1, 902212],
    // Reserving ends its function. It stays until it has led on to what was reserved.
    [902213, DIALOG, () => import("./ActivityCommonStrategyAlert"), ATLASES, 0, 0],
  ],
} satisfies Feature;
