/*
 * Lays out the gift: a text strip and a present, both inside contentBox, so that one mask and one
 * click handler can serve them together.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * The 320 by 138 must agree with the mask size in CompActivityDailyReward, or part stays covered.
 * The present is anchored at its middle, so it swings around its own centre at 56, 70.
 */
export class CompActivityDailyAwardUI extends layout(BaseView, { width: 320, height: 138 }, [
  {
    type: "Box",
    var: "contentBox",
    width: 320,
    height: 138,
    child: [
      {
        type: "Image",
        skin: "common_sg/txtbg_common_tipsbg.png",
        sizeGrid: "10,90,10,90",
        y: 44,
        width: 300,
        height: 56,
      },
      {
        type: "Text",
        text: "今日登录礼，点击领取",
        x: 108,
        y: 60,
        fontSize: 20,
        bold: true,
        color: "#ffd592",
        stroke: 3,
        strokeColor: "#0a1416",
      },
      {
        type: "Image",
        var: "btnReward",
        skin: "common/icon_common_libao.png",
        x: 56,
        y: 70,
        width: 92,
        height: 92,
        anchorX: 0.5,
        anchorY: 0.5,
      },
    ],
  },
]) {}
