/*
 * Lays out one row of a list of places, 602 wide, with the picture behind it hidden until a row
 * turns it on. The reward slots count from the right edge: `reward1` is outermost, so a single
 * reward stands flush right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * Holds numbers only, so a row has to look up the name and the rewards by them.
 */
export type EndedPlace = readonly [rank: number, kind: number, type: number];

const item = { type: BaseItem, y: 3, scaleX: 0.62, scaleY: 0.62 } as const;
const text = { type: "Text", height: 68, valign: "middle", color: "#ffffff" } as const;

export class SoaringRankJieZhiItemUI extends layout(ItemRender<EndedPlace>, { width: 602, height: 68 }, [
  { type: "Image", var: "img_self", skin: "common/img_paihang_hong.png", width: 602, height: 66, visible: false },
  { type: "Image", skin: "common/img_tips_fengexian.png", y: 66, width: 602, height: 3 },
  { type: "Image", var: "rankImg", x: 26, y: 7, width: 54, height: 54 },
  { ...text, var: "rankTxt", x: 13, width: 80, align: "center", fontSize: 28, bold: true, color: "#ffd592" },
  { ...text, var: "nameTxt", x: 112, width: 330, fontSize: 24 },
  { ...item, var: "reward2", x: 454 },
  { ...item, var: "reward1", x: 526 },
]) {}
