/*
 * Lays out one crest card of 150 by 215, listed from back to front: quality frame, icon, grade,
 * mask, count, level plate, outer frame and red dot. Each var names a field through which the
 * card's class reaches the node. The mask and the outer frame start hidden; the latter is 166 by
 * 231 at -8, -8, so it stands out by 8 on each side.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import type { FortuneCard } from "../PartnerFortuneCardItem";

/**
 * The const assertion keeps values such as center as literal types, so they still fit the layout's
 * entries after spreading.
 */
const text = { type: "Text", align: "center", valign: "middle", bold: true } as const;

/** A crest among others. */
export class PartnerFortuneCardItemUI extends layout(ItemRender<FortuneCard>, { width: 150, height: 215 }, [
  { type: "Image", var: "qualityFrame", skin: "common/quality01.png", width: 150, height: 215 },
  { type: "Image", var: "icon", x: 9, y: 30, width: 132, height: 132 },
  { type: "Image", var: "gradeImg", width: 64, height: 64 },
  { type: "Image", var: "maskImg", skin: "item/mask_common_item.png", width: 150, height: 215, visible: false },
  { type: "Image", var: "starBG", skin: "common/img_common_xingxing.png", x: 10, y: 172, width: 32, height: 32 },
  {
    ...text,
    var: "nameTxt",
    text: "（10/999）",
    x: 30,
    y: 172,
    width: 116,
    height: 32,
    fontSize: 20,
    color: "#ffffff",
  },
  {
    type: "Box",
    var: "lvlObj",
    x: 45,
    y: 160,
    child: [
      { type: "Image", var: "lvlBg", width: 60, height: 48 },
      { ...text, var: "lvlTxt", text: "10", width: 60, height: 46, fontSize: 24, color: "#ffffff" },
    ],
  },
  {
    type: "Image",
    var: "frameImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "24,24,24,24",
    x: -8,
    y: -8,
    width: 166,
    height: 231,
    visible: false,
  },
  { ...redDot, var: "dotImg", x: 120, y: 2 },
]) {}
