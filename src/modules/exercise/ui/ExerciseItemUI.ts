/*
 * Lays out one row of the task list: description, progress and points on a strip, with a button at
 * the right.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { TaskRecord } from "../messages";

/**
 * Spread first in each entry so that later fields win: descTxt turns the font size from 22 into
 * 24.
 */
const text = { type: "Text", height: 32, valign: "middle", fontSize: 22 } as const;

/**
 * The button has neither skin nor label here; both must be set when a row is filled.
 */
export class ExerciseItemUI extends layout(ItemRender<TaskRecord>, { width: 590, height: 92 }, [
  { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24", width: 590, height: 92 },
  { ...text, var: "descTxt", x: 24, y: 12, width: 390, fontSize: 24, bold: true, color: "#fff3d6" },
  { ...text, var: "progressTxt", x: 24, y: 50, width: 150 },
  { ...text, var: "pointsTxt", x: 190, y: 50, width: 200, color: "#ffd592" },
  {
    type: "Button",
    var: "btn",
    stateNum: 1,
    x: 436,
    y: 15,
    width: 132,
    height: 62,
    labelSize: 26,
    labelBold: true,
  },
]) {}
