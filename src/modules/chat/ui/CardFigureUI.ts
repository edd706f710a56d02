/*
 * Lays out a figure with a glow behind it, an empty box for the model and an outlined name near
 * the bottom.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

/**
 * Changing it recentres the model (240 / 2 = 120) and the name, but not the glow, whose 10 and 220
 * are fixed.
 */
const WIDTH = 240;

export class CardFigureUI extends layout(BaseView, { width: WIDTH, height: 240 }, [
  { type: "Image", skin: "common/img_common_guangxiao.png", x: 10, y: 0, width: 220, height: 220 },
  { type: "Box", var: "modelBox", x: WIDTH / 2, y: 210 },
  {
    type: "Text",
    var: "nameTxt",
    y: 204,
    width: WIDTH,
    align: "center",
    fontSize: 20,
    bold: true,
    color: "#ffe9b8",
    stroke: 4,
    strokeColor: "#0a1416",
  },
]) {}
