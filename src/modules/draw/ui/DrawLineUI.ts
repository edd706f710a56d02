/*
 * Lays out one row's shelf, a picture 165 high in a cell of 200.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

export class DrawLineUI extends layout(ItemRender, { width: 682, height: 200 }, [
  { type: "Image", var: "bgImg", skin: "draw/floor_xunfang_guitai.png", width: 682, height: 165 },
]) {}
