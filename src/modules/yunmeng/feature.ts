/*
 * Registers the realm's controller and windows, and ties the information panel to scene 21.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import main from "../main/feature";
import { YunMengMiJingCtrl } from "./YunMengMiJingCtrl";

const ATLASES = ["res/atlas/common.atlas", "res/atlas/zhujiemian.atlas"];
const WITH_ITEMS = ["res/atlas/common.atlas", "res/atlas/item.atlas"];
const INFORMATION = 901215;

/**
 * The window numbers have to match those that YunMengMiJingCtrl and the information panel open:
 * 901216, 901218 and 226. The imports are functions, so a window's code loads when its function is
 * called.
 */
export default {
  after: [main],
  controllers: [() => YunMengMiJingCtrl.instance],
  windows: [
    [INFORMATION, PANEL, () => import("./YunMengMiJingInformationPanel"), ATLASES, 0, 0],
    [901216, DIALOG, () => import("./YunMengMiJingResultAlert"), WITH_ITEMS, 0, 0],
    [901218, DIALOG, () => import("./YunMengMiJingAwardAlert"), WITH_ITEMS, 0, 0],
    [226, DIALOG, () => import("./YunMengMiJingRewordAlert"), WITH_ITEMS, 0, 0],
  ],
  scenes: { 21: { windows: [INFORMATION] } },
} satisfies Feature;
