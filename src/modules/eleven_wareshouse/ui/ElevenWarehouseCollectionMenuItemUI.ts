import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/** A set of collectibles in the list of all. */
export class ElevenWarehouseCollectionMenuItemUI extends layout(ItemRender<number>, { width: 196, height: 96 }, [
  {
    type: "Button",
    var: "itemBtn",
    skin: "common/btn_common_lv.png",
    y: 8,
    width: 188,
    height: 84,
    labelSize: 24,
    labelBold: true,
    labelColors: "#ffffff",
    labelStroke: 3,
    labelStrokeColor: "#1c1310",
    labelPadding: "0,0,30,0",
    mouseEnabled: false,
  },
  {
    type: "Text",
    var: "countTxt",
    y: 53,
    width: 188,
    align: "center",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#1c1310",
  },
  { ...redDot, var: "activeRP", x: 166, y: 2 },
]) {}
