/*
 * Lays out an entry without a height: FeedBackkItem places the answer and the time and sizes the
 * ground once the texts are measured.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Feedback } from "../messages";

/**
 * Wrapping at 592 px makes the heights vary; 28 px stay free on both sides.
 */
const text = { type: "Text", x: 28, width: 592, wordWrap: true, leading: 8, fontSize: 22 } as const;

export class FeedBackItemUI extends layout(ItemRender<Feedback>, { width: 648 }, [
  {
    type: "Image",
    var: "groundImg",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 648,
  },
  { ...text, var: "ideaTxt", y: 20, color: "#ffffff" },
  { ...text, var: "answerTxt", color: "#ffd592" },
  { ...text, var: "timeTxt", align: "right", fontSize: 20, color: "#8795a3" },
]) {}
