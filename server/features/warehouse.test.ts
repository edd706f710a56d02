/*
 * Plays the sets of the warehouse through requests: a player gets appearances, lights them as
 * members of a set, activates the level and takes its reward. Each request goes through ask, which
 * returns the code, state, lit count and level, and keeps the last fight value it hears in a
 * shared variable, so that a test can compare the power before and after a step.
 */
import { beforeEach, expect, it, vi } from "vitest";
import appearanceRows from "../../content/rows/appearances";
import warehouseRows from "../../content/rows/warehouse";
import { claimLevel, lightMember, raiseSet, type SetRecord } from "../../src/modules/eleven_wareshouse/messages";
import { fightValue } from "../../src/modules/player/messages";
import { systems } from "../../src/modules/ride/systems";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { countOf, give } from "./bag";
import { growth } from "./player";
import "./warehouse";

const [REFUSED, SHORT] = [10001, 12020];
const [NOT_OWNED, NOT_ALL_LIT, NOTHING_TO_CLAIM] = [44101, 44102, 44103];
const [HORSES, HORSE, OX, RAVEN] = [20101, 301, 302, 31001];
const [RECLUSE, ROBE, STAFF, WINGS] = [1010101, 33001, 103, 201];
const [PATTERN, STONE] = [11840001, 11340001];
let player: Player;
let power = 0;

beforeEach(async () => {
  await useTables(appearanceRows, warehouseRows);
  player = World.open(null).take(World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 2 }));
  growth(player).level = 70;
});

/** Answers the code, and the set as it is told then. */
function ask<T extends Body>(id: MessageId<T>, body: T): readonly [code: number, ...set: unknown[]] {
  // Spying again on the same method gives the same spy, so the calls of earlier requests must be
  // cleared first.
  const send = vi.spyOn(player, "send").mockClear();
  dispatch({ player } as Session, id, body as Body);
  for (const [message, told] of send.mock.calls) if (message === fightValue) [power] = told as [number];
  // The last message is taken for the answer, since new attributes are told before it. A refusal
  // carries no set, and only its code is left.
  const [code, [set]] = (send.mock.lastCall ?? [])[1] as unknown as [number, SetRecord[]];
  return set ? [code, ...set.slice(1, 4)] : [code];
}

function own(system: keyof typeof systems, ...showIds: readonly number[]): void {
  for (const showId of showIds) {
    const itemId = systems[system].skins.instance.getItemidbyShowid(showId);
    give(player, [[itemId, 1]], 0);
    dispatch({ player } as Session, systems[system].messages.raise, [showId]);
  }
}

it("lights what the player has, and pays a level when all of it is lit and activated", () => {
  own("ride", HORSE, OX);
  const steps = [
    ask(lightMember, [HORSES, RAVEN]),
    ask(lightMember, [HORSES, HORSE]),
    ask(lightMember, [HORSES, HORSE]),
    ask(lightMember, [HORSES, OX]),
    ask(raiseSet, [HORSES]),
  ];
  expect(steps).toEqual([[NOT_OWNED], [0, 0, 1, 1], [0, 0, 1, 1], [0, 0, 2, 1], [NOT_ALL_LIT]]);
  own("ride", RAVEN);
  expect([ask(lightMember, [HORSES, RAVEN]), ask(claimLevel, [HORSES])]).toEqual([[0, 1, 3, 1], [NOTHING_TO_CLAIM]]);
  const before = power;
  expect(ask(raiseSet, [HORSES])).toEqual([0, 3, 3, 1]);
  expect(power).toBeGreaterThan(before);
  // The first claim moves the set on to level 2 with nothing lit. The second still names the key
  // of level 1, so it is refused before anything looks for a reward.
  expect([ask(claimLevel, [HORSES]), ask(claimLevel, [HORSES])]).toEqual([[0, 0, 0, 2], [REFUSED]]);
  expect(countOf(player, STONE)).toBe(10);
  // The next level wants more stars.
  expect(ask(lightMember, [HORSES + 1, HORSE])).toEqual([NOT_OWNED]);
});

it("activates a suit for its price, and pays its reward at once", () => {
  own("outfit", ROBE);
  own("magicweapon", STAFF);
  own("back", WINGS);
  const powers = [ROBE, STAFF, WINGS].map((showId) => {
    ask(lightMember, [RECLUSE, showId]);
    return power;
  });
  // Holds only if the power rises each time: [5, 5, 7] would be compared with [5, 7].
  expect(powers).toEqual([...new Set(powers)].sort((a, b) => a - b));
  // A failed payment leaves the set ready, so the same request succeeds once the patterns are
  // there.
  expect(ask(raiseSet, [RECLUSE])).toEqual([SHORT]);
  give(player, [[PATTERN, 5]], 0);
  expect(ask(raiseSet, [RECLUSE])).toEqual([0, 0, 0, 2]);
  expect([countOf(player, PATTERN), countOf(player, STONE), power > (powers[2] ?? 0)]).toEqual([0, 10, true]);
});

it("keeps what is closed to the player from him", () => {
  own("ride", HORSE);
  // The level falls only after the horse is owned, so the refusal isn't for a missing member.
  growth(player).level = 47;
  expect(ask(lightMember, [HORSES, HORSE])).toEqual([REFUSED]);
});
