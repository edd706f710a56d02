/*
 * Lays out the spoils button at the lower left of the main screen, with its label, a red dot and a
 * hidden bubble that says the bag is nearly full.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "../../zhandou/ui/listParts";

/**
 * The bubble is 176 wide in a panel of 84, so it reaches out to the right. At y -61 with a height
 * of 56 it ends 5 above the panel; the panel's bounce starts from that same y.
 */
export class ShengYuBossLeftViewUI extends layout(MainPanel, { width: 84, height: 84, left: 17, bottom: 400 }, [
  {
    type: "Button",
    var: "handBookBtn",
    skin: "zhujiemian/btn_zhandou_zhanlipin.png",
    stateNum: 1,
    x: 7,
    width: 70,
    height: 70,
  },
  { ...onWorld, text: "战利品", y: 60, width: 84, height: 24, align: "center", fontSize: 18, color: "#ffffff" },
  { ...redDot, var: "handbookRPImg", x: 58, y: -4 },
  {
    type: "Box",
    var: "BagManTipBox",
    x: 2,
    y: -61,
    width: 176,
    height: 56,
    visible: false,
    child: [
      { type: "Image", skin: "common/bg_common_qipao.png", width: 176, height: 56, sizeGrid: "16,20,24,60" },
      {
        type: "Text",
        text: "战利品快放满了",
        y: 2,
        width: 176,
        height: 42,
        align: "center",
        valign: "middle",
        fontSize: 20,
        color: "#382b25",
      },
    ],
  },
]) {}
