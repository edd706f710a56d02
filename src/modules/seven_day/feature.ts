/*
 * Registers the controller and the gift window, whose panel is named through a dynamic import
 * instead of a static one.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { SevenDayGiftCtrl } from "./SevenDayGiftCtrl";

const ATLASES = ["common", "item", "ride", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => SevenDayGiftCtrl.instance],
  windows: [[902305, PANEL, () => import("./SevenDayGiftPanel"), ATLASES, 1, 5]],
} satisfies Feature;
