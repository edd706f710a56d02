import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { ZhizunCtrl } from "./ZhizunCtrl";

export default {
  controllers: [() => ZhizunCtrl.instance],
  windows: [[351, DIALOG, () => import("./ZhizunAlert"), ["res/atlas/common.atlas", "res/atlas/item.atlas"], 0, 0]],
} satisfies Feature;
