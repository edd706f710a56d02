import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";

export default {
  windows: [[901126, PANEL, () => import("./DailyTaskPanel"), "res/atlas/common.atlas", 1, 901153]],
  tabs: [{ enterFuncId: 60, label: "日常", icon: "btn_richang", panels: [[901126, "dailytaskCalendar"]], place: 1 }],
} satisfies Feature;
