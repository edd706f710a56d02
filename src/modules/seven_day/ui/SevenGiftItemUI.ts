/*
 * Lays out one day's tile at its normal size, with background, selection frame, item, name,
 * claimed mark and red dot. SevenDayGiftItem widens the two pictures for the last day and switches
 * the marks.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { DayState } from "../messages";

/**
 * The size of the pictures, which DayGiftPanel also spaces the tiles by. The tile itself is 20
 * lower, 176, and the pictures begin at -10, so they stand out 10 above and below.
 */
export const [WIDTH, HEIGHT] = [161, 196];

/** A day of a gift: what it brings, and whether it was claimed. */
export class SevenGiftItemUI extends layout(ItemRender<DayState>, { width: WIDTH, height: HEIGHT - 20 }, [
  {
    type: "Image",
    var: "groundImg",
    skin: "common/img_claim_row.png",
    sizeGrid: "24,24,24,24",
    y: -10,
    width: WIDTH,
    height: HEIGHT,
  },
  {
    type: "Image",
    var: "frameImg",
    skin: "shangyehua/frame_syh_xuanzhong.png",
    sizeGrid: "20,20,20,20",
    y: -10,
    width: WIDTH,
    height: HEIGHT,
    mouseEnabled: true,
  },
  { type: "Text", var: "dayTxt", y: 4, width: WIDTH, align: "center", fontSize: 24, bold: true, color: "#ffe9b8" },
  { type: BaseItem, var: "item", x: 31, y: 44 },
  { type: "Text", var: "nameTxt", y: 150, width: WIDTH, align: "center", fontSize: 18, color: "#b8bfc9" },
  {
    type: "Image",
    var: "receiveImg",
    skin: "common/img_common_yilingqu.png",
    x: 24,
    y: 56,
    width: 114,
    height: 80,
    mouseEnabled: false,
  },
  { ...redDot, var: "dotImg", x: 138, y: -16 },
]) {}
