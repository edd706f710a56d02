/*
 * Registers the login panel and its tab. 211 is the function WeekLoginModel opens and closes; the
 * tab shares its enterFuncId and label with that of weekConsume.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { WeekLoginCtrl } from "./WeekLoginCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => WeekLoginCtrl.instance],
  windows: [[902307, PANEL, () => import("./WeekLoginPanel"), ATLASES, 1, 211]],
  tabs: [
    {
      enterFuncId: 902340,
      label: "周末狂欢",
      icon: "btn_zhoumokuanghuan",
      place: 6,
      panels: [[902307, "weekLoginRP"]],
    },
  ],
} satisfies Feature;
