/*
 * Lays out the banner for a cleared floor, with rich text and a closing line.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The background reaches 84 beyond the dialog both above and below. The closing line is a Text, so
 * it needs mouseEnabled to take clicks.
 */
export class NineTitleAlertUI extends layout(BaseDialog, { width: 720, height: 358 }, [
  { type: "Image", skin: "common/img_common_huode01.png", y: -84, width: 720, height: 526 },
  { type: "Image", skin: "xiezhanluolan/font_loulan_chenggongjinji.png", x: 160, y: 10, width: 400, height: 90 },
  { type: "HTMLDivElement", var: "contentTxt", x: 110, y: 150, width: 500, height: 80, mouseEnabled: false },
  {
    type: "Text",
    var: "okBtn",
    text: "点击空白处关闭",
    y: 286,
    width: 720,
    align: "center",
    fontSize: 28,
    color: "#ffffff",
    mouseEnabled: true,
  },
]) {}
