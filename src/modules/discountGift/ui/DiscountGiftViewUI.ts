/*
 * Lays out the page of the discount gift from top to bottom: countdown, reward name, six item
 * slots, a bar with five discount levels, prices and the buy button. The constants hold what
 * several parts share, and entries spread them and then override single values. Some parts take
 * the same place and stand for different states, so the subclass has to switch their visibility.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, namePlate, plateText } from "../../ride/ui/pageParts";

/**
 * Spread into texts that must stay readable on the background picture.
 */
const outlined = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The base of most texts here. Keys written after the spread win, so nowPriceTxt gets size 30 in
 * place of 24.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#fff3d6" } as const;
/** The middles of the five levels stand as far apart as their ranges of the bar. */
export const LEVELS_X = [110, 235, 360, 485, 610];
/**
 * With anchors of 0.5 the x and y of a level are its middle, not its corner. At 690 and 76 high it
 * reaches from 652 to 728, which leaves 30 above the bar at 758.
 */
const LEVEL_Y = 690;
const level = { type: "Image", y: LEVEL_Y, width: 76, height: 76, anchorX: 0.5, anchorY: 0.5 } as const;
/**
 * Sits inside a level of 76 and reaches 4 beyond it on each side (-4 + 84 = 80). The same
 * description hangs under five levels, so it carries a name and no var.
 */
const frame = {
  type: "Image",
  name: "frame",
  skin: "discountGift/selected_thlb_xzk.png",
  x: -4,
  y: -4,
  width: 84,
  height: 84,
} as const;
/**
 * The x of a label is its left edge, 60 less than the middle of its level: 235 - 60 = 175 for
 * zhekouTxt1. When a value in LEVELS_X moves, the x of its label must be changed by hand. The
 * first level has no label.
 */
const label = { ...text, ...outlined, y: 790, width: 120, align: "center", fontSize: 20, color: "#ffe9b8" } as const;
/**
 * No x is given, so the six slots share one place until code spreads them out.
 */
const slot = { type: BaseItem, y: 450 } as const;

/**
 * Order decides what covers what: progressImage has the same rectangle as progressImageBg and must
 * come after it, with 568 as the width of a full bar. The red line likewise follows the old price,
 * whose right-aligned text ends at 330, and crosses it at about mid-height. The countdown pair and
 * activityTextOver stand on the same line, so they exclude each other.
 */
export class DiscountGiftViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "discountGift/bg_zhekoulibao.jpg" },
  { type: "Text", var: "titleTxt", text: "折扣礼包", bold: true },
  {
    type: "Text",
    var: "activityTextPre",
    text: "活动倒计时：",
    x: 180,
    y: 128,
    width: 160,
    height: 34,
    align: "right",
    fontSize: 24,
    color: "#ffe9b8",
    ...outlined,
  },
  { ...text, ...outlined, var: "activityText", x: 344, y: 124, width: 300, color: "#2be45c" },
  {
    ...text,
    ...outlined,
    var: "activityTextOver",
    text: "今日特惠已结束，明日再来",
    y: 124,
    width: 720,
    align: "center",
    color: "#ef432c",
  },
  { ...namePlate, x: 195, y: 376, child: [{ ...plateText, var: "RewardText", width: 330 }] },
  { ...slot, var: "discountItem1" },
  { ...slot, var: "discountItem2" },
  { ...slot, var: "discountItem3" },
  { ...slot, var: "discountItem4" },
  { ...slot, var: "discountItem5" },
  { ...slot, var: "discountItem6" },
  { ...actionFrame, y: 590, height: 530 },
  {
    type: "Image",
    var: "progressImageBg",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "8,8,8,8",
    x: 76,
    y: 758,
    width: 568,
    height: 20,
  },
  {
    type: "Image",
    var: "progressImage",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,8,8,8",
    x: 76,
    y: 758,
    width: 568,
    height: 20,
  },
  { ...level, var: "zhekouImg0", x: LEVELS_X[0], child: [frame] },
  { ...level, var: "zhekouImg1", x: LEVELS_X[1], child: [frame] },
  { ...level, var: "zhekouImg2", x: LEVELS_X[2], child: [frame] },
  { ...level, var: "zhekouImg3", x: LEVELS_X[3], child: [frame] },
  { ...level, var: "zhekouImg4", x: LEVELS_X[4], child: [frame] },
  { ...label, var: "zhekouTxt1", x: 175 },
  { ...label, var: "zhekouTxt2", x: 300 },
  { ...label, var: "zhekouTxt3", x: 425 },
  { ...label, var: "zhekouTxt4", x: 550 },
  { type: "HTMLDivElement", var: "curbuyHtml", x: 40, y: 836, width: 640, height: 34 },
  { ...text, var: "oldPriceTxt", x: 130, y: 888, width: 200, align: "right", color: "#8a97a0" },
  { type: "Image", var: "redlineImg", skin: "common/line_common_red.png", x: 250, y: 904, width: 84, height: 3 },
  { type: "Image", var: "priceImg", x: 362, y: 882, width: 44, height: 44 },
  { ...text, var: "nowPriceTxt", x: 410, y: 888, width: 200, fontSize: 30, bold: true, color: "#ffd592" },
  { type: "Text", var: "buyTextImg", text: "已购数量：", x: 230, y: 950, height: 34, fontSize: 24, color: "#b8bfc9" },
  { ...text, var: "buyText", x: 354, y: 946, width: 200, color: "#0ecf09" },
  { ...goldButton, var: "sureBtn", x: 235, y: 996, width: 250, label: "购买" },
  { type: "Image", var: "buyVipTextImg", skin: "common/img_common_heidi.png", x: 190, y: 1078, width: 340, height: 34 },
  { type: "HTMLDivElement", var: "buyVipHtml", x: 190, y: 1082, width: 340, height: 30 },
]) {}
