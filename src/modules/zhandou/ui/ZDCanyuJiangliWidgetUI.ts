/*
 * Lays out a small banner with a title, one item and a line of text, held to the left and bottom
 * edges so that it keeps its distance from them on any screen height.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseItem } from "../../item/BaseItem";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "./listParts";

/**
 * RED_POINT comes last because it has to lie over the item's corner; it starts visible, so code
 * must hide it when there is nothing to point out.
 */
export class ZDCanyuJiangliWidgetUI extends layout(MainPanel, { width: 176, height: 206, left: 18, bottom: 430 }, [
  {
    type: "Box",
    var: "joinRewardNode",
    width: 176,
    height: 206,
    child: [
      { type: "Image", skin: "zhujiemian/img_zhandou_canyuqizhi.png", width: 176, height: 206 },
      {
        ...onWorld,
        var: "joinLvName",
        text: "参与奖",
        langCode: 1157001,
        y: 12,
        width: 176,
        height: 30,
        align: "center",
        fontSize: 22,
        bold: true,
        color: "#ffe9b8",
      },
      { type: BaseItem, var: "item", x: 43, y: 50, scaleX: 0.9, scaleY: 0.9 },
      { ...onWorld, var: "damageDescTxt", y: 146, width: 176, height: 28, align: "center", fontSize: 18 },
      {
        type: "Image",
        var: "RED_POINT",
        skin: "common/icon_common_hongdian.png",
        x: 124,
        y: 40,
        width: 28,
        height: 28,
      },
    ],
  },
]) {}
