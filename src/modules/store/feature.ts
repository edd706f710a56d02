/*
 * Registers the shops with the game: their controller, the windows and the two tabs that lead to
 * them. Each window's code sits behind a dynamic import, so it is fetched when that function is
 * called and not with this table.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { StoreCtrl } from "./StoreCtrl";

const ATLASES = ["common", "item", "draw", "ride", "store"].map((name) => `res/atlas/${name}.atlas`);
/**
 * Both tabs and the usual shop's window share this id; the estate's window carries its own number
 * in that place.
 */
const SHOP = 75;

export default {
  controllers: [() => StoreCtrl.instance],
  windows: [
    [902526, PANEL, () => import("./UsualStorePanel"), ATLASES, 1, SHOP],
    [902528, PANEL, () => import("./EstateStorePanel"), ATLASES, 1, 902528],
    [900814, PANEL, () => import("./AppStoreView"), ATLASES, 1, 0],
    [103, DIALOG, () => import("./MallBuyAlert"), ATLASES, 0, 0],
    [366, DIALOG, () => import("./MallQuickBuyAlert"), ATLASES, 0, 0],
    [10300, DIALOG, () => import("./QuickBuyDialog"), ATLASES, 0, 0],
  ],
  tabs: [
    { enterFuncId: SHOP, label: "商城", icon: "btn_shangcheng", panels: [[902526, "storeRP"]], place: -1 },
    { enterFuncId: SHOP, label: "仙府", icon: "btn_xianfushangdian", panels: [[902528]] },
  ],
} satisfies Feature;
