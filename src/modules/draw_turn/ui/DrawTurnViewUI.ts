/*
 * Lays out the page of a wheel, shared by both wheels. It fixes sizes, skins and starting
 * positions, while the panel fills in texts and icons, places the twelve slots on their circle and
 * switches parts on and off. Shared fragments keep the repeated texts and price icons alike, and
 * the exported measures let the panel calculate with the same circle that is drawn here.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { CircularBaseItem } from "../../item/CircularBaseItem";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { Ticker } from "../../widgets/Ticker";

/**
 * Centre of the disc, of the pointer and of the circle of slots; moving it moves all three
 * together.
 */
export const [MIDDLE_X, MIDDLE_Y] = [360, 475];
/**
 * Measured to the middle of a slot. With half a slot added, 262 + 42 = 304, the slots stay inside
 * the disc's 330.
 */
export const RADIUS = 262;
/**
 * Has to agree with the number of `slot(...)` entries below and with the panel's `NUMBERS`,
 * because the angle between slots is derived from it.
 */
export const SLOTS = 12;
const SLOT = 84;

const text = { type: "Text", align: "center", stroke: 3, strokeColor: "#14100c", color: "#ffffff" } as const;
/**
 * Spreads `text` first, so the `align` given here replaces the centred one. The entries using it
 * add just a name and an x.
 */
const costText = {
  ...text,
  y: 956,
  width: 130,
  height: 32,
  align: "left",
  valign: "middle",
  fontSize: 22,
  bold: true,
} as const;
/**
 * Its y and height put the icon's middle at 972, the same as that of the text beside it (956 +
 * 16).
 */
const cost = { type: "Image", y: 954, width: 36, height: 36 } as const;

/** The slots are placed by the panel: its wheel begins above or below. */
const slot = <const N extends number>(number: N) =>
  ({
    type: "Box",
    var: `slot${number}`,
    width: SLOT,
    height: SLOT,
    anchorX: 0.5,
    anchorY: 0.5,
    child: [
      { type: CircularBaseItem, var: `item${number}`, scaleX: 0.84, scaleY: 0.84 },
      {
        type: "Image",
        var: `stateImg${number}`,
        skin: "common/img_common_yilingqu.png",
        y: 20,
        width: 84,
        height: 46,
        visible: false,
      },
    ],
  }) as const;

/**
 * Parts that depend on the state start hidden: the highlight, the marks on won prizes, the button
 * to the next round and the box for missing pets' items. The row for a single draw stands as the
 * round wheel needs it, with the button at 120, the icon at 160 and the text at 200; for pets the
 * panel moves these to 260, 280 and 320. `costBox` covers the same area as the draw buttons, so it
 * is shown in place of the single one. The progress bar lies exactly on its background, and the
 * panel shortens it from the full 380.
 */
export class DrawTurnViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "draw_turn/bg_zhuanpan.png" },
  { ...pageTitle, var: "titleTxt" },
  {
    type: "Image",
    skin: "draw_turn/img_zhuanpan_pan.png",
    x: MIDDLE_X - 330,
    y: MIDDLE_Y - 330,
    width: 660,
    height: 660,
  },
  {
    type: "Image",
    var: "xuanZhonImg",
    skin: "payReward/img_caishen_gaoguang.png",
    width: 124,
    height: 124,
    anchorX: 0.5,
    anchorY: 0.5,
    visible: false,
  },
  slot(1),
  slot(2),
  slot(3),
  slot(4),
  slot(5),
  slot(6),
  slot(7),
  slot(8),
  slot(9),
  slot(10),
  slot(11),
  slot(12),
  {
    type: "Image",
    var: "pointerImg",
    skin: "draw_turn/img_zhuanpan_zhizhen.png",
    x: MIDDLE_X,
    y: MIDDLE_Y,
    width: 60,
    height: 300,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  { ...text, var: "roundTxt", x: 260, y: 372, width: 200, fontSize: 30, bold: true, color: "#ffd592" },
  {
    type: "Box",
    var: "selItemBgImg",
    x: 305,
    y: 418,
    width: 110,
    height: 140,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "common/quality01.png", x: 5, width: 100, height: 100 },
      { type: "Image", var: "seliconImg", x: 13, y: 8, width: 84, height: 84 },
      { ...text, var: "selItemTxt", x: -25, y: 106, width: 160, fontSize: 20, bold: true, color: "#2be45c" },
    ],
  },
  { ...jadeButton, var: "LogBtn", label: "概率·记录", x: 540, y: 112, width: 150, height: 50, labelSize: 22 },
  {
    ...jadeButton,
    var: "nextroundBtn",
    label: "进入下一轮",
    x: 270,
    y: 800,
    width: 180,
    height: 56,
    labelSize: 24,
    visible: false,
  },
  {
    type: "CheckBox",
    var: "backClipRadio",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 40,
    y: 122,
    width: 32,
    height: 32,
    label: "跳过动画",
    labelSize: 22,
    labelColors: "#b8bfc9",
  },
  {
    ...goldButton,
    var: "oneBtn",
    label: "抽奖一次",
    x: 120,
    y: 874,
    child: [{ ...redDot, var: "oneDot", x: 180, y: -8 }],
  },
  { ...goldButton, var: "tenBtn", label: "抽奖十次", x: 400, y: 874 },
  { ...cost, var: "oneMoneyImg", x: 160 },
  { ...costText, var: "oneMoneytext", x: 200 },
  { ...cost, var: "tenMoneyImg", x: 440 },
  { ...costText, var: "tenMoneytext", x: 480 },
  // While there is too little for a draw of pets.
  {
    type: "Box",
    var: "costBox",
    x: 100,
    y: 868,
    width: 520,
    height: 120,
    visible: false,
    child: [
      { type: BaseItem, var: "costItem" },
      { ...text, var: "desc", x: 116, y: 14, width: 400, align: "left", fontSize: 22 },
      {
        type: "Image",
        skin: "common/pro_common_jindubg.png",
        sizeGrid: "8,8,8,8",
        x: 116,
        y: 60,
        width: 380,
        height: 26,
      },
      {
        type: "Image",
        var: "_costProcessBar",
        skin: "common/pro_common_jindu.png",
        sizeGrid: "8,8,8,8",
        x: 116,
        y: 60,
        width: 380,
        height: 26,
      },
      { ...text, var: "costTxt", x: 116, y: 62, width: 380, fontSize: 18, bold: true },
    ],
  },
  { ...actionFrame, y: 1004, height: 130 },
  { type: Ticker, var: "ticker", x: 40, y: 1012, width: 640, height: 114, align: "center" },
]) {}
