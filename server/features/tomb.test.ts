/*
 * Tests the tomb through a visitor who sends requests as a client does and reads the last answer
 * of each kind. Before each test the timers are faked and the tables laid out, and then the
 * visitor is made, so waits and fights pass by advancing the clock. The tests follow gate and
 * chapter awards, anecdotes, adventures, final awards, stamina, and the setting that passes two
 * gates at once.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import gates from "../../content/rows/gates";
import itemRows from "../../content/rows/items";
import playerRows from "../../content/rows/player";
import skills from "../../content/rows/skills";
import tombRows from "../../content/rows/tomb";
import { awardClaimed, claimAward, copyEnded } from "../../src/modules/dungeon/messages";
import { mapLoaded } from "../../src/modules/login/messages";
import { gatePassed } from "../../src/modules/mission/messages";
import { storeSetting } from "../../src/modules/rename/messages";
import { JUMP_SETTING } from "../../src/modules/vaultlogs/jumping";
import * as tomb from "../../src/modules/vaultlogs/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { REFUSED } from "../game/refusals";
import { tellAttributes } from "./attributes";
import { passGate } from "./gates";
import { growth } from "./player";
import "./tomb";

// Vitest lifts this call above the imports, so the features imported above already get the open
// ground.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const MINUTE = 60_000;
const GATE = 1002;
const [WAIT, FIGHT] = [1, 3];
let visitor: Visitor;

beforeEach(async () => {
  // Comes first, since timers set while the visitor is made must be fake too, or advancing the
  // clock would not reach them.
  vi.useFakeTimers();
  // `scene` and `monster` are taken out because they get rows of their own in front; the other
  // tables go in as they are.
  const { scene, monster, ...rows } = tombRows;
  const rat = { id: 1, level: 1, life: 10 };
  const open = [18200, 149, 522].map((id) => ({ id }));
  const { human } = playerRows;
  await useTables(
    {
      ...rows,
      scene: [{ id: 1001 }, { id: GATE, type: 1 }, ...scene],
      monster: [rat, ...monster],
      action_open: open,
      human,
    },
    attributes,
    skills,
    bagRows,
    itemRows,
    gates,
  );
  visitor = new Visitor(30);
  tellAttributes(visitor.player);
});
afterEach(() => void vi.useRealTimers());

/**
 * Asks anew each time, as the server works the info out when it is asked. The tests use these
 * places: 0 events, 2 stamina, 4 anecdotes, 5 gates passed, 6 chapters, 7 final awards.
 */
const latest = (): tomb.TombInfo => {
  visitor.ask(tomb.askInfo, null);
  return visitor.last(tomb.info);
};

it("keeps big rewards and those of chapters until they are claimed, each once", () => {
  for (let gate = 1; gate <= 10; gate++) passGate(visitor.player);
  expect(visitor.last(gatePassed)).toEqual([[10, [5, 10]]]);
  expect([latest()[5], latest()[6]]).toEqual([10, [[10, 0]]]);
  // The first claim for gate 5 is paid, the second finds it taken, and gate 15 lies beyond the ten
  // passed.
  const codes = [5, 5, 15].map((level) => {
    visitor.ask(claimAward, [GATE, level, 1]);
    return visitor.last(awardClaimed)[0];
  });
  expect(codes).toEqual([0, REFUSED, REFUSED]);
  expect(visitor.last(gatePassed)).toEqual([[10, [10]]]);
  visitor.ask(tomb.claimAward, [10, tomb.CHAPTER_AWARD]);
  expect([visitor.last(tomb.awardClaimed), latest()[6]]).toEqual([[0, 10, 1], [[10, 1]]]);
});

it("says by itself when a wait is over, and goes on with the next step of the story once that is claimed", () => {
  const stateOf = (id: number) => latest()[4].find(([taskId]) => taskId === id)?.[2];
  // Anecdote 11 is not told at all yet, because 10 of the same group is still unclaimed.
  expect([stateOf(10), stateOf(11)]).toEqual([tomb.OPEN, undefined]);
  visitor.ask(tomb.claimAnecdote, [10]);
  expect(visitor.last(tomb.anecdoteClaimed)).toEqual([REFUSED, 10]);
  visitor.ask(tomb.startAnecdote, [10]);
  vi.advanceTimersByTime(5 * MINUTE);
  // Nothing is asked here: the message must have come from the timer that starting the anecdote
  // set.
  expect(visitor.last(tomb.infoChanged)[4][0]?.[2]).toBe(tomb.READY);
  visitor.ask(tomb.claimAnecdote, [10]);
  expect([stateOf(10), stateOf(11)]).toEqual([tomb.CLAIMED, tomb.OPEN]);
});

