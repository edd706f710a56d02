/*
 * Registers the month card and the passes with their controller, windows, tabs and entry. Window
 * code loads on demand, and all three windows share the same atlases.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { monthCardFacts } from "./facts";
import { MonthCardCtrl } from "./MonthCardCtrl";

const ATLASES = ["common", "item", "monthCard"].map((name) => `res/atlas/${name}.atlas`);
const WELFARE = 902150;

/**
 * Both tabs belong to one entry, and each names the red points that MonthCardModel.checkRP sets.
 * Entry 40 is over while the card is held, and comes back when it ends.
 */
export default {
  controllers: [() => MonthCardCtrl.instance],
  windows: [
    [100, PANEL, () => import("./MonthCardPanel"), ATLASES, 1, 40],
    [902105, PANEL, () => import("./SyhMonthCardView"), ATLASES, 1, 902105],
    [101, DIALOG, () => import("./SyhMonthCardTipsDialog"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: WELFARE, label: "月卡", icon: "btn_yueka", panels: [[100, "monthCardRP", "weekCardRP2"]], place: 1 },
    { enterFuncId: WELFARE, label: "月令", icon: "btn_yueling", panels: [[902105, "monthlyPassRP"]], place: 2 },
  ],
  entries: {
    40: { isOver: () => monthCardFacts.isOwned() },
  },
} satisfies Feature;
