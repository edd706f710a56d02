/*
 * Lays out one pass card: a picture with its frame, two short lists of rewards, and a lower row
 * with state, old price and button. PassCard fills the named parts and switches the button, the
 * dot and the claimed mark. The price lies over the button and takes no mouse input, so taps on it
 * still reach the button. The frame stands out 4 on each side, hence 668 by 478 around 660 by 470.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton } from "../../common/ui/dialogParts";
import { BaseView } from "../../core/BaseView";
import { BaseItem } from "../../item/BaseItem";

/**
 * The base for each text on the card; a colour given after the spread replaces this grey.
 */
const text = { type: "Text", height: 34, valign: "middle", fontSize: 24, color: "#b8bfc9" } as const;
/**
 * A dark outline keeps the texts readable on top of the picture, whichever background the pass
 * brings.
 */
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;

/** One pass: what the purchase brings at once, and what comes with each day. */
export class PassCardUI extends layout(BaseView, { width: 660, height: 470 }, [
  { type: "Image", var: "bgImg", skin: "monthCard/bg_pass_month.jpg", width: 660, height: 470 },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: -4,
    y: -4,
    width: 668,
    height: 478,
  },
  { type: "Image", var: "nameImg", x: 24, y: 18, width: 260, height: 64 },
  { ...text, ...onPicture, var: "aboutTxt", x: 28, y: 88, width: 600, color: "#ffe9b8" },
  { ...text, ...onPicture, text: "购买立得", x: 28, y: 140, color: "#ffd592" },
  { type: "List", var: "onceList", x: 28, y: 180, width: 230, height: 110, repeatY: 1, spaceX: 12, cell: BaseItem },
  { ...text, ...onPicture, text: "每日领取", x: 300, y: 140, color: "#ffd592" },
  { type: "List", var: "dailyList", x: 300, y: 180, width: 230, height: 110, repeatY: 1, spaceX: 12, cell: BaseItem },
  { ...text, ...onPicture, var: "totalTxt", x: 28, y: 302, width: 600 },
  { ...text, ...onPicture, var: "stateTxt", x: 28, y: 356, width: 360, color: "#2be45c" },
  { ...text, ...onPicture, var: "oldPriceTxt", x: 28, y: 398, width: 360 },
  { ...goldButton, var: "buyBtn", x: 420, y: 366, width: 214, height: 80 },
  { type: "HTMLDivElement", var: "priceHtml", x: 430, y: 390, width: 200, height: 44, mouseEnabled: false },
  { type: "Image", var: "dotImg", skin: "common/icon_common_hongdian.png", x: 616, y: 360, visible: false },
  { type: "Image", var: "gotImg", skin: "common/img_common_yilingqu.png", x: 464, y: 358, width: 126, height: 92 },
]) {}
