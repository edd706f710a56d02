/*
 * Registers the bag with the game as plain data, checked against the Feature type by `satisfies`.
 * The windows and the controller stand behind functions, so a panel's module is imported, and
 * BagCtrl.instance read, only when that function is called. The tabs name windows 900801 and 108
 * of the same table, so ids must be changed in both places.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { BagCtrl } from "./BagCtrl";

const ITEMS = ["res/atlas/common.atlas", "res/atlas/common_sg.atlas", "res/atlas/item.atlas"];

export default {
  controllers: [() => BagCtrl.instance],
  windows: [
    [900801, PANEL, () => import("./BagPanel"), ITEMS, 1, 105],
    [108, PANEL, () => import("./SmeltPanel"), [...ITEMS, "res/atlas/jiesuan.atlas"], 1, 900800],
    [106, DIALOG, () => import("./LackPropAlert"), ITEMS, 0, 0],
    [138, DIALOG, () => import("./ManualGiftAlert"), ITEMS, 0, 0],
    [900806, DIALOG, () => import("./SmeltUpgradeAlert"), ["res/atlas/common.atlas", "res/atlas/bag.atlas"], 0, 0],
    [738, DIALOG, () => import("./BagRecycleAlert"), ["res/atlas/common.atlas", "res/atlas/bag.atlas"], 0, 0],
  ],
  tabs: [
    { enterFuncId: 105, label: "背包", icon: "btn_beibao", panels: [[900801, "bagRP"]] },
    { enterFuncId: 105, label: "回收", icon: "btn_huishou", panels: [[108, "smeltRP"]] },
  ],
  entries: {
    105: { bar: { icon: "zhujiemian/icon_zjm_beibao.png" }, flyFuncs: [19, 27, 28, 48, 105] },
  },
} satisfies Feature;
