/*
 * Lays out the formation panel: four materials around a circle, their attributes below and a
 * growth step at the foot.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { GrowthStep } from "../../widgets/GrowthStep";
import { BeastFazhenItem } from "../BeastFazhenItem";
import { rowGround } from "./parts";

/** Each material lies in its quarter: east, south, west and north. */
const quarters = [
  [1, 530, 334],
  [2, 298, 544],
  [3, 66, 334],
  [4, 298, 124],
] as const;

/**
 * The circle's centre is at 360, 406. A material is 124 by 146, so the one at 530, 334 has its
 * centre at 592, 407, level with it. Moving the circle means moving the quarters too.
 */
export class BeastFazhenViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "shenshouzhuangbei/bg_sszb_zhen.jpg" },
  { type: "Text", var: "titleTxt", text: "神兽阵法", bold: true },
  { type: "Image", skin: "shenshouzhuangbei/img_sszb_fazhen.png", x: 110, y: 156, width: 500, height: 500 },
  ...quarters.map(([place, x, y]) => ({ type: BeastFazhenItem, var: `item${place}`, x, y }) as const),
  { ...rowGround, x: 40, y: 716, width: 640, height: 180 },
  { type: "Box", var: "attriBox", x: 66, y: 732, width: 600, height: 150 },
  { type: GrowthStep, var: "step", x: 260, y: 912 },
]) {}
