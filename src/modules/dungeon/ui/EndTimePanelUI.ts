/*
 * Declares a centred panel 300 wide with one large outlined text, timeTxt, that starts without any
 * words.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";

export class EndTimePanelUI extends layout(MainPanel, { width: 300, height: 62, centerX: 0 }, [
  {
    type: "Text",
    var: "timeTxt",
    width: 300,
    align: "center",
    fontSize: 60,
    color: "#FDF6B8",
    stroke: 3,
    strokeColor: "#9E5D3A",
  },
]) {}
