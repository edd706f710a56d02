/*
 * Lays out a row of 284 by 110 for choosing a title. The ground takes the mouse while the picture
 * and the frame of the worn title don't, so they don't catch taps meant for the row.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

export class DesgnationWearItemUI extends layout(ItemRender<RowOf<"designation">>, { width: 284, height: 110 }, [
  {
    type: "Image",
    skin: "common/img_common_paihang_di.png",
    sizeGrid: "20,20,20,20",
    width: 284,
    height: 108,
    mouseEnabled: true,
  },
  { type: "Image", var: "titleImg", x: 42, y: 24, width: 200, height: 60, mouseEnabled: false },
  {
    type: "Image",
    var: "chosenImg",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    width: 284,
    height: 108,
    mouseEnabled: false,
  },
]) {}
