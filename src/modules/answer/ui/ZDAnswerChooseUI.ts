/*
 * Lays out the question, its seconds and the two answer pictures with their texts; the class adds
 * no behaviour.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const text = {
  type: "Text",
  align: "center",
  valign: "middle",
  fontSize: 24,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#14100c",
} as const;
/**
 * With a width of 300 the pictures cover 30 to 330 and 390 to 690, which leaves 30 free at both
 * edges of the 720 wide view.
 */
const choice = { type: "Image", y: 98, width: 300, height: 100, mouseEnabled: true } as const;
const [LEFT, RIGHT] = [30, 390];

/**
 * The answer texts lie over the pictures and take no mouse input, so that a tap on the words still
 * reaches the picture, which carries the click.
 */
export class ZDAnswerChooseUI extends layout(BaseView, { width: 720, height: 204, mouseThrough: true }, [
  { type: "Image", skin: "jiazudati/bg_jzdt_timu.png", sizeGrid: "24,24,24,24", x: 20, width: 680, height: 90 },
  { ...text, var: "questionTxt", x: 90, y: 6, width: 540, height: 78, wordWrap: true, leading: 4, color: "#fff3d6" },
  { ...text, var: "secondsTxt", x: 630, y: 6, width: 66, height: 78, fontSize: 34, color: "#ffd592" },
  { ...choice, var: "imgA", skin: "jiazudati/img_jzdt_xuanxianga01.png", x: LEFT },
  { ...choice, var: "imgB", skin: "jiazudati/img_jzdt_xuanxiangb01.png", x: RIGHT },
  { ...text, var: "leftTxt", x: LEFT + 80, y: 100, width: 206, height: 96, wordWrap: true, mouseEnabled: false },
  { ...text, var: "rightTxt", x: RIGHT + 80, y: 100, width: 206, height: 96, wordWrap: true, mouseEnabled: false },
]) {}
