/*
 * Lays out the button for the wave reward, with a level name under it and a row that can appear
 * beside it.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";
import { teamRow, teamText } from "./teamParts";

/**
 * The row starts at -306 and is 306 wide, so it ends exactly at the view's left edge.
 */
export class TeamBattleAwardViewUI extends layout(BaseView, { width: 100, height: 126, mouseThrough: true }, [
  { ...teamRow, var: "bgImg", x: -306, width: 306, height: 114, visible: false },
  { type: "Button", var: "awardBoxBtn", skin: "team/btn_zudui_baoxiang.png", stateNum: 1, x: 6, width: 88, height: 88 },
  {
    ...teamText,
    var: "levelName",
    y: 88,
    width: 100,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#0a1416",
  },
]) {}
