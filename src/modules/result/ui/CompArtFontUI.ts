/*
 * Shows a centred line in the title font, with a picture for a new record that is hidden at first.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

export class CompArtFontUI extends layout(BaseView, { width: 720, height: 72 }, [
  { type: "Text", var: "artTxt", font: "font_title", fontSize: 44, centerX: 0, y: 4 },
  { type: "Image", var: "recordImg", skin: "jiesuan/img_jiesuan_xinjilu.png", y: -14, visible: false },
]) {}
