/*
 * Lays out one image without a skin, centred but raised by 10 to leave more room below.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";

export class TipCompImageUI extends layout(ItemRender<ItemRecord>, { width: 600, height: 160 }, [
  { type: "Image", var: "img", centerX: 0, centerY: -10 },
]) {}
