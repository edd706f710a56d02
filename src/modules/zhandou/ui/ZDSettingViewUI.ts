/*
 * Lays out a button with its caption; both are centred on 32, the middle of the panel, and the
 * caption overlaps the button's lower edge by 12.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "./listParts";

export class ZDSettingViewUI extends layout(MainPanel, { width: 64, height: 60 }, [
  {
    type: "Button",
    var: "setBtn",
    skin: "zhujiemian/btn_zhandou_shezhi.png",
    stateNum: 1,
    width: 50,
    height: 50,
    x: 7,
  },
  {
    ...onWorld,
    text: "战斗设置",
    y: 38,
    x: -10,
    width: 84,
    height: 24,
    align: "center",
    fontSize: 18,
    color: "#ffffff",
  },
]) {}
