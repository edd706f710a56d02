/*
 * Maps team tomb pictures to shared drawings; the altar is drawn wider and higher than its
 * picture, so it runs past the edges.
 */
import { type Drawings, functionOf } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";

export default {
  "teamacient/bg_gumu": (pen, w, h) => altar(pen, w + 180, h * 1.1, "tomb", "#8affd8"),
  "teamacient/btn_gumu_paihang": functionOf("trophy"),
  "teamacient/btn_gumu_chengjiu": functionOf("medal"),
  "resources/icon/tab/btn_zuduigumu*": (pen, w, h) => tabIcon(pen, w, h, "friends"),
} satisfies Drawings;
