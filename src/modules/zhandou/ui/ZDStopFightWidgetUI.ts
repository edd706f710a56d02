/*
 * Lays out the stop button with its caption, both centred on 38; only the button has a var, so the
 * caption can't be shown or hidden by name.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "./listParts";

export class ZDStopFightWidgetUI extends layout(MainPanel, { width: 76, height: 96, left: 17, top: 450 }, [
  {
    type: "Button",
    var: "bnStop",
    skin: "zhujiemian/btn_zhandou_tingzhi.png",
    stateNum: 1,
    width: 70,
    height: 70,
    x: 3,
  },
  {
    ...onWorld,
    text: "停止战斗",
    y: 70,
    x: -4,
    width: 84,
    height: 24,
    align: "center",
    fontSize: 18,
    color: "#ffffff",
  },
]) {}
