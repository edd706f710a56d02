/*
 * Lays out one cell of the emblem lists: a piece's picture on a ground, and a frame that stays
 * hidden until the piece is chosen.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { EmblemPart } from "../emblem";
import { ground } from "./guildParts";

/** A piece of an emblem to choose. */
export interface Piece {
  readonly part: EmblemPart;
  readonly index: number;
}

/**
 * The frame starts at -3 and is 100 wide, so it stands out a little over the cell on all sides.
 */
export class JiazuCreateItemUI extends layout(ItemRender<Piece>, { width: 96, height: 96 }, [
  { ...ground, width: 94, height: 94 },
  { type: "Image", var: "img_icon", x: 9, y: 9, width: 76, height: 76 },
  {
    type: "Image",
    var: "img_sel1",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "30,30,30,30",
    x: -3,
    y: -3,
    width: 100,
    height: 100,
    visible: false,
  },
]) {}
