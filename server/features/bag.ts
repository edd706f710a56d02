import type { RowOf } from "../../content/table";
import { checkIsManualGift, contentOf } from "../../src/modules/bag/gifts";
import {
  askBags,
  bagChanges,
  bagContent,
  giftOpened,
  itemsWorn,
  itemUsed,
  openGift,
  useItem,
  wearItems,
} from "../../src/modules/bag/messages";
import { findFullBag, needsBag, roomFor } from "../../src/modules/bag/room";
import { getItemTypeById, getPartById } from "../../src/modules/common/itemIds";
import { getBagIdById, getOverlapByItemId } from "../../src/modules/common/items";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { ItemEquipCfg, ItemMaterialCfg } from "../../src/modules/config/itemTables";
import type { ItemRecord, WornPart } from "../../src/modules/player/messages";
import { summed } from "../../src/utils/summed";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { rollDetail } from "./bestAttributes";
import { wear, worn } from "./equipment";
import { growth } from "./player";
import { amountOf, earn, onSpent, pay } from "./purse";

type Amounts = readonly (readonly [itemId: number, count: number])[];
type Change = readonly [bagId: number, record: ItemRecord];

const BAGS = 12;
const ITEMS = 0;
export const EQUIPMENT_BAG = 1;
const LOOKS = 8;
const EQUIPMENT = 5;
const FIRST_UID = 1001;
const USED = 5;
/** Moves within the role are no gains. */
const SILENT = 0;
const LATE = 8;

/** So many kinds of things the veteran has in each bag. */
const SHOWN = 60;

/** What every role begins with. */
const SWORD = 50111011;
const STARTER_GIFT = 31940001;

/** What the role owns, by bag. Gains that found no room wait for it, counted by item. */
const bags = rolePart("bag", ({ sex }) => ({
  nextUid: FIRST_UID + 2,
  items: {
    0: [[STARTER_GIFT, 1, FIRST_UID, null]],
    [EQUIPMENT_BAG]: [[SWORD, 1, FIRST_UID + 1, rollDetail(SWORD, sex)]],
  } as Record<number, ItemRecord[]>,
  waiting: {} as Record<number, number>,
}));

/** All that fits a role's sex, the weakest first. */
const piecesFor = ({ role }: Player): RowOf<"item_equip">[] =>
  DataCfg.rows("item_equip")
    .filter(({ occ }) => occ === 0 || occ === role.sex)
    .sort((a, b) => a.order - b.order);

/** Dresses a role in the best that its level allows. */
function wearBest(player: Player, roll: (itemId: number, occ: number) => ItemRecord[3] = rollDetail): void {
  const wearable = piecesFor(player).filter(({ id }) => canWear(player, [id, 1, 0, null]));
  for (const [part, id] of new Map(wearable.map((row) => [getPartById(row.id), row.id]))) {
    worn(player)[part] = [id, 1, bags(player).nextUid++, roll(id, player.role.sex)];
  }
}
// Plain pieces: nobody's place in a ranking changes with a restart.
eachPerson((person) => wearBest(person, () => null));

/** He has some of everything. What he hasn't come to wear lies beside it. */
veteran((player) => {
  wearBest(player);
  give(
    player,
    piecesFor(player)
      .slice(-SHOWN)
      .map(({ id }) => [id, 1]),
    SILENT,
  );
  for (const table of ["item_material", "item_stone", "item_beast"] as const) {
    const items = DataCfg.rows(table).filter(({ id }) => needsBag(id));
    give(
      player,
      items.slice(0, SHOWN).map(({ id }) => [id, getOverlapByItemId(id) > 1 ? 200 : 1]),
      SILENT,
    );
  }
});

/** What a VIP level adds to the bags counts from the day that there are VIP levels. */
export const bagRights = { vipLevel: (_player: Player): number => 0 };

export const itemsIn = (player: Player, bagId: number): readonly ItemRecord[] => bags(player).items[bagId] ?? [];

/** How much of an item or a currency the player has. */
export const countOf = (player: Player, itemId: number): number =>
  needsBag(itemId)
    ? itemsIn(player, getBagIdById(itemId)).reduce((sum, [id, count]) => (id === itemId ? sum + count : sum), 0)
    : amountOf(player, itemId);

export const hasRoom = (player: Player, items: Amounts): boolean =>
  findFullBag(
    items.map(([id, count]) => [id, count, 0, null]),
    (bagId) => itemsIn(player, bagId),
    bagRights.vipLevel(player),
  ) === null;

/**
 * Gives items, currencies and experience. The source tells the client how to announce them. What finds no room comes
 * as soon as there is some; who can refuse instead asks `hasRoom` first.
 */
export function give(player: Player, items: Amounts, source: number): void {
  const changes: Change[] = [];
  for (const [id, count] of items) {
    if (!needsBag(id) || count <= 0) continue;
    const room = roomFor(id, (bagId) => itemsIn(player, bagId), bagRights.vipLevel(player));
    const fitting = Math.min(count, room);
    if (fitting > 0) changes.push(...add(player, id, fitting));
    if (fitting < count) wait(player, id, count - fitting);
  }
  tell(player, changes, source);
  const money = items.filter(([id]) => !needsBag(id));
  if (money.length > 0) earn(player, money, source);
}

