/*
 * Lays out the offers dialog, from which ActivityBuyDialog takes its fields by their var names.
 * The three offer boxes share one template, so their inner parts carry a name instead of a var and
 * are fetched with getChildByName; renaming item, price or goBtn here has to be matched there.
 */
import { layout } from "../../../engine/layout/layout";
import { dialogClose, dialogFrame, dialogHint, dialogTitle, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseDialog } from "../../core/BaseDialog";
import { BaseItem } from "../../item/BaseItem";

/**
 * STEP is the box width plus a gap of 14. Starting at 41, the third box ends at 41 + 408 + 190 =
 * 639, which leaves 41 on the right of 680 as well.
 */
const [WIDTH, HEIGHT, STEP] = [190, 300, 204];
const box = {
  type: "Box",
  y: 140,
  width: WIDTH,
  height: HEIGHT,
  child: [
    { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: WIDTH, height: HEIGHT },
    { type: BaseItem, name: "item", x: 45, y: 34 },
    {
      type: "Text",
      name: "price",
      y: 158,
      width: WIDTH,
      height: 34,
      align: "center",
      fontSize: 22,
      color: "#ffe9b8",
    },
    { ...goldButton, name: "goBtn", x: 20, y: 212, width: 150, height: 64 },
  ],
} as const;

/**
 * Properties after the spread override those of jadeButton. The boxes end at 140 + 300 = 440, so
 * 470 leaves 30 between.
 */
const switchButton = { ...jadeButton, y: 470 } as const;
const buttonDot = { ...redDot, x: 182, y: -8 } as const;

/** A box for each offer of the week. */
export class ActivityBuyDialogUI extends layout(BaseDialog, { width: 680, height: 580 }, [
  { ...dialogFrame, width: 680, height: 580 },
  { ...dialogTitle, text: "每周直购", x: 120, width: 440 },
  { ...dialogClose, x: 634, y: -12 },
  { type: "Text", var: "timeTex", y: 98, width: 680, align: "center", fontSize: 22, color: "#2be45c" },
  { ...box, var: "box0", x: 41 },
  { ...box, var: "box1", x: 41 + STEP },
  { ...box, var: "box2", x: 41 + 2 * STEP },
  { ...switchButton, var: "btn1", label: "每周狂欢", x: 110, child: [{ ...buttonDot, var: "rp1" }] },
  { ...switchButton, var: "btn2", label: "登录好礼", x: 370, child: [{ ...buttonDot, var: "rp2" }] },
  { ...dialogHint, text: "点击空白区域关闭", x: 140, y: 602, width: 400 },
]) {}
