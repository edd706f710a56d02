/*
 * Registers the windows of the daily feature and the two tabs that lead to them, both under
 * function 60. Each window's module is imported by a function, so its code is loaded only once
 * that function is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";

const ACTIVITIES = 901125;
const ATLASES = ["common", "exercise"].map((name) => `res/atlas/${name}.atlas`);

export default {
  windows: [
    [ACTIVITIES, PANEL, () => import("./DailyTaskGameplayPanle"), [...ATLASES, "res/atlas/item.atlas"], 1, 901155],
    [901126, PANEL, () => import("./DailyTaskPanel"), ATLASES, 1, 901153],
    [901127, DIALOG, () => import("./DailyTaskViewAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    {
      enterFuncId: 60,
      label: "日常",
      icon: "btn_richang",
      panels: [[901126, "dailytaskCalendar", "exerciseRP"]],
      place: 1,
    },
    { enterFuncId: 60, label: "活动", icon: "btn_huodong", panels: [[ACTIVITIES]], place: 2 },
  ],
} satisfies Feature;
