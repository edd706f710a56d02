/*
 * Sets out one cell of a list of pieces: the item, two small images below it, and three marks that
 * lie over it for worn, chosen and locked.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/** A piece that may advance; the slot where it is put, or -1. */
export type Advancing = readonly [itemId: number, count: number, slot: number, isLocked: boolean];

/**
 * None of the marks starts hidden, so the cell's code has to set each of them. The lock comes last
 * and covers the whole item; its padlock is a child and goes with it.
 */
export class SixSectsUpItemUI extends layout(ItemRender<Advancing>, { width: 112, height: 136 }, [
  { type: BaseItem, var: "item", x: 6 },
  { type: "Image", var: "typeImg", x: 12, y: 104, width: 64, height: 28 },
  { type: "Image", var: "classImg", x: 78, y: 102, width: 30, height: 30 },
  { type: "Image", var: "wearImg", skin: "common/img_common_yichuandai.png", x: 6, y: 6, width: 60, height: 26 },
  { type: "Image", var: "chosenImg", skin: "common/img_common_gou.png", x: 58, y: 54, width: 46, height: 46 },
  {
    type: "Image",
    var: "lockImg",
    skin: "liuzhuanyangcheng/img_lzyc_zhezhao.png",
    x: 6,
    width: 100,
    height: 100,
    child: [{ type: "Image", skin: "item/icon_common_suo.png", x: 30, y: 28, width: 40, height: 40 }],
  },
]) {}
