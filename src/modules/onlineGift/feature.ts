/*
 * Registers the controller and window 261, whose panel is imported on demand; the closing 8 is the
 * function id that controller and model use.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { OnlineGiftCtrl } from "./OnlineGiftCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => OnlineGiftCtrl.instance],
  windows: [[261, PANEL, () => import("./OnlineGiftPanel"), ATLASES, 1, 8]],
} satisfies Feature;
