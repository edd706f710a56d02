/*
 * Registers the controller and two panels, whose code loads when their import functions are
 * called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { LimitPackCtrl } from "./LimitPackCtrl";

const ATLASES = ["common", "item", "ride", "shangyehua"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The controller opens 902335 by number after the gift is bought, so the two must agree.
 */
export default {
  controllers: [() => LimitPackCtrl.instance],
  windows: [
    [357, PANEL, () => import("./LimitPackPanel"), ATLASES, 1, 0],
    [902335, PANEL, () => import("./SyhYiYuanMiaoShaView"), ATLASES, 1, 0],
  ],
} satisfies Feature;
