/*
 * Lays out attributes as tiles, three to a row, with the name above the value. Three tiles and two
 * gaps give 3*148 + 2*12 = 468, which x 66 centres in 600.
 */
import { layout } from "../../../engine/layout/layout";
import type { AttrPair } from "../../../utils/attr/attributes";
import { ItemRender } from "../../core/ItemRender";

export class TipAttTile extends layout(ItemRender<AttrPair>, { width: 148, height: 94 }, [
  { type: "Image", skin: "tips/img_tips_jinengxiaoguo.png", width: 148, height: 94 },
  { type: "Text", var: "txtName", y: 14, width: 148, align: "center", fontSize: 24, color: "#b8bfc9" },
  { type: "Text", var: "txtValue", y: 50, width: 148, align: "center", fontSize: 24, color: "#2be45e" },
]) {}

/**
 * The list names no cell here, so TipAttTile has to be assigned by the code that uses it.
 */
export class TipCompAttTypeListUI extends layout(ItemRender<readonly AttrPair[]>, { width: 600, height: 110 }, [
  { type: "List", var: "list", x: 66, y: 8, width: 468, height: 94, spaceX: 12, spaceY: 12, repeatX: 3 },
]) {}
