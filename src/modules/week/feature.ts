/*
 * Registers the week's controller, windows, tabs and entries. Window classes are imported only
 * when their loader is called. The ids have to match those used elsewhere: 902308 and 2772 are
 * opened by number from other classes, and the red point names in the tabs are those
 * ActivityWeekModel sets. The entries are keyed by function id.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ActivityWeekCtrl } from "./ActivityWeekCtrl";
import { weekFacts } from "./facts";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ActivityWeekCtrl.instance],
  windows: [
    [902309, PANEL, () => import("./WeekLoginPay"), ATLASES, 1, 5600],
    [902308, DIALOG, () => import("./ActivityBuyDialog"), ATLASES, 0, 0],
    [2772, DIALOG, () => import("./WeekTasks"), ATLASES, 0, 479],
    [902310, PANEL, () => import("./ActivityWeekFund"), ATLASES, 1, 902310],
  ],
  tabs: [
    {
      enterFuncId: 902340,
      label: "每周直购",
      icon: "btn_meizhouzhigou",
      place: 3,
      panels: [[902309, "activityPay", "activityWeek"]],
    },
    { enterFuncId: 902301, label: "投资计划", icon: "btn_touzijihua", panels: [[902310, "weekFundRP"]], place: 4 },
  ],
  entries: {
    479: { isOver: () => weekFacts.isCarnivalOver() },
    5600: { isOver: () => weekFacts.isOver() },
  },
} satisfies Feature;
