/*
 * Lays out a square list cell for an AwakeVO: icon on a quality ground, grade in the corner, and a
 * strip at the bottom with a piece icon and a number. The VO is imported as a type only, so
 * loading this layout does not load AwakeItem.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { AwakeVO } from "../AwakeItem";

/**
 * gradeImg is drawn at half size, 59 by 30. The tick and the lock both start hidden and overlap in
 * the middle of the cell.
 */
export class PartnerAwakeItemUI extends layout(ItemRender<AwakeVO>, { width: 100, height: 100, mouseEnabled: true }, [
  { type: "Image", var: "_qualityBg", skin: "common/dt_tongyong_1.png", width: 100, height: 100 },
  { type: "Image", var: "_icon", x: 6, y: 6, width: 88, height: 88 },
  { type: "Image", var: "gradeImg", width: 118, height: 60, scaleX: 0.5, scaleY: 0.5 },
  { type: "Image", skin: "common/mask_common_xingxing.png", y: 72, width: 100, height: 28 },
  { type: "Image", var: "selectImg", skin: "common/icon_gou.png", x: 22, y: 16, width: 56, height: 50, visible: false },
  {
    type: "Box",
    var: "bottomVBox",
    y: 72,
    width: 100,
    height: 28,
    child: [
      { type: "Image", var: "pieceImg", skin: "partner_star/icon_juexing_suipian03.png", width: 26, height: 26 },
      {
        type: "Text",
        var: "_numTxt",
        height: 28,
        valign: "middle",
        fontSize: 20,
        bold: true,
        color: "#ffffff",
        stroke: 3,
        strokeColor: "#000000",
      },
    ],
  },
  {
    type: "Image",
    var: "lockImg",
    skin: "partner_star/img_juexing_suo.png",
    x: 30,
    y: 20,
    width: 40,
    height: 46,
    visible: false,
  },
]) {}
