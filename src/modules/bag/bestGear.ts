import { compareEqupGreatBThenA } from "../common/equipment";
import { getPartById } from "../common/itemIds";
import { ItemEquipCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";

/** Which pieces of a bag are worth wearing, now or later. */

const LAST_PLAIN_PART = 8;

type Records = readonly ItemRecord[];

/** The two talismans are never smelted and have their own rules. */
export const isPlainPart = ([id]: ItemRecord): boolean => getPartById(id) <= LAST_PLAIN_PART;

export function canWear([id]: ItemRecord): boolean {
  const row = ItemEquipCfg.instance.getItemCfgById(id);
  return !!row && PlayerModel.instance.eraLevel >= row.era && PlayerModel.instance.level >= row.level;
}

/** The best piece of each group. */
function bestOf(records: Records, groupOf: (record: ItemRecord) => string): Map<string, ItemRecord> {
  const best = new Map<string, ItemRecord>();
  for (const record of records) {
    const group = groupOf(record);
    if (compareEqupGreatBThenA(best.get(group), record)) best.set(group, record);
  }
  return best;
}

/** By part, what is better than the piece worn there. */
export function betterThanWorn(records: Records): Map<number, ItemRecord> {
  const wearable = bestOf(records.filter(canWear), ([id]) => `${getPartById(id)}`);
  const better = [...wearable].map(([part, record]) => [Number(part), record] as const);
  return new Map(
    better.filter(([part, record]) => compareEqupGreatBThenA(PlayerModel.instance.getEquipByPart(part), record)),
  );
}

/** By part and rebirth, the best of what the player has to grow into. */
export function bestForLater(records: Records): ItemRecord[] {
  const later = records.filter((record) => isPlainPart(record) && !canWear(record));
  return [...bestOf(later, ([id]) => `${getPartById(id)}/${ItemEquipCfg.instance.getItemCfgById(id)?.era}`).values()];
}