/** Puts things into a bag that isn't their own, where they lie until they are fetched. */
export function stow(player: Player, bagId: number, items: Amounts): void {
  const changes = items.flatMap(([id, count]) => (count > 0 ? add(player, id, count, bagId) : []));
  tell(player, changes, SILENT);
}

/** Fetches all that lies there. What finds no room comes later. */
export function fetchFrom(player: Player, bagId: number, source: number): void {
  const held = [...itemsIn(player, bagId)];
  const changes = held.map(([id, , uid, detail]) => put(player, bagId, [id, 0, uid, detail]));
  tell(player, changes, SILENT);
  give(
    player,
    held.map(([id, count]) => [id, count]),
    source,
  );
}

/** Takes everything, items and currencies, or nothing when something is short. */
export function spend(player: Player, costs: Amounts): boolean {
  const items = summed(costs.filter(([id]) => needsBag(id)));
  if (items.some(([id, count]) => count < 0 || countOf(player, id) < count)) return false;
  const money = costs.filter(([id]) => !needsBag(id));
  if (money.length > 0 && !pay(player, money)) return false;
  tell(
    player,
    items.flatMap(([id, count]) => take(player, id, count)),
    SILENT,
  );
  letIn(player);
  if (items.length > 0) for (const hear of onSpent) hear(player, items);
  return true;
}

/** Takes whole records out of a bag; null, and nothing taken, when one isn't there or isn't fit for it. */
export function takeHeld(
  player: Player,
  bagId: number,
  uids: readonly number[],
  isFit: (record: ItemRecord) => boolean,
): ItemRecord[] | null {
  const taken = itemsIn(player, bagId).filter((record) => uids.includes(record[2]) && isFit(record));
  if (taken.length === 0 || taken.length < uids.length) return null;
  tell(
    player,
    taken.map(([id, , uid, detail]) => put(player, bagId, [id, 0, uid, detail])),
    SILENT,
  );
  letIn(player);
  return taken;
}

/** Takes so many units of some records; null, and nothing taken, when one hasn't got them. */
export function takeUnits(
  player: Player,
  bagId: number,
  units: readonly (readonly [uid: number, count: number])[],
): Amounts | null {
  const held = new Map(itemsIn(player, bagId).map((record) => [record[2], record]));
  const isThere = units.every(([uid, count]) => count > 0 && count <= (held.get(uid)?.[1] ?? 0));
  if (!isThere || new Set(units.map(([uid]) => uid)).size < units.length) return null;
  const taken: (readonly [itemId: number, count: number])[] = [];
  const changes = units.flatMap(([uid, count]) => {
    const record = held.get(uid);
    if (!record) return [];
    const [id, all, , detail] = record;
    taken.push([id, count]);
    return [put(player, bagId, [id, all - count, uid, detail])];
  });
  tell(player, changes, SILENT);
  letIn(player);
  return taken;
}

function tellBags(player: Player): void {
  for (let bagId = 0; bagId < BAGS; bagId++) player.send(bagContent, [bagId, itemsIn(player, bagId)]);
}
answer(askBags, tellBags);
keepsTold(tellBags);

/** Older roles have coins lying among their looks, where nothing can be bought with them. */
onEntry((player) => {
  const coins = itemsIn(player, LOOKS).filter(([id]) => !needsBag(id));
  for (const [id, , uid, detail] of coins) put(player, LOOKS, [id, 0, uid, detail]);
  const amounts = coins.map(([id, count]) => [id, count] as const);
  if (coins.length > 0) earn(player, amounts, SILENT);
});

/** Items that do more than give something: their features take them and answer with the code for the client. */
export const uses = new Map<number, (player: Player, count: number) => number>();

answer(useItem, (player, [itemId, uid, count]) => {
  const use = uses.get(itemId);
  if (use) {
    player.send(itemUsed, [count > 0 ? use(player, count) : REFUSED, itemId, count]);
    return;
  }
  const content = checkIsManualGift(itemId) ? [] : contentOf(itemId);
  const gains = content.map(([id, amount]) => [id, amount * count] as const);
  player.send(itemUsed, [unpack(player, itemId, uid, count, gains), itemId, count]);
});

/** Each of the gifts gives one of the things in it. */
answer(openGift, (player, [uid, choices]) => {
  const gift = itemsIn(player, ITEMS).find((record) => record[2] === uid)?.[0] ?? 0;
  const content = checkIsManualGift(gift) ? contentOf(gift) : [];
  const gains = choices.flatMap(([itemId, times]) =>
    content.filter(([id]) => id === itemId && times > 0).map(([id, amount]) => [id, amount * times] as const),
  );
  const count = choices.reduce((sum, [, times]) => sum + times, 0);
  const isFair = gains.length === choices.length;
  player.send(giftOpened, [isFair ? unpack(player, gift, uid, count, gains) : REFUSED]);
});

