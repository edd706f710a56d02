/*
 * Lays out the page that DayGiftPanel fills: a banner with its texts on top, the scrolling tiles
 * in the middle, and the chosen day's rewards with the button at the bottom. Titles, texts and
 * pictures that depend on the gift are left for the panel to set.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { pageClose, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";
import { actionFrame, wholeScreen } from "../../ride/ui/pageParts";

/**
 * The banner's frame is derived from these: 4 beyond each side, so x 26 and width 668.
 */
const [LEFT, WIDTH, BANNER_Y, BANNER] = [30, 660, 136, 150];
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;

/**
 * The tiles end at 300 + 630 = 930, just above the reward frame at 940. The button and the claimed
 * mark share one place, which works because the panel shows one or the other, never both.
 */
export class DayGiftPanelUI extends layout(BaseView, { width: 720, height: 1280 }, [
  wholeScreen,
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  pageClose,
  { type: "Image", var: "bannerImg", x: LEFT, y: BANNER_Y, width: WIDTH, height: BANNER },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: LEFT - 4,
    y: BANNER_Y - 4,
    width: WIDTH + 8,
    height: BANNER + 8,
  },
  {
    type: "Text",
    var: "aboutTxt",
    x: 54,
    y: BANNER_Y + 28,
    width: 420,
    fontSize: 28,
    bold: true,
    color: "#ffe9b8",
    ...onPicture,
  },
  { type: "Text", var: "dayTxt", x: 54, y: BANNER_Y + 86, width: 420, fontSize: 24, color: "#2be45c", ...onPicture },
  { type: "Panel", var: "tileBox", y: 300, width: 720, height: 630, vScrollBarSkin: "" },
  { ...actionFrame, var: "rewardFrame", y: 940, height: 186 },
  { type: "Text", var: "chosenTxt", x: 48, y: 956, width: 400, fontSize: 24, bold: true, color: "#ffd592" },
  { type: "List", var: "rewardList", x: 48, y: 998, width: 430, height: 104, repeatY: 1, spaceX: 8, cell: BaseItem },
  {
    ...goldButton,
    var: "getBtn",
    x: 486,
    y: 1002,
    width: 190,
    label: "领取",
    child: [{ ...redDot, var: "dotImg", x: 172, y: -8 }],
  },
  { type: "Image", var: "gotImg", skin: "common/img_common_yilingqu.png", x: 520, y: 992, width: 126, height: 92 },
]) {}
