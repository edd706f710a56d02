/*
 * Holds the layout pieces from which wheel pages are composed. Shared styles are spread into an
 * entry first and its own keys come after, so the entry's values win. The `var` names become the
 * handles by which page code reaches the parts, and `as const` keeps them as literal types.
 */
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { Ticker } from "../../widgets/Ticker";

export const text = {
  type: "Text",
  align: "center",
  fontSize: 22,
  color: "#ffffff",
  stroke: 3,
  strokeColor: "#14100c",
} as const;
/**
 * The costs stand under their buttons: icon and text of the second draw lie 280 to the right of
 * the first (160 to 440, 202 to 482), the same step as the buttons from 120 to 400.
 */
const cost = { type: "Image", y: 972, width: 36, height: 36 } as const;
const costText = { ...text, y: 976, width: 120, align: "left", bold: true } as const;
/**
 * Ground, fill and caption of the points bar share this width and must change together.
 */
const BAR = 400;

/** What all treasure wheels share around their prizes: the points, two ways to draw, and who was lucky. */
export const wheelPage = [
  panelGround,
  { ...pageTitle, var: "titleTxt" },
  { ...text, var: "activityText", x: 40, y: 122, width: 420, align: "left", color: "#2be45c" },
  { ...jadeButton, var: "myRecordBtn", label: "我的记录", x: 552, y: 108, width: 140, height: 50, labelSize: 22 },
  { ...jadeButton, var: "rankBtn", label: "积分排行", x: 400, y: 108, width: 140, height: 50, labelSize: 22 },
  { ...text, text: "抽奖积分", x: 40, y: 822, width: 120, align: "left", bold: true, color: "#ffd592" },
  { type: "Image", skin: "common/pro_common_jindubg.png", sizeGrid: "8,8,8,8", x: 160, y: 824, width: BAR, height: 26 },
  {
    type: "Image",
    var: "blessImg",
    skin: "common/pro_common_jindu.png",
    sizeGrid: "8,8,8,8",
    x: 160,
    y: 824,
    width: BAR,
    height: 26,
  },
  { ...text, var: "blessTxt", x: 160, y: 826, width: BAR, fontSize: 18, bold: true },
  {
    type: "Image",
    var: "caiQiReceiveBtn",
    skin: "payReward/icon_caishen_baoxiang.png",
    x: 588,
    y: 796,
    width: 80,
    height: 80,
    mouseEnabled: true,
    child: [{ ...redDot, var: "boxDot", x: 56, y: -4 }],
  },
  { ...goldButton, var: "oneBtn", label: "抽奖一次", x: 120, y: 890 },
  { ...goldButton, var: "tenBtn", label: "抽奖十次", x: 400, y: 890 },
  { ...cost, var: "oneImg", x: 160 },
  { ...costText, var: "oneMoneytext", x: 202 },
  { ...cost, var: "tenImg", x: 440 },
  { ...costText, var: "tenMoneytext", x: 482 },
  { ...actionFrame, y: 1018, height: 116 },
  { type: Ticker, var: "ticker", x: 40, y: 1026, width: 640, height: 100, align: "center" },
] as const;
