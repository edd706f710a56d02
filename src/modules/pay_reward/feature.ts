/*
 * Registers the controller, the wheel panel, its three dialogs and the tab that leads to the panel
 * with the red point payRewardRP. The import functions load a window's module when they are
 * called, not at start.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { PayRewardCtrl } from "./PayRewardCtrl";

const ATLASES = ["common", "item", "payReward"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => PayRewardCtrl.instance],
  windows: [
    [2400, PANEL, () => import("./SyhCaishensongliPanel"), ATLASES, 1, 902340],
    [197, DIALOG, () => import("./PayRewardRankAlert"), ATLASES, 0, 0],
    [198, DIALOG, () => import("./PayRewardMyRecordAlert"), ATLASES, 0, 0],
    [1272, DIALOG, () => import("./PayRewardGaiLvAlert"), ATLASES, 0, 0],
  ],
  tabs: [{ enterFuncId: 902340, label: "财神送礼", icon: "btn_caishen", panels: [[2400, "payRewardRP"]] }],
} satisfies Feature;
