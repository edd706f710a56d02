/*
 * Lays out six attribute lines on a stretched ground, in two columns of three rows. Each line is a
 * small view of its own with a name, an arrow and a gain, whose texts are left to the code that
 * uses it.
 */
import { layout } from "../../../engine/layout/layout";
import { BaseView } from "../../core/BaseView";

const text = { type: "Text", height: 34, valign: "middle", fontSize: 24 } as const;

class AttrLine extends layout(BaseView, { width: 300, height: 34 }, [
  { ...text, var: "nameTxt", width: 194, color: "#e6ebf0" },
  { type: "Image", var: "upArrImg", skin: "common/icon_zongzi_jiantougreen.png", x: 196, y: 5, width: 24, height: 24 },
  { ...text, var: "liftTxt", x: 222, width: 80, color: "#2be45c" },
]) {}

const LEFT = 30;
/**
 * The left column ends at 30 + 300 = 330, six pixels before this one.
 */
const RIGHT = 336;

export class AttrLinesUI extends layout(BaseView, { width: 640, height: 150, mouseEnabled: false }, [
  {
    type: "Image",
    var: "textBackImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 640,
    height: 150,
  },
  { type: AttrLine, var: "line1", x: LEFT, y: 18 },
  { type: AttrLine, var: "line2", x: RIGHT, y: 18 },
  { type: AttrLine, var: "line3", x: LEFT, y: 58 },
  { type: AttrLine, var: "line4", x: RIGHT, y: 58 },
  { type: AttrLine, var: "line5", x: LEFT, y: 98 },
  { type: AttrLine, var: "line6", x: RIGHT, y: 98 },
]) {}
