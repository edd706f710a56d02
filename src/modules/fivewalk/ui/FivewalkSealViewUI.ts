/*
 * Lays out the page of the five seals, set around a wheel with `curAttr` in its middle, above the
 * power, the attributes, a rich text line and a growth step. `seal` turns each centre in
 * `sealPlaces` into a box with its own light, sign, icon and texts.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { actionFrame } from "../../ride/ui/pageParts";
import { AttrLines } from "../../widgets/AttrLines";
import { CompPower } from "../../widgets/CompPower";
import { GrowthStep } from "../../widgets/GrowthStep";
import { elementSign, growthPage, outlined } from "./realmParts";

/** The middles of the seals; a risen one is lit from below. */
export const sealPlaces = [
  [360, 270],
  [560, 390],
  [485, 590],
  [235, 590],
  [160, 390],
] as const;
/**
 * Measures the sign alone. The box is 56 taller to hold the two texts, yet it is placed by half of
 * this, so the sign and not the box sits on the centre.
 */
const SIZE = 130;

/**
 * Seal 1, centred on [360, 270], starts at 295, 205. The light is the first child, so the sign
 * covers all of it but a rim of 14.
 */
const seal = <I extends 1 | 2 | 3 | 4 | 5>(i: I) => {
  // `i - 1` is a plain number to the compiler, which the fallback answers; for 1 to 5 the index
  // stays within 0 to 4.
  const [x, y] = sealPlaces[i - 1] ?? sealPlaces[0];
  return {
    type: "Box",
    var: `item${i}` as `item${I}`,
    x: x - SIZE / 2,
    y: y - SIZE / 2,
    width: SIZE,
    height: SIZE + 56,
    child: [
      {
        type: "Image",
        name: "light",
        skin: "wuxinghuanjing/img_wxhj_xuan.png",
        x: -14,
        y: -14,
        width: SIZE + 28,
        height: SIZE + 28,
      },
      { type: "Image", skin: elementSign(i), width: SIZE, height: SIZE },
      { type: "Box", name: "icon", width: SIZE, height: SIZE },
      { ...outlined, name: "name", y: 108, x: -10, width: SIZE + 20, align: "center", fontSize: 22, color: "#ffe9b8" },
      { ...outlined, name: "lv", y: 136, x: -10, width: SIZE + 20, align: "center", fontSize: 20 },
    ],
  } as const;
};

/**
 * `lockImg` is last and takes the mouse, so while it shows it lies above the middle of the wheel
 * and catches the taps there. It is 360 by 300, so parts of the outer seals stay uncovered.
 */
export class FivewalkSealViewUI extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  ...growthPage("五行灵印"),
  { type: "Image", skin: "wuxinghuanjing/img_wxhj_lun.png", x: 150, y: 240, width: 420, height: 420 },
  seal(1),
  seal(2),
  seal(3),
  seal(4),
  seal(5),
  { ...outlined, var: "curAttr", x: 220, y: 424, width: 280, align: "center", fontSize: 26, color: "#ffe9b8" },
  {
    type: "Button",
    var: "allBtn",
    skin: "common/btn_common_detail.png",
    stateNum: 1,
    x: 640,
    y: 712,
    width: 52,
    height: 52,
  },
  { type: CompPower, var: "compSHenjia", centerX: 0, y: 710 },
  { ...actionFrame, y: 778, height: 352 },
  { type: AttrLines, var: "attrs", x: 40, y: 790 },
  { type: "HTMLDivElement", var: "decTex", x: 60, y: 906, width: 600, height: 30, mouseEnabled: false },
  { type: GrowthStep, var: "step", x: 260, y: 934 },
  {
    type: "Image",
    var: "lockImg",
    skin: "wuxingyangcheng/img_wxyc_fengyin.png",
    x: 180,
    y: 300,
    width: 360,
    height: 300,
    mouseEnabled: true,
    child: [{ ...outlined, text: "点击解除封印", y: 210, width: 360, align: "center", fontSize: 26, color: "#ffd592" }],
  },
]) {}
