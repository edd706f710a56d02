/*
 * Registers the controller, the window and its tab, which finds the window by 901641; the arrow
 * functions put off creating ShenqiCtrl and importing the panel until they are called.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { ShenqiCtrl } from "./ShenqiCtrl";

const ATLASES = ["common", "item", "shenqi"].map((name) => `res/atlas/${name}.atlas`);

export default {
  controllers: [() => ShenqiCtrl.instance],
  windows: [[901641, PANEL, () => import("./ShenqiPanel"), ATLASES, 1, 123]],
  tabs: [{ enterFuncId: 123, label: "神器", icon: "btn_shenqi", panels: [[901641, "shenqiRP"]] }],
} satisfies Feature;
