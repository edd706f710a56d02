/*
 * Lays out the equipment parts in two columns around a centre item, and works out where each part
 * stands. Other screens use the same function to put marks on the parts, so a change to these
 * numbers moves those marks as well.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

const LEFT = 28;
const RIGHT = 592;
const TOP = 8;
const STEP = 116;
/**
 * Parts count from 1. Part 9 gives x 592 and, as (9 - 1) % 5 is 3, y 8 + 116 × 3 = 356, which puts
 * its hint button at 622, 412.
 */
const ROWS = 5;

/** Parts 1 to 5 stand on the left, the others on the right. */
export const placeOfPart = (part: number): { readonly x: number; readonly y: number } => ({
  x: part <= ROWS ? LEFT : RIGHT,
  y: TOP + STEP * ((part - 1) % ROWS),
});

const hint = {
  type: "Button",
  skin: "common/img_shuzhi_jiahao.png",
  width: 40,
  height: 40,
  visible: false,
} as const;

export class EquipPartsUI extends layout(BaseView, { width: 720, height: 580, mouseThrough: true }, [
  { type: "Box", var: "ground", width: 720, height: 580, mouseThrough: true },
  {
    type: "Image",
    var: "selectedImg",
    skin: "common/dt_tongyong_29.png",
    width: 116,
    height: 116,
    mouseEnabled: false,
    visible: false,
  },
  { ...hint, var: "addTipsBtn2", x: placeOfPart(9).x + 30, y: placeOfPart(9).y + 56 },
  { ...hint, var: "addTipsBtn3", x: placeOfPart(10).x + 30, y: placeOfPart(10).y + 56 },
  { type: BaseItem, var: "centreItem", x: 300, y: 250, scaleX: 1.2, scaleY: 1.2 },
]) {}
