/*
 * Registers the outfit controller, with windows, red points and skin link all derived from the one
 * outfit system. Both tabs open under function 181, and the same number is the key of the way to
 * the skins.
 */
import type { Feature } from "../core/Feature";
import { pagesOf, rankRedPoints, skinRedPoints, toSkins } from "../ride/pages";
import { systems } from "../ride/systems";
import { OutfitCtrl } from "./OutfitCtrl";

const system = systems.outfit;

export default {
  controllers: [() => OutfitCtrl.instance],
  windows: pagesOf(system),
  tabs: [
    { enterFuncId: 181, label: "时装", icon: "btn_shizhuang", panels: [[1025, ...rankRedPoints(system)]] },
    { enterFuncId: 181, label: "幻化", icon: "btn_shizhuanghuanhua", panels: [[901404, ...skinRedPoints(system)]] },
  ],
  ways: {
    181: toSkins(system),
  },
} satisfies Feature;
