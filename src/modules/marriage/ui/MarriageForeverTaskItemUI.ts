/*
 * Lays out a row for one lifetime step, with a reward on the left, two progress bars for the
 * player and the partner in the middle, and the action or the finished mark on the right. The
 * shared constants keep both bars alike.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";
import { BaseItem } from "../../item/BaseItem";
import type { LifetimeStep } from "../MarriageModel";

/**
 * Both buttons take this same place, so just one of them may be visible at a time.
 */
const act = { x: 494, y: 62, width: 146, height: 66, labelSize: 26 } as const;
const text = { type: "Text", fontSize: 20, color: "#ffffff", stroke: 2, strokeColor: "#1c1310" } as const;
const track = {
  type: "Image",
  skin: "common/pro_common_jindubg.png",
  sizeGrid: "0,12,0,12",
  x: 200,
  width: 270,
  height: 28,
} as const;
/**
 * Sits 4 inside the track on each side: 200 + 4 = 204 and 270 - 8 = 262, which is the width of a
 * full bar. Its y must likewise stay 4 below the track's, as 68 is to 64.
 */
const bar = {
  type: "Image",
  skin: "common/pro_common_jindu.png",
  sizeGrid: "0,10,0,10",
  x: 204,
  width: 262,
  height: 20,
} as const;
const count = { ...text, x: 200, width: 270, align: "center" } as const;

export class MarriageForeverTaskItemUI extends layout(ItemRender<LifetimeStep>, { width: 662, height: 176 }, [
  { type: "Image", skin: "qingyuan/img_qingyuan_dikuang.png", sizeGrid: "40,40,40,40", width: 662, height: 172 },
  { type: BaseItem, var: "reward", x: 26, y: 36 },
  { type: "HTMLDivElement", var: "titleHTML", x: 144, y: 20, width: 480, height: 32, mouseEnabled: false },
  { ...text, text: "自己", x: 144, y: 68 },
  { ...track, y: 64 },
  { ...bar, var: "myBar", y: 68 },
  { ...count, var: "myTxt", y: 68 },
  { ...text, text: "伴侣", x: 144, y: 112 },
  { ...track, y: 108 },
  { ...bar, var: "partnerBar", y: 112 },
  { ...count, var: "partnerTxt", y: 112 },
  { ...goldButton, ...act, var: "okBtn", label: "领取" },
  { ...jadeButton, ...act, var: "jumpBtn", label: "前往" },
  { ...redDot, var: "rpImg", x: 626, y: 52 },
  { type: "Image", var: "stateImg", skin: "common/img_common_yiwancheng.png", x: 500, y: 48, width: 140, height: 86 },
]) {}
