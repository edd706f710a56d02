/*
 * Registers a controller, a window whose code is imported only when asked for, and a tab that ties
 * that window to the red point xiLianMaster.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { XiLianCtrl } from "./XiLianCtrl";

const ATLASES = ["common", "item", "xiLian"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => XiLianCtrl.instance],
  windows: [[901003, PANEL, () => import("./XiLianPanel"), ATLASES, 1, 192]],
  tabs: [{ enterFuncId: 104, label: "洗炼", icon: "btn_xilian", panels: [[901003, "xiLianMaster"]], place: 4 }],
} satisfies Feature;
