/*
 * Declares the controller and the two windows of this module. The controller and the dialogs are
 * given as functions, so reading this table neither creates the one nor loads the others.
 */
import type { Feature } from "../core/Feature";
import { DIALOG } from "../core/WindowConfig";
import { ActivityAllCtrl } from "./ActivityAllCtrl";
import { DAILY_ISSUE, REMINDER } from "./ActivityAllModel";

const COMMON = "res/atlas/common.atlas";

export default {
  controllers: [() => ActivityAllCtrl.instance],
  windows: [
    [REMINDER, DIALOG, () => import("./ActivityAllAlert"), [COMMON, "res/atlas/huodongtixing.atlas"], 0, 0],
    [DAILY_ISSUE, DIALOG, () => import("./LanyuanDialog"), [COMMON, "res/atlas/lanyuanhuodong.atlas"], 0, 901154],
  ],
  windowRules: { [DAILY_ISSUE]: { rank: 6 }, [REMINDER]: { rank: 7 } },
} satisfies Feature;
