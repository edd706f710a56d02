/*
 * Lays out a page for claiming: title and close button, a framed banner with two texts on it, then
 * a strip, the list of rows and a foot with text and button. The parts down to the banner have
 * fixed places, while strip, list and foot are given only their left edge and width.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseActivityView } from "../../common/BaseActivityView";
import { goldButton } from "../../common/ui/dialogParts";
import { pageClose, redDot } from "../../common/ui/panelParts";
import { ClaimList } from "../ClaimList";
import { PageStrip } from "../PageStrip";

/**
 * With 30 pixels on either side this fills the page's 720. In the foot the button starts at 660 -
 * 200 = 460, clear of the text that ends at 426.
 */
const WIDTH = 660;
const LEFT = 30;
/**
 * Spread first, so that a part can override it: `aboutTxt` is 84 high, `endTxt` keeps the 34.
 */
const text = { type: "Text", height: 34, valign: "middle" } as const;
const onPicture = { stroke: 3, strokeColor: "#14100c" } as const;

/** The parts below the banner find their places when it is known which of them there are. */
export class ClaimPageUI extends layout(BaseActivityView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", bold: true },
  pageClose,
  { type: "Image", var: "bannerImg", x: LEFT, y: 136, width: WIDTH, height: 160 },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: LEFT - 4,
    y: 132,
    width: WIDTH + 8,
    height: 168,
  },
  {
    ...text,
    ...onPicture,
    var: "aboutTxt",
    x: 54,
    y: 152,
    width: 440,
    height: 84,
    wordWrap: true,
    leading: 8,
    bold: true,
    color: "#ffe9b8",
  },
  { ...text, ...onPicture, var: "endTxt", x: 54, y: 248, width: 400, fontSize: 22, color: "#2be45c" },
  { type: PageStrip, var: "strip", x: LEFT, width: WIDTH },
  { type: ClaimList, var: "list", x: LEFT, width: WIDTH },
  {
    type: "Box",
    var: "footBox",
    x: LEFT,
    width: WIDTH,
    height: 74,
    child: [
      { ...text, var: "footTxt", x: 6, y: 20, width: 420, fontSize: 24, color: "#ffd592" },
      {
        ...goldButton,
        var: "footBtn",
        x: WIDTH - 200,
        child: [{ ...redDot, var: "footDot", x: 182, y: -8 }],
      },
    ],
  },
]) {}
