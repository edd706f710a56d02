/*
 * Turns equipment from the bag into essence, copper and furnace exp, and the furnace's level into
 * attack and life. Pieces come in two ways, chosen by the client or picked automatically at a
 * gate, and both pass through takeHeld and then smelt. There the yields are paid, the furnace is
 * fed and the deed is counted, so neither way repeats these steps. The level and the exp left over
 * are kept in one role part.
 */
import { furnace, itemsRecycled, itemsSmelted, smeltItems } from "../../src/modules/bag/messages";
import { getPartById, getStageById } from "../../src/modules/common/itemIds";
import { getItemQualityById } from "../../src/modules/common/items";
import { ItemSmeltCfg } from "../../src/modules/config/ItemSmeltCfg";
import { ItemEquipCfg } from "../../src/modules/config/itemTables";
import { COPPER } from "../../src/modules/player/currencies";
import type { ItemRecord } from "../../src/modules/player/messages";
import { type Player, rolePart } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { EQUIPMENT_BAG, give, hasRoom, itemsIn, takeHeld } from "./bag";
import { deed } from "./deeds";
import { worn } from "./equipment";
import { onGate } from "./gates";
import { isSupreme } from "./supreme";

const ESSENCE = 90730001;
const SMELTED = 7;
const LAST_PLAIN_PART = 8;
const COPPER_EACH = 100;
const KEPT_FREE = 10;
const ANY_PIECE = 50111011;

const smelted = deed("smelt");
const heat = rolePart("furnace", () => ({ level: 1, exp: 0 }));

veteran((player) => {
  heat(player).level = 12;
});

onEntry((player) => player.send(furnace, [heat(player).level, heat(player).exp]));

strengthens((player) => {
  const row = ItemSmeltCfg.instance.getItemCfgByLevel(heat(player).level);
  return row
    ? [
        [1, row.attack],
        [2, row.life],
      ]
    : [];
}, "装备");

answer(smeltItems, (player, [uids]) => {
  // Without pieces from takeHeld the answer carries REFUSED and a worth of 0, and the furnace
  // stays as it was.
  const pieces = takeHeld(player, EQUIPMENT_BAG, uids, isPlain);
  const worth = pieces ? smelt(player, pieces) : 0;
  const { level, exp } = heat(player);
  player.send(itemsSmelted, [pieces ? 0 : REFUSED, level, exp, worth, worth * COPPER_EACH, []]);
});

const isPlain = ([id]: ItemRecord): boolean => getPartById(id) <= LAST_PLAIN_PART;

const yieldsOf = (worth: number) =>
  [
    [ESSENCE, worth],
    [COPPER, worth * COPPER_EACH],
  ] as const;

/** Answers what the pieces were worth. */
function smelt(player: Player, pieces: readonly ItemRecord[]): number {
  // A piece is worth its stage times its quality: stage 2 and quality 4 make 8, which brings 8
  // essence, 800 copper and 8 exp.
  const worth = pieces.reduce((sum, [id]) => sum + getStageById(id) * getItemQualityById(id), 0);
  give(player, yieldsOf(worth), SMELTED);
  // The furnace strengthens by its level alone, so attributes are told again only when that has
  // risen.
  if (feed(player, worth)) tellAttributes(player);
  smelted(player, pieces.length);
  return worth;
}

/** With the supreme privilege the furnace takes what is no better than what the role wears, before the bag is full. */
onGate.push((player) => {
  // Asks whether ten more pieces would fit, with one item id standing in for any equipment, and
  // leaves the bag alone as long as they do.
  if (!isSupreme(player) || hasRoom(player, [[ANY_PIECE, KEPT_FREE]])) return;
  const orderOf = (id: number): number => ItemEquipCfg.instance.getItemCfgById(id, player.role.sex)?.order ?? 0;
  const isSurplus = (record: ItemRecord): boolean => {
    const own = worn(player)[getPartById(record[0])];
    // A part on which nothing is worn keeps its pieces, while a piece equal to the worn one counts
    // as surplus. An id without a table row has order 0.
    return isPlain(record) && !!own && orderOf(record[0]) <= orderOf(own[0]);
  };
  const uids = itemsIn(player, EQUIPMENT_BAG)
    .filter(isSurplus)
    .map(([, , uid]) => uid);
  const pieces = takeHeld(player, EQUIPMENT_BAG, uids, isSurplus);
  if (!pieces) return;
  const worth = smelt(player, pieces);
  player.send(furnace, [heat(player).level, heat(player).exp]);
  if (worth > 0) player.send(itemsRecycled, [yieldsOf(worth)]);
});

/** True when the furnace has risen. */
function feed(player: Player, exp: number): boolean {
  const part = heat(player);
  const before = part.level;
  part.exp += exp;
  // One feeding may raise several levels: with 10 needed for each, 25 exp at level 1 end at level
  // 3 with 5 left. At the last level there is no next row, so the loop stops and exp goes on
  // piling up.
  for (;;) {
    const needed = ItemSmeltCfg.instance.getItemCfgByLevel(part.level)?.exp ?? 0;
    if (part.exp < needed || !ItemSmeltCfg.instance.getItemCfgByLevel(part.level + 1)) return part.level > before;
    part.exp -= needed;
    part.level++;
  }
}
