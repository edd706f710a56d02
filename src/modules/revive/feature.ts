/*
 * Registers the controller and its two windows, loaded on demand. The numbers 52 and 706 must
 * match those used to open and close them.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { ReviveCtrl } from "./ReviveCtrl";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/zujian.atlas", "res/atlas/jingjifuben.atlas"];

export default {
  controllers: [() => ReviveCtrl.instance],
  windows: [
    [52, DIALOG, () => import("./ReviveAlert"), ATLASES, 0, 0],
    [706, PANEL, () => import("./ReviveTimeWidget"), ATLASES, 0, 0],
  ],
} satisfies Feature;
