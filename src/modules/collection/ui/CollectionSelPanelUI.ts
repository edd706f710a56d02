/*
 * Adds to the card page what collectibles need: a treasure box with its red dot and two lines of
 * text, and a strip that tells of a function's effect.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { CommonFunction } from "../../functionEffect/CommonFunction";
import { CardPage } from "../../ride/skin/CardPage";

/**
 * Positions inside `boxCon` and `functionBg` count from their parent, so each group can be moved
 * or hidden as a whole.
 */
export class CollectionSelPanelUI extends layout(CardPage, {}, [
  {
    type: "Box",
    var: "boxCon",
    x: 20,
    y: 250,
    width: 200,
    height: 190,
    child: [
      { type: "Image", skin: "collection/img_jindu_di.png", x: -8, y: 112, width: 208, height: 74 },
      { type: "Button", var: "boxBtn", skin: "collection/btn_baoxiang.png", x: 36, width: 112, height: 112 },
      { ...redDot, var: "boxDot", x: 124, y: -2 },
      { type: "HTMLDivElement", var: "boxTitle", y: 120, width: 220, height: 30 },
      { type: "HTMLDivElement", var: "boxNum", y: 150, width: 220, height: 30 },
    ],
  },
  {
    type: "Image",
    var: "functionBg",
    skin: "collection/img_shuoming.png",
    x: 120,
    y: 566,
    width: 480,
    height: 46,
    child: [{ type: CommonFunction, var: "functionCom", x: -40, y: 8 }],
  },
]) {}
