import { DataCfg } from "../../src/modules/config/DataCfg";
import { ItemEquipCfg } from "../../src/modules/config/itemTables";
import type { EquipDetail } from "../../src/modules/player/messages";
import { fightOf, strengthens } from "./attributes";
import { worn } from "./equipment";

/** From this quality on a piece brings extra attributes, one more with each step. */
const PLAIN_QUALITY = 2;
const MOST = 3;

/** Rolls what makes a new piece of equipment differ from others of its kind. */
export function rollDetail(itemId: number, occ: number): EquipDetail {
  const row = ItemEquipCfg.instance.getItemCfgById(itemId, occ);
  const quality = row?.quality ?? 0;
  const pool = DataCfg.rows("item_attr_pool").filter((extra) => extra.quality <= quality);
  const rolled: number[] = [];
  for (let left = Math.min(MOST, quality - PLAIN_QUALITY); left > 0 && pool.length > 0; left--) {
    const [extra] = pool.splice(Math.floor(Math.random() * pool.length), 1);
    if (extra) rolled.push(extra.id);
  }
  const power = (row?.score[0] ?? 0) + fightOf(rolled.flatMap(attrsOf), row?.level);
  return [[], [], rolled.map((id) => [id] as const), [], [0, [0, 0, 0, 0, 0]], 0, power, power, 0];
}

const attrsOf = (poolId: number) => DataCfg.getCfgById("item_attr_pool", poolId)?.attrs ?? [];

strengthens(
  (player) =>
    Object.values(worn(player)).flatMap(([, , , detail]) =>
      detail ? [...detail[0], ...detail[1], ...detail[2]].flatMap(([poolId]) => attrsOf(poolId)) : [],
    ),
  "装备",
);
