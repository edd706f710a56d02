/*
 * Lays out the card of a packet, whose cover and texts RedBagItem sets from its data.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Packet } from "../messages";

const [WIDTH, HEIGHT] = [206, 250];
const text = { type: "Text", width: WIDTH, align: "center", stroke: 3, strokeColor: "#4a1010" } as const;

/**
 * noRed is centred: (206 - 120) / 2 = 43. The size 20 of nameTex is a start value, since setData
 * sets 20 or 16; mouseEnabled lets the card take taps.
 */
export class RedBagItemUI extends layout(ItemRender<Packet>, { width: WIDTH, height: HEIGHT, mouseEnabled: true }, [
  { type: "Image", var: "bgImg", width: WIDTH, height: HEIGHT },
  { ...text, var: "titleTex", y: 18, fontSize: 24, bold: true, color: "#ffe9b8" },
  {
    ...text,
    var: "nameTex",
    y: 66,
    height: 74,
    valign: "middle",
    wordWrap: true,
    fontSize: 20,
    color: "#ffffff",
  },
  { ...text, var: "numTex", y: 206, fontSize: 22, color: "#ffe9b8" },
  { type: "Image", var: "noRed", skin: "hongbao/img_lt_yilingwan.png", x: 43, y: 128, width: 120, height: 84 },
]) {}
