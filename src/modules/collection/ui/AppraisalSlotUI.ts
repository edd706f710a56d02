/*
 * Lays out one place for appraisals: the item on the left, its name, state and progress in the
 * middle, the action with its price on the right. The plus button takes the same 100 by 100 spot
 * at 24, 22 where the item stands, so only one of the two is meant to be seen at a time. The bar
 * is a child of its background and therefore moves and hides with it.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame } from "../../ride/ui/pageParts";

export class AppraisalSlotUI extends layout(BaseView, { width: 680, height: 146 }, [
  { ...actionFrame, x: 0, height: 146 },
  { type: BaseItem, var: "item", x: 24, y: 22 },
  { type: "Button", var: "addBtn", skin: "collection/btn_jiahao.png", x: 24, y: 22, width: 100, height: 100 },
  { type: "Text", var: "nameTxt", x: 148, y: 26, width: 320, fontSize: 28, bold: true },
  { type: "Text", var: "stateTxt", x: 148, y: 70, width: 320, fontSize: 24, color: "#b8bfc9" },
  {
    type: "Image",
    var: "barBg",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "4,8,4,8",
    x: 148,
    y: 108,
    width: 300,
    height: 14,
    child: [
      { type: "Image", var: "bar", skin: "common/pro_common_jindu.png", sizeGrid: "4,8,4,8", width: 300, height: 14 },
    ],
  },
  { ...goldButton, var: "btn", x: 476, y: 28, width: 180, height: 62 },
  { ...redDot, var: "dot", x: 640, y: 18 },
  { type: "Image", var: "priceImg", x: 520, y: 96, width: 34, height: 34 },
  { type: "Text", var: "priceTxt", x: 558, y: 100, width: 90, fontSize: 24, color: "#ffffff" },
]) {}
