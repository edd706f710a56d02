/*
 * Lays out the page of a producing building: time worked and its cap, three yield cards, a line
 * that adds the yields up, and the amount to collect beside its button. Cards and sum line are
 * built from the same table in two passes.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { ground, plate, strong, text, title } from "./pageParts";

/**
 * Index, number for the icon's var, and label. The two numberings differ by one: entry 0 owns
 * IconImg_0, valueTxt_0 and chanchu_0, but typeicon_1.
 */
const YIELD = [
  [0, 1, "基础产出"],
  [1, 2, "额外加成"],
  [2, 3, "累计产出"],
] as const;

export class XianfuProducePageUI extends layout(BaseView, { width: 720, height: 480 }, [
  { ...plate, y: -6 },
  { ...title, var: "titleTxt_zs_bc", y: 6 },
  { ...ground, y: 62, width: 664, height: 290 },
  { ...text, text: "已劳作", x: 60, y: 84, fontSize: 24, color: "#b8bfc9" },
  { ...strong, var: "continueTimeTxt", x: 148, y: 84, fontSize: 24, color: "#ffffff" },
  { ...text, var: "capTxt", x: 360, y: 84, width: 300, align: "right", fontSize: 22, color: "#b8bfc9" },
  ...YIELD.flatMap(([i, , label]) => {
    // Cards start at 58, 264 and 470, each 192 wide with gaps of 14.
    const x = 58 + i * 206;
    return [
      { type: "Image", skin: "pankou/img_pk_chanchu.png", x, y: 126, width: 192, height: 126 },
      { ...text, text: label, x, y: 134, width: 192, align: "center", fontSize: 22, color: "#ffd592" },
      { type: "Image", var: `IconImg_${i}`, x: x + 16, y: 172, width: 60, height: 60 },
      { ...strong, var: `valueTxt_${i}`, x: x + 80, y: 188, width: 106, fontSize: 26, color: "#ffffff" },
    ] as const;
  }),
  ...YIELD.flatMap(([i, place]) => {
    // Base plus bonus equals total. The parts start at 112, 288 and 464 and each ends 144 further
    // on, at 256 and 432 for the first two, which leaves room for the fixed signs at 262 and 438.
    // Changing the step means moving the signs too.
    const x = 112 + i * 176;
    return [
      { type: "Image", var: `typeicon_${place}`, x, y: 276, width: 44, height: 44 },
      { ...strong, var: `chanchu_${i}`, x: x + 48, y: 284, width: 96, fontSize: 24, color: "#2be45e" },
    ] as const;
  }),
  { ...strong, text: "+", x: 262, y: 280, fontSize: 28, color: "#ffd592" },
  { ...strong, text: "=", x: 438, y: 280, fontSize: 28, color: "#ffd592" },
  { type: "Image", var: "icon_type_max", x: 214, y: 382, width: 56, height: 56 },
  { ...strong, var: "bcp_zsg_max", x: 60, y: 394, width: 150, align: "right", fontSize: 30, color: "#ffffff" },
  {
    ...goldButton,
    var: "resive",
    label: "领取",
    x: 296,
    y: 374,
    width: 240,
    child: [{ ...redDot, var: "bcp_zsg_red", x: 222, y: -8 }],
  },
]) {}
