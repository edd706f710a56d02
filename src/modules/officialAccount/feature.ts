/*
 * Registers the controller, the dialog as window 365 and the entry 229, which counts as over on
 * hosts other than WeChat. The dialog's code is loaded only on demand.
 */
import { Platform } from "../../engine/platform/Platform";
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { OfficialAccountCtrl } from "./OfficialAccountCtrl";

const ATLASES = ["common", "item"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => OfficialAccountCtrl.instance],
  windows: [[365, DIALOG, () => import("./OfficialAccountAlert"), ATLASES, 0, 229]],
  // Only hosts have accounts to follow.
  entries: { 229: { isOver: () => !Platform.isWeChat } },
} satisfies Feature;
