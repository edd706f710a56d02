/*
 * Lays out the task line: a plate, an icon and the text beside it. The text starts at 74, clear of
 * the icon that ends at 66, and takes no mouse input itself.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class TaskLineUI extends layout(BaseView, { width: 420, height: 78 }, [
  { type: "Image", skin: "zhujiemian/floor_zjm_paizi.png", sizeGrid: "20,20,20,20", width: 420, height: 78 },
  { type: "Image", skin: "zhujiemian/icon_zjm_renwu.png", x: 8, y: 10, width: 58, height: 58 },
  { type: "HTMLDivElement", var: "txtTaskName", x: 74, y: 10, width: 340, height: 60, mouseEnabled: false },
]) {}
