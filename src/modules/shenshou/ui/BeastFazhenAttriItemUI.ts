/*
 * Lays out one attribute line of the formation: type and value, then a green arrow with addTxt.
 * The arrow and addTxt are separate elements, so both must be shown or hidden together.
 */
import { layout } from "../../../engine/layout/layout";
import type { AttrPair } from "../../../utils/attr/attributes";
import { ItemRender } from "../../core/ItemRender";
import { plain } from "./parts";

export class BeastFazhenAttriItemUI extends layout(ItemRender<AttrPair>, { width: 300, height: 34 }, [
  { ...plain, var: "typeTxt", y: 4, fontSize: 24 },
  { ...plain, var: "valueTxt", x: 84, y: 4, fontSize: 24 },
  {
    type: "Image",
    var: "addImg",
    skin: "common/icon_zongzi_jiantougreen.png",
    x: 180,
    y: 4,
    width: 26,
    height: 26,
  },
  { ...plain, var: "addTxt", x: 210, y: 4, fontSize: 24 },
]) {}
