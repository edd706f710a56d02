/*
 * Lays out the head of an equipment tip, with the name and level on one line, the piece's own
 * power below and the total power last. Unlike the heads for materials and beasts, its rows have
 * fixed places, ending at 68, 118 and 166 of 194. Hiding the total therefore moves nothing else.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { ItemRecord } from "../../player/messages";
import { powerNumber, topGround, topName } from "./tipNodes";

/** The level stands beside the name. */
export const EQUIP_NAME_SIZE = 32;

const arrow = { type: "Image", skin: "common/icon_zongzi_jiantougreen.png", width: 26, height: 26 } as const;
/**
 * No colour is set, as it depends on the comparison: the test expects green for a gain or a tie
 * and red for a loss.
 */
const gain = { type: "Text", fontSize: 24, bold: true } as const;

/**
 * The comparison sits in the same HBox as the power, so it shifts along with the width of the
 * number. The name's fontSize follows the spread and so overrides that of topName.
 */
export class TipCompItemTopEquipUI extends layout(ItemRender<ItemRecord>, { width: 608, height: 194 }, [
  topGround,
  { type: BaseItem, var: "item", x: 30, y: 47, needTip: false },
  {
    type: "HBox",
    var: "conName",
    x: 152,
    y: 24,
    height: 44,
    space: 12,
    align: "middle",
    child: [
      { ...topName, var: "nameTxt", fontSize: EQUIP_NAME_SIZE },
      { type: "Text", var: "lvTxt", fontSize: 24, color: "#b8bfc8" },
    ],
  },
  {
    type: "HBox",
    x: 152,
    y: 80,
    height: 38,
    space: 10,
    align: "middle",
    child: [
      { type: "Image", skin: "tips/txt_tips_zhuangbeizhanli.png", width: 104, height: 34 },
      { ...powerNumber, var: "powerBase" },
      {
        type: "HBox",
        var: "goUpBase",
        height: 30,
        space: 4,
        align: "middle",
        child: [
          { ...arrow, var: "imgUpBase" },
          { ...gain, var: "txtUpBase" },
        ],
      },
    ],
  },
  {
    type: "HBox",
    var: "goPowerTotal",
    x: 152,
    y: 128,
    height: 38,
    space: 10,
    align: "middle",
    child: [
      { type: "Image", skin: "tips/txt_tips_zonghezhanli.png", width: 104, height: 34 },
      { ...powerNumber, var: "powerTotal" },
    ],
  },
]) {}
