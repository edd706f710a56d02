/*
 * Tests what can be done to worn equipment: strengthening, gems and refining. Requests are
 * dispatched as if they came from a session, and a mock of `send` gathers the replies in `told`,
 * so a test can check the answer, the changes sent with it and their order. Each request clears
 * `told`, so whatever must be compared across two requests has to be read in between.
 */
import { beforeEach, expect, it, vi } from "vitest";
import attributeRows from "../../content/rows/attributes";
import equipmentRows from "../../content/rows/equipment";
import strengtheningRows from "../../content/rows/intensive";
import itemRows from "../../content/rows/items";
import gemRows from "../../content/rows/stone";
import refiningRows from "../../content/rows/xiLian";
import * as strengthening from "../../src/modules/intensive/messages";
import { changedEquips, fightValue, type WornPart } from "../../src/modules/player/messages";
import * as gems from "../../src/modules/stone/messages";
import * as refining from "../../src/modules/xiLian/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { bagRights, countOf, give } from "./bag";
import { wear, worn } from "./equipment";
import "./intensive";
import { reached } from "./functions";
import { growth } from "./player";
import "./stone";
import "./xiLian";

const STONE = 10120001;
const REFINING_STONE = 10240001;
const [REFUSED, SHORT] = [10001, 12003];
/** Of the first type, by their levels. */
const [, RUBY, BETTER, BEST] = [0, 40110001, 40120001, 40130001];
const EXCLUSIVE = 40510001;
/** Refining opens with a gate. */
reached.set(2, () => 99);
let player: Player;
let told: Map<number, Body>;

