/*
 * Lays out a full 720 by 1280 view: a background, a title, a button with a red dot, and two pass
 * cards one above the other.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { PassCard } from "../PassCard";

/**
 * The dot is a child of the button, so its x of 122 and y of -8 count from the button's corner.
 */
export class SyhMonthCardViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "月令", bold: true },
  {
    ...jadeButton,
    x: 546,
    y: 98,
    width: 140,
    height: 50,
    var: "WishingWellBTN",
    label: "许愿井",
    labelSize: 24,
    child: [{ ...redDot, var: "QIYUAN_RED_POINT", x: 122, y: -8 }],
  },
  { type: PassCard, var: "monthCard", x: 30, y: 156 },
  { type: PassCard, var: "seasonCard", x: 30, y: 648 },
]) {}
