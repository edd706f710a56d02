/*
 * Lays out a wide banner with one line of HTML text, set to let the mouse through to what lies
 * beneath.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class DayDropTreasureTipUI extends layout(BaseView, { width: 740, height: 110, mouseThrough: true }, [
  { type: "Image", skin: "left_top/img_zjm_zongziguishu.png", sizeGrid: "53,126,23,136", width: 740, height: 110 },
  { type: "HTMLDivElement", var: "html", x: 40, y: 60, width: 660, height: 24, mouseEnabled: false },
]) {}
