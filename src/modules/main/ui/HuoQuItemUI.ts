/*
 * Lays out a list cell for a row of numbers, with an item on top, a name on a strip and a button
 * below.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";

/**
 * The name is wider than the cell by 20 on both sides, so its middle stays at -20 + 94 = 74, like
 * the button's at 24 + 50.
 */
export class HuoQuItemUI extends layout(ItemRender<readonly number[]>, { width: 148, height: 178 }, [
  { type: "Image", skin: "common/floor_common_liebiao.png", width: 148, height: 178, sizeGrid: "20,20,20,20" },
  { type: BaseItem, var: "item1", x: 34, y: 8, scaleX: 0.8, scaleY: 0.8 },
  { type: "Image", skin: "common/floor_common_mingcheng.png", y: 91, width: 147, height: 34, sizeGrid: "8,20,8,20" },
  {
    type: "Text",
    var: "nameText",
    x: -20,
    y: 91,
    width: 188,
    height: 34,
    align: "center",
    valign: "middle",
    fontSize: 20,
    color: "#b15315",
  },
  {
    type: "Button",
    var: "huoQuBtn",
    skin: "common/btn_common_huang.png",
    stateNum: 1,
    label: "获取",
    labelSize: 20,
    labelColors: "#9d5119",
    x: 24,
    y: 130,
    width: 100,
    height: 42,
  },
]) {}
