/*
 * Checks composing through the real message dispatch, with four small recipes on a role whose bag
 * is laid out by hand. They cover pieces chosen by the player or by the server, a tool that is
 * raised where it is worn, and several items at once. Failed tries run before successful ones on
 * the same bag, so the later counts also show that failures took nothing.
 */
import { beforeEach, expect, it, vi } from "vitest";
import equipmentRows from "../../content/rows/equipment";
import * as messages from "../../src/modules/compose/messages";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { countOf, itemsIn } from "./bag";
import "./compose";
import { worn } from "./equipment";
import { growth } from "./player";

const [SWORD, HELMET, BETTER, TOOL, NEXT_TOOL, SPARE] = [50111011, 50111021, 50121011, 50752092, 50852092, 50451091];
const [SHARD, GEM, NEXT_GEM] = [11030101, 40110001, 40120001];
const [SHORT, CANNOT, GONE] = [12003, 17001, 17004];
const [FORGED, REBORN, TOOLS, GEMS] = [1, 2, 3, 4];
let player: Player;

/**
 * Composes once and returns the code. The answer must be the last message sent to the player; -1
 * stands for one without a body.
 */
function compose(id: number, uids: number[] = [], count = 1): number {
  const send = vi.spyOn(player, "send");
  dispatch({ player } as Session, messages.compose, [id, uids, count]);
  const [reply, body] = send.mock.lastCall ?? [];
  expect(reply).toBe(messages.composed);
  return (body as readonly number[])[0] ?? -1;
}

beforeEach(async () => {
  // Three pieces and four shards make one better sword. The second recipe differs just in the
  // rebirth it asks for.
  const forged = { itemId: BETTER, topClass: ["11", ""], materials: [[50111990, 3]], extras: [[SHARD, 4]] } as const;
  await useTables(equipmentRows, {
    action_open: [27, 252].map((id) => ({ id })),
    item_material: [{ id: SHARD, stack: 999 }],
    item_stone: [GEM, NEXT_GEM].map((id) => ({ id, stack: 999 })),
    compose: [
      { id: FORGED, ...forged },
      { id: REBORN, ...forged, rebirth: 102 },
      { id: TOOLS, itemId: NEXT_TOOL, topClass: ["5", ""], materials: [[TOOL, 1]], extras: [[SPARE, 1]] },
      { id: GEMS, itemId: NEXT_GEM, topClass: ["4", ""], materials: [[GEM, 3]] },
    ],
  });
  player = World.open(null).take(World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  // The unique ids run from 11: swords 11 and 12, helmets 13 and 14, the better sword 15, the
  // spare tool 16.
  const pieces = [SWORD, SWORD, HELMET, HELMET, BETTER, SPARE].map((id, i) => [id, 1, 11 + i, null]);
  const items = { 0: [[SHARD, 10, 1, null]], 1: pieces, 2: [[GEM, 7, 2, null]] };
  player.role.parts.bag = { nextUid: 30, items, waiting: {} };
});

it("forges from exactly the pieces that fit, or from those that it chooses itself", () => {
  // Too few, one piece named twice, and too many.
  const refused: [uids: number[], code: number][] = [
    [[11, 12], CANNOT],
    [[11, 11, 12], CANNOT],
    [[11, 12, 13, 14], CANNOT],
    // Of another quality, and not there.
    [[11, 12, 15], GONE],
    [[11, 12, 99], GONE],
  ];
  for (const [uids, code] of refused) expect([uids, compose(FORGED, uids)]).toEqual([uids, code]);
  // The rebirth is still missing, and all ten shards remain.
  expect([compose(REBORN), countOf(player, SHARD)]).toEqual([CANNOT, 10]);
  growth(player).rebirth = 102;
  expect([compose(REBORN), countOf(player, SHARD), countOf(player, BETTER)]).toEqual([0, 6, 2]);
  // Three of the four fitting pieces are gone, so one is left beside two better swords and the
  // spare tool.
  expect([compose(FORGED), itemsIn(player, 1).length]).toEqual([CANNOT, 4]);
});

it("takes nothing when something is short", () => {
  // The pieces fit but there are no shards, so the pieces must stay.
  player.role.parts.bag = { nextUid: 30, items: { 1: [11, 12, 13].map((uid) => [SWORD, 1, uid, null]) }, waiting: {} };
  expect([compose(FORGED, [11, 12, 13]), itemsIn(player, 1).length]).toEqual([SHORT, 3]);
});

it("raises a spirit tool where it is worn", () => {
  expect(compose(TOOLS)).toBe(CANNOT);
  worn(player)[9] = [TOOL, 1, 9, null];
  // The worn tool changes in its place, and the spare one is used up.
  expect([compose(TOOLS), worn(player)[9]?.[0], countOf(player, SPARE)]).toEqual([0, NEXT_TOOL, 0]);
});

it("makes several items at once, but none for free", () => {
  // Three would take nine gems, and the bag has seven.
  for (const count of [0, -1, 3]) expect(compose(GEMS, [], count)).not.toBe(0);
  // Two take six gems and leave one.
  expect([compose(GEMS, [], 2), countOf(player, GEM), countOf(player, NEXT_GEM)]).toEqual([0, 1, 2]);
});
