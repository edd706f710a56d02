/*
 * Lays out the page of the arts: tabs on top and below them two layers of full size. artBox holds
 * a wheel of six slots with a pointer, the chosen art's description, its cost and the buttons for
 * raising; msBox holds three lists, whose cells are the renderers imported here. The wheel is
 * computed from a centre and a radius, while the rest stands at fixed places.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { CompPower } from "../../widgets/CompPower";
import { leftItem } from "../leftItem";
import { magicArtItem } from "../magicArtItem";
import { rightItem } from "../rightItem";

/** The first art stands in the middle, the others around it, from where the pointer begins. */
const tabDot = { ...redDot, x: 134, y: -6 } as const;
/**
 * The centre must match that of the wheel's image, which is 120 + 480 / 2 = 360 and 168 + 480 / 2
 * = 408. The pointer is anchored at its middle on the same point, so it turns in place.
 */
const [X, Y, RADIUS] = [360, 408, 200];
const BOX = 130;
/**
 * Gives the upper left corner of a slot's box. Slot 0 is centred at (295, 343); the other five lie
 * 72 degrees apart, beginning at 30 degrees clockwise from the top. For slot 1 that is x = 360 +
 * 100 - 65 = 395 and y = 408 - 173.2 - 65, rounded to 170.
 */
const placeOf = (slot: number) => {
  if (slot === 0) return { x: X - BOX / 2, y: Y - BOX / 2 };
  const angle = ((30 + (slot - 1) * 72) * Math.PI) / 180;
  return {
    x: Math.round(X + RADIUS * Math.sin(angle) - BOX / 2),
    y: Math.round(Y - RADIUS * Math.cos(angle) - BOX / 2),
  };
};

/**
 * These texts ignore the mouse, so that a tap on them reaches the slot's box, which takes part in
 * mouse events.
 */
const small = {
  type: "Text",
  align: "center",
  bold: true,
  stroke: 3,
  strokeColor: "#0a1416",
  mouseEnabled: false,
} as const;

/** Its parts are found by their places: icon, frame, name, progress, lock, level. */
const slotBox = <Slot extends number>(slot: Slot) =>
  ({
    type: "Box",
    var: `skillBox${slot}` as const,
    ...placeOf(slot),
    width: BOX,
    height: BOX,
    mouseEnabled: true,
    child: [
      { type: "Image", x: 17, y: 9, width: 96, height: 96 },
      { type: "Image", skin: "magic_art/frame_xianshu.png", x: 3, y: -5, width: 124, height: 124 },
      { ...small, x: -10, y: 96, width: 150, fontSize: 22, color: "#ffffff" },
      {
        type: "Box",
        x: 11,
        y: 122,
        child: [
          { type: "Image", skin: "common/jdt_tongyong_di.png", sizeGrid: "4,8,4,8", width: 111, height: 18 },
          { type: "Image", skin: "common/jdt_tongyong_2.png", sizeGrid: "4,8,4,8", x: 2, y: 2, width: 107, height: 14 },
          { ...small, y: 0, width: 111, fontSize: 16, color: "#ffffff" },
        ],
      },
      { type: "Box", child: [{ ...small, x: -10, y: 44, width: 150, fontSize: 18, color: "#ffd592" }] },
      {
        type: "Box",
        x: 82,
        y: 0,
        child: [
          { type: "Image", skin: "magic_art/img_xianshu_dengji.png", width: 40, height: 40 },
          { ...small, y: 9, width: 40, fontSize: 20, color: "#ffffff" },
        ],
      },
      { ...redDot, var: `rpImg${slot}` as const, x: 104, y: -6 },
    ],
  }) as const;

