import { GlobalData } from "../../base/GlobalData";
import { XianfuBuildCfg } from "../config/estateTables";
import type { ItemRecord } from "../player/messages";
import type { Building } from "./messages";

/** A recipe of a furnace. */
export interface Recipe {
  readonly item: number;
  readonly material: number;
  /** How much material one smelt takes. */
  readonly amount: number;
  /** In percent. */
  readonly chance: number;
  /** Smelts in one run. */
  readonly most: number;
  readonly ms: number;
}

const recipeOf = ([
  item = 0,
  ,
  material = 0,
  amount = 0,
  chance = 0,
  most = 0,
  ,
  ms = 0,
]: readonly number[]): Recipe => ({
  item,
  material,
  amount,
  chance,
  most,
  ms,
});

/** Everything that a furnace will ever make, in the order in which it learns it. */
export function recipesOf(type: number): Recipe[] {
  const rows = XianfuBuildCfg.instance;
  const all: Recipe[] = [];
  for (;;) {
    const row = rows.getCfgByIdAndLv(type, rows.getOpenLvByTypeAndIndex(type, all.length));
    const product = row?.products[all.length];
    if (!product) return all;
    all.push(recipeOf(product));
  }
}

export const shownAs = ({ item }: Recipe): ItemRecord => [item, 0, 0, null];

/** What a furnace makes now, and how many of its smelts are done. */
export function runOf([type, , end, , , , , smelts, , , count]: Building) {
  const recipe = recipesOf(type)[smelts[0]?.[0] ?? 0];
  const toCome = recipe ? Math.ceil((end - GlobalData.serverTime) / recipe.ms) : 0;
  return { recipe, done: Math.max(0, count - toCome), count };
}

export const countText = ({ done, count }: ReturnType<typeof runOf>): string => `炼制次数: ${done}/${count}`;

/** How many pieces a run has brought. */
export const yieldOf = ([, , , , , , , smelts]: Building): number => smelts.reduce((sum, [, made]) => sum + made, 0);
