/*
 * Lays out what the hunt panels have in common: three type tabs, a box for the finds, the luck
 * bar, three draw buttons with their costs, and the lists of finds at the foot. A var gives a part
 * the name by which panel code reaches it, as when the sect panel moves findBox and luckBox.
 * Changing a position here therefore also affects panels that add parts around it or shift only
 * some of them.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageTab, panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { Ticker } from "../../widgets/Ticker";
import { TreasureItemText } from "../TreasureItemText";

/**
 * Left edge of the first column, and with three columns also the margin that remains on the right.
 */
const FIRST_X = 40;
/**
 * Columns start at 40, 260 and 480. At a width of 200 they leave gaps of 20, and the last ends at
 * 680 of 720.
 */
const STEP = 220;
const typeTab = { ...pageTab, width: 200, y: 112 } as const;
/**
 * Icons stand 40 into their column and 82 below the top of the draw buttons at 852. In the middle
 * column that is x 300.
 */
const cost = { type: "Image", width: 36, height: 36, y: 934 } as const;
/**
 * Texts start 82 into the column: 40 to the icon, 36 for its width and a gap of 6.
 */
const costText = { type: "Text", y: 938, width: 120, height: 30, fontSize: 24, valign: "middle", bold: true } as const;
/**
 * These tabs end at 982 + 44 = 1026, exactly where the lists below them begin.
 */
const small = { ...pageTab, y: 982, width: 120, height: 44, labelSize: 20 } as const;

/**
 * Shared with the rune layout. Spread it first in a part, because later keys win: couponTxt sets
 * align to left after the spread and so overrides the centring.
 */
export const onPicture = {
  type: "Text",
  align: "center",
  fontSize: 20,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#0a1416",
} as const;

/**
 * The ticker and ownFinds fill the same rectangle, 640 by 102 at (40, 1026), so they can be read
 * only if one is shown at a time. Red dots that are children of a button take their position from
 * that button. The luck picture lies 4 inside its ground on each side, which makes 504 by 22 out
 * of 512 by 30.
 */
export class TreasureViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  panelGround,
  { ...pageTitle, var: "titleTxt" },
  {
    type: "Box",
    var: "goBottomFunc",
    width: 720,
    height: 180,
    child: [
      { ...typeTab, var: "btnType1", label: "装备寻宝", x: FIRST_X, child: [{ ...redDot, var: "rp1", x: 176, y: -6 }] },
      {
        ...typeTab,
        var: "btnType2",
        label: "巅峰寻宝",
        x: FIRST_X + STEP,
        child: [{ ...redDot, var: "rp2", x: 176, y: -6 }],
      },
      {
        ...typeTab,
        var: "btnType3",
        label: "至尊寻宝",
        x: FIRST_X + 2 * STEP,
        child: [{ ...redDot, var: "rp3", x: 176, y: -6 }],
      },
    ],
  },
  { type: "Image", var: "adImg", x: 60, y: 184, width: 600, height: 70 },
  { type: "Box", var: "findBox", y: 268, width: 720, height: 380 },
  { type: "Button", var: "tipsBtn", skin: "common/btn_common_wenhao.png", x: 640, y: 190, width: 56, height: 56 },
  { ...jadeButton, var: "btnBigReward", label: "概率", x: 20, y: 192, width: 92, height: 48, labelSize: 22 },
  {
    type: "Box",
    var: "luckBox",
    x: 104,
    y: 632,
    width: 512,
    height: 30,
    child: [
      { type: "Image", skin: "treasure/pro_xingyun_bg.png", width: 512, height: 30 },
      { type: "Image", var: "luckImg", skin: "treasure/pro_xingyun.png", x: 4, y: 4, width: 504, height: 22 },
      { ...onPicture, var: "luckTxt", x: 4, width: 504, height: 30, valign: "middle" },
    ],
  },
  { ...onPicture, var: "promiseTxt", x: 60, y: 670, width: 600 },
  { ...onPicture, var: "txtAd", x: 60, y: 698, width: 600, fontSize: 22 },
  {
    ...goldButton,
    var: "oneBtn",
    label: "寻宝一次",
    x: FIRST_X,
    y: 852,
    child: [{ ...redDot, var: "rpBtn1", x: 180, y: -8 }],
  },
  { ...goldButton, var: "tenBtn", label: "寻宝10次", x: FIRST_X + STEP, y: 852 },
  { ...goldButton, var: "fiftyBtn", label: "寻宝50次", x: FIRST_X + 2 * STEP, y: 852 },
  { ...cost, var: "costImg0", x: FIRST_X + 40 },
  { ...costText, var: "costTxt0", x: FIRST_X + 82 },
  { ...cost, var: "costImg1", x: FIRST_X + STEP + 40 },
  { ...costText, var: "costTxt1", x: FIRST_X + STEP + 82 },
  { ...cost, var: "costImg2", x: FIRST_X + 2 * STEP + 40 },
  { ...costText, var: "costTxt2", x: FIRST_X + 2 * STEP + 82 },
  { ...onPicture, var: "timeTxt", x: FIRST_X, y: 820, width: 200 },
  {
    type: "Box",
    var: "shouChouBiDeImg",
    y: 730,
    width: 140,
    height: 116,
    child: [
      { type: BaseItem, var: "shouChouReward", x: 28, scaleX: 0.84, scaleY: 0.84 },
      {
        type: "Text",
        text: "首抽必得",
        y: 86,
        width: 140,
        align: "center",
        fontSize: 20,
        bold: true,
        color: "#ffd592",
        stroke: 3,
        strokeColor: "#0a1416",
      },
    ],
  },
  { ...actionFrame, y: 1018, height: 118 },
  { ...small, var: "severList", label: "全服", x: 40 },
  { ...small, var: "selfList", label: "我的", x: 166 },
  { type: Ticker, var: "ticker", x: 40, y: 1026, width: 640, height: 102 },
  {
    type: "List",
    var: "ownFinds",
    x: 40,
    y: 1026,
    width: 640,
    height: 102,
    repeatX: 1,
    spaceY: 8,
    cell: TreasureItemText,
  },
]) {}
