/*
 * Shows one picture, anchored at its middle (280, 95) so that it fills the view and scales about
 * the centre.
 */
import { layout } from "../../../../engine/layout/layout";
import { BaseView } from "../../../core/BaseView";

export class XianfuTopViewUI extends layout(BaseView, { width: 560, height: 190, mouseThrough: true }, [
  {
    type: "Image",
    var: "img",
    skin: "xianfu/image_xf_jlt1.png",
    x: 280,
    y: 95,
    width: 560,
    height: 190,
    anchorX: 0.5,
    anchorY: 0.5,
  },
]) {}
