/*
 * Lays out one gift row: a condition line above three item slots, with the button, the way there
 * and the bought mark at the right. It places the parts and fixes the type of the row's data, but
 * sets no state.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { Gift } from "../DiscountGiftKFModel";

const [WIDTH, HEIGHT] = [680, 158];
/**
 * Shared by the three slots, which add their own x in steps of 98: 22, 120 and 218.
 */
const slot = { type: BaseItem, y: 54, scaleX: 0.88, scaleY: 0.88 } as const;
/**
 * sureBtn and goBtn both take this rectangle, so whoever fills the row has to show one of them at
 * a time.
 */
const side = { x: 486, y: 50, width: 172, height: 68 } as const;
/**
 * Used for the price and for the free label. The price starts at 70, just right of its icon that
 * ends at 66, while the free label is centred over the full 172, so the two would overlap if shown
 * together.
 */
const onButton = { type: "Text", height: 68, valign: "middle", fontSize: 26, bold: true, color: "#382b25" } as const;

export class DiscountGiftKFItemUI extends layout(
  ItemRender<readonly [gift: Gift, isBought: boolean]>,
  { width: WIDTH, height: HEIGHT },
  [
    { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: WIDTH, height: HEIGHT },
    { type: "HTMLDivElement", var: "txtHtmlCondition", x: 22, y: 14, width: 440, height: 32 },
    { ...slot, var: "continueBase1", x: 22 },
    { ...slot, var: "continueBase2", x: 120 },
    { ...slot, var: "continueBase3", x: 218 },
    {
      ...goldButton,
      ...side,
      var: "sureBtn",
      child: [
        { type: "Image", var: "priceImg", skin: "common/shenghuyu.png", x: 26, y: 14, width: 40, height: 40 },
        { ...onButton, var: "nowPriceText", x: 70, width: 96 },
        { ...onButton, var: "goFree", text: "免费购买", width: 172, align: "center" },
        { ...redDot, var: "rpImg", x: 154, y: -8 },
      ],
    },
    { ...jadeButton, ...side, var: "goBtn", label: "前往" },
    {
      type: "Image",
      var: "imgGeted",
      skin: "common/img_common_yigoumai.png",
      x: 504,
      y: 34,
      width: 136,
      height: 96,
    },
  ],
) {}
