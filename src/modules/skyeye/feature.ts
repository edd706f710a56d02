/*
 * Registers the sky eye with pages and red points taken from the shared ride helpers.
 */
import type { Feature } from "../core/Feature";
import { pagesOf, rankRedPoints, skinRedPoints, toSkins } from "../ride/pages";
import { systems } from "../ride/systems";
import { SkyeyeCtrl } from "./SkyeyeCtrl";

/**
 * One constant feeds windows, tabs and way, so they can't end up with different systems.
 */
const system = systems.skyeye;

/**
 * Both tabs open with function 182; they differ in panel and red points.
 */
export default {
  controllers: [() => SkyeyeCtrl.instance],
  windows: pagesOf(system),
  tabs: [
    { enterFuncId: 182, label: "天眼", icon: "btn_tianyan", panels: [[901406, ...rankRedPoints(system)]] },
    { enterFuncId: 182, label: "幻化", icon: "btn_tianyanhuanhua", panels: [[901407, ...skinRedPoints(system)]] },
  ],
  ways: {
    182: toSkins(system),
  },
} satisfies Feature;
