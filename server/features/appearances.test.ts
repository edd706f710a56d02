/*
 * Ranks up, raises, refines and wears appearances through the same requests that a client sends,
 * with the real rows. Mounts stand for all systems, as the feature registers the same handlers for
 * each. The answers are compared with the record asked for afterwards and with what is left in the
 * bag.
 */
import { beforeEach, expect, it } from "vitest";
import rows from "../../content/rows/appearances";
import { itemUsed, useItem } from "../../src/modules/bag/messages";
import { BOUND_INGOT } from "../../src/modules/player/currencies";
import { fightValue } from "../../src/modules/player/messages";
import type { AppearanceRecord } from "../../src/modules/ride/messages";
import { type AppearanceSystem, systems } from "../../src/modules/ride/systems";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask as askServer, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { World } from "../game/World";
import { showRecord } from "../scene/showRecord";
import "./appearances";
import { countOf, give, itemsIn, spend } from "./bag";
import { growth } from "./player";

const { ride, outfit } = systems;
const [GRASS, WHETSTONE, HORSE_ITEM, HORSE, OX] = [11140001, 11340001, 15430001, 301, 302];
const [SHORT, SHORT_OF_INGOTS, REFUSED] = [12020, 12012, 10001];
let player: Player;

beforeEach(async () => {
  await useTables(rows);
  player = newRole();
  growth(player).level = 64;
});

const ask = <T extends Body>(id: MessageId<T>, body: T): Map<number, Body> => askServer(player, id, body);
/**
 * Asks the server anew instead of looking into the role, so it also covers what a client would be
 * shown.
 */
const recordOf = ({ messages }: AppearanceSystem, of = player): AppearanceRecord =>
  askServer(of, messages.askInfo, null).get(messages.info) as unknown as AppearanceRecord;
const rankUp = (buysMissing = 0): unknown => ask(ride.messages.rankUp, [buysMissing, 0]).get(ride.messages.rankedUp);

it("rises for material, buys only what is missing, and takes nothing from who is too poor", () => {
  expect(rankUp()).toEqual([SHORT]);
  give(player, [[GRASS, 1]], 0);
  const told = ask(ride.messages.rankUp, [0, 0]);
  // A Map keeps the order in which its keys came, so this checks the order of sending: first the
  // record, then the fight value, and the answer last.
  expect(
    [...told.keys()].filter((id) => [ride.messages.changed, fightValue, ride.messages.rankedUp].includes(id)),
  ).toEqual([ride.messages.changed, fightValue, ride.messages.rankedUp]);
  expect(recordOf(ride)[0].slice(0, 2)).toEqual([0, 10]);
  // Leaves exactly 3. The missing material costs 2, so the first purchase succeeds with 1 left,
  // and the second is refused without taking that one.
  spend(player, [[BOUND_INGOT, countOf(player, BOUND_INGOT) - 3]]);
  expect([rankUp(1), countOf(player, BOUND_INGOT)]).toEqual([[0], 1]);
  expect([rankUp(1), countOf(player, BOUND_INGOT)]).toEqual([[SHORT_OF_INGOTS], 1]);
});

it("fills the present star with a pill", () => {
  give(
    player,
    [
      [ride.advancer, 2],
      [GRASS, 1],
    ],
    0,
  );
  // Gives the star 10 blessing first, so that the pill is seen to clear it as well as to add a
  // star.
  rankUp();
  const [, , uid] = itemsIn(player, 0).find(([id]) => id === ride.advancer) ?? [0, 0, 0];
  expect(ask(useItem, [ride.advancer, uid, 1]).get(itemUsed)).toEqual([0, ride.advancer, 1]);
  // One star more, no blessing, and one of the two pills left.
  expect([recordOf(ride)[0].slice(0, 2), countOf(player, ride.advancer)]).toEqual([[1, 0], 1]);
});

it("refines a skin up to the cap of its level, and further once the skin has the star for it", () => {
  const refine = (): unknown => ask(ride.messages.refine, [HORSE, 1]).get(ride.messages.refined);
  const refined = (): unknown => recordOf(ride)[1][1][0]?.[3];
  give(
    player,
    [
      [HORSE_ITEM, 4],
      [WHETSTONE, 30],
    ],
    0,
  );
  // The material is in the bag, so the refusal comes from the skin that isn't owned yet.
  expect(refine()).toEqual([REFUSED]);
  ask(ride.messages.raise, [HORSE]);
  // Of 30 whetstones the refining takes 20 and stops at the cap, which the next try then runs
  // into.
  expect([refine(), refined(), countOf(player, WHETSTONE)]).toEqual([[0], [[1, 2, 20]], 10]);
  expect(refine()).toEqual([REFUSED]);
  // Two more stars lift the cap, and the 10 whetstones that were left bring the 20 up to 30.
  for (const _ of [2, 3]) ask(ride.messages.raise, [HORSE]);
  expect([refine(), refined()]).toEqual([[0], [[1, 2, 30]]]);
});

it("wears only what is owned; everybody sees it, and it is still on after a restart", () => {
  const show = (id: number): unknown => ask(ride.messages.show, [id]).get(ride.messages.shown);
  give(player, [[HORSE_ITEM, 1]], 0);
  ask(ride.messages.raise, [HORSE]);
  // The second value is what he wears after the request: still nothing after the refusal, the
  // horse after the success.
  expect([show(OX), show(HORSE)]).toEqual([
    [REFUSED, 0],
    [0, HORSE],
  ]);
  // Turning the role into text and back stands for saving and loading, so whatever the feature
  // keeps must survive as plain JSON.
  const restarted = World.open(null).take(JSON.parse(JSON.stringify(player.role)));
  expect([recordOf(ride, restarted)[2], recordOf(outfit, restarted)[2]]).toEqual([HORSE, 0]);
  expect(showRecord(restarted)).toEqual(showRecord(player));
  // Without this line two looks that both lack the horse would pass as equal.
  expect(showRecord(restarted)).toContain(HORSE);
});
