/*
 * Lays out one boss's head as a square of 116, with a frame behind it, a selection frame over it
 * and a strip for the time of return at its foot.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";

/**
 * The selection frame is 124 wide from -4, so it sticks out by 4 on each side. The strip and its
 * text share one rectangle and are shown and hidden together by the item.
 */
export class ShengYuBossInfoItemUI extends layout(ItemRender<RowOf<"scene_temple_boss">>, { width: 116, height: 116 }, [
  { type: "Image", skin: "zongzi/frame_zongzi_touxiang.png", x: 2, y: 2, width: 112, height: 112 },
  { type: "Image", var: "bossHead", x: 8, y: 8, width: 100, height: 100 },
  {
    type: "Image",
    var: "selectedImg",
    skin: "zongzi/frame_zongzi_xuanzhong.png",
    x: -4,
    y: -4,
    width: 124,
    height: 124,
    visible: false,
  },
  { type: "Image", var: "fuHuoTimeBgImg", skin: "common/img_common_heidi.png", x: 4, y: 76, width: 108, height: 32 },
  {
    type: "Text",
    var: "fuHuoTimeText",
    x: 4,
    y: 76,
    width: 108,
    height: 32,
    align: "center",
    valign: "middle",
    fontSize: 20,
    bold: true,
    color: "#ef432c",
  },
]) {}
