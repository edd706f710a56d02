/*
 * Lays out one cell of the resolving list, with icon, three lines of text and a mark for being
 * chosen.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { ItemRecord } from "../../player/messages";

const line = { type: "Text", x: 100, fontSize: 20, color: "#b8bfc9" } as const;

/**
 * Two cells of 302 and the gap of 10 make 614, which fits the list's width of 616. The border and
 * the tick sit in one box, frameImg, so a single visible flag switches both, and the box lets taps
 * through to the cell.
 */
export class RuneResolveItemUI extends layout(ItemRender<ItemRecord>, { width: 302, height: 108, mouseEnabled: true }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 302,
    height: 108,
  },
  { type: "Image", skin: "fuwen/img_fuwen_kong.png", x: 10, y: 12, width: 84, height: 84 },
  { type: "Image", var: "iconImg", x: 18, y: 20, width: 68, height: 68 },
  { ...line, var: "attTxt_0", y: 14, width: 198, fontSize: 22, bold: true },
  { ...line, var: "attTxt_1", y: 46 },
  { ...line, var: "attTxt_2", y: 72 },
  {
    type: "Box",
    var: "frameImg",
    mouseEnabled: false,
    child: [
      {
        type: "Image",
        skin: "common/frame_common_xianzhong.png",
        sizeGrid: "20,20,20,20",
        x: -2,
        y: -2,
        width: 306,
        height: 112,
      },
      { type: "Image", skin: "common/img_common_gou.png", x: 256, y: 62, width: 40, height: 40 },
    ],
  },
]) {}
