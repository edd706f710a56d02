/*
 * Lays out one line in a list of finds, as rich text that ignores the mouse.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import type { Find } from "../messages";

export class TreasureItemTextUI extends layout(ItemRender<Find>, { width: 500, height: 26 }, [
  { type: "HTMLDivElement", var: "findTxt", width: 500, height: 26, mouseEnabled: false },
]) {}
