/*
 * Lays out one offer in the store, with name, picture, price and a box for the extra of a first
 * purchase. The whole cell takes the mouse, as it has no button of its own.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * The outline keeps the texts readable over the pictures beneath them.
 */
const outlined = { type: "Text", bold: true, stroke: 3, strokeColor: "#14100c" } as const;

/**
 * The type argument fixes what a cell is given: the recharge index and an optional mark for an
 * offer that is used up.
 */
export class RechargeItemUI extends layout(
  ItemRender<readonly [index: number, isUsedUp?: number]>,
  { width: 308, height: 183, mouseEnabled: true },
  [
    { type: "Image", var: "baseImg", width: 308, height: 183 },
    { type: "Image", var: "icoImg", y: 38, width: 120, height: 100 },
    {
      ...outlined,
      var: "nameTxt",
      text: "3000元宝",
      y: 10,
      width: 308,
      align: "center",
      fontSize: 26,
      color: "#ffd592",
    },
    { ...outlined, var: "priceTxt", text: "￥28", y: 144, width: 308, align: "center", fontSize: 28, color: "#ffffff" },
    {
      ...outlined,
      var: "decTxt",
      text: "钜惠",
      x: 150,
      y: 48,
      width: 140,
      align: "center",
      fontSize: 24,
      color: "#ff9b37",
    },
    {
      type: "Box",
      var: "tipBox",
      x: 170,
      y: 90,
      width: 115,
      height: 46,
      child: [
        {
          ...outlined,
          var: "tipImg",
          text: "首购加赠",
          y: -2,
          width: 115,
          align: "center",
          fontSize: 18,
          color: "#2be45c",
        },
        { type: "Image", var: "iconImg", y: 20, width: 32, height: 32 },
        { ...outlined, var: "tipTxt", y: 25, fontSize: 22, color: "#ffffff" },
      ],
    },
  ],
) {}
