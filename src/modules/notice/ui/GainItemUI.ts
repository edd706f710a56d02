/*
 * Lays out the gain cell: frame, icon, a count at the lower right and the name below.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";

/**
 * The name is 140 wide in a cell of 110, so it overhangs by 15 on both sides; neighbours set close
 * together would touch.
 */
export class GainItemUI extends layout(ItemRender<ItemRecord>, { width: 110, height: 140, mouseEnabled: false }, [
  { type: "Image", var: "frameImg", x: 5, width: 100, height: 100 },
  { type: "Image", var: "iconImg", x: 13, y: 8, width: 84, height: 84 },
  {
    type: "Text",
    var: "countTxt",
    x: 5,
    y: 74,
    width: 92,
    align: "right",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#14100c",
  },
  {
    type: "Text",
    var: "nameTxt",
    x: -15,
    y: 106,
    width: 140,
    align: "center",
    fontSize: 20,
    bold: true,
    stroke: 3,
    strokeColor: "#0a1416",
  },
]) {}
