/*
 * Lays out one clickable row: a label up to 176 wide, then the switch image from 182 to 262.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class SwitchRowUI extends layout(BaseView, { width: 270, height: 56, mouseEnabled: true }, [
  { type: "Text", var: "txtName", y: 15, width: 176, fontSize: 22, color: "#b8bfc9" },
  { type: "Image", var: "switchImg", skin: "rename/btn_kaiguan_0.png", x: 182, y: 8, width: 80, height: 40 },
]) {}
