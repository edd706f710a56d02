/*
 * Registers the controller of the discount gifts, their two windows and the two tabs that lead to
 * them. Both tabs hang on the same function, and a tab finds its window by the id in its panels.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { DiscountGiftCtrl } from "./DiscountGiftCtrl";

const PACKS = 902301;
/**
 * A bare name such as "ride" becomes "res/atlas/ride.atlas".
 */
const ATLASES = ["common", "item", "discountGift", "ride"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => DiscountGiftCtrl.instance],
  windows: [
    [902302, PANEL, () => import("./discountGiftPanel"), ATLASES, 1, 902302],
    [902303, PANEL, () => import("./DiscountGiftKfPanel"), ATLASES, 1, 902303],
  ],
  tabs: [
    { enterFuncId: PACKS, label: "折扣礼包", icon: "btn_zhekoulibao", panels: [[902302]], place: 2 },
    {
      enterFuncId: PACKS,
      label: "进阶好礼",
      icon: "btn_jinjiehaoli",
      place: 3,
      panels: [[902303, "discountGiftKf_12RP", "discountGiftKf_177RP"]],
    },
  ],
} satisfies Feature;
