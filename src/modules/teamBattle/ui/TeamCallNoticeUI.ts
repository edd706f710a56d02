/*
 * Lays out a notice strip whose sizeGrid keeps the picture's borders unstretched, with HTML text
 * that ignores the mouse.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class TeamCallNoticeUI extends layout(BaseView, { width: 520, height: 72, centerX: 0 }, [
  { type: "Image", skin: "common/img_common_heidi.png", sizeGrid: "10,40,10,40", width: 520, height: 72 },
  { type: "HTMLDivElement", var: "html", y: 20, width: 520, height: 40, mouseEnabled: false },
]) {}
