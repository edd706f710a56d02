/*
 * Lays out one way to draw again. Picture and cost share a centred box, so the pair stays in the
 * middle however long the number is.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { ItemRender } from "../../core/ItemRender";
import type { DrawAgain } from "../openAlert";

export const [AGAIN_WIDTH, AGAIN_HEIGHT] = [220, 124];

/** A button with its cost above it. */
export class DrawAgainUI extends layout(ItemRender<DrawAgain>, { width: AGAIN_WIDTH, height: AGAIN_HEIGHT }, [
  {
    type: "HBox",
    centerX: 0,
    height: 40,
    space: 6,
    child: [
      { type: "Image", var: "costImg", width: 40, height: 40 },
      {
        type: "Text",
        var: "costTxt",
        height: 40,
        valign: "middle",
        fontSize: 22,
        bold: true,
        stroke: 3,
        strokeColor: "#14100c",
      },
    ],
  },
  { ...jadeButton, var: "btn", x: 10, y: 46 },
]) {}

/**
 * Only the look of the gold button, without its size or place, so it can be put on a button that
 * is laid out as a jade one.
 */
export const MAIN = { skin: goldButton.skin, labelColors: goldButton.labelColors, labelStroke: 0 };
