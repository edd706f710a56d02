/*
 * Lays out a tree row that carries two looks on top of each other, a full-width one and a slightly
 * indented one, with a red dot over both.
 */
import { layout } from "../../../engine/layout/layout";
import { redDot } from "../../common/ui/panelParts";
import { ItemRender } from "../../core/ItemRender";

/**
 * Clicks pass through the words to the row itself.
 */
const word = { type: "Text", align: "center", mouseEnabled: false, bold: true } as const;

export interface TreeRow {
  readonly name: string;
  /**
   * Tells a colour heading from a recipe below it, and so which look applies.
   */
  readonly isColour: boolean;
  readonly isChosen: boolean;
  readonly isLit: boolean;
}

/** A colour of runes, or one of the recipes below it. */
export class RuneTreeRowUI extends layout(ItemRender<TreeRow>, { width: 190, height: 46, mouseEnabled: true }, [
  { type: "Image", var: "bg1", width: 190, height: 41 },
  { ...word, var: "name1", y: 9, width: 190, fontSize: 22 },
  { type: "Image", var: "bg2", x: 7, width: 176, height: 32 },
  { ...word, var: "name2", x: 7, y: 6, width: 176, fontSize: 19 },
  { ...redDot, var: "red", x: 168, y: -2 },
]) {}
