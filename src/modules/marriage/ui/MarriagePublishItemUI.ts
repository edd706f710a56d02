/*
 * Lays out one tag to pick: a ground whose skin is set later, a text and a tick.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * The grid that holds these cells counts on this width.
 */
const [WIDTH, HEIGHT] = [140, 58];

export class MarriagePublishItemUI extends layout(ItemRender<number>, { width: WIDTH, height: HEIGHT }, [
  { type: "Image", var: "bg", width: WIDTH, height: HEIGHT },
  {
    type: "Text",
    var: "txt",
    width: WIDTH,
    height: HEIGHT,
    align: "center",
    valign: "middle",
    fontSize: 22,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#1c1310",
  },
  { type: "Image", var: "gou", skin: "common/icon_common_gou.png", x: 112, y: -8, width: 34, height: 34 },
]) {}
