/*
 * Registers the controller and its window; the window's code is imported only when its loader is
 * called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { QUICK_USE, QuickUseCtrl } from "./QuickUseCtrl";

export default {
  controllers: [() => QuickUseCtrl.instance],
  windows: [
    [QUICK_USE, PANEL, () => import("./QuickUse"), ["res/atlas/common.atlas", "res/atlas/item.atlas"], 0, 900826],
  ],
} satisfies Feature;