/**
 * artBox and msBox cover the same area and both start visible, so the panel has to show one at a
 * time; mouseThrough keeps their empty parts from blocking the tabs beneath them. Within artBox
 * the pointer comes before the slots and is therefore drawn behind them. The list heights follow
 * from the cells: six cells on the left need 6 × 98 + 5 × 8 = 628 of 640, five on the right need
 * 652 and scroll a little, and below them three rows take 282 of 290, so a fourth scrolls.
 */
export class MagicArtViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "magic_art/bg_xianshu.jpg" },
  { type: "Text", var: "titleTxt", text: "秘术", bold: true },
  { type: "Image", var: "knowledgeBtn0", x: 208, y: 108, width: 153, height: 58 },
  { type: "Image", var: "scienceBtn0", x: 336, y: 108, width: 153, height: 58 },
  { ...pageTab, var: "knowledgeBtn", label: "绝学", x: 208, y: 108, child: [{ ...tabDot, var: "knowledgeRP" }] },
  { ...pageTab, var: "scienceBtn", label: "杂学", x: 364, y: 108, child: [{ ...tabDot, var: "scienceRP" }] },
  {
    ...pageTab,
    var: "gushenBtn",
    label: "古神",
    x: 520,
    y: 108,
    child: [{ ...tabDot, var: "gushenRP" }],
  },
  {
    type: "Box",
    var: "artBox",
    width: 720,
    height: 1280,
    mouseThrough: true,
    child: [
      { type: "Image", skin: "magic_art/img_xianshu_lunpan.png", x: 120, y: 168, width: 480, height: 480 },
      {
        type: "Image",
        var: "round",
        skin: "magic_art/img_xianshu_zhizhen.png",
        x: X,
        y: Y,
        width: 260,
        height: 260,
        anchorX: 0.5,
        anchorY: 0.5,
      },
      slotBox(0),
      slotBox(1),
      slotBox(2),
      slotBox(3),
      slotBox(4),
      slotBox(5),
      { type: CompPower, var: "compPower", centerX: 0, y: 708 },
      {
        type: "Image",
        skin: "common/img_common_tongyonghd.png",
        sizeGrid: "24,24,24,24",
        x: 30,
        y: 766,
        width: 660,
        height: 210,
      },
      { type: "Text", var: "skillInfoTxt", x: 56, y: 786, width: 600, fontSize: 28, bold: true, color: "#ffd592" },
      {
        type: "Panel",
        var: "descList",
        x: 56,
        y: 830,
        width: 608,
        height: 130,
        vScrollBarSkin: "",
        child: [{ type: "HTMLDivElement", var: "descTex", width: 600, height: 130, mouseEnabled: false }],
      },
      {
        type: "Box",
        var: "costBox",
        x: 262,
        y: 990,
        child: [
          { type: "Image", var: "costImg", width: 40, height: 40 },
          { type: "Text", var: "zqTxt", x: 50, y: 6, width: 260, fontSize: 24 },
        ],
      },
      { ...jadeButton, var: "levelUpBtn", label: "升级", x: 130, y: 1044 },
      { ...goldButton, var: "oneKeyBtn", label: "一键升级", x: 390, y: 1044 },
    ],
  },
  {
    type: "Box",
    var: "msBox",
    width: 720,
    height: 1280,
    mouseThrough: true,
    child: [
      {
        type: "List",
        var: "leftList",
        x: 20,
        y: 190,
        width: 190,
        height: 640,
        repeatX: 1,
        spaceY: 8,
        selectEnable: true,
        vScrollBarSkin: "",
        cell: leftItem,
      },
      {
        type: "List",
        var: "rightList",
        x: 222,
        y: 190,
        width: 478,
        height: 640,
        repeatX: 1,
        spaceY: 8,
        vScrollBarSkin: "",
        cell: rightItem,
      },
      {
        type: "List",
        var: "scienceList",
        x: 20,
        y: 850,
        width: 680,
        height: 290,
        repeatX: 1,
        spaceY: 6,
        vScrollBarSkin: "",
        cell: magicArtItem,
      },
    ],
  },
]) {}
