/*
 * Lays out one row of the guild ranking from the shared row parts, with a name that takes taps of
 * its own.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { rowGround, rowMedal, rowName, rowPlace, rowPower, rowVacant } from "./rankParts";

export class FamilyRankingItemUI extends layout(ItemRender<readonly [place: number]>, { width: 536, height: 88 }, [
  rowGround,
  rowMedal,
  rowPlace,
  { ...rowName, var: "nameTxt", x: 104, y: 30, width: 216, mouseEnabled: true },
  rowPower,
  rowVacant,
]) {}
