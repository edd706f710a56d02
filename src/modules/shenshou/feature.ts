/*
 * Declares the beast feature to the core: its controller, its windows, two tabs and an entry. Each
 * window's module is loaded when its import function is called, not when this declaration is read.
 */
import type { Feature } from "../core/Feature";
import { DIALOG, PANEL } from "../core/WindowConfig";
import { BeastCtrl } from "./BeastCtrl";

const ATLASES = ["common", "item", "shenshouzhuangbei"].map((name) => `res/atlas/${name}.atlas`);

/**
 * The tabs refer to panels by the window ids above, 901512 and 901513, so an id has to change in
 * both places.
 */
export default {
  controllers: [() => BeastCtrl.instance],
  windows: [
    [901512, PANEL, () => import("./BeastEquipPanel"), ATLASES, 1, 91000],
    [901513, PANEL, () => import("./BeastFazhenPanel"), ATLASES, 1, 901513],
    [732, DIALOG, () => import("./BeastSixiangAlert"), ATLASES, 0, 0],
    [733, DIALOG, () => import("./BeastEquipReplaceAlert"), ATLASES, 0, 0],
    [734, DIALOG, () => import("./BeastJuexingAlert"), ATLASES, 0, 91030],
  ],
  tabs: [
    { enterFuncId: 91000, label: "神兽", icon: "btn_shenshou", panels: [[901512, "greatBeastEquipRP"]] },
    { enterFuncId: 91000, label: "阵法", icon: "btn_fazhen", panels: [[901513, "greatBeastRefineRP"]] },
  ],
  entries: {
    91000: { bar: { icon: "zhujiemian/icon_zjm_boss.png" }, flyFuncs: [91000] },
  },
} satisfies Feature;
