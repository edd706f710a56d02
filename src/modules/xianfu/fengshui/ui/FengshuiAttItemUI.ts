/*
 * Lays out one 568-wide row, an icon with white text beside it, on a strip 62 high that leaves 4
 * pixels below.
 */
import { layout } from "../../../../engine/layout/layout";
import { BaseView } from "../../../core/BaseView";

export class FengshuiAttItemUI extends layout(BaseView, { width: 568, height: 66 }, [
  { type: "Image", skin: "pankou/img_fengshui_tiao.png", width: 568, height: 62 },
  { type: "Image", var: "icon", x: 8, y: 3, width: 60, height: 55 },
  { type: "Text", var: "effectTxt", x: 84, y: 14, width: 476, fontSize: 28, color: "#ffffff", leading: 5 },
]) {}
