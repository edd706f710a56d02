/*
 * Lays out the page of one crest: heads on top, the round plate with the crest in its middle,
 * eight sub-signs around it, and the power with the action below. The button upBtn and the link
 * txtGet take up the same rectangle, so they are alternatives and the page has to show one at a
 * time.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { PartnerHeadGroup } from "../../companion/PartnerHeadGroup";
import { BaseView } from "../../core/BaseView";
import { actionFrame } from "../../ride/ui/pageParts";
import { CompPower } from "../../widgets/CompPower";
import { StarSign } from "../StarSign";

/** Around the crest, from the top on. */
const places = [
  [1, 308, 262],
  [2, 486, 322],
  [3, 560, 484],
  [4, 486, 646],
  [5, 308, 706],
  [6, 130, 646],
  [7, 56, 484],
  [8, 130, 322],
] as const;

/**
 * Spread at the start of an entry, so the entry's own settings win.
 */
const text = { type: "Text", align: "center", valign: "middle", bold: true } as const;

/**
 * The places are top left corners. Slot 1 at 308, 262 with a sign of 104 has its centre at 360,
 * 314, which is 222 above the plate's centre at 360, 536; slot 5 lies 222 below it. The const
 * assertion in the map keeps the names box1 to box8 as literal types.
 */
export class PartnerFortuneUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { type: "Image", var: "bg", width: 720, height: 1280 },
  { type: "Text", var: "titleTxt", text: "星纹", bold: true },
  { type: PartnerHeadGroup, var: "headGroup", x: 120, y: 96 },
  { type: "Image", skin: "partner_fortune/img_xingwen_pan.png", x: 80, y: 256, width: 560, height: 560 },
  { type: "Image", var: "xingsuImg", x: 220, y: 396, width: 280, height: 280, mouseEnabled: true },
  {
    type: "Box",
    var: "xingsuLvlObj",
    x: 316,
    y: 648,
    child: [
      { type: "Image", skin: "partner_fortune/img_xingwen_dengji.png", width: 88, height: 34 },
      { ...text, var: "xingsuLvlTxt", width: 88, height: 34, fontSize: 24, color: "#ffe9b8" },
    ],
  },
  { ...redDot, var: "xingsuDot", x: 452, y: 416 },
  ...places.map(([slot, x, y]) => ({ type: StarSign, var: `box${slot}`, x, y }) as const),
  { ...actionFrame, y: 832, height: 312 },
  { type: CompPower, var: "compPower", x: 134, y: 848 },
  {
    ...goldButton,
    var: "upBtn",
    label: "一键升级",
    x: 470,
    y: 844,
    width: 200,
    height: 66,
    child: [{ ...redDot, var: "btnDot", x: 182, y: -8 }],
  },
  {
    ...text,
    var: "txtGet",
    text: "获取星纹材料",
    x: 470,
    y: 844,
    width: 200,
    height: 66,
    fontSize: 24,
    underline: true,
    color: "#2be45c",
    mouseEnabled: true,
  },
]) {}
