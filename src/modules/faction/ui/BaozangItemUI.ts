/*
 * Lays out one treasure row, fed with a box and the kind of row it is. Several named parts share
 * the same place and stand for different states of the box, so the code that fills the row has to
 * choose between them. Rows may be reused by a list, so that choice has to be made afresh for each
 * box.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { TreasureBox } from "../messages";
import { body, rowGround, strong } from "./parts";

/** 1 the player's own, 2 one that he can help with, 3 one below a box that is singled out. */
export type BoxRow = readonly [box: TreasureBox, kind: 1 | 2 | 3];

/**
 * tipTxt and helpManTxt both start at 208, 94, and helpedTxt lies inside the area of btn, so
 * showing both of a pair prints one over the other. The reward list is laid out at 424 by 100 but
 * drawn at 0.78, about 331 by 78; it therefore ends near y 214, inside the 236 high row. The dot
 * at x 604 overlaps the corner of btn, whose right edge is 472 + 146 = 618, and must move with it.
 */
export class BaozangItemUI extends layout(ItemRender<BoxRow>, { width: 636, height: 236 }, [
  { ...rowGround, width: 636, height: 236 },
  { type: "Image", var: "typeImg", skin: "faction/txt_xm_hmbz.png", x: 16, y: 12, width: 170, height: 44 },
  { type: "Image", var: "iconImg", skin: "faction/image_xm_bx1.png", x: 30, y: 62, width: 150, height: 150 },
  {
    type: "Box",
    var: "headBox",
    x: 208,
    y: 16,
    width: 260,
    height: 66,
    child: [
      { type: "Image", var: "headImg", x: 4, y: 4, width: 54, height: 54 },
      { type: "Image", skin: "common/icon_common_headquality.png", width: 62, height: 62 },
      { ...strong, var: "nameTxt", x: 74, y: 16, width: 190 },
    ],
  },
  {
    type: "List",
    var: "rewardList",
    x: 208,
    y: 136,
    width: 424,
    height: 100,
    scaleX: 0.78,
    scaleY: 0.78,
    spaceX: 8,
    repeatY: 1,
    hScrollBarSkin: "",
    cell: BaseItem,
  },
  { ...body, var: "tipTxt", text: "打开需要", x: 208, y: 94, width: 250 },
  { ...body, var: "helpManTxt", text: "协助者", x: 208, y: 94, width: 260, color: "#2be45c" },
  {
    type: "Box",
    var: "propBox",
    x: 476,
    y: 20,
    width: 150,
    height: 36,
    child: [
      { ...body, text: "挖掘", y: 2, width: 46 },
      { type: "Image", var: "propImg", x: 48, width: 36, height: 36 },
      { ...strong, var: "propTxt", x: 88, y: 2, width: 62, fontSize: 20 },
    ],
  },
  { ...body, var: "helpedTxt", text: "已求助", x: 472, y: 74, width: 146, align: "center", color: "#2be45c" },
  { ...goldButton, var: "btn", label: "免费挖掘", x: 472, y: 62, width: 146, height: 60, labelSize: 24 },
  { ...redDot, var: "dotImg", x: 604, y: 54 },
]) {}
