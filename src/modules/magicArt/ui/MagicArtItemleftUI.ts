/*
 * Lays out the cell of a slot, with a level badge on the icon's corner and five dots for linked
 * arts.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

const text = { type: "Text", x: 90, width: 98, fontSize: 20, bold: true, mouseEnabled: false } as const;
/**
 * The type parameter keeps the number literal, so the layout gets the names skill1 to skill5
 * rather than a plain string. Dots stand 20 apart: the fifth begins at 80 and ends at 98, which
 * still fits the cell at 90 + 98 = 188 of 190.
 */
const dot = <N extends number>(n: N) =>
  ({
    type: "Image",
    var: `skill${n}` as const,
    skin: "magic_art/img_xianshu_dian.png",
    x: (n - 1) * 20,
    width: 18,
    height: 18,
  }) as const;

/**
 * The lock text and the box of dots share the space below the name, so one has to be hidden while
 * the other shows. The selection frame starts hidden and reaches 2 pixels beyond the cell on all
 * sides.
 */
export class MagicArtItemleftUI extends layout(ItemRender<number>, { width: 190, height: 98, mouseEnabled: true }, [
  {
    type: "Image",
    skin: "common/img_common_tongyonghd.png",
    sizeGrid: "24,24,24,24",
    width: 190,
    height: 98,
  },
  { type: "Image", var: "icon", x: 8, y: 13, width: 72, height: 72 },
  { ...text, var: "nameTxt", y: 18, color: "#ffffff" },
  { ...text, var: "lock", y: 50, fontSize: 16, color: "#b8bfc9", wordWrap: true },
  { type: "Image", var: "leveIma", skin: "magic_art/img_xianshu_dengji.png", x: 54, y: 6, width: 34, height: 34 },
  { ...text, var: "level", x: 54, y: 13, width: 34, align: "center", fontSize: 18, color: "#ffffff" },
  { type: "Box", var: "skill", x: 90, y: 56, child: [dot(1), dot(2), dot(3), dot(4), dot(5)] },
  {
    type: "Image",
    var: "select",
    skin: "common/frame_common_xianzhong.png",
    sizeGrid: "20,20,20,20",
    x: -2,
    y: -2,
    width: 194,
    height: 102,
    visible: false,
  },
  { ...redDot, var: "rpImg", x: 168, y: -6 },
]) {}
