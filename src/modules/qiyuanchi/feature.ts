/*
 * Registers the controller, the window and the tab of the pool. The tab opens its panel by the id
 * 2493, which must stay the same in both lists, and the panel's code is imported on demand.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { QiyuanCtrl } from "./QiyuanCtrl";

const ATLASES = ["common", "item", "ride", "shangyehua", "qiyuanchi"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => QiyuanCtrl.instance],
  windows: [[2493, PANEL, () => import("./QiyuanChiPanel"), ATLASES, 1, 0]],
  tabs: [{ enterFuncId: 902150, label: "祈愿池", icon: "btn_qiyuanchi", panels: [[2493, "qiyuanRP"]], place: 20 }],
} satisfies Feature;
