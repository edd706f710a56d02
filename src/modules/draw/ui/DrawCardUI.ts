/*
 * Lays out a card that shows a reward on its front and can be turned to its back. Later children
 * cover earlier ones, so the back hides the front, and the selection frame lies over both; the two
 * start invisible.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { Reward } from "../messages";

/**
 * The anchor at 66, 93 is half of this size; if the size changes, both must change too.
 */
const whole = { width: 132, height: 186 } as const;

/** Turns around its middle. */
export class DrawCardUI extends layout(ItemRender<Reward>, whole, [
  {
    type: "Box",
    var: "cardBox",
    x: 66,
    y: 93,
    anchorX: 0.5,
    anchorY: 0.5,
    ...whole,
    child: [
      { type: "Image", var: "qualityImg", ...whole },
      { type: BaseItem, var: "item", x: 16, y: 30 },
      {
        type: "Text",
        var: "nameTxt",
        x: 4,
        y: 144,
        width: 124,
        height: 34,
        align: "center",
        valign: "middle",
        fontSize: 20,
        bold: true,
        stroke: 3,
        strokeColor: "#14100c",
      },
      { type: "Image", var: "backImg", skin: "draw/img_xunfang_kabei.png", ...whole, visible: false },
      {
        type: "Image",
        var: "selectImg",
        skin: "common/frame_common_xianzhong.png",
        sizeGrid: "20,20,20,20",
        ...whole,
        visible: false,
      },
    ],
  },
]) {}
