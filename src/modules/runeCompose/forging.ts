import { runeBaseOf } from "../common/itemIds";
import { RuneRefineCfg } from "../config/itemTables";
import { type RuneRecipe, runeComposeCfg } from "../config/runeComposeCfg";

/** The rules of the forge, for client and server. */

export const BOX_PLACES = 5;

export const isSameRune = (a: number, b: number): boolean => runeBaseOf(a) === runeBaseOf(b);

export const needsOf = ({ needRunes }: RuneRecipe): number[] => needRunes.map(([id = 0]) => id);

/** The essence that has raised a rune from one level to another. */
export function essenceBetween(from: number, to: number): number {
  let sum = 0;
  for (let id = from; id < to; id++) sum += RuneRefineCfg.instance.getCfgById(id)?.cost[1] ?? 0;
  return sum;
}

/** The recipe that has made a rune, whatever its level is now. */
export const recipeOf = (runeId: number): RuneRecipe | null =>
  runeComposeCfg.instance.getCfg(runeBaseOf(runeId) + 1) ?? null;
