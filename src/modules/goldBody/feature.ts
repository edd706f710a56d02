/*
 * Registers the controller, the four windows and the tab of the golden bodies. Window classes are
 * imported dynamically, by functions, rather than along with this list. The ids are repeated as
 * constants where windows are opened, as in GoldBodyCell and GoldBodyProgress, and must change
 * together with them.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { GoldBodyCtrl } from "./GoldBodyCtrl";

const COMMON = "res/atlas/common.atlas";
const ATLASES = [COMMON, "res/atlas/gold_body.atlas"];

export default {
  controllers: [() => GoldBodyCtrl.instance],
  windows: [
    [901010, PANEL, () => import("./GoldBodyPanel"), ATLASES, 1, 901020],
    [901011, DIALOG, () => import("./GoldBodyProgress"), ATLASES, 0, 0],
    [901012, DIALOG, () => import("./GoldBodyUnbeatenAlert"), COMMON, 0, 0],
    [424, DIALOG, () => import("./GoldBodyAlert"), COMMON, 0, 0],
  ],
  tabs: [{ enterFuncId: 101, label: "金身", icon: "btn_jinshen", panels: [[901010, "goldBodyRP"]], place: 2 }],
} satisfies Feature;
