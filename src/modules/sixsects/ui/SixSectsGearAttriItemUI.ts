/*
 * Lays out one narrow attribute line of a piece, with the name at the left edge and the value
 * starting at x 70.
 */
import { layout } from "../../../engine/layout/layout";
import type { AttrPair } from "../../../utils/attr/attributes";
import { ItemRender } from "../../core/ItemRender";
import { plain } from "./parts";

export class SixSectsGearAttriItemUI extends layout(ItemRender<AttrPair>, { width: 250, height: 24 }, [
  { ...plain, var: "keyTxt", text: "抗暴等级：", langCode: 186001, fontSize: 20 },
  { ...plain, var: "valueTxt", text: "+2715.22万", x: 70, fontSize: 20, color: "#ffffff" },
]) {}
