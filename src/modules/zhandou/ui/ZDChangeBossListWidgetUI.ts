/*
 * Lays out a small board at the right edge with a time and a number, and a plus button beside the
 * number.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "./listParts";

const said = { ...onWorld, height: 32, fontSize: 20 } as const;

/**
 * The plus is a sibling of bossInfoNode, not its child, so a tap on it doesn't also reach
 * listeners on the board. Scaled by 0.85, its 42 shrink to 35.7, and it ends at about 212 of 236.
 */
export class ZDChangeBossListWidgetUI extends layout(MainPanel, { width: 236, height: 94, right: 0, top: 360 }, [
  {
    type: "Box",
    var: "bossInfoNode",
    width: 236,
    height: 94,
    mouseEnabled: true,
    child: [
      {
        type: "Image",
        var: "topBG",
        skin: "zhujiemian/img_zhandou_heidi.png",
        width: 236,
        height: 94,
        sizeGrid: "12,40,12,40",
      },
      { ...said, text: "活动时间:", langCode: 1158001, x: 14, y: 10, width: 100, color: "#ffe9b8" },
      { ...said, var: "time", x: 112, y: 10, width: 116, color: "#ff6a4a" },
      { type: "Image", skin: "zhujiemian/icon_zhandou_tili.png", x: 14, y: 48, width: 34, height: 34 },
      { ...said, var: "drawNum", x: 56, y: 49, width: 100, fontSize: 24, color: "#ffffff" },
    ],
  },
  {
    type: "Image",
    var: "addDrawNumIMG",
    skin: "common/btn_common_jia.png",
    x: 176,
    y: 46,
    width: 42,
    height: 42,
    scaleX: 0.85,
    scaleY: 0.85,
    mouseEnabled: true,
  },
]) {}
