/*
 * Lays out the shop page: a banner with description, balance and countdown on it, and the
 * scrolling list of goods below. ExchangePage sets the list's cell and all the changing texts.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityView } from "../../common/BaseActivityView";
import { bannerFrame } from "../../common/ui/panelParts";

/**
 * Shared look of the texts that lie on the banner.
 */
const onPicture = { type: "Text", height: 34, valign: "middle", stroke: 3, strokeColor: "#14100c" } as const;

/**
 * Three articles fill the list's width exactly: 3 × 212 + 2 × 12 = 660, so a wider cell or gap
 * needs a wider list. In height, three rows take 3 × 262 + 2 × 10 = 806 of 824.
 */
export class ExchangePageUI extends layout(BaseActivityView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  { type: "Image", var: "bannerImg", skin: "claims/bg_claims.jpg", x: 30, y: 136, width: 660, height: 160 },
  { ...bannerFrame, height: 168 },
  {
    ...onPicture,
    var: "aboutTxt",
    x: 54,
    y: 148,
    width: 400,
    fontSize: 26,
    bold: true,
    color: "#ffe9b8",
  },
  {
    type: "Box",
    var: "itemShow",
    x: 54,
    y: 192,
    width: 220,
    height: 44,
    child: [
      { type: "Image", skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 200, height: 44 },
      { type: "Image", var: "itemImg", x: 12, y: 4, width: 36, height: 36 },
      { ...onPicture, var: "itemNum", x: 58, y: 5, width: 130, fontSize: 24, bold: true, color: "#ffffff" },
    ],
  },
  { ...onPicture, var: "activityText", x: 54, y: 248, width: 400, fontSize: 22, color: "#2be45c" },
  {
    type: "List",
    var: "boxList",
    x: 30,
    y: 312,
    width: 660,
    height: 824,
    repeatX: 3,
    spaceX: 12,
    spaceY: 10,
    vScrollBarSkin: "",
  },
]) {}
