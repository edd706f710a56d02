/*
 * Builds a view of 720 by 110 filled by a single centred line of text, which code can reach as
 * warnTxt.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../../modules/core/BaseView";

export class BossComeUI extends layout(BaseView, { width: 720, height: 110 }, [
  {
    type: "Text",
    var: "warnTxt",
    text: "首领来袭",
    width: 720,
    height: 110,
    fontSize: 60,
    bold: true,
    color: "#ffd36b",
    stroke: 6,
    strokeColor: "#5a0f0a",
    align: "center",
    valign: "middle",
  },
]) {}
