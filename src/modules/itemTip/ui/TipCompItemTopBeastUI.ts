/*
 * Lays out the head of a beast's tip: the icon at the left, and to its right the name, two rows of
 * power and the number owned. The three rows have no y here, so they would lie on top of each
 * other until the code that fills them sets their places.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";
import { powerNumber, topGround, topLabel, topName, topValue } from "./tipNodes";

/**
 * Spread before the row's own var and child; as const keeps "HBox" a literal type.
 */
const row = { type: "HBox", x: 152, height: 38, space: 10, align: "middle" } as const;

export class TipCompItemTopBeastUI extends layout(ItemRender<ItemRecord>, { width: 608, height: 194 }, [
  topGround,
  { type: BaseItem, var: "item", x: 30, y: 47, needTip: false },
  { type: "HBox", var: "conName", x: 152, y: 26, child: [{ ...topName, var: "nameTxt" }] },
  {
    ...row,
    var: "goPowerBase",
    child: [
      { type: "Image", var: "powerBaseBg", skin: "tips/txt_tips_zhuangbeizhanli.png", width: 104, height: 34 },
      { ...powerNumber, var: "powerBase" },
    ],
  },
  {
    ...row,
    var: "goPowerTotal",
    child: [
      { type: "Image", skin: "tips/txt_tips_zonghezhanli.png", width: 104, height: 34 },
      { ...powerNumber, var: "powerTotal" },
    ],
  },
  {
    ...row,
    var: "goLabel",
    child: [
      { ...topLabel, text: "拥有数量：", langCode: 1057002 },
      { ...topValue, var: "txtValue" },
    ],
  },
]) {}
