/*
 * Lays out the sale window: a banner with the discount and the time on top, the pack with its
 * prices and limits in the middle, and the ways to the special packs and the draw below. Nodes
 * with a var are there to be filled by code; the rest is fixed. Shared looks are spread first in a
 * node, so its own keys override them.
 */
import { layout } from "../../../engine/layout/layout";
import { cinnabarButton, goldButton, jadeButton } from "../../common/ui/dialogParts";
import { bannerFrame, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

const well = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;
const text = { type: "Text", height: 36, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;
/**
 * The four slots share this height and stand 150 apart, from x 88 to 538.
 */
const slot = { type: BaseItem, y: 590 } as const;

/**
 * Go by the labels when filling the prices: nowPriceText stands beside 原价 and is struck through,
 * originalPriceText stands beside 抢购价. The line at y 776, 4 high, has its middle at 778, just like
 * the text at 760 with a height of 36; move both together. sureBtn, maxCeilingText, overText and
 * overImg share one spot, so showing several at once makes them overlap. The red dot of the
 * special packs is a child of its button and moves with it, while that of the sale is placed on
 * the window itself and has to be moved by hand along with sureBtn.
 */
export class SoaringPanicBuyingGiftViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", skin: "hexuanpaihang/bg_qianggou.png", x: 30, y: 136, width: 660, height: 360 },
  { ...bannerFrame, height: 368 },
  { type: "Image", var: "imgTitle", x: 60, y: 170, width: 340, height: 76 },
  {
    ...text,
    ...onPicture,
    var: "txtDiscount",
    x: 540,
    y: 160,
    width: 130,
    height: 60,
    align: "center",
    fontSize: 46,
    bold: true,
    color: "#ffd592",
  },
  { ...text, ...onPicture, var: "activityText1", x: 64, y: 430, width: 250 },
  { ...text, ...onPicture, var: "activityText", x: 196, y: 430, width: 200, color: "#2be45c" },

  { ...well, x: 30, y: 516, width: 660, height: 500 },
  { ...text, text: "礼包内容", x: 54, y: 532, fontSize: 26, bold: true, color: "#ffd592" },
  { ...slot, var: "continueBase1", x: 88 },
  { ...slot, var: "continueBase2", x: 238 },
  { ...slot, var: "continueBase3", x: 388 },
  { ...slot, var: "continueBase4", x: 538 },
  { ...text, text: "原价", x: 150, y: 760 },
  { ...text, var: "nowPriceText", x: 206, y: 760, width: 120 },
  { type: "Image", skin: "common/img_tips_fengexian.png", x: 150, y: 776, width: 140, height: 4 },
  { ...text, text: "抢购价", x: 380, y: 760, color: "#ffd592" },
  { ...text, var: "originalPriceText", x: 466, y: 756, width: 160, fontSize: 32, bold: true, color: "#ffffff" },
  { ...text, text: "个人限购", x: 150, y: 812 },
  { ...text, var: "CanBuyText", x: 256, y: 812, width: 110 },
  { ...text, text: "全服剩余", x: 380, y: 812 },
  { ...text, var: "allBuyText", x: 486, y: 812, width: 150 },
  { ...cinnabarButton, var: "sureBtn", label: "购买", x: 260, y: 890 },
  { ...text, var: "maxCeilingText", x: 210, y: 906, width: 300, align: "center", fontSize: 28, color: "#ffd592" },
  {
    ...text,
    var: "overText",
    text: "已售罄",
    x: 210,
    y: 906,
    width: 300,
    align: "center",
    fontSize: 28,
    color: "#ef432c",
  },
  { type: "Image", var: "overImg", skin: "common/img_common_yijieshu.png", x: 292, y: 886, width: 136, height: 80 },

  {
    ...jadeButton,
    var: "btnSpecial",
    label: "特惠礼包",
    x: 90,
    y: 1042,
    width: 250,
    child: [{ ...redDot, var: "soaringSpecialGiftRP", x: 234, y: -8 }],
  },
  { ...goldButton, var: "btnLottery", label: "全服抽奖", x: 380, y: 1042, width: 250 },
  { ...redDot, var: "soaringPanicBuyingGifRP", x: 444, y: 882 },
]) {}
