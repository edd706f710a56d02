/*
 * Lays out the page that shops can share: title, banner with the currency on it, tabs, and a
 * framed list of goods. Banner and coin have no skin here and the list names no cell, so these
 * must come from the code that uses the page.
 */
import { layout } from "../../../engine/layout/layout";
import { panelGround } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { pageTitle } from "../../ride/ui/pageParts";
import { CompPageTabList } from "../../widgets/CompPageTabList";

/**
 * The list keeps inside its frame by 7 pixels at the sides and 6 above and below; move or resize
 * both together.
 */
export class ShopPageUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "common/bj_tongyong_2.png" },
  { ...pageTitle, var: "nameTxt" },
  { type: "Image", var: "bannerImg", x: 24, y: 128, width: 672, height: 180 },
  {
    type: "Image",
    skin: "common/tips_common_bg3.png",
    sizeGrid: "12,12,12,12",
    x: 40,
    y: 250,
    width: 220,
    height: 46,
  },
  { type: "Image", var: "currencyImg", x: 58, y: 255, width: 36, height: 36 },
  {
    type: "Text",
    var: "currencyTxt",
    x: 102,
    y: 250,
    width: 150,
    height: 46,
    valign: "middle",
    fontSize: 26,
    bold: true,
    color: "#ffffff",
  },
  { type: CompPageTabList, var: "tabList", x: 44, y: 322 },
  {
    type: "Image",
    var: "frameImg",
    skin: "ride/frame_caozuo.png",
    sizeGrid: "30,30,30,30",
    x: 12,
    y: 380,
    width: 696,
    height: 756,
  },
  { type: "List", var: "goods", x: 19, y: 386, width: 682, height: 744, repeatX: 1 },
]) {}
