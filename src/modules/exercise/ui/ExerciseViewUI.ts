/*
 * Lays out the trials panel from top to bottom: stage and grade between two arrows, the balls for
 * the grades, the attributes and rewards of a level, the rewards of the day and the task list.
 * Entries spread a shared constant first and then override or add single fields, so the order
 * inside an entry matters.
 */
import { layout } from "../../../engine/layout/layout";
import { BagItem } from "../../bag/BagItem";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CustomList } from "../../widgets/CustomList";

const text = { type: "Text", height: 34, valign: "middle", fontSize: 24 } as const;
/**
 * Leaves 28 on both sides of the 720 wide view, as 28 + 664 = 692. Each use adds its own y and
 * height.
 */
const frame = {
  type: "Image",
  skin: "common/img_common_tongyonghd.png",
  sizeGrid: "24,24,24,24",
  x: 28,
  width: 664,
} as const;
/**
 * The dark outline keeps the white text legible over the filled and the empty part of the bar
 * alike.
 */
const outlined = { color: "#ffffff", stroke: 3, strokeColor: "#2a1608" } as const;
const slot = { type: BagItem, scaleX: 0.8, scaleY: 0.8 } as const;
/**
 * The uses mirror each other: the left arrow starts at 60, and the right one ends at 596 + 64 =
 * 660, which is 60 from the edge.
 */
const arrow = { type: "Button", stateNum: 1, y: 140, width: 64, height: 64 } as const;
const rise = { type: "Image", skin: "common/icon_zongzi_jiantougreen.png", x: 220, width: 24, height: 24 } as const;

/**
 * Smaller than the steps used below, 64 and 60, so neighbouring balls don't touch.
 */
const BALL = 44;
/** The grades of a stage, lit as far as the player has come. */
function balls<const N extends string>(name: N, count: number) {
  // Balls stand 64 apart unless the row would grow too wide: 8 would allow 75 and stay at 64, 10
  // get 600 / 10 = 60.
  const step = Math.min(64, 600 / count);
  // The row is count - 1 steps and one ball wide, and half of that is taken off the centre at 360.
  // For 5 balls that is (4 * 64 + 44) / 2 = 150, so the row runs from 210 to 510.
  return {
    type: "Box",
    var: name,
    x: 360 - ((count - 1) * step + BALL) / 2,
    y: 256,
    child: Array.from(
      { length: count },
      (_, i) => ({ type: "Image", skin: "exercise/zs_lilian_2.png", x: i * step, width: BALL, height: BALL }) as const,
    ),
  } as const;
}

/**
 * The three rows of balls share one y and overlap, so no more than one can be visible at a time.
 * barImg covers its ground exactly, which makes 608 the width of a full bar.
 */
export class ExerciseViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "exercise/bg_lilian.jpg" },
  { type: "Text", var: "titleTxt", text: "历练", bold: true },
  { type: "Image", var: "stageImg", x: 170, y: 112, width: 260, height: 120 },
  {
    type: "FontClip",
    var: "gradeNum",
    skin: "exercise/num_lilian_chong.png",
    sheet: "0123456789",
    x: 434,
    y: 140,
  },
  { type: "Image", skin: "exercise/font_lilian_chong.png", x: 496, y: 140, width: 60, height: 64 },
  { ...arrow, var: "leftBtn", skin: "common/btn_common_zuo.png", x: 60 },
  { ...arrow, var: "rightBtn", skin: "common/btn_common_you.png", x: 596 },
  balls("balls5", 5),
  balls("balls8", 8),
  balls("balls10", 10),
  { ...text, var: "ruleTxt", x: 40, y: 312, width: 640, align: "center", fontSize: 20, color: "#b8bfc9" },

  { ...frame, y: 356, height: 196 },
  { ...text, text: "攻击", x: 56, y: 372, width: 70, color: "#b8bfc9" },
  { ...text, var: "headNum", x: 132, y: 372, width: 200, fontSize: 30, bold: true, color: "#ffd592" },
  { ...text, text: "生命", x: 56, y: 414, width: 70, color: "#b8bfc9" },
  { ...text, var: "attrTxt1", x: 132, y: 414, width: 90, color: "#ffffff" },
  { ...rise, var: "upImg1", y: 419 },
  { ...text, var: "riseTxt1", x: 250, y: 414, width: 100, color: "#2be45c" },
  { ...text, text: "防御", x: 56, y: 454, width: 70, color: "#b8bfc9" },
  { ...text, var: "attrTxt2", x: 132, y: 454, width: 90, color: "#ffffff" },
  { ...rise, var: "upImg2", y: 459 },
  { ...text, var: "riseTxt2", x: 250, y: 454, width: 100, color: "#2be45c" },
  { ...text, var: "rewardTitle", x: 400, y: 366, width: 260, align: "center", color: "#ffd592" },
  { ...slot, var: "levelItem1", x: 438, y: 404 },
  { ...slot, var: "levelItem2", x: 542, y: 404 },
  { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "8,8,8,8", x: 56, y: 506, width: 608, height: 26 },
  {
    type: "Image",
    var: "barImg",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,8,8,8",
    x: 56,
    y: 506,
    width: 608,
    height: 26,
  },
  { ...text, ...outlined, var: "barTxt", x: 56, y: 502, width: 608, align: "center", fontSize: 20 },

  { ...frame, y: 562, height: 116 },
  { ...text, var: "dayTxt", x: 52, y: 582, width: 230, color: "#ffd592" },
  { ...text, var: "ratioTxt", x: 52, y: 624, width: 230, color: "#ffffff" },
  { ...slot, var: "dayItem1", x: 300, y: 580 },
  { ...slot, var: "dayItem2", x: 396, y: 580 },
  {
    type: "Button",
    var: "claimBtn",
    stateNum: 1,
    x: 530,
    y: 589,
    width: 132,
    height: 62,
    labelSize: 26,
    labelBold: true,
  },
  { type: CustomList, var: "list", x: 65, y: 692, width: 590, height: 444 },
]) {}
