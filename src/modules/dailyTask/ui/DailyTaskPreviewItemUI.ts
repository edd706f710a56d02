/*
 * Lays out the tile for one announced mode, with a part for each state it can be in. The parts
 * that mark a state start hidden, and the derived class turns them on once it knows the state.
 */
import type { RowOf } from "../../../../content/table";
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * Tile and selection frame share this size. It is 8 less each way than the 228 by 242 cell, which
 * leaves the gap between neighbours.
 */
const tile = { type: "Image", sizeGrid: "24,24,24,24", width: 220, height: 234 } as const;
/**
 * Both captions lie in the same place at the foot of the tile, so they must not be visible
 * together.
 */
const state = { type: "Text", y: 196, width: 220, align: "center", fontSize: 22, bold: true, visible: false } as const;

export class DailyTaskPreviewItemUI extends layout(ItemRender<RowOf<"daily_mode">>, { width: 228, height: 242 }, [
  { ...tile, var: "BGImg", skin: "common/img_common_tongyonghd.png" },
  { type: "Image", var: "actionImg", x: 60, y: 20, width: 100, height: 100 },
  { type: "Image", var: "typeImg", x: 12, y: 12, width: 40, height: 40 },
  { type: "HTMLDivElement", var: "openText", y: 126, width: 220, height: 64, mouseThrough: true },
  {
    type: "Image",
    var: "weijihuobg",
    skin: "common/pro_common_jindubg.png",
    sizeGrid: "0,12,0,12",
    x: 6,
    y: 190,
    width: 208,
    height: 36,
    visible: false,
  },
  { ...state, var: "weijihuo", text: "未激活", langCode: 328001, color: "#8795a3" },
  { ...state, var: "kelingqu", text: "可领取", langCode: 328002, color: "#2be45c" },
  {
    type: "Image",
    var: "yilingquImg",
    skin: "common/img_common_yilingqu.png",
    x: 60,
    y: 30,
    width: 100,
    height: 75,
    visible: false,
  },
  { ...tile, var: "xuanZhonImg", skin: "common/frame_common_xianzhong.png", visible: false },
  { ...redDot, var: "redpoint", x: 196, y: -2 },
]) {}
