/*
 * Registers the sweeping controller and two dialogs, whose code loads when their import functions
 * are called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { LineClearOutCtrl } from "./LineClearOutCtrl";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/item.atlas"];

/**
 * The sweeping dialog opens 901123 by number, so the two must agree.
 */
export default {
  controllers: [() => LineClearOutCtrl.instance],
  windows: [
    [133, DIALOG, () => import("./SweepingAlert"), ATLASES, 0, 107],
    [901123, DIALOG, () => import("./LineClearMoreAlert"), "res/atlas/common.atlas", 0, 0],
  ],
} satisfies Feature;
