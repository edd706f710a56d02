/*
 * Lays out one cell of a list whose entries are numbers: an item icon with a tick, a grade badge
 * and a red dot over it. The tick starts hidden, while the badge starts visible. gradeBox lets the
 * mouse through, so the badge does not take clicks meant for the cell.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

export class XianYaoItemUI extends layout(ItemRender<number>, { width: 112, height: 124, mouseEnabled: true }, [
  { type: BaseItem, var: "item", x: 6, y: 12 },
  {
    type: "Image",
    var: "tickImg",
    skin: "common/icon_gou.png",
    x: 66,
    y: 72,
    width: 40,
    height: 40,
    visible: false,
  },
  {
    type: "Box",
    var: "gradeBox",
    x: 0,
    y: 4,
    mouseEnabled: false,
    child: [
      { type: "Image", skin: "medicine/img_danyao_pin.png", width: 40, height: 40 },
      {
        type: "Text",
        var: "gradeTxt",
        width: 40,
        height: 40,
        align: "center",
        valign: "middle",
        fontSize: 22,
        bold: true,
        color: "#fff3d6",
      },
    ],
  },
  { ...redDot, var: "dotImg", x: 88, y: 0 },
]) {}
