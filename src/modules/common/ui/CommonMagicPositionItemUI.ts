/*
 * Lays out a titled group of attributes, with an empty box for its lines.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { AttrGroup } from "../attrGroups";

/**
 * The height of 60 covers the heading alone; `lines` starts right below it, so its content adds to
 * the space a group takes.
 */
export class CommonMagicPositionItemUI extends layout(ItemRender<AttrGroup>, { width: 588, height: 60 }, [
  { type: "Image", skin: "common/img_common_biaoti.png", x: 4, y: 8, width: 580, height: 44 },
  {
    type: "Text",
    var: "txtTitle",
    x: 24,
    y: 8,
    width: 540,
    height: 44,
    valign: "middle",
    fontSize: 26,
    bold: true,
    color: "#ffd592",
  },
  { type: "Box", var: "lines", y: 60 },
]) {}
