/*
 * Registers the controller, the windows and the tab of the paid levels; window code loads on
 * demand through dynamic imports. VipPanel repeats the ids 902120 and 902121, and VipModel sets
 * "vipRP", so these must change together.
 */
import { gotoVip, SVIP } from "../common/vip";
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { VipCtrl } from "./VipCtrl";

const ATLASES = ["common", "item", "top", "vip"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => VipCtrl.instance],
  windows: [
    [SVIP, PANEL, () => import("./VipPanel"), ATLASES, 1, 47],
    [902120, DIALOG, () => import("./VipAlert"), ATLASES, 0, 0],
    [902121, DIALOG, () => import("./VipMeiRiRewordAlert"), ATLASES, 0, 0],
  ],
  windowRules: {
    59: { isClosedInReview: true },
    [SVIP]: { openByFunction: gotoVip },
  },
  tabs: [{ enterFuncId: 230, label: "SVIP", icon: "btn_svip", panels: [[SVIP, "vipRP"]], place: 1 }],
} satisfies Feature;
