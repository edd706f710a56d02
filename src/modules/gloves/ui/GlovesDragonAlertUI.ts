/*
 * Lays out the dialog that presents a dragon soul: backdrop, heading, rank, name, condition and a
 * hint below the frame. The texts and the empty effBox are filled by the class that extends it.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogHint } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";

/**
 * The name box is 40 wide for a 34 size font and wraps, so the name runs downwards, one character
 * to a line.
 */
export class GlovesDragonAlertUI extends layout(BaseDialog, { width: 640, height: 760 }, [
  { type: "Image", skin: "guixi/bg_guixi_longhun.png", width: 640, height: 760, mouseEnabled: true },
  { type: "Image", skin: "immortal/img_longhunyulan.png", x: 160, y: 30, width: 320, height: 70 },
  { type: "Box", var: "effBox", x: 320, y: 600 },
  { type: "Text", var: "lvTex", x: 40, y: 120, width: 120, font: "font_title", fontSize: 46 },
  {
    type: "Text",
    var: "nameTex",
    x: 560,
    y: 150,
    width: 40,
    fontSize: 34,
    bold: true,
    wordWrap: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#2a1608",
  },
  {
    type: "Text",
    var: "desTex",
    y: 676,
    width: 640,
    align: "center",
    fontSize: 26,
    color: "#2be45c",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { ...dialogHint, text: "点击空白区域退出", x: 120, bottom: -44, width: 400 },
]) {}
