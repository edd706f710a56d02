import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import playerRows from "../../content/rows/player";
import skills from "../../content/rows/skills";
import bossRows from "../../content/rows/soloBosses";
import type { Content } from "../../content/table";
import { copyEnded } from "../../src/modules/dungeon/messages";
import {
  askPersonalBosses,
  bossesSwept,
  PERSONAL,
  personalBosses,
  sweepBosses,
} from "../../src/modules/single_boss/messages";
import { PERSONAL_BOSSES, STORY_BOSSES } from "../../src/modules/single_boss/soloMaps";
import { GrownVisitor } from "../../test/GrownVisitor";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import "./soloBosses";
import { countOf } from "./bag";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const HOUR = 3_600_000;
const [STILL_DEAD, NO_PASS, TOO_LOW, REFUSED] = [11051, 11052, 11045, 10001];
let visitor: Visitor;

async function play(more: Content = {}): Promise<void> {
  const { scene, monster, monster_res, scene_copy_single_boss } = bossRows;
  const open = [1, 901202].map((id) => ({ id, openCond: [] }));
  const rows = { scene: [{ id: 1001 }, ...scene], monster, monster_res, scene_copy_single_boss, action_open: open };
  await useTables({ ...rows, ...more }, attributes, skills, bagRows);
}

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 1, 12) });
  await play();
  visitor = new Visitor(40);
});
afterEach(() => void vi.useRealTimers());

const stateOf = (level: number) => {
  visitor.ask(askPersonalBosses, null);
  return visitor.last(personalBosses)[0].find(([known]) => known === level);
};

it("lets a boss call its followers, who stand before it; it comes back later, and as often as before from five o'clock on", () => {
  visitor.enter(PERSONAL_BOSSES, 1);
  const boss = visitor.lord;
  boss.life /= 2;
  vi.advanceTimersByTime(200);
  expect([visitor.alive.length, boss.guard !== null]).toEqual([4, true]);
  for (const follower of visitor.alive.filter((beast) => beast !== boss)) visitor.kill(follower);
  expect(boss.guard).toBeNull();
  visitor.kill(boss);
  expect(visitor.last(copyEnded)[0]).toBe(true);
  expect(stateOf(1)).toEqual([1, 2, Date.now() + 180_000]);
  visitor.enter(0);
  expect(visitor.enter(PERSONAL_BOSSES, 1)).toBe(STILL_DEAD);
  vi.setSystemTime(new Date(2026, 5, 2, 4, 59));
  expect(stateOf(1)?.[1]).toBe(2);
  vi.setSystemTime(Date.now() + HOUR);
  expect(stateOf(1)).toEqual([1, 3, 0]);
});

it("makes the dead of the story get up once more", () => {
  visitor.enter(STORY_BOSSES, 7);
  const first = visitor.lord;
  visitor.kill(first);
  expect(visitor.heard(copyEnded)).toEqual([]);
  expect(visitor.lord.attack).toBeGreaterThan(first.attack);
  visitor.kill(visitor.lord);
  expect(visitor.last(copyEnded)[0]).toBe(true);
});

it.each([
  [PERSONAL_BOSSES, 2, 21],
  [PERSONAL_BOSSES, 5, 46],
  [STORY_BOSSES, 7, 26],
  [STORY_BOSSES, 9, 48],
])("on map %i boss %i is a match for who has grown up to level %i", async (mapId, level, strength) => {
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  await play({ human: playerRows.human });
  const grown = new GrownVisitor(strength);
  grown.enter(mapId, level);
  const { isWon, seconds } = grown.fight();
  vi.restoreAllMocks();
  expect(isWon).toBe(true);
  expect(seconds).toBeGreaterThan(15);
  expect(seconds).toBeLessThan(40);
});

it.each([
  ["without the month pass", PERSONAL_BOSSES, 4, NO_PASS],
  ["before his level", PERSONAL_BOSSES, 5, TOO_LOW],
  ["on the map of others", STORY_BOSSES, 1, TOO_LOW],
])("keeps a player from a boss %s", (_why, mapId, level, code) => {
  expect(visitor.enter(mapId, level)).toBe(code);
});

it("sweeps every open boss as often as is left, for those whose level allows it", async () => {
  visitor.ask(sweepBosses, [PERSONAL]);
  expect(visitor.last(bossesSwept)).toEqual([REFUSED]);
  await play({ privilege: [0, 1, 2].map((level) => ({ level, need: 0 })) });
  visitor.ask(sweepBosses, [PERSONAL]);
  expect([visitor.last(bossesSwept), [1, 2, 3, 4].map((level) => stateOf(level)?.[1])]).toEqual([[0], [0, 0, 0, 3]]);
  const gems = bossRows.scene_copy_single_boss.slice(0, 3).map(({ rewards: [[, count] = [0, 0]] }) => 3 * count);
  const [[gem] = [0]] = bossRows.scene_copy_single_boss[0]?.rewards ?? [];
  expect(countOf(visitor.player, gem)).toBe(gems.reduce((sum, count) => sum + count));
});
