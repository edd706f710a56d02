/*
 * Describes the strengthening feature as data: its controller, its window with the atlases it
 * needs, the tab that carries its red point, and its entry. The panel's code is imported only when
 * the window's function is called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { IntensiveCtrl } from "./IntensiveCtrl";

const ATLASES = ["common", "item", "intensive"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => IntensiveCtrl.instance],
  windows: [[901001, PANEL, () => import("./IntensivePanel"), ATLASES, 1, 17]],
  tabs: [{ enterFuncId: 104, label: "强化", icon: "btn_qianghua", panels: [[901001, "intensiveRP"]], place: 1 }],
  entries: {
    104: { bar: { icon: "zhujiemian/icon_zjm_duanzao.png" }, flyFuncs: [17, 18, 104, 192, 190] },
  },
} satisfies Feature;
