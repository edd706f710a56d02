import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";

const ATLASES = ["common", "exercise"].map((name) => `res/atlas/${name}.atlas`);

export default {
  windows: [
    [901126, PANEL, () => import("./DailyTaskPanel"), ATLASES, 1, 901153],
    [901127, DIALOG, () => import("./DailyTaskViewAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 60, label: "日常", icon: "btn_richang", panels: [[901126, "dailytaskCalendar"]], place: 1 }],
} satisfies Feature;
