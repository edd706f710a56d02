/*
 * Adds to the common hunt panel what the rune hunt shows: an orb with a text, two enlarged cells
 * beside it, a list of finds in four columns, and the coupons with a button for the exchange.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { BaseItem } from "../../item/BaseItem";
import { TreasurePanel } from "../TreasurePanel";
import { onPicture } from "./TreasureViewUI";

/**
 * The orb parts start at x 274, which is (720 - 172) / 2, so another size needs another x to stay
 * centred.
 */
const ORB = 172;
const big = { type: BaseItem, y: 284, scaleX: 1.3, scaleY: 1.3 } as const;

/**
 * The orb has a box apart from its base picture, so it can be moved without the base.
 */
export class TreasureRuneViewUI extends layout(TreasurePanel, {}, [
  { type: "Image", skin: "treasure/img_xunbao_qiu_di.png", x: 274, y: 262, width: ORB, height: ORB },
  {
    type: "Box",
    var: "orbBox",
    x: 274,
    width: ORB,
    child: [{ type: "Image", skin: "treasure/img_xunbao_qiu.png", width: ORB, height: ORB }],
  },
  { ...onPicture, var: "orbTxt", x: 274, y: 334, width: ORB, fontSize: 26, bold: true },
  { ...big, var: "best1", x: 90 },
  { ...big, var: "best2", x: 500 },
  {
    type: "List",
    var: "finds",
    x: 70,
    y: 468,
    width: 580,
    height: 216,
    repeatX: 4,
    spaceX: 60,
    spaceY: 16,
    cell: BaseItem,
  },
  { type: "Image", var: "couponImg", x: 36, y: 120, width: 44, height: 44 },
  { ...onPicture, var: "couponTxt", x: 84, y: 128, width: 120, align: "left", fontSize: 24, bold: true },
  { ...jadeButton, var: "storeImg", label: "兑换", x: 588, y: 118, width: 108, height: 48, labelSize: 22 },
]) {}
