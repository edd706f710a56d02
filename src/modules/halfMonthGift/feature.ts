/*
 * Registers the controller, the window and its tab for the half-month gifts.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { HalfMonthGiftCtrl } from "./HalfMonthGiftCtrl";

const ATLASES = ["common", "item", "ride", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The window id 902304 links the tab to the panel, and halfMonthGiftRP must match the name that
 * the controller registers and the model sets.
 */
export default {
  controllers: [() => HalfMonthGiftCtrl.instance],
  windows: [[902304, PANEL, () => import("./HalfMonthGiftPanel"), ATLASES, 1, 180]],
  tabs: [
    {
      enterFuncId: 902340,
      label: "半月好礼",
      icon: "btn_banyuehaoli",
      place: 4,
      panels: [[902304, "halfMonthGiftRP"]],
    },
  ],
} satisfies Feature;
