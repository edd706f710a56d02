/*
 * Registers the gem module: its controller, two windows whose code loads on demand, and a tab lit
 * by stoneRP. Id 901004 must match MASTER_PANEL in MasterFrame, which opens that window.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { StoneCtrl } from "./StoneCtrl";

const ATLASES = ["common", "item", "stone"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => StoneCtrl.instance],
  windows: [
    [901002, PANEL, () => import("./StonePanel"), ATLASES, 1, 18],
    [901004, DIALOG, () => import("./StoneMaster"), "res/atlas/common.atlas", 0, 0],
  ],
  tabs: [{ enterFuncId: 104, label: "宝石", icon: "btn_baoshi", panels: [[901002, "stoneRP"]], place: 2 }],
} satisfies Feature;
