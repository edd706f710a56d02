/*
 * Lays out a wardrobe shelf as four images of equal size on top of each other, with a red dot at
 * the corner. The selection frame starts hidden, so the renderer must switch it on for the chosen
 * shelf.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

const whole = { width: 200, height: 96 } as const;

/** A shelf of the wardrobe. */
export class ElevenWarehouseFashionItemUI extends layout(ItemRender<number>, whole, [
  { type: "Image", var: "bgImg", skin: "elevenWarehouse/img_gui_di.png", ...whole },
  { type: "Image", var: "icon", ...whole },
  { type: "Image", var: "stateImg", skin: "elevenWarehouse/img_gui_an.png", ...whole },
  { type: "Image", var: "frameImg", skin: "elevenWarehouse/img_gui_xuanzhong.png", ...whole, visible: false },
  { ...redDot, var: "rpImg", x: 180, y: -4 },
]) {}
