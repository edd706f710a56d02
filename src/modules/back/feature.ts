/*
 * Registers the back system with the game: its controller, windows, two tabs with their red
 * points, and the way that leads to its skins.
 */
import type { Feature } from "../core/Feature";
import { pagesOf, rankRedPoints, skinRedPoints, toSkins } from "../ride/pages";
import { systems } from "../ride/systems";
import { BackCtrl } from "./BackCtrl";

const system = systems.back;

/**
 * Both tabs and the way use function 124.
 */
export default {
  controllers: [() => BackCtrl.instance],
  windows: pagesOf(system),
  tabs: [
    { enterFuncId: 124, label: "背饰", icon: "btn_beishi", panels: [[1011, ...rankRedPoints(system)]] },
    { enterFuncId: 124, label: "幻化", icon: "btn_beishihuanhua", panels: [[901405, ...skinRedPoints(system)]] },
  ],
  ways: {
    124: toSkins(system),
  },
} satisfies Feature;