it("brings adventures while the field is cleared; a fight is won or can be tried again", () => {
  const find = (childId: number): number => {
    // With six free rows numbered from 1, child 3 gives 2/6, which picks index 2, the third row.
    // Child 1 gives 0, the first free row however many are left.
    vi.spyOn(Math, "random").mockReturnValue((childId - 1) / 6);
    // Ten minutes is the pause between two adventures, and killing what is alive brings on the
    // waves that uncover them. Twenty rounds at most keep a failing search from running for ever.
    for (let i = 0; i < 20 && latest()[0].every(([, , id]) => id !== childId); i++) {
      vi.advanceTimersByTime(10 * MINUTE);
      while (visitor.alive.length > 0) visitor.kill();
    }
    vi.mocked(Math.random).mockRestore();
    return latest()[0].find(([, , id]) => id === childId)?.[0] ?? 0;
  };
  const fight = find(FIGHT);
  visitor.ask(tomb.challenge, [fight]);
  visitor.ask(mapLoaded, null);
  visitor.kill(visitor.lord);
  expect(visitor.last(copyEnded)[0]).toBe(true);
  vi.advanceTimersByTime(MINUTE);
  visitor.ask(mapLoaded, null);
  // Winning took the adventure off the list, so its key is gone.
  expect(latest()[0].some(([key]) => key === fight)).toBe(false);

  const wait = find(WAIT);
  visitor.ask(tomb.claimEvent, [wait, 0]);
  // The wait has not been started, so its end is still 0 and it is not ready.
  expect(visitor.last(tomb.eventClaimed)).toEqual([REFUSED]);
  visitor.ask(tomb.challenge, [wait]);
  vi.advanceTimersByTime(5 * MINUTE);
  visitor.ask(tomb.claimEvent, [wait, 0]);
  expect(visitor.last(tomb.eventClaimed)).toEqual([0]);
});

it("gives up its mysteries from their day on, each once", () => {
  const claim = (id: number): number => {
    visitor.ask(tomb.claimAward, [id, tomb.FINAL_AWARD]);
    return visitor.last(tomb.awardClaimed)[0];
  };
  // Award 1 is paid once and then refused; award 3 is refused because its day has not come. In the
  // info 2 stands for taken and 0 for not taken.
  expect([claim(1), claim(1), claim(3), latest()[7]]).toEqual([
    0,
    REFUSED,
    REFUSED,
    [
      [1, 2],
      [2, 0],
      [3, 0],
    ],
  ]);
});

it("sells a little stamina every day, to who can pay", () => {
  const buy = (): number => {
    visitor.ask(tomb.buyStamina, null);
    return visitor.last(tomb.staminaBought)[0];
  };
  const [{ boundIngot }, stamina] = [growth(visitor.player), latest()[2]];
  // Enough is added for the purchases, so that the fourth one fails on the daily limit and not on
  // the price. Three purchases of 5 make the 15 expected below.
  growth(visitor.player).boundIngot = boundIngot + 1000;
  const codes = [1, 2, 3, 4].map(buy);
  expect([codes, latest()[2] - stamina]).toEqual([[0, 0, 0, 12021], 15]);
});

it("lets who likes to pass two gates at once, if the first was far too easy", () => {
  const storm = (ms: number): number => {
    // `Object.assign` changes the gates part itself and returns it; `passed` is copied out before
    // the fight, so the difference below counts what this one win brought.
    const { passed } = Object.assign(visitor.player.role.parts.gates as { passed: number; waves: number }, {
      waves: 99,
    });
    visitor.enter(GATE);
    vi.advanceTimersByTime(ms);
    visitor.kill(visitor.lord);
    vi.advanceTimersByTime(MINUTE);
    return latest()[5] - passed;
  };
  const before = storm(1000);
  visitor.ask(storeSetting, [JUMP_SETTING, 1]);
  // The same quick win counts one gate before the setting is stored and two after it. A win after
  // 20 seconds counts one even with the setting on.
  expect([before, storm(1000), storm(20_000)]).toEqual([1, 2, 1]);
});
