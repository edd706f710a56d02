/*
 * Plays a fresh role that sends rune requests, and checks the codes that come back together with
 * what is left in the places and the bag. Importing the feature without names is enough to
 * register its handlers, which the requests then reach through the ask helper. Tables and role are
 * new for each test, but within a test the steps build on one another, so moving one changes the
 * codes expected after it.
 */
import { beforeEach, expect, it } from "vitest";
import attributes from "../../content/rows/attributes";
import * as messages from "../../src/modules/rune/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give, itemsIn } from "./bag";
import "./runes";

const ESSENCE = 91740001;
const [SWORD, SWORD_TOO, SHIELD, CORE, SHARD] = [71030000, 71040000, 72040000, 79150000, 78040000];
/**
 * GONE covers more than a missing item: a rune that is held but does not fit the place gets it
 * too.
 */
const [REFUSED, GONE, TOO_FEW, NOTHING] = [10001, 17004, 12003, 17007];
let player: Player;

const answered = <T extends Body>(message: MessageId<T>, body: T, reply: MessageId): unknown =>
  ask(player, message, body).get(reply as never);
const uidOf = (id: number): number => itemsIn(player, 5).find(([held]) => held === id)?.[2] ?? 0;
const inlay = (slot: number, id: number): unknown => answered(messages.inlay, [slot, uidOf(id)], messages.inlaid);
const state = (): unknown => answered(messages.askRunes, null, messages.runes);

beforeEach(async () => {
  // Rows ending in 1 have a cost and rows ending in 2 have none, so each of these runes can be
  // raised exactly once.
  await useTables(
    {
      item_rune: [SWORD, SWORD_TOO, SHIELD, CORE]
        .map((id) => ({ id, stack: 1, layer: id === SHIELD ? 10 : 0 }))
        .concat({
          id: SHARD,
          stack: 99,
          layer: -1,
        }),
      rune_refine: [
        ...[SWORD, SWORD_TOO, SHIELD, CORE].flatMap((id) => [
          { id: id + 1, cost: [ESSENCE, 10], yields: [[ESSENCE, 10] as const], quality: id === CORE ? 5 : 3 },
          { id: id + 2, yields: [[ESSENCE, 20] as const], quality: 3 },
        ]),
        { id: SHARD, yields: [[ESSENCE, 5]], quality: 4 },
      ],
      action_open: [{ id: 163 }],
      blend: [
        ...[10001, 10002, 10008].map((id) => ({ id, numbers: [99] })),
        { id: 901301, texts: ["[1#0]", "[2#0]", "[3#5]", "[10#0]"] },
      ],
    },
    attributes,
  );
  player = newRole();
});

it("a rune goes where it fits, comes back with its level, and is raised for essence", () => {
  give(
    player,
    [SWORD, SWORD_TOO, SHIELD, CORE].map((id) => [id + 1, 1] as const),
    0,
  );
  // Place 3 is still closed, hence REFUSED. Place 1 is open, but neither rune fits there, hence
  // GONE.
  expect([inlay(1, SHIELD + 1), inlay(3, SWORD + 1), inlay(1, CORE + 1)]).toEqual([
    [GONE, 1],
    [REFUSED, 3],
    [GONE, 1],
  ]);
  expect([inlay(1, SWORD + 1), inlay(2, SWORD_TOO + 1), inlay(10, CORE + 1)]).toEqual([
    [0, 1],
    [GONE, 2],
    [0, 10],
  ]);
  const refine = (): unknown => answered(messages.refine, [1], messages.refined);
  expect(refine()).toEqual([TOO_FEW]);
  give(player, [[ESSENCE, 10]], 0);
  // The second try is REFUSED and not TOO_FEW, because the missing cost is noticed before any
  // essence is asked for.
  expect([refine(), refine()]).toEqual([[0], [REFUSED]]);
  expect(inlay(1, SWORD_TOO + 1)).toEqual([0, 1]);
  expect(state()).toEqual([
    [
      [1, SWORD_TOO + 1],
      [10, CORE + 1],
    ],
    [],
  ]);
  // The replaced rune is back in the bag as level 2, not as the level 1 that was put in.
  expect(uidOf(SWORD + 2)).toBeGreaterThan(0);
});

it("resolves what is held, once, and by itself what the filters choose", () => {
  give(
    player,
    [
      [SWORD + 1, 1],
      [CORE + 1, 1],
      [SHARD, 30],
    ],
    0,
  );
  const resolve = (...units: [number, number][]): unknown => answered(messages.resolve, [units], messages.resolved);
  const shards = uidOf(SHARD);
  expect([resolve(), resolve([shards, 31]), resolve([shards, 1], [shards, 1]), resolve([shards, -1])]).toEqual([
    [NOTHING],
    [GONE],
    [GONE],
    [GONE],
  ]);
  // 10 shards at 5 essence make 50. That 20 of 30 remain also proves that the failed requests
  // above took nothing.
  expect([resolve([shards, 10]), countOf(player, SHARD), countOf(player, ESSENCE)]).toEqual([[0], 20, 50]);
  ask(player, messages.setFilters, [[2, 4]]);
  expect(countOf(player, SWORD + 1)).toBe(1);
  // Filter 0 is the switch: the same choice without it left the sword alone.
  ask(player, messages.setFilters, [[0, 2, 4]]);
  expect([countOf(player, SWORD + 1), countOf(player, CORE + 1), countOf(player, SHARD)]).toEqual([0, 1, 20]);
});
