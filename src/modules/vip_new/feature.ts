/*
 * Registers the free VIP controller, its windows and the tab that leads to window 367. The views
 * are imported only when needed, and window 392 is the one that raiseVip opens.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { VipNewCtrl } from "./VipNewCtrl";

const ATLASES = ["common", "item", "top", "left_top", "vip"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => VipNewCtrl.instance],
  windows: [
    [367, PANEL, () => import("./VipNewPanel"), ATLASES, 1, 230],
    [902122, DIALOG, () => import("./VipNewAlert"), ATLASES, 0, 0],
    [392, PANEL, () => import("./VIPAndSVIPUpView"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 230, label: "VIP", icon: "btn_vip", panels: [[367, "vipNewRP"]] }],
} satisfies Feature;
