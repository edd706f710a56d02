/*
 * Describes the wheel's view as a list of parts, from which layout makes a base class whose var
 * names become members for the panel to fill. Lights and prizes are placed by computing points on
 * a circle round one middle. That middle and angleOf are exported, so the panel turns its pointer
 * by the same geometry that placed the slots.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CircularBaseItem } from "../../item/CircularBaseItem";
import { PageStrip } from "../../widgets/PageStrip";
import { Ticker } from "../../widgets/Ticker";
import { YUAN_A_DRAW } from "../messages";

/**
 * Moving the wheel means changing these; the picture, lights, prizes and pointer follow, but the
 * texts in its middle have coordinates of their own.
 */
export const [MIDDLE_X, MIDDLE_Y] = [360, 460];
/**
 * The literal types let the names built from them be known to the compiler as gaoguang1 to
 * gaoguang8 and item1 to item8.
 */
const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8] as const;
/**
 * The wheel's width and height, the distance from its middle to the middle of a slot, and the side
 * of a prize.
 */
const [WHEEL, RADIUS, SLOT] = [600, 228, 100];
/** Slots stand every 45 degrees, clockwise from straight up. */
export const angleOf = (slot: number): number => 45 * (slot + 1);
/**
 * Gives the top left corner of a square whose middle lies on the circle, so a light of 140 and a
 * prize of 100 share one middle. Slot 1 with size 100 stands at 90 degrees: x is 360 + 228 - 50 =
 * 538, y is 460 - 50 = 410.
 */
const placeOf = (slot: number, size: number) => {
  const angle = (angleOf(slot) * Math.PI) / 180;
  return { x: MIDDLE_X + RADIUS * Math.sin(angle) - size / 2, y: MIDDLE_Y - RADIUS * Math.cos(angle) - size / 2 };
};

const text = { type: "Text", height: 34, valign: "middle", align: "center" } as const;
const outlined = { stroke: 3, strokeColor: "#14100c" } as const;
const small = { ...jadeButton, width: 132, height: 52, labelSize: 22 } as const;

/**
 * The parts run from the full-size background forwards: wheel, lights, prizes, then the pointer.
 * The pointer has no place here because the panel sets it, and its anchor of 0.5 makes it turn
 * about its own middle. The panel takes the width of barImg as that of a full bar, so it has to
 * match the 400 of the ground behind it.
 */
export class SyhCaishensongliViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "财神送礼", bold: true },
  { type: PageStrip, var: "strip", x: 44, y: 96 },
  {
    type: "Image",
    skin: "payReward/bg_caishen_pan.png",
    x: MIDDLE_X - WHEEL / 2,
    y: MIDDLE_Y - WHEEL / 2,
    width: WHEEL,
    height: WHEEL,
  },
  ...SLOTS.map(
    (number) =>
      ({
        type: "Image",
        var: `gaoguang${number}`,
        skin: "payReward/img_caishen_gaoguang.png",
        ...placeOf(number - 1, 140),
        width: 140,
        height: 140,
      }) as const,
  ),
  ...SLOTS.map((number) => ({ type: CircularBaseItem, var: `item${number}`, ...placeOf(number - 1, SLOT) }) as const),
  {
    type: "Image",
    var: "zhizhen",
    skin: "payReward/img_caishen_zhizhen.png",
    width: 44,
    height: 44,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  { ...text, ...outlined, text: "最高返利", x: 260, y: 416, width: 200, fontSize: 24, bold: true, color: "#fff3d6" },
  { ...text, ...outlined, var: "fanliTxt", x: 250, y: 456, width: 220, fontSize: 32, bold: true, color: "#ffd592" },
  { ...small, var: "MYRECORD_BTN", label: "我的记录", x: 24, y: 700 },
  { ...small, var: "INFO_BTN", label: "概率公示", x: 564, y: 700 },

  {
    ...text,
    text: `每充值${YUAN_A_DRAW}元可抽奖一次`,
    x: 160,
    y: 746,
    width: 400,
    fontSize: 20,
    color: "#b8bfc9",
  },
  { type: "HTMLDivElement", var: "drawNum", x: 160, y: 778, width: 400, height: 32, mouseEnabled: false },
  {
    ...jadeButton,
    var: "oneBtn",
    label: "抽奖",
    x: 130,
    y: 816,
    child: [{ ...redDot, var: "oneDot", x: 184, y: -8 }],
  },
  { ...goldButton, var: "tenBtn", label: "抽奖十次", x: 390, y: 816 },
  {
    type: "CheckBox",
    var: "skipBox",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 290,
    y: 900,
    width: 32,
    height: 32,
    label: "跳过动画",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },

  { ...text, var: "zhufu_VAL_TXT", x: 30, y: 952, width: 170, fontSize: 24, align: "left", color: "#ffd592" },
  { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "8,8,8,8", x: 210, y: 956, width: 400, height: 26 },
  {
    type: "Image",
    var: "barImg",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,8,8,8",
    x: 210,
    y: 956,
    width: 400,
    height: 26,
  },
  { ...text, ...outlined, var: "barTxt", x: 210, y: 952, width: 400, fontSize: 20, bold: true, color: "#ffffff" },
  {
    type: "Image",
    var: "BAOXIANG_BTN",
    skin: "payReward/icon_caishen_baoxiang.png",
    x: 624,
    y: 930,
    width: 72,
    height: 72,
    child: [{ ...redDot, var: "boxDot", x: 50, y: -4 }],
  },
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    x: 24,
    y: 1008,
    width: 672,
    height: 124,
  },
  { type: Ticker, var: "severPanel", x: 40, y: 1014, width: 640, height: 112, align: "center" },
]) {}
