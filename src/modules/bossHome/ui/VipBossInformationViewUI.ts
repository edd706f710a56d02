/*
 * Lays out a small panel near the right edge of the main screen, with a name above a list button.
 * The caption spans 80 to 104 and overlaps the button, which ends at 90, so it takes the mouse
 * itself.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "../../zhandou/ui/listParts";

export class VipBossInformationViewUI extends layout(MainPanel, { width: 150, height: 104, right: 10, top: 455 }, [
  { type: "Image", skin: "zhujiemian/img_zhandou_heidi.png", width: 150, height: 36, sizeGrid: "12,40,12,40" },
  {
    ...onWorld,
    var: "nameTXT",
    width: 150,
    height: 36,
    align: "center",
    fontSize: 20,
    bold: true,
    color: "#ffd592",
  },
  {
    type: "Button",
    var: "changeBTN",
    skin: "zhujiemian/btn_zhandou_liebiao.png",
    stateNum: 1,
    x: 49,
    y: 38,
    width: 52,
    height: 52,
  },
  {
    ...onWorld,
    var: "changeTXT",
    text: "首领列表",
    x: 25,
    y: 80,
    width: 100,
    height: 24,
    align: "center",
    fontSize: 18,
    color: "#ffffff",
    mouseEnabled: true,
  },
]) {}
