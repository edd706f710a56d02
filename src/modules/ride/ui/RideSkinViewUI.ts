/*
 * Adds three refining cells, a button to wear the skin and a mark for the worn one to the common
 * card page.
 */
import { layout } from "../../../engine/layout/layout";
import { CardPage } from "../skin/CardPage";
import { RefineCell } from "../skin/RefineCell";

/**
 * Cells are 140 high and 142 apart, leaving 2 between them.
 */
const LEFT = 20;

export class RideSkinViewUI extends layout(CardPage, {}, [
  { type: RefineCell, var: "refine1", x: LEFT, y: 244, kind: 1 },
  { type: RefineCell, var: "refine2", x: LEFT, y: 386, kind: 2 },
  { type: RefineCell, var: "refine3", x: LEFT, y: 528, kind: 3 },
  { type: "Button", var: "changeImg", skin: "ride/btn_huanhua.png", x: 604, y: 532, width: 96, height: 96 },
  { type: "Image", var: "useImg", skin: "common/img_common_yihuanhua.png", x: 586, y: 556, width: 124, height: 66 },
]) {}
