/*
 * Registers the login reward feature with the window system: its controller, three windows and two
 * tabs. Window code is imported only when its loader is called, and each tab ties a window number
 * to the red point it shows.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { LoginRewardCtrl } from "./LoginRewardCtrl";

/**
 * Yields res/atlas/common.atlas and res/atlas/item.atlas, shared by all three windows.
 */
const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => LoginRewardCtrl.instance],
  windows: [
    [2401, PANEL, () => import("./SyhLoginAddUpPanel"), ATLASES, 1, 902341],
    [341, PANEL, () => import("./LoginRewardPanel"), ATLASES, 1, 191],
    [902334, DIALOG, () => import("./LoginRewardTipAlert"), ATLASES, 0, 0],
  ],
  tabs: [
    // A page beside the wheel.
    { enterFuncId: 902340, label: "财神送礼", icon: "btn_caishen", panels: [[2401, "loginaddupRP"]], place: 1 },
    { enterFuncId: 902110, label: "充值狂欢", icon: "btn_chongzhi", panels: [[341, "loginRewardRP"]] },
  ],
} satisfies Feature;
