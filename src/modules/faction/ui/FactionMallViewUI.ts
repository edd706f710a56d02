/*
 * Lays out the full-screen shop: a banner with the player's currency on it, the shelves in a
 * scrolling list, and a tab strip below.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { FactionMallRender } from "../FactionMallRender";
import { ServiceTabs } from "../ServiceTabs";
import { strong } from "./parts";

/**
 * The currency plate spans y 262 to 312, inside the banner that ends at 324, and is listed later
 * so that it is drawn on top. A shelf takes 248 + 1 = 249, so 662 shows two whole shelves and 164
 * pixels of a third, a sign that more can be scrolled to.
 */
export class FactionMallViewUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { type: "Image", skin: "common/bg_common_beijing.png", width: 720, height: 1280, mouseEnabled: true },
  { type: "Text", var: "titleTxt", text: "商城", bold: true },
  { type: "Image", skin: "jiumen/banner_jm_shangcheng.png", x: 22, y: 124, width: 676, height: 200 },
  { type: "Image", skin: "common/img_common_heidi.png", x: 40, y: 262, width: 240, height: 50 },
  { type: "Image", var: "costIcon", x: 56, y: 267, width: 40, height: 40 },
  { ...strong, var: "costVal", x: 106, y: 270, width: 170, height: 34 },
  {
    type: "Image",
    skin: "jiumen/img_jm_shangchengbg.png",
    sizeGrid: "24,24,24,24",
    x: 12,
    y: 336,
    width: 696,
    height: 690,
  },
  {
    type: "List",
    var: "list",
    x: 22,
    y: 350,
    width: 675,
    height: 662,
    repeatX: 1,
    spaceY: 1,
    vScrollBarSkin: "",
    cell: FactionMallRender,
  },
  { type: ServiceTabs, var: "tabs", x: 36, y: 1040 },
]) {}
