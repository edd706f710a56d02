/*
 * Lays out a small panel of 90 by 90: an exit button, a text txtCD over its lower part, and a box
 * with a picture, a caption, a number and a target. The box starts hidden and hangs above the
 * panel: from y -232 its 222 pixels end 10 above the top edge.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";

/** Whatever ground it stands on, it can be read. */
export const OUTLINE = { stroke: 3, strokeColor: "#0a1416" } as const;
/**
 * Spread first in an entry, so that what follows can override it, as txtCD does with its type.
 */
const outlined = { type: "Text", align: "center", ...OUTLINE } as const;

export class DungeonLBViewUI extends layout(MainPanel, { width: 90, height: 90 }, [
  { type: "Button", var: "exitBtn", skin: "common/icon_zuoqi_tuichu.png", x: 9, width: 72, height: 72 },
  { ...outlined, type: "Label", var: "txtCD", y: 70, width: 90, fontSize: 22, bold: true, color: "#ffd592" },
  {
    type: "Box",
    var: "boxGrade",
    x: -21,
    y: -232,
    width: 132,
    height: 222,
    visible: false,
    child: [
      { type: "Image", var: "imgGrade", x: 16, width: 100, height: 100 },
      { ...outlined, text: "剩余怪物", y: 104, width: 132, fontSize: 22, color: "#b8bfc9" },
      { ...outlined, var: "txtNum", y: 132, width: 132, fontSize: 24, color: "#ffffff" },
      { type: "HTMLDivElement", var: "txtTarget", y: 164, width: 132, height: 56 },
    ],
  },
]) {}
