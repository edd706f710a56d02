/*
 * Describes the feature as data: its controller, two windows and a tab. Window code is imported
 * only when its function is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { MagicPositionCtrl } from "./MagicPositionCtrl";

/**
 * Each name becomes a path, such as res/atlas/common.atlas; the dialog adds one more to the same
 * list.
 */
const ATLASES = ["common", "item", "job_position"].map((name) => `res/atlas/${name}.atlas`);
/** Turns behind what is new. */
const LIGHT = "res/atlas/immortal.atlas";

export default {
  controllers: [() => MagicPositionCtrl.instance],
  windows: [
    [901301, PANEL, () => import("./MagicPositionPanel"), ATLASES, 1, 10],
    [901302, DIALOG, () => import("./MagicPositionAlter"), [...ATLASES, LIGHT], 0, 0],
  ],
  tabs: [{ enterFuncId: 101, label: "封号", icon: "btn_fenghao", panels: [[901301, "magicPositionRP"]], place: 4 }],
} satisfies Feature;
