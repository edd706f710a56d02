/*
 * Describes to the window system what belongs to the sale and the special packs: controllers,
 * windows and the tab that joins two of the panels. Controllers and panels are given as functions,
 * so importing this creates no controller and loads no window code.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { SoaringPanicBuyingGiftCtrl } from "./SoaringPanicBuyingGiftCtrl";
import { SoaringSpecialGiftCtrl } from "./SoaringSpecialGiftCtrl";

const SOARING = 164;
const [SALE, SPECIAL] = [171, 172];
/**
 * Turns names into paths: "common" becomes "res/atlas/common.atlas".
 */
const atlas = (...names: readonly string[]): string[] => names.map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => SoaringPanicBuyingGiftCtrl.instance, () => SoaringSpecialGiftCtrl.instance],
  windows: [
    [902406, PANEL, () => import("./SoaringPanicBuyingGiftPanel"), atlas("common", "item", "hexuanpaihang"), 1, SALE],
    [287, PANEL, () => import("./SoaringSpecialGiftPanel"), atlas("common", "item"), 1, SPECIAL],
    [570, DIALOG, () => import("./SoaringLotteryDialog"), atlas("common", "item"), 0, 0],
  ],
  tabs: [
    {
      enterFuncId: SOARING,
      label: "抢购",
      icon: "btn_qianggou",
      place: 2,
      panels: [
        [902406, "soaringPanicBuyingGifRP"],
        [287, "soaringSpecialGiftRP"],
      ],
    },
  ],
} satisfies Feature;
