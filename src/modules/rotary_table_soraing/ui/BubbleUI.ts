import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/** A prize in a bubble, whose colour tells how rare it is. */
export class BubbleUI extends layout(BaseView, { width: 140, height: 140 }, [
  { type: "Image", var: "bubbleImg", skin: "liaoyangyuan/img_qipao_r.png", width: 140, height: 140 },
  { type: BaseItem, var: "item", x: 29, y: 29, scaleX: 0.82, scaleY: 0.82 },
]) {}
