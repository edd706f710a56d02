import { getStoneTypeById } from "../common/itemIds";
import { ItemRuneCfg } from "../config/ItemRuneCfg";
import { RuneRefineCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";
import { isCoreRune } from "./slots";

const LEVELS = 10_000;
/** The first colour stands for all that is plainer, too. */
const [AUTO, FIRST_COLOUR] = [0, 1];

const qualityOf = (id: number): number => RuneRefineCfg.instance.getCfgById(id)?.quality ?? 0;
const yieldsNothing = (id: number): boolean => RuneRefineCfg.instance.getCfgById(id)?.yields.length === 0;

export const isOnlyForResolving = (id: number): boolean =>
  getStoneTypeById(id) === ItemRuneCfg.instance.resolveRuneSubTypeId;

/** The essence that so many units of a rune give. */
export const essenceOf = (id: number, units: number): number =>
  (RuneRefineCfg.instance.getCfgById(id)?.yields[0]?.[1] ?? 0) * units;

/** Whether the filters choose a rune. They never choose core runes, nor what gives nothing. */
export function isFiltered(id: number, filters: readonly number[]): boolean {
  if (isCoreRune(id) || yieldsNothing(id)) return false;
  const colour = Math.max(FIRST_COLOUR, qualityOf(id) - 1);
  return filters.some((filter) => filter !== AUTO && filter === colour);
}

/** A row for each unit; what is only there to be resolved goes as a whole. */
export function resolvable(records: readonly ItemRecord[], isInlaid: (type: number) => boolean): ItemRecord[] {
  return records
    .filter(([id]) => RuneRefineCfg.instance.getCfgById(id))
    .flatMap((record): ItemRecord[] => {
      const [id, count, uid, extra] = record;
      return isOnlyForResolving(id) ? [record] : Array.from({ length: count }, () => [id, 1, uid, extra]);
    })
    .sort(([a], [b]) => compare(a, b, isInlaid));
}

function compare(a: number, b: number, isInlaid: (type: number) => boolean): number {
  const first = (rule: (id: number) => boolean): number => Number(rule(b)) - Number(rule(a));
  const bySpare = first(isOnlyForResolving);
  if (bySpare !== 0) return bySpare;
  if (isOnlyForResolving(a)) return qualityOf(b) - qualityOf(a) || b - a;
  const worth = (id: number): number => qualityOf(id) * LEVELS + (id % LEVELS);
  return first(yieldsNothing) || first((id) => !isInlaid(getStoneTypeById(id))) || worth(b) - worth(a) || b - a;
}
