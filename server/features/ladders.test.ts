/*
 * Plays the ladders as a visitor would: it enters floors, kills, sends messages and judges by the
 * messages that come back. Importing "./ladders" only for its effect is what registers the
 * handlers under test. Fake timers let a whole fight run at once, and before each test the tables
 * are loaded again and a new visitor made, so no progress carries over. The helper clear finishes
 * one fight, and climb repeats that over several floors.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import itemRows from "../../content/rows/items";
import ladderRows from "../../content/rows/ladders";
import playerRows from "../../content/rows/player";
import skills from "../../content/rows/skills";
import { goTo } from "../../src/game/scene/messages";
import { PARTNER_TRIAL, RUNE_TOWER, TEN_DEMONS, TOWER } from "../../src/modules/bigTower/ladderMaps";
import { tower } from "../../src/modules/bigTower/messages";
import { awardClaimed, claimAward, copyEnded, enterNextLevel, entryRefused } from "../../src/modules/dungeon/messages";
import * as rune from "../../src/modules/rune_copy/messages";
import { GrownVisitor } from "../../test/GrownVisitor";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { tellAttributes } from "./attributes";
import { haloRights } from "./mergedFights";
import "./ladders";
import { visitOf } from "./scene";

// Vitest moves this call above the imports, so the scene code already gets the open ground when it
// loads.
vi.mock("../scene/maps", () => import("../../test/openGround"));

let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers();
  const { scene, ...rows } = ladderRows;
  // These are the funcId values of the four ladders, which mayEnter checks before it lets anyone
  // in.
  const open = [59, 21, 20220, 901152].map((id) => ({ id }));
  await useTables(
    { ...rows, scene: [{ id: 1001 }, ...scene], action_open: open },
    attributes,
    skills,
    bagRows,
    itemRows,
    {
      human: playerRows.human,
    },
  );
  visitor = new Visitor(60);
  tellAttributes(visitor.player);
});
afterEach(() => void vi.useRealTimers());

/** Kills whoever is there until nobody comes any more; answers how many fell. */
function clear(): number {
  // Earlier fights of the same test have left their messages, so the loop waits for one more than
  // there were.
  const ended = visitor.heard(copyEnded).length;
  let fallen = 0;
  for (; visitor.heard(copyEnded).length === ended; fallen++) {
    // With fake timers nothing else would end a fight that can't be won. The bound counts turns of
    // the loop, waits of 200 ms included.
    if (fallen > 50) throw new Error("it never ends");
    if (visitor.alive.length === 0) vi.advanceTimersByTime(200);
    else visitor.kill();
  }
  return fallen;
}

function climb(mapId: number, from: number, to: number): void {
  for (let level = from; level <= to; level++) {
    expect(visitor.enter(mapId, level)).toBe(0);
    clear();
    // Back to the scene outside, so that the next floor is entered from there and not out of a
    // finished copy.
    visitor.enter(1001);
  }
}

it("leads from floor to floor, and to no other", () => {
  // Nothing is passed yet, so only floor 1 is open.
  expect(visitor.enter(TOWER, 2)).toBe(11047);
  visitor.enter(TOWER, 1);
  clear();
  expect(visitor.last(tower)).toEqual([[1, [], []]]);
  visitor.ask(enterNextLevel, null);
  expect(visitOf(visitor.player)?.room.level).toBe(2);
  // Floor 1 is passed by now, and a passed floor is as closed as one too high.
  expect(visitor.enter(TOWER, 1)).toBe(11047);
});

it.each([
  [20, 10],
  [40, 39],
  [60, 67],
])("is a match for who has grown up to level %i on floor %i, and too much for him 25 floors higher", (level, floor) => {
  // A fixed roll makes the fight come out the same on each run.
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  const [own, higher] = [floor, floor + 25].map((at) => {
    const grown = new GrownVisitor(level);
    // The record is written directly, one floor short: for floor 10 it says 9 passed, for the
    // higher fight 34, which opens 35.
    grown.player.role.parts.ladders = { [TOWER]: { passed: at - 1, waiting: { 1: [], 2: [] }, last: [] } };
    grown.enter(TOWER, at);
    return grown.fight();
  });
  vi.restoreAllMocks();
  expect([own?.isWon, higher?.isWon]).toEqual([true, false]);
  expect(own?.seconds).toBeGreaterThan(15);
  expect(own?.seconds).toBeLessThan(40);
});

it("gives the reward of a floor once", () => {
  climb(TOWER, 1, 5);
  expect(visitor.last(tower)).toEqual([[5, [5], []]]);
  // The first claim takes floor 5 off the waiting list; the second no longer finds it there.
  for (const code of [0, 10001]) {
    visitor.ask(claimAward, [TOWER, 5, 2]);
    expect(visitor.last(awardClaimed)).toEqual([code]);
  }
  expect(visitor.last(tower)).toEqual([[5, [], []]]);
});

it("makes every ladder a fight of its own", () => {
  visitor.enter(TOWER, 1);
  vi.advanceTimersByTime(13_000);
  const awake = visitor.alive.length;
  // The others go with their lord: three are awake, one is killed, nobody is left.
  visitor.kill(visitor.lord);
  expect([awake, visitor.alive.length]).toEqual([3, 0]);

  visitor.enter(RUNE_TOWER, 1);
  expect(clear()).toBe(7);

  visitor.enter(PARTNER_TRIAL, 1);
  vi.advanceTimersByTime(8000);
  expect(visitor.lord.rage).toBeGreaterThan(1);
  clear();

  // Floor 2 opens only after floor 1 is won.
  climb(TEN_DEMONS, 1, 1);
  visitor.enter(TEN_DEMONS, 2);
  vi.advanceTimersByTime(8000);
  expect(visitor.alive.map(({ rage }) => rage)).toEqual([1.15, 1.15]);
});

it("lets only the halo crush a floor, and only who is strong enough", () => {
  const crush = () => visitor.ask(goTo, [TOWER, 1, [0], [0, 0]]);
  crush();
  expect(visitor.heard(entryRefused)).toHaveLength(1);
  const halo = vi.spyOn(haloRights, "isActive").mockReturnValue(true);
  crush();
  halo.mockRestore();
  // Still one refusal, the one from before the halo: the second try went through.
  expect(visitor.heard(entryRefused)).toHaveLength(1);
  expect(visitor.last(tower)).toEqual([[1, [], []]]);
});

it("turns the dial as often as floors have earned it, and never to the same prize", () => {
  climb(RUNE_TOWER, 1, 10);
  // Ten floors earn two spins, at 5 and at 10, so the third try is turned away.
  for (let i = 0; i < 3; i++) visitor.ask(rune.spinDial, null);
  const [first, second, third] = visitor.heard(rune.dialSpun);
  expect([first?.[1], second?.[1], third]).toEqual([0, 0, [0, 11046]]);
  expect(first?.[0]).not.toBe(second?.[0]);
});
