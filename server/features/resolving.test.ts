/*
 * Sends requests for resolving through dispatch and reads the code from the last message to the
 * player. One player with a bag written by hand goes through the refusals first and the success
 * last, so the later counts rest on the earlier requests having taken nothing.
 */
import { expect, it, vi } from "vitest";
import { itemsResolved, resolveItems } from "../../src/modules/bag/messages";
import { useTables } from "../../tools/tables/useTables";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { countOf, itemsIn } from "./bag";
import "./resolving";

const [SWORD, GEM, SHARD] = [50111011, 40110001, 11030101];

it("dissolves the records that are named, all or none", async () => {
  await useTables({
    action_open: [{ id: 28 }],
    item_equip: [{ id: SWORD }],
    item_material: [{ id: SHARD, stack: 999 }],
    item_stone: [{ id: GEM, stack: 999 }],
    resolve: [
      { id: SWORD, rewards: [[SHARD, 2]] },
      { id: GEM, rewards: [[SHARD, 1]] },
    ],
  });
  const player = World.open(null).take(
    World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }),
  );
  // A record is item, count, uid and a last field: three single swords in bag 1, and one stack of
  // five gems in bag 2.
  const items = { 1: [11, 12, 13].map((uid) => [SWORD, 1, uid, null]), 2: [[GEM, 5, 2, null]] };
  player.role.parts.bag = { nextUid: 20, items, waiting: {} };
  const send = vi.spyOn(player, "send");
  const resolve = (...entries: [id: number, uids: number[], count: number][]): unknown => {
    dispatch({ player } as Session, resolveItems, [entries]);
    const [id, body] = send.mock.lastCall ?? [];
    return id === itemsResolved && (body as readonly number[])[0];
  };
  // An entry without uids chooses nothing, even with a count of 9.
  expect(resolve([SWORD, [], 9])).toBe(17007);
  // Twice the same, one that isn't there, one that is something else.
  expect([resolve([SWORD, [11], 1], [SWORD, [11], 1]), resolve([SWORD, [11, 99], 2]), resolve([GEM, [11], 1])]).toEqual(
    [17004, 17004, 17004],
  );
  expect(itemsIn(player, 1).length).toBe(3);
  // What the client counts doesn't matter.
  expect([resolve([SWORD, [11, 12], 50], [GEM, [2], 1]), countOf(player, SHARD)]).toEqual([0, 9]);
  // Sword 13 is left. The 9 shards above are 2 swords at 2 each and 5 gems at 1 each.
  expect([itemsIn(player, 1).length, countOf(player, GEM)]).toEqual([1, 0]);
});
