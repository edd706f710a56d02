/*
 * Declares the elixir feature for the core: its controller, a panel that is imported on demand
 * with three atlases, and a tab that shows that window under its red point.
 */
import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import magicPosition from "../magicPosition/feature";
import { XianDanCtrl } from "./XianDanCtrl";

const ATLASES = ["common", "item", "medicine"].map((name) => `res/atlas/${name}.atlas`);

export default {
  // How many can be taken depends on the rank.
  after: [magicPosition],
  controllers: [() => XianDanCtrl.instance],
  windows: [[901306, PANEL, () => import("./XianDanPanel"), ATLASES, 1, 901306]],
  tabs: [{ enterFuncId: 101, label: "丹药", icon: "btn_danyao", panels: [[901306, "xianDanRP"]], place: 7 }],
} satisfies Feature;
