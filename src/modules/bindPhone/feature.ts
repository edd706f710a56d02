/*
 * Registers phone binding: its controller, the dialog loaded on demand as window 524, and the
 * entry, which is over once the model no longer offers it.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { BindPhoneCtrl } from "./BindPhoneCtrl";
import { BindPhoneModel } from "./BindPhoneModel";

export default {
  controllers: [() => BindPhoneCtrl.instance],
  windows: [
    [524, DIALOG, () => import("./BindPhoneAlert"), ["res/atlas/common.atlas", "res/atlas/shequ.atlas"], 0, 524],
  ],
  entries: {
    524: { isOver: () => !BindPhoneModel.instance.checkShowBindPhone() },
  },
} satisfies Feature;
