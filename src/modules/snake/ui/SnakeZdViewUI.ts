/*
 * Lays out what lies over the scene during the contest: the player's standing on the left, a
 * banner for kills in a row in the middle, and three rows of buttons on the right. The view lets
 * the mouse through, so a tap between the parts can still reach what is below. Some parts have a
 * negative y and stand above the view's own top edge. The banner starts hidden and takes no mouse,
 * so it does not block the fight when it is shown.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";

/**
 * The dark stroke keeps the small letters readable over whatever the scene shows behind them.
 */
const text = {
  type: "Text",
  height: 28,
  valign: "middle",
  fontSize: 20,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#14100c",
} as const;
/**
 * Columns begin at 0, 88 and 176, which leaves 20 pixels between buttons of 68; a new size needs
 * new columns as well.
 */
const SIZE = 68;
const button = { type: "Image", width: SIZE, height: SIZE, mouseEnabled: true } as const;
/**
 * The caption is 16 pixels wider than its button on either side, 68 + 32 = 100, and stays centred
 * under it. It ends at 64 + 28 = 92, so the next row at 104 is clear of it. The captions with a
 * var have no text here and wait for the extending class.
 */
const caption = { ...text, y: 64, x: -16, width: SIZE + 32, align: "center" } as const;
/**
 * The tick for a mode that is switched on, used by the three buttons of the first row. It lies in
 * the lower right corner, 40 + 28 = 68, flush with the button's bottom. It takes no mouse, so a
 * tap on it counts for the button.
 */
const mode = {
  type: "Image",
  x: 44,
  y: 40,
  width: 28,
  height: 28,
  skin: "common/checkbox_gou.png",
  mouseEnabled: false,
} as const;

/** As wide as the screen: what changes how the role fights stands on the right, what informs on the left. */
export class SnakeZdViewUI extends layout(BaseView, { width: 720, height: 330, mouseThrough: true }, [
  {
    type: "Box",
    left: 10,
    // Above the column of offers.
    y: -285,
    width: 230,
    height: 190,
    child: [
      { type: "Image", skin: "common/mask_common_xingxing.png", sizeGrid: "8,8,8,8", width: 220, height: 150 },
      { type: "Image", skin: "shekuangzhengduo/img_shekuang_longjing.png", x: 8, y: 6, width: 60, height: 33 },
      { ...text, var: "rankTex", x: 72, y: 8, width: 140, fontSize: 24, bold: true, color: "#ffd592" },
      { ...text, text: "目标", x: 10, y: 42, width: 46 },
      { ...text, var: "scoreTex", x: 58, y: 42, width: 150 },
      { ...text, var: "myText", x: 10, y: 70, width: 100 },
      { ...text, var: "otherTex", x: 110, y: 70, width: 104 },
      { ...text, text: "剩余", x: 10, y: 98, width: 46 },
      { ...text, var: "timeTex", x: 58, y: 98, width: 130, color: "#2be45c" },
      { ...text, var: "typeTex", x: 10, y: 122, width: 200, color: "#ff9b37" },
    ],
  },
  { type: "Box", var: "coinCon", left: 20, y: -40, width: 200, height: 60, mouseEnabled: false },
  {
    type: "Box",
    var: "killBox",
    centerX: 0,
    y: -10,
    width: 260,
    height: 64,
    visible: false,
    mouseEnabled: false,
    child: [
      { type: "Image", skin: "common/img_common_heidi.png", width: 260, height: 64 },
      { ...text, text: "连续击杀", x: 30, y: 18, width: 110, fontSize: 26, bold: true, color: "#ff9b37" },
      { ...text, var: "killNum", x: 146, y: 12, width: 100, height: 40, fontSize: 38, bold: true, color: "#ffd592" },
    ],
  },
  {
    type: "Box",
    right: 10,
    width: 250,
    height: 310,
    child: [
      {
        ...button,
        var: "roleBtn",
        skin: "shekuangzhengduo/btn_sk_wanjia.png",
        child: [
          { ...caption, text: "攻击玩家" },
          { ...mode, var: "roleImg" },
        ],
      },
      {
        ...button,
        var: "bossBtn",
        skin: "shekuangzhengduo/btn_sk_shouling.png",
        x: 88,
        child: [
          { ...caption, text: "攻击首领" },
          { ...mode, var: "bossImg" },
        ],
      },
      {
        ...button,
        var: "autoBox",
        skin: "shekuangzhengduo/btn_sk_zidong.png",
        x: 176,
        child: [
          { ...caption, text: "自动战斗" },
          { ...mode, var: "autoImg" },
        ],
      },
      {
        ...button,
        var: "insprieBtn",
        skin: "faction/icon_guwu.png",
        y: 104,
        child: [{ ...caption, var: "insprieTex" }],
      },
      {
        ...button,
        var: "hopeBtn",
        skin: "shekuangzhengduo/btn_sk_zhufu.png",
        x: 88,
        y: 104,
        child: [{ ...caption, var: "hopeTex" }],
      },
      {
        ...button,
        var: "boxBtn",
        skin: "shekuangzhengduo/btn_sk_mubiao.png",
        x: 176,
        y: 104,
        child: [
          { ...caption, text: "目标" },
          { ...redDot, var: "redImg", x: 48, y: -6 },
        ],
      },
      {
        ...button,
        var: "atkBtn",
        skin: "shekuangzhengduo/btn_sk_zhanbao.png",
        x: 88,
        y: 208,
        child: [{ ...caption, text: "战报" }],
      },
      {
        ...button,
        var: "rankBtn",
        skin: "shekuangzhengduo/btn_sk_paihang.png",
        x: 176,
        y: 208,
        child: [{ ...caption, text: "排行" }],
      },
    ],
  },
]) {}
