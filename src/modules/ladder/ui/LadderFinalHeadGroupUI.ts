/*
 * Lays out one head card of the finals, 160 by 220: title on top, head in the middle, name below,
 * with a marker box near the upper right of the head.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { CompHead } from "../../widgets/CompHead";

const text = { type: "Text", width: 160, align: "center", fontSize: 22 } as const;

/**
 * Children draw in the order listed, so imgSelect covers the ground but stays under the texts and
 * the head; it starts hidden.
 */
export class LadderFinalHeadGroupUI extends layout(BaseView, { width: 160, height: 220, mouseEnabled: true }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 160, height: 220 },
  { type: "Image", var: "imgSelect", skin: "ladder/img_ladder_xuanzhong.png", width: 160, height: 220, visible: false },
  { ...text, var: "txtTitle", y: 14, bold: true, color: "#ffd592" },
  { type: "Image", var: "iconHeadBG", skin: "ladder/img_ladder_kongtouxiang.png", x: 32, y: 56, width: 96, height: 96 },
  { type: CompHead, var: "compHead", x: 30, y: 54 },
  { ...text, var: "txtName", y: 172, fontSize: 20, color: "#ffffff" },
  {
    type: "Box",
    var: "objCurGroup",
    x: 96,
    y: 40,
    width: 60,
    height: 28,
    child: [{ ...text, text: "本区", width: 60, fontSize: 18, color: "#2be45c" }],
  },
]) {}