beforeEach(async () => {
  const blend = [10001, 10002, 10003].map((id) => ({ id, numbers: [99] }));
  // Level 4 is the one level with a row here, and the gem test switches to it at its end.
  const privilege = [{ level: 4, nodes: [[9, 1]] }];
  await useTables(
    { blend, privilege },
    attributeRows,
    equipmentRows,
    itemRows,
    strengtheningRows,
    gemRows,
    refiningRows,
  );
  player = World.open(null).take(World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  Object.assign(growth(player), { level: 70, copper: 1_000_000, boundIngot: 1000 });
  // Parts 1 and 2 are worn and the others stay empty, which the tests use for their refusals.
  wear(player, [
    [1, [50111011, 1, 5, null]],
    [2, [50111021, 1, 6, null]],
  ]);
  told = new Map();
  vi.spyOn(player, "send").mockImplementation((id, body) => {
    // A map keeps a key's first position when it is set again. Deleting it first moves a repeated
    // message to the end, so the keys stand in the order of the last sends.
    told.delete(id);
    told.set(id, body);
  });
});

/** Answers the reply; `told` then holds what came with it, in its order. */
function ask<T extends Body>(id: MessageId<T>, body: T, reply: MessageId): Body | undefined {
  told.clear();
  dispatch({ player } as Session, id, body as Body);
  return told.get(reply);
}
/**
 * Finds the part in the last `changedEquips` and returns the fourth field of its piece, the detail
 * that holds its gems and strengthening level.
 */
const detailOf = (part: number) =>
  (told.get(changedEquips) as readonly [WornPart[]] | undefined)?.[0].find(([at]) => at === part)?.[1]?.[3];

it("strengthens what is worn, and shows it on the piece before it answers", () => {
  give(player, [[STONE, 1]], 0);
  // Part 3 has nothing on, so it is refused although a stone is there.
  expect(ask(strengthening.raise, [3], strengthening.raised)).toEqual([REFUSED]);
  expect(ask(strengthening.raise, [1], strengthening.raised)).toEqual([0]);
  expect(detailOf(1)?.[5]).toBe(1);
  // The client has to know the new level, the piece and the fight value before the reply arrives.
  const order = [strengthening.changed, changedEquips, fightValue, strengthening.raised] as number[];
  expect([...told.keys()].filter((id) => order.includes(id))).toEqual(order);
  // The detail is made for the message; the worn piece itself keeps null in that place.
  expect(worn(player)[1]?.[3]).toBeNull();
  expect(ask(strengthening.raise, [1], strengthening.raised)).toEqual([SHORT]);
});

it("raises the weakest parts as far as the stones last, and the master by hand", () => {
  expect(ask(strengthening.raiseAll, null, strengthening.allRaised)).toEqual([SHORT, []]);
  give(player, [[STONE, 32]], 0);
  // 32 stones on two parts: ten levels each cost 20, and the other 12 pay for six levels at two
  // stones, three for each part, which makes 13.
  expect(ask(strengthening.raiseAll, null, strengthening.allRaised)).toEqual([0, [1, 2]]);
  const [levels, , canRise] = told.get(strengthening.changed) as strengthening.IntensiveInfo;
  // Ten levels of each part cost one stone each, later ones two.
  expect([levels.slice(0, 3), canRise, countOf(player, STONE)]).toEqual([
    [
      [1, 13],
      [2, 13],
      [3, 0],
    ],
    false,
    0,
  ]);
  // The master can't rise while both parts stand at 13. Eight more stones buy four levels, so both
  // reach 15 and the next try succeeds.
  expect(ask(strengthening.raiseMaster, [0], strengthening.masterRaised)).toEqual([12601]);
  give(player, [[STONE, 8]], 0);
  ask(strengthening.raiseAll, null, strengthening.allRaised);
  // Taken now because the next `ask` clears `told`.
  const before = told.get(fightValue) as readonly [number];
  expect(ask(strengthening.raiseMaster, [0], strengthening.masterRaised)).toEqual([0]);
  expect((told.get(fightValue) as readonly [number])[0]).toBeGreaterThan(before[0]);
});

it("puts gems in where they fit, gives the old one back, and melts equal ones together", () => {
  give(
    player,
    [
      [RUBY, 4],
      [BETTER, 1],
      [EXCLUSIVE, 1],
    ],
    0,
  );
  // A ruby doesn't fit slot 2, nor the exclusive gem slot 0.
  expect(ask(gems.inlay, [1, 2, RUBY], gems.inlaid)).toEqual([REFUSED]);
  expect(ask(gems.inlay, [1, 0, EXCLUSIVE], gems.inlaid)).toEqual([REFUSED]);
  expect(ask(gems.inlay, [1, 1, RUBY], gems.inlaid)).toEqual([0]);
  // Slots are counted from 1 in the request, while the first gem is at index 0 of the list.
  expect(detailOf(1)?.[4]).toEqual([0, [RUBY, 0, 0, 0, 0]]);
  expect(ask(gems.oneKey, [1], gems.oneKeyDone)).toEqual([0, 1, 1]);
  // One ruby of four was set and has come back, since the better gem took its place.
  expect([countOf(player, RUBY), countOf(player, BETTER)]).toEqual([4, 0]);
  give(player, [[BETTER, 2]], 0);
  expect(ask(gems.oneKey, [1], gems.oneKeyDone)).toEqual([0, 2, 1]);
  // Two more of the better kind, with the one already set, end as a single gem of the next level.
  expect(detailOf(1)?.[4][1][0]).toBe(BEST);
  vi.spyOn(bagRights, "vipLevel").mockReturnValue(4);
  expect(ask(gems.oneKey, [1], gems.oneKeyDone)).toEqual([0, 0, 0]);
  // Restored so that the mocked level doesn't reach later tests.
  vi.mocked(bagRights.vipLevel).mockRestore();
});

it("refines open slots that aren't locked, with what the player has paid for", () => {
  // Nothing can be rolled before a slot is open.
  expect(ask(refining.roll, [1, false, 0], refining.rolled)).toEqual([REFUSED]);
  expect(ask(refining.openSlot, [1, 0], refining.slotOpened)).toEqual([0]);
  expect(ask(refining.openSlot, [1, 1], refining.slotOpened)).toEqual([0]);
  // The two openings together cost 50 of the 1000 bound ingots.
  expect(growth(player).boundIngot).toBe(950);
  expect(ask(refining.openSlot, [1, 4], refining.slotOpened)).toEqual([REFUSED]);
  // These three rolls pass without a refining stone in the bag; the one after the lock needs
  // stones and falls short.
  for (let roll = 0; roll < 3; roll++) expect(ask(refining.roll, [1, false, 0], refining.rolled)).toEqual([0]);
  const slotsNow = () => (told.get(refining.changed) as readonly [refining.XiLianInfo])[0][3][0]?.[1] ?? [];
  // Read before the lock request clears `told`, to compare with the slot after the next roll.
  const [first] = slotsNow();
  expect(ask(refining.lockSlot, [true, 1, 0], refining.slotLocked)).toEqual([0]);
  expect(ask(refining.roll, [1, false, 0], refining.rolled)).toEqual([SHORT]);
  give(
    player,
    [
      [REFINING_STONE, 2],
      [10260001, 1],
    ],
    0,
  );
  expect(ask(refining.roll, [1, true, 2], refining.rolled)).toEqual([REFUSED]);
  expect(ask(refining.roll, [1, false, 2], refining.rolled)).toEqual([0]);
  // The locked slot keeps its first three fields through the roll, and its fourth field now says
  // that it is locked.
  expect(slotsNow()[0]).toEqual([...(first ?? []).slice(0, 3), true]);
  expect(slotsNow()[1]?.[2]).toBe(7);
  ask(refining.lockSlot, [true, 1, 1], refining.slotLocked);
  // With both open slots locked there is nothing left to roll.
  expect(ask(refining.roll, [1, true, 0], refining.rolled)).toEqual([REFUSED]);
  expect(ask(refining.openSlot, [7, 0], refining.slotOpened)).toEqual([REFUSED]);
});
