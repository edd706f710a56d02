/*
 * Lays out one row of the rights table, a name and four marks, and exports the column measures
 * that the dialog's headings use too.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { body } from "./parts";

/** What a right is called, and which posts have it. */
export type RightRow = readonly [name: string, granted: readonly boolean[]];

export const NAME_WIDTH = 170;
export const COLUMN = 104;
/**
 * Counts columns from 0, after the name: column 2 starts at 170 + 104 * 2 = 378.
 */
export const columnX = (column: number): number => NAME_WIDTH + COLUMN * column;
/**
 * Each mark fills its cell, so a centred sign stands under its heading.
 */
const mark = { ...body, y: 0, width: COLUMN, height: 58, align: "center", fontSize: 30, bold: true } as const;

/**
 * The last column ends at 170 + 4 * 104 = 586, inside the width of 600. The marks have no text
 * here; it has to come from the granted flags, by index.
 */
export class FactionPostLimitsItemUI extends layout(ItemRender<RightRow>, { width: 600, height: 58 }, [
  { type: "Image", skin: "common/img_common_heidi.png", x: 8, width: 584, height: 56 },
  { ...body, var: "nameTxt", width: NAME_WIDTH, height: 58, align: "center", fontSize: 24, color: "#fff3d6" },
  { ...mark, var: "mark0", x: columnX(0) },
  { ...mark, var: "mark1", x: columnX(1) },
  { ...mark, var: "mark2", x: columnX(2) },
  { ...mark, var: "mark3", x: columnX(3) },
]) {}
