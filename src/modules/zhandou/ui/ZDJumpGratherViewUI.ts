/*
 * Lays out a strip with a tick box that takes taps over its whole width.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "./listParts";

/**
 * Both pictures of the tick lie on the same spot, and img2 covers img1 while both are visible;
 * code shows the state by switching between them.
 */
const tick = { type: "Image", y: 4, width: 30, height: 30 } as const;

export class ZDJumpGratherViewUI extends layout(MainPanel, { width: 170, height: 38 }, [
  {
    type: "Box",
    var: "jumpBox",
    width: 170,
    height: 38,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 170, height: 38, sizeGrid: "12,40,12,40" },
      { ...tick, var: "img1", skin: "zhujiemian/img_zhandou_gouxuan1.png", x: 10 },
      { ...tick, var: "img2", skin: "zhujiemian/img_zhandou_gouxuan2.png", x: 10 },
      { ...onWorld, text: "跳过开启珍宝", x: 46, width: 120, height: 38, fontSize: 18, color: "#ffe9b8" },
    ],
  },
]) {}
