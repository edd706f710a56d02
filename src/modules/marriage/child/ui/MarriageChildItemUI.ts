/*
 * Lays out one place in battle with several looks over the same area: a child with quality, grade
 * and name, a lock with its condition, or an add button with a hint. The layout hides none of
 * them, so the code that fills it has to switch the boxes to suit the state.
 */
import { layout } from "../../../../engine/layout/layout";
import { redDot } from "../../../common/ui/panelParts";
import { BaseView } from "../../../core/BaseView";
import { plateText } from "../../../ride/ui/pageParts";
import { SlotCondition } from "../SlotCondition";

/**
 * Shared by the view, the quality picture and the lock box, which must cover each other. The
 * condition is centred by hand: 100 wide at a scale of 1.3 makes 130, and from x 99 its middle is
 * 164, half of 328.
 */
const [WIDTH, HEIGHT] = [328, 380];

/** A place in battle with the child that takes it. */
export class MarriageChildItemUI extends layout(BaseView, { width: WIDTH, height: HEIGHT, mouseEnabled: true }, [
  { type: "Image", var: "qualityImg", width: WIDTH, height: HEIGHT, sizeGrid: "40,40,40,40" },
  { type: "Image", var: "childImg", x: 24, y: 12, width: 280, height: 330 },
  { type: "Image", var: "gradeImg", x: 8, y: 8, width: 100, height: 50 },
  {
    type: "Box",
    var: "nameBox",
    y: 328,
    width: WIDTH,
    height: 46,
    child: [
      { type: "Image", skin: "ride/img_mingzi_paizi.png", x: 34, width: 260, height: 46 },
      { ...plateText, var: "nameTxt", x: 34, y: -2, width: 260, fontSize: 24 },
    ],
  },
  {
    type: "Box",
    var: "lockBox",
    width: WIDTH,
    height: HEIGHT,
    child: [
      { type: "Image", skin: "marriageChild/img_suo.png", x: 104, y: 100, width: 120, height: 120 },
      { ...plateText, text: "解锁", x: 34, y: 222, width: 260, color: "#ffd592" },
      { type: SlotCondition, var: "condition", x: 99, y: 268, scaleX: 1.3, scaleY: 1.3 },
    ],
  },
  {
    type: "Image",
    var: "addBtn",
    skin: "marriageChild/btn_tianjia.png",
    x: 104,
    y: 110,
    width: 120,
    height: 120,
    child: [{ ...redDot, var: "dotImg", x: 92, y: 2 }],
  },
  { ...plateText, var: "emptyTxt", text: "点击上阵", x: 34, y: 240, width: 260, fontSize: 24, color: "#b8bfc9" },
]) {}
