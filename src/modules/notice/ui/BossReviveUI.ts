/*
 * Lays out a small card, 232 by 344: a title, a framed picture, two lines of text on a dark band,
 * a button to go there and a close button. Parts with a var can be reached by that name in code.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";

/**
 * Shared base for the text lines. It is spread first, so what an entry sets after it wins: the
 * title turns size 24 into 26.
 */
const line = {
  type: "Text",
  x: 8,
  width: 216,
  height: 32,
  align: "center",
  valign: "middle",
  fontSize: 24,
  color: "#ffffff",
} as const;

/**
 * The picture of 100 sits 8 pixels inside its frame of 116, and the close button reaches 14 pixels
 * past the right and top edges.
 */
export class BossReviveUI extends layout(BaseView, { width: 232, height: 344 }, [
  {
    type: "Image",
    skin: "common/panel_common_tanchuang.png",
    sizeGrid: "85,50,53,50",
    width: 232,
    height: 344,
    mouseEnabled: true,
  },
  { ...line, text: "粽子复活", y: 16, fontSize: 26, bold: true, color: "#fff3d6", stroke: 3, strokeColor: "#2a1608" },
  { type: "Image", skin: "common/btn_common_ydrk.png", x: 58, y: 68, width: 116, height: 116 },
  { type: "Image", var: "headImg", x: 66, y: 76, width: 100, height: 100 },
  {
    type: "Image",
    skin: "common/img_common_heidi.png",
    sizeGrid: "10,40,10,40",
    x: 10,
    y: 190,
    width: 212,
    height: 72,
  },
  { ...line, var: "nameTxt", text: "BOSS的几个名字", y: 194 },
  { ...line, var: "decTxt", text: "BOSS的几个名字", y: 228 },
  { ...goldButton, var: "gotoBtn", label: "前往", x: 36, y: 268, width: 160, height: 60, labelSize: 26 },
  { type: "Image", var: "closeBtn1", skin: "common/btn_tongyong_guanbi.png", x: 196, y: -14, width: 50, height: 50 },
]) {}
