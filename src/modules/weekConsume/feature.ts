/*
 * Registers the spending panel and its tab. 209 is the function that WeekConsumeModel opens and
 * closes, and the red point name is the one it sets.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { WeekConsumeCtrl } from "./WeekConsumeCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => WeekConsumeCtrl.instance],
  windows: [[902306, PANEL, () => import("./WeekConsumePanel"), ATLASES, 1, 209]],
  tabs: [
    {
      enterFuncId: 902340,
      label: "周末狂欢",
      icon: "btn_zhoumokuanghuan",
      place: 5,
      panels: [[902306, "weekConsumeRP"]],
    },
  ],
} satisfies Feature;
