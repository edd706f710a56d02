/*
 * Lays out the card-turning board: banner with pool and end time, the board, a luck bar, and the
 * two draw buttons with their costs. Shared looks are kept as small objects and spread into the
 * parts, where a later property wins over an earlier one. Parts with a var become members that the
 * panel fills in.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { bannerFrame, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { Ticker } from "../../widgets/Ticker";

const text = { type: "Text", align: "center", fontSize: 22, color: "#ffd592" } as const;
/**
 * The stroke keeps text readable where it lies on a picture.
 */
const onPicture = { bold: true, stroke: 3, strokeColor: "#14100c" } as const;
const bar = { type: "Image", sizeGrid: "8,8,8,8", height: 20 } as const;
const html = { type: "HTMLDivElement", height: 32, mouseEnabled: false } as const;
/**
 * Takes the common look and then sets its own colour, so the colour has to stay below the spreads.
 * Mouse input is switched on because the text is there to be clicked.
 */
const link = {
  ...text,
  ...onPicture,
  width: 120,
  height: 40,
  valign: "middle",
  mouseEnabled: true,
  color: "#2be45c",
} as const;
/**
 * The track, the bar and its text share this width, so a full bar covers its track exactly. At x =
 * 143 the three are centred: 143 + 434 + 143 = 720. It is exported so that code filling the bar
 * can scale from the same number. The heading, preview link and checkbox below lie within the
 * board's own square, 318 to 865 down, and so need its middle left free. The cost lines share the
 * x of their buttons and end at 990, 8 above them.
 */
export const LUCK_WIDTH = 434;

/** The board itself is laid out by the panel: sixteen prizes around what can be won at best. */
export class ActivityCommonCardTurnViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "翻牌寻宝", bold: true },
  { type: "Image", var: "imgBg", skin: "claims/bg_claims.jpg", x: 30, y: 136, width: 660, height: 160 },
  { ...bannerFrame, height: 168 },
  { ...text, ...onPicture, var: "poolTxt", align: "left", x: 54, y: 152, width: 420, fontSize: 30, color: "#ffe9b8" },
  { ...text, ...onPicture, var: "endTxt", align: "left", x: 54, y: 196, width: 420, color: "#2be45c" },
  { type: Ticker, var: "recordBox", x: 54, y: 232, width: 440, height: 56 },
  { type: "Box", var: "board", x: 86, y: 318, width: 547, height: 547 },
  { ...text, ...onPicture, text: "寻宝大奖", x: 210, y: 452, width: 300, fontSize: 28 },
  { ...link, var: "linkPreview", text: "概率公示", x: 230, y: 680 },
  {
    type: "CheckBox",
    var: "skipBtn",
    skin: "common/checkbox_common.png",
    stateNum: 2,
    x: 366,
    y: 684,
    width: 32,
    height: 32,
    label: "跳过动画",
    labelSize: 22,
    labelColors: "#ffffff",
    labelPadding: "0,0,0,8",
  },
  { ...bar, skin: "common/pro_common_jindubg.png", x: 143, y: 886, width: LUCK_WIDTH },
  { ...bar, var: "proBar", skin: "common/pro_common_jindu.png", x: 143, y: 886, width: LUCK_WIDTH },
  { ...text, ...onPicture, var: "proTxt", x: 143, y: 884, width: LUCK_WIDTH, fontSize: 20, color: "#ffffff" },
  { ...text, var: "luckTxt", x: 60, y: 916, width: 600, fontSize: 20, color: "#b8bfc9" },
  { ...html, var: "oneCostTxt", x: 110, y: 958, width: 200 },
  { ...html, var: "tenCostTxt", x: 410, y: 958, width: 200 },
  {
    ...jadeButton,
    var: "oneBtn",
    label: "寻宝1次",
    x: 110,
    y: 998,
    child: [{ ...redDot, var: "oneRP", x: 178, y: -8 }],
  },
  { ...goldButton, var: "tenBtn", x: 410, y: 998, child: [{ ...redDot, var: "tenRP", x: 178, y: -8 }] },
]) {}
