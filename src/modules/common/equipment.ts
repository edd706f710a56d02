import { ItemEquipCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { getPartById, getStageById, getStarById } from "./itemIds";
import { getItemQualityById } from "./items";

const PARTS = ["武器", "头部", "胸部", "臂部", "足部", "腿部", "腰部", "手部", "摸金符", "霁川尺"] as const;

export const getNameByPart = (part: number): string | undefined => PARTS[part - 1];

/** What makes one piece better than another, the weightiest first. */
const MERITS = [getStarById, getItemQualityById, getStageById];

export function compareEqupGreatBThenA(a: ItemRecord | null | undefined, b: ItemRecord | null | undefined): boolean {
  if (!a) return true;
  if (!b) return false;
  const merit = MERITS.find((of) => of(a[0]) !== of(b[0]));
  return !!merit && merit(b[0]) > merit(a[0]);
}

/** Whether the player may wear a piece and it is better than what he wears there. */
export function checkEquip(item: ItemRecord | null | undefined): boolean {
  const row = item && ItemEquipCfg.instance.getItemCfgById(item[0]);
  const player = PlayerModel.instance;
  if (!row || row.era > player.eraLevel || row.level > player.level) return false;
  return compareEqupGreatBThenA(player.getEquipByPart(getPartById(item[0])), item);
}
