/*
 * Lays out one attribute in a line: name, present value, arrow and next value, from left to right.
 * Each part bears its `var` as its `name` too, so both must be changed together.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { CompAttrListItemVO } from "../CompAttrListItemVO";

const text = { type: "Text", height: 40, valign: "middle", fontSize: 24 } as const;

export class CompAttListUI extends layout(ItemRender<CompAttrListItemVO>, { width: 280, height: 40 }, [
  { ...text, var: "txtName", name: "txtName", width: 76, color: "#b8bfc9" },
  { ...text, var: "txtValue", name: "txtValue", x: 82, width: 76, color: "#ffffff" },
  {
    type: "Image",
    var: "goArrow",
    name: "goArrow",
    skin: "common/icon_zongzi_jiantougreen.png",
    x: 160,
    y: 7,
    width: 26,
    height: 26,
  },
  { ...text, var: "txtNextValue", name: "txtNextValue", x: 192, width: 88, color: "#2be45e" },
]) {}
