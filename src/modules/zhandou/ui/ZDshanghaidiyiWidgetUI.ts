/*
 * Lays out a board at the right edge with one player's head and name, arrows on both sides and a
 * hidden box of details. The box lies outside the board, to its left, where there is room on the
 * screen.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { CompHead } from "../../widgets/CompHead";
import { onWorld } from "./listParts";

/**
 * One picture serves both arrows. leftBTN is mirrored by scaleX -1 around its x, so it reaches
 * from 30 back to 4, as far from the left edge as rightBTN, from 126 to 152, is from the right.
 */
const arrow = { type: "Image", skin: "zhujiemian/img_zhandou_you.png", y: 84, width: 26, height: 34 } as const;
const said = { ...onWorld, x: 16, width: 240, height: 26, fontSize: 18, color: "#ffffff" } as const;

/**
 * HURT_INFO_NODE runs from -277 to -4, which leaves a gap of 4 to the board; a new width needs a
 * new x.
 */
export class ZDshanghaidiyiWidgetUI extends layout(MainPanel, { width: 156, height: 202, right: 20, top: 400 }, [
  {
    type: "Box",
    var: "shanghaidiyiNode",
    width: 156,
    height: 202,
    child: [
      { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 156, height: 202, sizeGrid: "12,40,12,40" },
      { ...arrow, var: "leftBTN", x: 30, scaleX: -1, visible: false },
      { ...arrow, var: "rightBTN", x: 126 },
      {
        ...onWorld,
        var: "topName",
        text: "归属",
        langCode: 1173001,
        y: 10,
        width: 156,
        height: 30,
        align: "center",
        fontSize: 22,
        bold: true,
        color: "#ffd592",
      },
      {
        type: "Box",
        var: "HURT_INFO_NODE",
        x: -277,
        y: 50,
        width: 273,
        height: 85,
        visible: false,
        child: [
          { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 273, height: 85, sizeGrid: "12,40,12,40" },
          { ...said, var: "HURT_INFO_NAME", y: 4 },
          { ...said, var: "HURT_INFO_VALUE", y: 30 },
          { ...said, var: "HURT_INFO_ZONGMEN", y: 55 },
        ],
      },
      { type: CompHead, var: "compHead", x: 29, y: 46 },
      {
        ...onWorld,
        var: "txtName",
        x: 8,
        y: 150,
        width: 140,
        height: 46,
        align: "center",
        wordWrap: true,
        fontSize: 18,
        color: "#ffffff",
      },
    ],
  },
]) {}
