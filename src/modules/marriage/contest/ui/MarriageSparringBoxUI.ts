/*
 * Lays out one reward box with its glow, taken mark, red dot and number of wins. The order is the
 * drawing order: the glow lies behind the box, the mark and the dot above it.
 */
import { layout } from "../../../../engine/layout/layout";
import { redDot } from "../../../common/ui/panelParts";
import { BaseView } from "../../../core/BaseView";

/** How far each box stands from the next. */
export const BOX_STEP = 142;

/**
 * The view is as wide as the step, so neighbours touch without overlapping; glow, box and mark
 * share the centre at 71.
 */
export class MarriageSparringBoxUI extends layout(BaseView, { width: BOX_STEP, height: 150 }, [
  {
    type: "Image",
    var: "imgLight",
    name: "light",
    skin: "qingyuan/img_qingyuan_guang.png",
    x: 1,
    y: -12,
    width: 140,
    height: 140,
  },
  { type: "Image", var: "imgBox", name: "img", x: 21, y: 8, width: 100, height: 100, mouseEnabled: true },
  {
    type: "Image",
    var: "imgGet",
    name: "get",
    skin: "common/img_common_yilingqu.png",
    x: 26,
    y: 24,
    width: 90,
    height: 66,
  },
  { ...redDot, var: "imgDot", name: "dot", x: 102, y: 4 },
  {
    type: "Text",
    var: "txtNum",
    name: "txt",
    y: 126,
    width: BOX_STEP,
    align: "center",
    fontSize: 22,
    bold: true,
    color: "#ffd592",
    stroke: 3,
    strokeColor: "#1c1310",
  },
]) {}
