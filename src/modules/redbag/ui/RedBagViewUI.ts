/*
 * Lays out the 720 by 1280 page of red bags as data for layout: a banner with a ticker over it, a
 * grid of RedBagItem cells, a picture with a line of text in the same area, and three buttons,
 * each with its own dot.
 */
import { layout } from "../../../engine/layout/layout";
import { goldButton, jadeButton } from "../../common/ui/dialogParts";
import { pageClose, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { wholeScreen } from "../../ride/ui/pageParts";
import { Ticker } from "../../widgets/Ticker";
import { RedBagItem } from "../RedBagItem";

/**
 * Spread after the button style, so this size replaces whatever the style brings.
 */
const short = { y: 1052, width: 180, height: 66 } as const;
/**
 * Lies across the upper right corner of a button 180 wide: it starts 20 before the right edge and
 * 8 above the top.
 */
const dot = { ...redDot, x: 160, y: -8 } as const;

/**
 * Three cells to a row: the grid's 646 less two gaps of 14 leaves 206 for a cell. The text under
 * listImg is 420 wide from -60, so its middle falls on 150, the middle of the 300 wide picture.
 */
export class RedBagViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  wholeScreen,
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "红包", bold: true },
  pageClose,
  { type: "Image", skin: "hongbao/banner_hongbao.jpg", x: 30, y: 128, width: 660, height: 180 },
  {
    type: "Image",
    skin: "common/frame_claim_banner.png",
    sizeGrid: "24,24,24,24",
    x: 26,
    y: 124,
    width: 668,
    height: 188,
  },
  {
    type: "Box",
    var: "severPanel",
    x: 54,
    y: 156,
    width: 456,
    height: 126,
    mouseEnabled: false,
    child: [{ type: Ticker, var: "ticker", width: 456, height: 126 }],
  },
  {
    type: "List",
    var: "bagList",
    x: 37,
    y: 328,
    width: 646,
    height: 650,
    repeatX: 3,
    spaceX: 14,
    spaceY: 14,
    vScrollBarSkin: "",
    cell: RedBagItem,
  },
  {
    type: "Image",
    var: "listImg",
    skin: "hongbao/img_lt_meiyou.png",
    x: 210,
    y: 480,
    width: 300,
    height: 240,
    child: [
      {
        type: "Text",
        text: "暂时没有红包，稍后再来",
        x: -60,
        y: 250,
        width: 420,
        align: "center",
        fontSize: 26,
        color: "#b8bfc9",
      },
    ],
  },
  { type: "HTMLDivElement", var: "desText", x: 30, y: 996, width: 660, height: 36 },
  { ...goldButton, ...short, var: "btn_1", label: "发红包", child: [{ ...dot, var: "rp1" }] },
  { ...jadeButton, ...short, var: "btn_2", label: "帮会红包", child: [{ ...dot, var: "rp2" }] },
  { ...jadeButton, ...short, var: "btn_3", label: "红包雨", child: [{ ...dot, var: "rp3" }] },
]) {}
