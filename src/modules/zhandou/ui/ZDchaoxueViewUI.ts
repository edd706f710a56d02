/*
 * Lays out only the title of the rivals' list; the space below it stays empty for rows that code
 * adds, and the title is as wide as a ZDchaoxueItemUI row, 227.
 */
import { layout } from "../../../engine/layout/layout";
import { MainPanel } from "../../main/MainPanel";
import { onWorld } from "./listParts";

export class ZDchaoxueViewUI extends layout(MainPanel, { width: 240, height: 297, right: 10, top: 580 }, [
  {
    type: "Box",
    var: "titleBox",
    width: 227,
    height: 34,
    child: [
      { type: "Image", skin: "common/img_common_biaotidi.png", width: 227, height: 34, sizeGrid: "10,30,10,30" },
      {
        ...onWorld,
        text: "争夺者",
        width: 227,
        height: 34,
        align: "center",
        fontSize: 20,
        bold: true,
        color: "#ffd592",
      },
    ],
  },
]) {}
