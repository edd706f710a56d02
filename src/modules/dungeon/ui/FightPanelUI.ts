/*
 * Lays out a centred bar: a stretched board 210 wide carries an icon and timeTxt, and the exit
 * button stands to its right. From y -4 the button's 68 pixels end exactly at the bar's height of
 * 64.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";

export class FightPanelUI extends layout(MainPanel, { width: 300, height: 64, centerX: 0 }, [
  { type: "Image", skin: "zhujiemian/floor_zjm_paizi.png", sizeGrid: "20,20,20,20", width: 210, height: 60 },
  { type: "Image", skin: "zhujiemian/icon_zjm_daojishi.png", x: 14, y: 9, width: 40, height: 40 },
  {
    type: "Text",
    var: "timeTxt",
    x: 60,
    width: 136,
    height: 58,
    align: "center",
    valign: "middle",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#0a1416",
  },
  { type: "Button", var: "exitBtn", skin: "zhujiemian/btn_zjm_tuichu.png", x: 222, y: -4, width: 68, height: 68 },
]) {}
