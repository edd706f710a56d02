import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/** A card: its back, and what lies under it. */
export class FlipCellUI extends layout(BaseView, { width: 120, height: 120, mouseEnabled: true }, [
  { type: "Image", var: "backImg", skin: "cizhouFlip/img_fanpai_beimian.png", width: 120, height: 120 },
  { type: "Image", var: "faceImg", skin: "cizhouFlip/img_fanpai_zhengmian.png", width: 120, height: 120 },
  { type: BaseItem, var: "item", x: 10, y: 10 },
  {
    type: "Text",
    var: "txtBaoji",
    y: -4,
    width: 120,
    align: "center",
    mouseEnabled: false,
    fontSize: 24,
    bold: true,
    color: "#ffd24a",
    stroke: 4,
    strokeColor: "#7a1408",
  },
]) {}
