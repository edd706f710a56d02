/*
 * Lays out one attribute row: type, present value, green arrow and increase, from left to right.
 * The texts share one style and take no mouse input, and the row's data is an AttrPair.
 */
import { layout } from "../../../engine/layout/layout";
import type { AttrPair } from "../../../utils/attr/attributes";
import { ItemRender } from "../../core/ItemRender";

const line = { type: "Text", y: 4, fontSize: 24, color: "#b8bfc9", mouseEnabled: false } as const;

export class RefineAttriItemUI extends layout(ItemRender<AttrPair>, { width: 300, height: 34 }, [
  { ...line, var: "typeTxt" },
  { ...line, var: "valueTxt", x: 84 },
  {
    type: "Image",
    var: "addImg",
    skin: "common/icon_zongzi_jiantougreen.png",
    x: 180,
    y: 4,
    width: 26,
    height: 26,
  },
  { ...line, var: "addTxt", x: 210 },
]) {}
