import { layout } from "../../../engine/layout/layout";
import { panelGround, redDot } from "../../common/ui/panelParts";
import { BaseView } from "../../core/BaseView";
import { actionFrame, pageTitle } from "../../ride/ui/pageParts";
import { MiniQtmLevelChooseItem } from "../MiniQtmLevelChooseItem";

/** The levels of a game as a way down into the tomb. */
export class MiniQtmLevelChooseUI extends layout(BaseView, { width: 720, height: 1280 }, [
  { ...panelGround, skin: "mini_game/bg_guanka.jpg" },
  { ...pageTitle, var: "titleTxt", text: "倒斗之旅" },
  { type: "Image", var: "bg", x: 30, y: 116, width: 660, height: 220, mouseEnabled: false },
  {
    type: "Button",
    var: "btnShop",
    skin: "mini_game/btn_shangdian.png",
    x: 596,
    y: 128,
    width: 84,
    height: 84,
    child: [{ ...redDot, var: "rpHongdian", x: 60, y: -4 }],
  },
  {
    type: "Panel",
    var: "pnl",
    x: 50,
    y: 356,
    width: 630,
    height: 560,
    child: [
      {
        type: "Image",
        var: "barBg",
        skin: "mini_game/img_jindu_di.png",
        sizeGrid: "8,4,8,4",
        x: 34,
        y: 40,
        width: 16,
        height: 500,
        mouseEnabled: false,
      },
      {
        type: "Image",
        var: "bar",
        skin: "mini_game/img_jindu_tiao.png",
        sizeGrid: "8,4,8,4",
        x: 37,
        y: 43,
        width: 10,
        height: 20,
        mouseEnabled: false,
      },
      { type: MiniQtmLevelChooseItem, var: "prefab", visible: false },
    ],
  },
  {
    type: "Box",
    var: "goReward",
    x: 20,
    y: 932,
    width: 680,
    height: 190,
    child: [
      { ...actionFrame, x: 0, height: 190 },
      {
        type: "Text",
        text: "奖励预览",
        y: 14,
        width: 680,
        align: "center",
        fontSize: 26,
        bold: true,
        color: "#ffd592",
      },
      { type: "Box", var: "listReward", x: 20, y: 58, width: 640, height: 110 },
    ],
  },
]) {}
