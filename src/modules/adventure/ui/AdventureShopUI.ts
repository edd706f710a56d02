/*
 * Lays out the shop as a full page with the points at the top and a scrolling list of
 * AdventureShopItem cells below. Two cells of 322 and the gap of 16 fill the list's width of 660
 * exactly, so a change to one of these needs a change to the others.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { AdventureShopItem } from "../AdventureShopItem";

/**
 * Parts are drawn in this order, which is why the points come after the wide picture they lie on.
 */
export class AdventureShopUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "奇遇商店", bold: true },
  { type: "Image", var: "closeBtn", skin: "common/btn_tongyong_guanbi.png", width: 56, height: 56 },
  { type: "Image", skin: "lanyuan/img_vq_shangren.png", x: 30, y: 128, width: 660, height: 200 },
  { type: "Image", var: "pointImg", x: 52, y: 270, width: 40, height: 40 },
  { type: "Text", var: "pointTxt", x: 98, y: 276, fontSize: 26, color: "#ffffff", stroke: 3, strokeColor: "#0a1416" },
  {
    type: "List",
    var: "list",
    x: 30,
    y: 346,
    width: 660,
    height: 880,
    repeatX: 2,
    spaceX: 16,
    spaceY: 14,
    vScrollBarSkin: "",
    cell: AdventureShopItem,
  },
]) {}
