/*
 * Lays out one attribute line of 270 by 32, with its type at the left and its value from x 100.
 */
import { layout } from "../../../engine/layout/layout";
import type { AttrPair } from "../../../utils/attr/attributes";
import { ItemRender } from "../../core/ItemRender";
import { plain } from "./parts";

export class BeastAttriItemUI extends layout(ItemRender<AttrPair>, { width: 270, height: 32 }, [
  { ...plain, var: "typeTxt", y: 4 },
  { ...plain, var: "valueTxt", x: 100, y: 4, color: "#ffffff" },
]) {}
