/*
 * Registers the plate's controller, its windows and the two tabs that lead to them. Both panels
 * load the same module, while the task dialog has its own; the imports are functions, so a
 * window's code is fetched only when one is called.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL, type WindowRow } from "../core/WindowConfig";
import { ActivityBaoPanCtrl } from "./ActivityBaoPanCtrl";

const ATLASES = ["common", "item", "ride", "treasure", "baopan", "yvpanzhenxiu"].map(
  (name) => `res/atlas/${name}.atlas`,
);
const WHEELS = 902517;
/**
 * The id stands first and last in the row, and is all that sets the two panels' rows apart.
 */
const panel = (id: number): WindowRow => [id, PANEL, () => import("./BaoPanPanel"), ATLASES, 1, id];

export default {
  controllers: [() => ActivityBaoPanCtrl.instance],
  windows: [panel(902521), panel(902522), [902523, DIALOG, () => import("./BaoPanTaskAlert"), ATLASES, 0, 0]],
  tabs: [
    { enterFuncId: WHEELS, label: "乾坤", icon: "btn_qiankun", panels: [[902521, "QianKunBaoPanRp"]], place: 3 },
    { enterFuncId: WHEELS, label: "天元", icon: "btn_tianyuan", panels: [[902522, "TianYuanBaoPanRp"]], place: 4 },
  ],
} satisfies Feature;
