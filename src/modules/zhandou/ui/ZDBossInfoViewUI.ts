/*
 * Lays out a foldable list as two separate parts: openBtn is the head that takes the tap, and
 * listBox holds the ground for the rows. As the head is no child of listBox, it stays when listBox
 * is hidden. The arrow is anchored at its middle, so it can turn on the spot.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "./listParts";

/**
 * Tabs start hidden and get neither place nor size here; a view that wants them has to set these
 * before showing them. btn1 starts hidden too, but has its place over the left end of the head.
 */
const tab = { type: "Button", skin: "common/btn_common_yeqian.png", stateNum: 2, visible: false } as const;

/** A list that can be folded: a head, and its rows on a dark ground. */
export class ZDBossInfoViewUI extends layout(MainPanel, { width: 284, height: 172 }, [
  {
    type: "Box",
    var: "listBox",
    y: 36,
    width: 284,
    height: 136,
    child: [
      {
        type: "Image",
        var: "bgImg",
        skin: "zhujiemian/img_zhandou_heidi.png",
        width: 284,
        height: 136,
        sizeGrid: "12,40,12,40",
      },
    ],
  },
  {
    type: "Box",
    var: "openBtn",
    width: 284,
    height: 34,
    mouseEnabled: true,
    child: [
      { type: "Image", skin: "common/img_common_biaotidi.png", width: 284, height: 34, sizeGrid: "10,30,10,30" },
      {
        ...onWorld,
        var: "decTex",
        width: 284,
        height: 34,
        align: "center",
        fontSize: 20,
        bold: true,
        color: "#ffd592",
      },
      {
        type: "Image",
        var: "arrow",
        skin: "zhujiemian/img_zhandou_jiantou.png",
        x: 260,
        y: 17,
        width: 24,
        height: 24,
        anchorX: 0.5,
        anchorY: 0.5,
      },
    ],
  },
  {
    type: "Button",
    var: "btn1",
    skin: "common/btn_common_detail.png",
    stateNum: 1,
    x: 4,
    y: -3,
    width: 40,
    height: 40,
    visible: false,
  },
  { ...tab, var: "btn2" },
  { ...tab, var: "btn3" },
  { type: "Box", var: "snakeBox", visible: false },
]) {}
