/*
 * Lays out a row of five stars and, hidden at first, a moon with a number. The two boxes overlap,
 * so whoever drives the view has to show one and hide the other.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const star = { type: "Image", skin: "ride/icon_zuoqi_jihuo.png", width: 48, height: 48 } as const;
/**
 * A star's 48 and a gap of 4. The fifth star begins at 4 × 52 = 208 and ends at 256, the width of
 * the view.
 */
const STEP = 52;

/** Five places for stars, and the moon that stands in their place beyond them. */
export class SpiritStarsUI extends layout(BaseView, { width: 256, height: 64, mouseEnabled: false }, [
  {
    type: "Box",
    var: "starBox",
    child: [
      { ...star, var: "star1" },
      { ...star, var: "star2", x: STEP },
      { ...star, var: "star3", x: STEP * 2 },
      { ...star, var: "star4", x: STEP * 3 },
      { ...star, var: "star5", x: STEP * 4 },
    ],
  },
  {
    type: "Box",
    var: "moonBox",
    x: 80,
    y: -6,
    visible: false,
    child: [
      { type: "Image", skin: "common/img_juexing_yueliang.png", width: 60, height: 60 },
      {
        type: "Text",
        var: "numTxt",
        x: 56,
        y: 8,
        width: 60,
        fontSize: 36,
        bold: true,
        color: "#fff3b4",
        stroke: 4,
        strokeColor: "#3b2410",
      },
    ],
  },
]) {}
