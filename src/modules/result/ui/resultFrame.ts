/*
 * Provides the frame that result panels share: a ground centred on x 360, a column for the
 * caller's own nodes and a title, with the animation that opens the ground. The const type
 * parameter keeps the literal types of the column, so a panel's own var names aren't lost.
 */
import type { AnimationData } from "../../../engine/layout/animations";
import type { LayoutNode } from "../../../engine/layout/layout";

/**
 * Ties the image to its animation: its compId and the target in resultEntry must stay equal.
 */
const GROUND = 1;

/** The ground with its ribbon, and the column that it reaches around. */
export const resultFrame = <const C extends readonly LayoutNode[]>(column: C) =>
  [
    { type: "Box", var: "animNode", x: 360, mouseEnabled: false },
    {
      type: "Image",
      var: "imgBg",
      compId: GROUND,
      skin: "common/bg_jiesuan_dikuang.png",
      sizeGrid: "242,0,86,0",
      x: 360,
      width: 720,
      height: 667,
      anchorX: 0.5,
    },
    { type: "VBox", var: "goLayout", width: 720, align: "center", child: column },
    { type: "Text", var: "txtTitle", font: "font_title", fontSize: 56, x: 360, anchorX: 0.5, anchorY: 0.5 },
  ] as const;

/** The ground unfolds from its middle. */
export const resultEntry = {
  name: "efan_ui_chenggong_in",
  frameRate: 24,
  nodes: [
    {
      target: GROUND,
      keyframes: {
        scaleX: [
          { index: 0, value: 0.3, tween: true },
          { index: 7, value: 1 },
        ],
        alpha: [
          { index: 0, value: 0, tween: true },
          { index: 5, value: 1 },
        ],
      },
    },
  ],
} satisfies AnimationData;
