/*
 * Plays the trial through a `Visitor` on an open test ground, with fake timers, so that three
 * minutes pass at once. Each test starts with fresh tables and a new visitor, and then reads the
 * last message of a kind to see what the server told.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import itemRows from "../../content/rows/items";
import skills from "../../content/rows/skills";
import trialRows from "../../content/rows/skyEyeTrial";
import { SKY_EYE } from "../../src/modules/bigTower/ladderMaps";
import { bosses, copyEnded } from "../../src/modules/dungeon/messages";
import { skyEye } from "../../src/modules/lilian/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { growth } from "./player";
import "./skyEyeTrial";

vi.mock("../scene/maps", () => import("../../test/openGround"));

let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers();
  // `scene` and `action_open` are taken out so that they can be put back below with the rows a
  // visitor needs.
  const { scene, action_open: _, ...rows } = trialRows;
  await useTables(
    { ...rows, scene: [{ id: 1001 }, ...scene], action_open: [{ id: 109 }] },
    attributes,
    skills,
    bagRows,
    itemRows,
  );
  visitor = new Visitor(60);
});
afterEach(() => void vi.useRealTimers());

it("pays for every boss that fell, and opens the next difficulty when none is left", () => {
  visitor.enter(SKY_EYE, 1);
  for (let i = 0; i < 2; i++) visitor.kill();
  expect(visitor.last(bosses)[0].filter(([, , [isDead]]) => !isDead)).toHaveLength(3);
  expect(visitor.alive[0]?.rage).toBeCloseTo(1.4);
  // Runs out the time with three bosses still alive; two of five fell, hence two rewards.
  vi.advanceTimersByTime(181_000);
  const [hasWon, rewards, more] = visitor.last(copyEnded);
  expect([hasWon, rewards.length, more]).toEqual([true, 2, [2, 5, 1]]);
  expect(visitor.enter(SKY_EYE, 2)).toBe(50201);
  // Changes one condition only, so the different code shows that another check now refuses.
  growth(visitor.player).rebirth = 101;
  expect(visitor.enter(SKY_EYE, 2)).toBe(11048);

  visitor.enter(SKY_EYE, 1);
  while (visitor.alive.length > 0) visitor.kill();
  expect(visitor.last(skyEye)).toEqual([[1, 0, 2, 0, []]]);
  expect(visitor.enter(SKY_EYE, 2)).toBe(11046);
});

it("is lost by who kills nobody", () => {
  visitor.enter(SKY_EYE, 1);
  vi.advanceTimersByTime(181_000);
  expect(visitor.last(copyEnded)).toEqual([false, [], [0, 5, 0]]);
});
