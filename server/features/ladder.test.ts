/*
 * Plays the ladder through its messages under a fake clock, from the search to the reward. A
 * helper carries out one whole fight with a forced result, and the tests repeat it to check
 * attempts, awards, opening hours, ranking and the change of season. Time is moved on by hand, so
 * the length of a fight matters for whether the ladder is still open at the next one.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import ladderRows from "../../content/rows/ladder";
import skills from "../../content/rows/skills";
import { newMail } from "../../src/modules/email/messages";
import * as messages from "../../src/modules/ladder/messages";
import { LADDER_MAP } from "../../src/modules/ladder/places";
import { mapLoaded } from "../../src/modules/login/messages";
import { GrownVisitor } from "../../test/GrownVisitor";
import { useTables } from "../../tools/tables/useTables";
import { endPeriods } from "../game/periods";
import { countOf, give } from "./bag";
import "./ladder";
import { visitOf } from "./scene";

// Vitest lifts this above the imports, so the scene code already loads with the open ground.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const TICKET = 20732001;
const [NOT_OPEN, NOTHING_LEFT] = [11045, 11046];
const UNCLAIMED = 5;
const [MINUTE, DAY] = [60_000, 86_400_000];

beforeEach(async () => {
  // Months count from 0, so this is 3 June, one minute into an opening of 25 minutes.
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12, 1) });
  await useTables({ scene: [{ id: 1001 }] }, attributes, skills, bag, ladderRows);
});
afterEach(() => void vi.useRealTimers());

function fight(visitor: GrownVisitor, hasWon: boolean): number {
  visitor.ask(messages.search, null);
  const [code] = visitor.last(messages.searchAnswered);
  if (code !== 0) return code;
  // Covers both waits of the search, 2400 ms and 2000 ms, after which the player is taken to the
  // map.
  vi.advanceTimersByTime(5000);
  visitor.ask(mapLoaded, null as never);
  const { room, fighter } = visitOf(visitor.player) ?? {};
  expect(room?.sceneId).toBe(LADDER_MAP);
  const [opponent] = room?.led.values() ?? [];
  // One side gets a single point of life and the other far more than a fight can use up, which
  // settles the result.
  if (opponent) opponent.life = hasWon ? 1 : 1e12;
  if (fighter) fighter.life = hasWon ? 1e12 : 1;
  // Outlasts the 120 seconds a fight may take, and the minute after it leaves time to get back to
  // the field.
  vi.advanceTimersByTime(2 * MINUTE + 1000);
  vi.advanceTimersByTime(MINUTE);
  visitor.ask(mapLoaded, null as never);
  return 0;
}

it("lets players meet while it is open, raises their score, and pays who has taken part", () => {
  const visitor = new GrownVisitor(50);
  const state = () => visitor.last(messages.ladder);
  expect(fight(visitor, false)).toBe(0);
  // One loss gives 5 points: grade 1, score 5, best grade 1 and 4 free attempts, then 1 fight, 0
  // wins, 1 taken part, and the grade and score before it.
  expect([state()[0], state()[2], state()[4]]).toEqual([
    [1, 5, 1, 4],
    [1, 0, 1],
    [1, 0],
  ]);
  visitor.ask(messages.claimAward, [11]);
  expect(visitor.last(messages.awardClaimed)).toEqual([10001]);
  fight(visitor, false);
  visitor.ask(messages.claimAward, [11]);
  visitor.ask(messages.claimAward, [11]);
  // One fight is too few for award 11, two are enough, and a second claim is refused.
  expect(visitor.heard(messages.awardClaimed).map(([code]) => code)).toEqual([10001, 0, 10001]);

  // Three more are free, the next one takes a ticket.
  for (let i = 0; i < 3; i++) fight(visitor, false);
  expect([state()[0][3], fight(visitor, false)]).toEqual([0, NOTHING_LEFT]);
  give(visitor.player, [[TICKET, 1]], 0);
  vi.setSystemTime(new Date(2026, 5, 3, 12, 31));
  expect([fight(visitor, false), countOf(visitor.player, TICKET)]).toEqual([0, 0]);
  vi.setSystemTime(new Date(2026, 5, 3, 12, 57));
  // The half hour from 12:30 closes at 12:55. No ticket is left either, but the hours are checked
  // first.
  expect(fight(visitor, false)).toBe(NOT_OPEN);
});

it("begins anew with each season, which pays the places by letter", () => {
  const visitor = new GrownVisitor(50);
  endPeriods();
  fight(visitor, false);
  // Far above the 1900 points that sample people can reach, so the first place is certain.
  visitor.player.role.parts.ladder = { ...(visitor.player.role.parts.ladder as object), score: 100_000 };
  fight(visitor, false);
  const [highest, , best] = visitor.last(messages.ladder)[0];
  expect(best).toBe(highest);
  visitor.ask(messages.askRanking, null);
  expect(visitor.last(messages.ranking)[0][0]?.[0]).toEqual([visitor.player.id, "甲", 1, expect.any(String)]);
  vi.setSystemTime(Date.now() + 14 * DAY);
  endPeriods();
  const letters = visitor.heard(newMail).map(([mail]) => mail[9]);
  // The day's letter and the unclaimed award come before the season's letter. Promotion letters
  // are filtered out.
  expect(letters.filter((letter) => [UNCLAIMED, 2002, 2006].includes(letter))).toEqual([2006, UNCLAIMED, 2002]);
  visitor.ask(messages.askLadder, null);
  // Score and grade start again and the five attempts are back, but the best grade stays.
  expect(visitor.last(messages.ladder)[0]).toEqual([1, 0, best, 5]);
});
