/*
 * Lays out one attribute line: a name box with a colon, then the value.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { AttrLine } from "../AttrUtil";

/**
 * Shared by both texts; `as const` keeps values such as "Text" as literal types instead of plain
 * strings.
 */
const text = { type: "Text", height: 36, valign: "middle", font: "SimHei", fontSize: 28 } as const;

export class CommonAttributeItemUI extends layout(ItemRender<AttrLine>, { width: 350, height: 36 }, [
  {
    type: "Box",
    var: "attrName",
    width: 112,
    height: 36,
    child: [{ ...text, var: "nextTex", text: "：", x: 112, color: "#b8bfc9" }],
  },
  { ...text, var: "attrValue", x: 112, width: 186, color: "#ffffff" },
]) {}
