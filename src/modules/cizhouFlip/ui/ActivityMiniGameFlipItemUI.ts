/*
 * Lays out the flip game's panel on a 720 by 1280 stage: the layer's facts and big reward on top,
 * the board in the middle, costs and automatic options below. It holds no behaviour; the `var`
 * names are the handles by which a subclass reaches the parts.
 */
import { layout } from "../../../engine/layout/layout";
import { jadeButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/**
 * Spread first in an entry, so that later keys such as `fontSize` or `color` override these. Texts
 * take no mouse input, which means that the words beside a tick box do not react to a tap.
 */
const text = { type: "Text", mouseEnabled: false, fontSize: 24, stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * The grid keeps 24 pixels at each edge unstretched, so one skin serves plates of 680 by 160, 640
 * by 200 and 680 by 136.
 */
const plate = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
/**
 * Shared by the two automatic options. Their labels are separate texts placed by hand: a box at x
 * 316 ends at 350, and its label starts at 358, so a new width here means moving the labels too.
 */
const tick = {
  type: "CheckBox",
  skin: "common/checkbox_common.png",
  stateNum: 2,
  toggle: false,
  width: 34,
  height: 34,
} as const;

/**
 * Later entries are drawn over earlier ones, so each plate has to stand before the texts that lie
 * on it. `list` and `goFinish` share one rectangle, from 40 to 680 across and 268 to 908 down;
 * `goFinish` comes later and starts hidden, so it covers the board once made visible. The lower
 * plate begins at 918, ten pixels below the board, and moving or resizing one of these means
 * checking the others.
 */
export class ActivityMiniGameFlipItemUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "cizhouFlip/bg_fanpai.jpg" },
  { type: "Text", var: "titleTxt", text: "翻牌寻宝", bold: true },
  {
    type: "Button",
    var: "btnRule",
    skin: "common/btn_common_wenhao.png",
    x: 24,
    y: 46,
    width: 48,
    height: 48,
  },
  { ...plate, x: 20, y: 98, width: 680, height: 160, alpha: 0.92, mouseEnabled: false },
  { ...text, var: "txtLevel", x: 44, y: 114, width: 250, fontSize: 30, bold: true, color: "#ffe9b8" },
  { ...text, var: "txtLeft", x: 44, y: 164, width: 260, color: "#b8bfc9" },
  { ...text, var: "txtTime", x: 44, y: 208, width: 300, fontSize: 22, color: "#50ff28" },
  {
    type: "Box",
    var: "goBigReward",
    x: 320,
    y: 114,
    width: 110,
    height: 140,
    child: [
      { type: BaseItem, var: "itemBig", nameVisible: false },
      {
        type: "Image",
        var: "goBigRewardEmpty",
        skin: "cizhouFlip/img_fanpai_xuanze.png",
        width: 100,
        height: 100,
        mouseEnabled: true,
      },
      { ...text, text: "本层大奖", y: 106, width: 100, align: "center", fontSize: 20, color: "#ffd592" },
    ],
  },
  { ...jadeButton, var: "btnSwitch", label: "更换", x: 438, y: 138, width: 100, height: 52, labelSize: 22 },
  {
    type: "Box",
    var: "goTip",
    x: 560,
    y: 108,
    width: 130,
    height: 150,
    mouseEnabled: true,
    child: [
      { type: BaseItem, var: "compTipModel", x: 12, y: 4, nameVisible: false },
      { ...text, var: "txtTip", y: 112, width: 130, align: "center", fontSize: 20, color: "#ffd592", text: "典藏大奖" },
      {
        type: "Button",
        var: "btnTipClose",
        skin: "cizhouFlip/btn_fanpai_yulan.png",
        x: 94,
        y: -8,
        width: 40,
        height: 40,
      },
    ],
  },
  { type: "Box", var: "list", x: 40, y: 268, width: 640, height: 640 },
  {
    type: "Box",
    var: "goFinish",
    x: 40,
    y: 268,
    width: 640,
    height: 640,
    visible: false,
    child: [
      { ...plate, width: 640, height: 200, y: 220 },
      {
        ...text,
        text: "全部牌层已翻完",
        y: 270,
        width: 640,
        align: "center",
        fontSize: 38,
        bold: true,
        color: "#ffe9b8",
      },
      { ...text, text: "下期盛典再来寻宝吧", y: 340, width: 640, align: "center", color: "#b8bfc9" },
    ],
  },
  // Below it stands the bar of the festival's games.
  { ...plate, x: 20, y: 918, width: 680, height: 136, alpha: 0.92, mouseEnabled: false },
  {
    type: "Box",
    var: "costItem",
    x: 48,
    y: 934,
    width: 250,
    height: 44,
    child: [
      { type: "Image", var: "imgCost", width: 42, height: 42, mouseEnabled: true },
      { ...text, var: "txtCost", x: 52, y: 8, width: 200 },
    ],
  },
  {
    type: "Box",
    var: "costCurrency",
    x: 48,
    y: 990,
    width: 250,
    height: 44,
    child: [
      { type: "Image", var: "imgCostCurrency", width: 42, height: 42, mouseEnabled: true },
      { ...text, var: "txtCostCurrency", x: 52, y: 8, width: 200 },
    ],
  },
  { ...tick, var: "btnAutoBuy", x: 316, y: 938 },
  { ...text, text: "自动补足", x: 358, y: 942, width: 130, color: "#ffffff" },
  { ...tick, var: "btnAutoFlip", x: 316, y: 994 },
  { ...text, var: "txtAutoFlip", x: 358, y: 998, width: 150, color: "#ffffff" },
  { ...jadeButton, var: "btnRewardPreview", label: "大奖预览", x: 506, y: 953, width: 172, height: 66, labelSize: 26 },
]) {}
