/*
 * Registers a dialog for each id in `ENDED_WINDOWS`, all of them served by one and the same
 * module, and beside them a panel with the tab that leads to it. `SOARING` goes into both the
 * panel's row and the tab's `enterFuncId`, so the two have to change together.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { ENDED_WINDOWS } from "./endedRankings";
import { SoaringRankCtrl } from "./SoaringRankCtrl";

const SOARING = 164;
const ATLASES = ["common", "item", "hexuanpaihang"].map((name) => `res/atlas/${name}.atlas`);

/**
 * Object keys are strings even where the table was written with numbers, so 397 arrives as "397"
 * and is turned back here.
 */
const ended = (windowId: string): WindowRow => {
  return [Number(windowId), DIALOG, () => import("./EndedRankDialog"), "res/atlas/common.atlas", 0, 0];
};

export default {
  controllers: [() => SoaringRankCtrl.instance],
  windows: [
    ...Object.keys(ENDED_WINDOWS).map(ended),
    [902402, PANEL, () => import("./SoaringRankPanel"), ATLASES, 1, SOARING],
  ],
  tabs: [
    { enterFuncId: SOARING, label: "排行", icon: "btn_jifenbang", panels: [[902402, "soaringRankRP"]], place: -1 },
  ],
} satisfies Feature;
