/*
 * Lays out the shop on three levels: the page with a strip and a list of shelves, the shelf with
 * its own list of goods, and the single good with its button. The data narrows on the way: the
 * page's list holds arrays of MallRow, a shelf renders one such array, a box renders one MallRow.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { bannerFrame, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import { CustomList } from "../../widgets/CustomList";
import { PageStrip } from "../../widgets/PageStrip";
import type { MallRow } from "../ActivityNewServerLevelModel";

/**
 * Common ground for the text parts. What follows the spread in a part wins, so the shelf title
 * gets fontSize 26 instead of 22.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 22, color: "#b8bfc9" } as const;
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;

/** Goods of a day on shelves, which open one after the other. */
export class ActivityNewServerShopUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", var: "bannerImg", x: 30, y: 136, width: 660, height: 160 },
  { ...bannerFrame, height: 168 },
  {
    ...text,
    ...onPicture,
    text: "今日货架限时开放\n阶级越高，好物越多",
    x: 54,
    y: 152,
    width: 400,
    height: 84,
    wordWrap: true,
    leading: 8,
    fontSize: 26,
    bold: true,
    color: "#ffe9b8",
  },
  { ...text, ...onPicture, var: "activityText", x: 54, y: 248, width: 400, color: "#2be45c" },
  { type: PageStrip, var: "strip", x: 30, y: 312, width: 660 },
  { type: CustomList<readonly MallRow[]>, var: "itemPanel", x: 30, y: 386, width: 660, height: 746 },
]) {}

/**
 * The mask has the size of the shelf picture, 660 by 262, and stands after the goods list, which
 * ends at 48 + 208 = 256, so it covers all the goods. As it takes the mouse, it has to be hidden
 * before they can be clicked.
 */
export class ActivityNewServerShopItemUI extends layout(ItemRender<readonly MallRow[]>, { width: 660, height: 266 }, [
  { type: "Image", skin: "common/img_claim_row.png", width: 660, height: 262 },
  { ...text, var: "txtTitle", x: 20, y: 8, fontSize: 26, bold: true, color: "#ffd592" },
  { type: CustomList<MallRow>, var: "itemPanel", x: 14, y: 48, width: 632, height: 208 },
  {
    type: "Image",
    var: "maskContidion",
    skin: "common/img_shelf_mask.png",
    width: 660,
    height: 262,
    mouseEnabled: true,
  },
  {
    ...text,
    ...onPicture,
    var: "txtCondition",
    x: 60,
    y: 114,
    width: 540,
    align: "center",
    fontSize: 30,
    bold: true,
    color: "#ffffff",
  },
]) {}

/**
 * Four boxes of 152 take 608 of the 632 a shelf's list has and leave 24 for gaps. The receivedImg
 * picture spans 124 to 198 and so covers the button's height, 132 to 190.
 */
export class ActivityNewServerShopItemBoxUI extends layout(ItemRender<MallRow>, { width: 152, height: 206 }, [
  { type: BaseItem, var: "item", x: 27, y: 0 },
  { ...text, var: "txtLimit", y: 100, width: 152, height: 28, align: "center", fontSize: 20 },
  {
    ...goldButton,
    var: "sureBtn",
    x: 8,
    y: 132,
    width: 136,
    height: 58,
    labelSize: 22,
    child: [{ ...redDot, var: "imgRP", x: 118, y: -8 }],
  },
  { type: "Image", var: "receivedImg", skin: "common/img_common_yigoumai.png", x: 26, y: 124, width: 100, height: 74 },
]) {}
