/*
 * Registers the controller, the windows and the tabs of the channel's benefits. Both tabs name
 * entry 902330, which counts as over unless the platform sdk is an instance of VIRUZ, checked anew
 * at each call. Dialog 902329 has no tab: the task panel opens it.
 */
import { PlatParams } from "../../base/platform/PlatParams";
import { VIRUZ } from "../../base/platform/sdk/VIRUZ";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { VIRUZActivityCtrl } from "./VIRUZActivityCtrl";

const ATLASES = ["common", "item", "ride", "viruz"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => VIRUZActivityCtrl.instance],
  windows: [
    [902329, DIALOG, () => import("./VIRUZStoreAlert"), ATLASES, 0, 0],
    [902330, PANEL, () => import("./VIRUZTreeGiftBuyPanel"), ATLASES, 1, 902330],
    [902331, PANEL, () => import("./VIRUZTaskPanel"), ATLASES, 1, 902331],
  ],
  tabs: [
    { enterFuncId: 902330, label: "摇钱树", icon: "btn_yaoqianshu", panels: [[902330]] },
    { enterFuncId: 902330, label: "渠道福利", icon: "btn_qudaofuli", panels: [[902331]] },
  ],
  // The channel is that of the app itself.
  entries: { 902330: { isOver: () => !(PlatParams.sdk instanceof VIRUZ) } },
} satisfies Feature;
