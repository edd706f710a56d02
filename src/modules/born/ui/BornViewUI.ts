/*
 * Lays out the rebirth panel from top to bottom: the figure with its side buttons and pill box,
 * the chain of steps, the names of the levels, the power and the task rows. Several parts share
 * the same place, and BornPanel decides which of them shows. The names given as var are the fields
 * it works with, so renaming one here breaks it there.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { BornItem } from "../BornItem";

const STEPS = [0, 1, 2, 3] as const;
/**
 * The centre of the first mark and the distance between centres, which puts the four at 132, 284,
 * 436 and 588.
 */
const [FIRST_STEP, STEP] = [132, 152];
const ROW = 98;

/**
 * Three pictures for each step lie on the same centre, and setLeveUI shows one of them. To the
 * type checker i + 1 is just a number, so the exact names are lost and the panel looks the marks
 * up by string.
 */
const stepMarks = STEPS.flatMap((i) => {
  // Each picture is moved back by half its size: for the first step the big mark starts at 132 -
  // 32 = 100 and 588, the small one at 116 and 604. Both are centred on 132 and 620.
  const x = FIRST_STEP + i * STEP;
  return [
    {
      type: "Image",
      var: `sml${i + 1}`,
      skin: "job_transition/img_zhuanzhi_jie0.png",
      x: x - 16,
      y: 604,
      width: 32,
      height: 32,
    },
    {
      type: "Image",
      var: `big${i + 1}`,
      skin: "job_transition/img_zhuanzhi_jie1.png",
      x: x - 32,
      y: 588,
      width: 64,
      height: 64,
    },
    {
      type: "Image",
      var: `sele${i + 1}`,
      skin: "job_transition/img_zhuanzhi_jie2.png",
      x: x - 24,
      y: 596,
      width: 48,
      height: 48,
    },
  ] as const;
});
const stage = {
  type: "Text",
  width: 250,
  height: 40,
  align: "center",
  valign: "middle",
  fontSize: 28,
  bold: true,
  color: "#fff3d6",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;
/**
 * The middle is 28 + 42 = 70, the same as that of the captions below, which are 120 wide from 10.
 */
const side = { type: "Image", x: 28, width: 84, height: 84, mouseEnabled: true } as const;
/**
 * A caption starts at 310 while its button reaches down to 324. Without mouse input it does not
 * take the clicks meant for the button on that strip.
 */
const sideText = {
  type: "Text",
  x: 10,
  width: 120,
  align: "center",
  fontSize: 20,
  bold: true,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
  mouseEnabled: false,
} as const;
/**
 * As wide as the pill box, so that centred text sits in its middle.
 */
const small = { type: "Text", width: 190, align: "center", fontSize: 20 } as const;

/**
 * The links run from the edge of one finished mark to the next: the first from 156 to 260, where
 * the mark around 284 begins. The boxes for an ordinary and for the highest level share one line.
 * The button at 900 lies among the task rows, which works because updateView hides every row when
 * it shows the button.
 */
export class BornViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "job_transition/bg_zhuanzhi.jpg" },
  { type: "Text", var: "titleTxt", text: "转生", bold: true },
  { type: "Box", var: "bg2", x: 150, y: 150, width: 420, height: 420, mouseEnabled: false },
  { type: "Image", var: "inspeBtn", x: 200, y: 176, width: 320, height: 400 },
  {
    type: "Text",
    var: "levelName",
    y: 130,
    width: 720,
    align: "center",
    fontSize: 38,
    bold: true,
    color: "#ffd592",
    stroke: 4,
    strokeColor: "#2a1608",
  },
  { ...side, var: "sneakPeek", skin: "job_transition/btn_zhuanzhi_yulan.png", y: 240 },
  { ...sideText, text: "下阶预览", y: 310 },
  { ...side, var: "ladder", skin: "job_transition/btn_zhuanzhi_jieti.png", y: 356 },
  { ...sideText, text: "进阶属性", y: 426 },
  {
    type: "Image",
    var: "boxCost",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 520,
    y: 250,
    width: 190,
    height: 218,
    mouseEnabled: true,
    child: [
      { type: "Image", var: "imgIcon", x: 50, y: 14, width: 90, height: 90 },
      { ...small, var: "labCostName", y: 108, bold: true },
      {
        ...small,
        var: "labDesc",
        x: 6,
        y: 136,
        width: 178,
        fontSize: 18,
        color: "#b8bfc9",
        wordWrap: true,
        leading: 4,
      },
      { ...small, var: "labCount", y: 188 },
      { ...redDot, var: "redImg", x: 174, y: -10 },
    ],
  },
  {
    type: "Box",
    var: "progre",
    width: 720,
    height: 1280,
    mouseEnabled: false,
    child: [
      ...([0, 1, 2] as const).map(
        (i) =>
          ({
            type: "Image",
            var: `pres${i + 1}`,
            skin: "job_transition/img_zhuanzhi_lian.png",
            x: FIRST_STEP + i * STEP + 24,
            y: 616,
            width: STEP - 48,
            height: 8,
          }) as const,
      ),
      ...stepMarks,
    ],
  },
  { ...stage, var: "noText", text: "尚未转生", y: 600, width: 720 },
  {
    type: "Box",
    var: "hBoxEra",
    y: 664,
    width: 720,
    height: 40,
    child: [
      { ...stage, var: "curreText", x: 76, align: "right" },
      {
        type: "Image",
        var: "imgNext",
        skin: "common/icon_zongzi_jiantougreen.png",
        x: 342,
        y: 4,
        width: 34,
        height: 32,
      },
      { ...stage, var: "nextText", x: 392, width: 170, align: "left", color: "#2be45c" },
      { ...stage, var: "nextStage", x: 562, width: 150, align: "left", fontSize: 22, color: "#ffd592" },
    ],
  },
  {
    type: "Box",
    var: "hBoxEraMaxLevel",
    y: 664,
    width: 720,
    height: 40,
    child: [{ ...stage, var: "curreTextMax", width: 720, color: "#ffd592" }],
  },
  { type: CompPower, var: "compPower", centerX: 0, y: 712 },
  ...([0, 1, 2, 3] as const).map((i) => ({ type: BornItem, var: `item_${i}`, x: 30, y: 778 + i * (ROW - 8) }) as const),
  {
    type: "Image",
    var: "btn",
    skin: "job_transition/btn_zhuanzhi_zhuanzhi.png",
    x: 220,
    y: 900,
    width: 280,
    height: 110,
    mouseEnabled: true,
  },
]) {}
