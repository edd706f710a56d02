/*
 * Registers the controller, window 2512 and its tab, which stands under function 902110, the same
 * as that of the `cumulate` pay event.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { PayRewardDayCtrl } from "./PayRewardDayCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => PayRewardDayCtrl.instance],
  windows: [[2512, PANEL, () => import("./PayRewardDayView"), ATLASES, 1, 27240]],
  tabs: [{ enterFuncId: 902110, label: "七日礼", icon: "btn_qiri", panels: [[2512, "payRewardDayRP"]], place: 5 }],
} satisfies Feature;
