/*
 * Holds the places of a card's parts: quality ground, picture, grade, stars and name, then the
 * marks for its state. Mask, selection frame and dot start hidden, so a card looks plain until its
 * code shows them.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { CardVO } from "../CardItem";

/**
 * Shared by the card and the three parts that cover it whole, so they change size together. The
 * picture's own numbers do not follow: they leave 8 pixels on each side, 156 - 16 = 140 and 220 -
 * 16 = 204.
 */
const whole = { width: 156, height: 220 } as const;

export class CardItemUI extends layout(ItemRender<CardVO>, whole, [
  { type: "Image", var: "qualityImg", ...whole },
  { type: "Image", var: "iconImg", x: 8, y: 8, width: 140, height: 204 },
  { type: "Image", var: "gradeImg", x: 6, y: 6, width: 64, height: 32 },
  {
    type: "Image",
    var: "starBG",
    skin: "common/img_tongling_heidi1.png",
    x: 6,
    y: 180,
    width: 144,
    height: 32,
    child: [{ type: "Box", var: "starBox", width: 144, height: 32 }],
  },
  {
    type: "Text",
    var: "nameTxt",
    x: 6,
    y: 152,
    width: 144,
    align: "center",
    fontSize: 20,
    bold: true,
    color: "#ffffff",
    stroke: 3,
    strokeColor: "#14100c",
  },
  { type: "Image", var: "maskImg", skin: "common/mask_dl_zhezhao.png", sizeGrid: "1,1,1,1", ...whole, visible: false },
  {
    type: "Image",
    var: "selectImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    ...whole,
    visible: false,
  },
  {
    type: "Image",
    var: "dotImg",
    skin: "common/icon_common_hongdian.png",
    x: 134,
    y: -4,
    width: 28,
    height: 28,
    visible: false,
  },
]) {}
