/*
 * Lays out a dialog that shows ten items in two rows of five, with the cost and a button for
 * drawing ten more below them.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, goldButton } from "../../common/ui/dialogParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";
import { ground, strong } from "./parts";

/**
 * The literal types carry over into the names item0 to item9.
 */
const SLOTS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

/**
 * Slots fill from left to right, then down: slot 7 is column 2 of row 1, so x is 45 + 2 * 115 =
 * 275 and y is 75 + 108 = 183.
 */
export class FactionTenAlertUI extends layout(BaseDialog, { width: 640, height: 500 }, [
  { ...dialogFrame, width: 640, height: 500 },
  { type: "Image", skin: "treasure/title0_xunbao.png", x: 220, y: 14, width: 200, height: 56 },
  { ...dialogClose, x: 594, y: -12 },
  { ...ground, x: 26, y: 92, width: 588, height: 256 },
  {
    type: "Box",
    x: 8,
    y: 34,
    child: SLOTS.map(
      (slot) =>
        ({ type: BaseItem, var: `item${slot}`, x: 45 + (slot % 5) * 115, y: 75 + Math.floor(slot / 5) * 108 }) as const,
    ),
  },
  {
    type: "Box",
    x: 240,
    y: 356,
    child: [
      { type: "Image", var: "costImg", width: 38, height: 38 },
      { ...strong, var: "costTxt", x: 48, y: 3, width: 150 },
    ],
  },
  { ...goldButton, var: "tenBtn", label: "抽奖十次", x: 220, y: 402 },
  { ...dialogHint, text: "点击空白处退出", x: 120, y: 516, width: 400 },
]) {}