/** Takes held items and gives what they turn into. Answers with the code for the client. */
function unpack(player: Player, itemId: number, uid: number, count: number, gains: Amounts): number {
  const row = ItemMaterialCfg.instance.getItemCfgById(itemId);
  const bagId = getBagIdById(itemId);
  const held = itemsIn(player, bagId).find((record) => record[2] === uid && record[0] === itemId);
  const mayUse = row && growth(player).level >= row.needLevel && bagRights.vipLevel(player) >= row.needVip;
  if (!held || !mayUse || gains.length === 0 || count <= 0 || count > held[1]) return REFUSED;
  if (!hasRoom(player, gains)) return NO_ROOM;
  tell(player, [put(player, bagId, [itemId, held[1] - count, uid, held[3]])], SILENT);
  give(player, gains, USED);
  letIn(player);
  return 0;
}

answer(wearItems, (player, [uids]) => {
  const pieces = uids.map((uid) => itemsIn(player, EQUIPMENT_BAG).find((record) => record[2] === uid));
  const parts = new Set(pieces.map((piece) => piece && getPartById(piece[0])));
  if (pieces.length === 0 || parts.size < pieces.length || !pieces.every((piece) => piece && canWear(player, piece))) {
    player.send(itemsWorn, [REFUSED]);
    return;
  }
  const changes: Change[] = [];
  const puttingOn: WornPart[] = [];
  for (const piece of pieces) {
    if (!piece) continue;
    const [id, , uid, detail] = piece;
    const part = getPartById(id);
    const old = worn(player)[part];
    changes.push(put(player, EQUIPMENT_BAG, [id, 0, uid, detail]));
    if (old) changes.push(put(player, EQUIPMENT_BAG, old));
    puttingOn.push([part, piece]);
  }
  wear(player, puttingOn);
  tell(player, changes, SILENT);
  letIn(player);
  player.send(itemsWorn, [0]);
});

function canWear(player: Player, [id]: ItemRecord): boolean {
  const row = ItemEquipCfg.instance.getItemCfgById(id, player.role.sex);
  const { level, rebirth } = growth(player);
  return !!row && row.era <= Math.floor(rebirth / 100) && row.level <= level;
}

/** Fills held stacks, then takes new cells. */
function add(player: Player, itemId: number, count: number, bagId = getBagIdById(itemId)): Change[] {
  const limit = Math.max(1, getOverlapByItemId(itemId));
  const changes: Change[] = [];
  let left = count;
  for (const [id, held, uid, detail] of [...itemsIn(player, bagId)]) {
    if (id !== itemId || held >= limit || left === 0) continue;
    const added = Math.min(left, limit - held);
    left -= added;
    changes.push(put(player, bagId, [id, held + added, uid, detail]));
  }
  while (left > 0) {
    const taken = Math.min(left, limit);
    left -= taken;
    const detail = getItemTypeById(itemId) === EQUIPMENT ? rollDetail(itemId, player.role.sex) : null;
    changes.push(put(player, bagId, [itemId, taken, bags(player).nextUid++, detail]));
  }
  return changes;
}

/** Takes from the smallest stacks first. */
function take(player: Player, itemId: number, count: number): Change[] {
  const bagId = getBagIdById(itemId);
  const stacks = itemsIn(player, bagId).filter(([id]) => id === itemId);
  let left = count;
  return [...stacks]
    .sort((a, b) => a[1] - b[1])
    .flatMap(([id, held, uid, detail]) => {
      const taken = Math.min(left, held);
      left -= taken;
      return taken > 0 ? [put(player, bagId, [id, held - taken, uid, detail])] : [];
    });
}

/** Stores a record's new state; one with a count of 0 goes. */
function put(player: Player, bagId: number, record: ItemRecord): Change {
  const all = bags(player).items;
  const bag = (all[bagId] ??= []);
  const at = bag.findIndex((held) => held[2] === record[2]);
  if (record[1] <= 0) bag.splice(at, at < 0 ? 0 : 1);
  else if (at < 0) bag.push(record);
  else bag[at] = record;
  return [bagId, record];
}

/** Hears that something has found no room. */
export const onWait: ((player: Player) => void)[] = [];

function wait(player: Player, itemId: number, count: number): void {
  const { waiting } = bags(player);
  waiting[itemId] = (waiting[itemId] ?? 0) + count;
  for (const hear of onWait) hear(player);
}

/** Room may have come free for what waits. */
function letIn(player: Player): void {
  const part = bags(player);
  const late = Object.entries(part.waiting).map(([id, count]) => [Number(id), count] as const);
  part.waiting = {};
  if (late.length > 0) give(player, late, LATE);
}

function tell(player: Player, changes: readonly Change[], source: number): void {
  if (changes.length > 0) player.send(bagChanges, [source, changes]);
}
