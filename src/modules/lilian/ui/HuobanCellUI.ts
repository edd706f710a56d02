/*
 * Lays out one cell of the partner trial's list, whose data is a plain number. Background, quality
 * frame and mask all cover the full 126 by 156, so a new size has to reach each of them. The
 * chosen frame reaches 4 pixels beyond every edge: it starts at -4 and is 134 wide.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

export class HuobanCellUI extends layout(ItemRender<number>, { width: 126, height: 156 }, [
  { type: "Image", var: "m_imgBg", width: 126, height: 156 },
  { type: "Image", var: "m_imgHead", x: 11, y: 12, width: 104, height: 104 },
  { type: "Image", var: "m_imgQualityBg", width: 126, height: 156 },
  { type: "Image", var: "m_imgQuality", x: 8, y: 116, width: 110, height: 34 },
  { type: "Image", var: "m_imgPass", skin: "lilian/img_huoban_pass.png", x: 13, y: 42, width: 100, height: 56 },
  { type: "Image", var: "m_imgMask", skin: "lilian/img_huoban_mask.png", width: 126, height: 156 },
  { type: "Image", var: "m_imgChosen", skin: "lilian/img_huoban_chosen.png", x: -4, y: -4, width: 134, height: 164 },
  { ...redDot, var: "redot", x: 108, y: -8 },
]) {}
