/*
 * Dissolves records from the bags into the rewards that the table names for them. The whole
 * request is checked first, while rewards and uids are gathered by bag; after that the records are
 * taken and the rewards given, so that one wrong uid leaves the bags as they were.
 */
import { itemsResolved, resolveItems } from "../../src/modules/bag/messages";
import { getBagIdById } from "../../src/modules/common/items";
import { DataCfg } from "../../src/modules/config/DataCfg";
import type { Player } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom, itemsIn, takeHeld } from "./bag";
import { isFunctionOpen } from "./functions";

type Entry = readonly [itemId: number, uids: readonly number[], count: number];

const RESOLVING = 28;
const SILENT = 0;
const GONE = 17004;
const NOTHING_CHOSEN = 17007;

/** Takes whole records, whatever counts the client names. Answers with the code for the client. */
function resolve(player: Player, entries: readonly Entry[]): number {
  if (!isFunctionOpen(player, RESOLVING)) return REFUSED;
  const wanted = entries.flatMap(([id, uids]) => uids.map((uid) => ({ id, uid })));
  if (wanted.length === 0) return NOTHING_CHOSEN;
  // Nothing is taken during the loop below, so a uid named twice would find its record twice and
  // be paid twice.
  if (new Set(wanted.map(({ uid }) => uid)).size < wanted.length) return GONE;
  const rewards: (readonly [itemId: number, count: number])[] = [];
  const byBag = new Map<number, number[]>();
  for (const { id, uid } of wanted) {
    const bagId = getBagIdById(id);
    const record = itemsIn(player, bagId).find((held) => held[2] === uid && held[0] === id);
    const row = DataCfg.getCfgById("resolve", id);
    if (!record || !row) return GONE;
    // A record goes as a whole and pays for its own count: a stack of 5 at 1 each gives 5.
    rewards.push(...row.rewards.map(([itemId, each]) => [itemId, each * record[1]] as const));
    byBag.set(bagId, [...(byBag.get(bagId) ?? []), uid]);
  }
  if (!hasRoom(player, rewards)) return NO_ROOM;
  for (const [bagId, uids] of byBag) takeHeld(player, bagId, uids, () => true);
  give(player, rewards, SILENT);
  return 0;
}

answer(resolveItems, (player, [entries]) => player.send(itemsResolved, [resolve(player, entries)]));
