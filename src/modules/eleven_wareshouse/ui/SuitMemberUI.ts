import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/** A piece of a suit, and the way to it. */
export class SuitMemberUI extends layout(BaseView, { width: 120, height: 178 }, [
  { type: "Image", var: "itembgImg", x: 5, width: 110, height: 110 },
  { type: "Image", var: "icon", x: 10, y: 5, width: 100, height: 100, mouseEnabled: true },
  {
    type: "Image",
    var: "maskImg",
    skin: "item/mask_common_item.png",
    x: 8,
    y: 3,
    width: 104,
    height: 104,
    mouseEnabled: false,
  },
  {
    type: "Text",
    var: "fontJie",
    x: 8,
    y: 80,
    width: 100,
    align: "right",
    fontSize: 20,
    bold: true,
    stroke: 3,
    strokeColor: "#14100c",
    mouseEnabled: false,
  },
  {
    type: "Box",
    var: "jumpBox",
    y: 118,
    width: 120,
    height: 46,
    child: [{ ...jadeButton, var: "jumpImg", width: 120, height: 46, labelSize: 22 }],
  },
  {
    type: "Text",
    var: "jumpTxt",
    text: "已点亮",
    y: 124,
    width: 120,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#2be45c",
  },
  { ...redDot, var: "activeRP", x: 100, y: 108 },
]) {}
