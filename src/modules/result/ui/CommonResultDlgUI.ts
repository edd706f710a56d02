import type { LayoutAnimation } from "../../../engine/layout/animations";
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

const [GROUND, ROOT] = [1, 2];

/** The ground unfolds from its middle. */
const unfold = {
  scaleX: [
    { index: 0, value: 0.3, tween: true },
    { index: 7, value: 1 },
  ],
  alpha: [
    { index: 0, value: 0, tween: true },
    { index: 5, value: 1 },
  ],
};

export class CommonResultDlgUI extends layout(
  BaseDialog,
  { width: 720, height: 1280 },
  [
    { type: "Box", var: "animNode", x: 360, mouseEnabled: false },
    {
      type: "Image",
      var: "imgBg",
      compId: GROUND,
      x: 360,
      skin: "common/bg_jiesuan_dikuang.png",
      sizeGrid: "242,0,86,0",
      width: 720,
      height: 667,
      anchorX: 0.5,
    },
    { type: "VBox", var: "goLayout", width: 720, align: "center" },
    { type: "Box", var: "goRoot", compId: ROOT, x: 360, width: 720, height: 1280, anchorX: 0.5, mouseThrough: true },
    { type: "Text", var: "txtTitle", font: "font_title", fontSize: 56, x: 360, anchorX: 0.5, anchorY: 0.5 },
  ],
  [
    {
      name: "efan_ui_chenggong_in",
      frameRate: 24,
      nodes: [GROUND, ROOT].map((target) => ({ target, keyframes: unfold })),
    },
  ],
) {
  declare readonly efan_ui_chenggong_in: LayoutAnimation;
}
