/*
 * Registers the rebirth controller, its windows and its tab. The window ids have to match the
 * constants with which BornCtrl, BornModel, BornItem and BornPanel open or close them. The views
 * are imported dynamically, so their code loads on demand.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { BornCtrl } from "./BornCtrl";

const COMMON = "res/atlas/common.atlas";
const ATLASES = [COMMON, "res/atlas/item.atlas", "res/atlas/job_transition.atlas"];

export default {
  controllers: [() => BornCtrl.instance],
  windows: [
    [901009, PANEL, () => import("./BornPanel"), ATLASES, 1, 26],
    [42, DIALOG, () => import("./BornAlert"), ATLASES, 0, 901000],
    [384, DIALOG, () => import("./BornRisen"), COMMON, 0, 0],
    [420, DIALOG, () => import("./BornPreview"), COMMON, 0, 0],
    [421, DIALOG, () => import("./BornLadder"), COMMON, 0, 0],
  ],
  tabs: [{ enterFuncId: 101, label: "转生", icon: "btn_zhuansheng", panels: [[901009, "bornRP"]], place: 1 }],
} satisfies Feature;
