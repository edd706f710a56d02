/*
 * Plays the three trials from entry to reward through a simulated visitor on fake time, so a
 * minute of fighting passes in an instant. The tables are cut down to what the trials need and
 * laid anew before each test, together with a new visitor. A test enters a map, kills or lets time
 * pass, and then reads the last message the visitor was sent, as score and step of a fight are
 * known to him by message alone. The last test goes on past the fight to attempts, sweeping and
 * tickets.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import skills from "../../content/rows/skills";
import trialRows from "../../content/rows/trials";
import { useItem } from "../../src/modules/bag/messages";
import { copyEnded, sweep, swept, times } from "../../src/modules/dungeon/messages";
import { trialGoesOn } from "../../src/modules/lilian/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { give, itemsIn } from "./bag";
import { growth } from "./player";
import "./trials";

// Vitest hoists this above the imports, so the features already get the open ground when they
// load.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, GOLD, ESSENCE, BLOOD] = [1001, 2051, 2061, 2391];
const GOLD_TICKET = 20730005;
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers();
  const { scene, monster, monster_res, blend, item_material } = trialRows;
  // Empty conditions, so that none of these three functions asks anything of the visitor before it
  // opens.
  const open = [370, 371, 372].map((id) => ({ id, openCond: [] }));
  const rows = { scene: [{ id: FIELD }, ...scene], monster, monster_res, blend, item_material, action_open: open };
  await useTables(rows, attributes, skills, bagRows);
  visitor = new Visitor(40);
});
afterEach(() => void vi.useRealTimers());

const rowOf = (mapId: number) => visitor.last(times)[0].find(([id]) => id === mapId);
const scored = (): number => visitor.last(trialGoesOn)[0];
const step = (): number => visitor.last(trialGoesOn)[1];

it("brings a toad after six rats, which loses coins with each blow", () => {
  visitor.enter(GOLD);
  for (let i = 0; i < 6; i++) {
    visitor.kill();
    vi.advanceTimersByTime(800);
  }
  const afterRats = scored();
  const toad = visitor.lord;
  expect([step(), visitor.alive.length, toad.name]).toEqual([0, 8, "三足金蟾"]);
  // The life is cut directly, without a blow. The fight has to see the loss by itself within the
  // next 200 ms and turn it into score.
  toad.life /= 2;
  vi.advanceTimersByTime(200);
  expect(scored()).toBeGreaterThan(afterRats);
});

it("pays more for each gate in a row, opens all after eight, and begins anew when one has closed", () => {
  visitor.enter(ESSENCE);
  const gains: number[] = [];
  for (let i = 0; i < 8; i++) {
    // The score adds up over the whole fight, so what one gate paid is the difference around its
    // kill.
    const before = scored();
    visitor.kill();
    gains.push(scored() - before);
    vi.advanceTimersByTime(500);
  }
  const [first = 0, second = 0] = gains;
  // Each gate in a row adds a tenth of the first one's pay: the second brings 1.1 times as much,
  // the eighth 1 + 7 × 0.1 = 1.7 times.
  expect([second / first, (gains.at(-1) ?? 0) / first]).toEqual([expect.closeTo(1.1), expect.closeTo(1.7)]);
  expect(visitor.alive).toHaveLength(8);
  // Once the time of the eight open gates is over, a single one is left and the row of 8 still
  // stands. Another 7.1 seconds without a kill bring the row back to 0.
  vi.advanceTimersByTime(12_100);
  expect([visitor.alive.length, step()]).toEqual([1, 8]);
  vi.advanceTimersByTime(7100);
  expect([visitor.alive.length, step()]).toEqual([1, 0]);
});

it("lets the blood soul rise stronger, and leeches heal it", () => {
  visitor.enter(BLOOD);
  const first = visitor.lord;
  visitor.kill(first);
  vi.advanceTimersByTime(1600);
  const soul = visitor.lord;
  expect([soul.maxLife > first.maxLife, soul.attack > first.attack, step()]).toEqual([true, true, 2]);
  // Without a mind the soul does nothing by itself, and from a life of 1 even the smallest healing
  // shows.
  soul.mind = () => {};
  soul.life = 1;
  vi.advanceTimersByTime(20_000);
  expect(soul.life).toBeGreaterThan(1);
});

it("counts an attempt when the trial is over, sweeps for what the best run has brought, and takes tickets", () => {
  const { player } = visitor;
  visitor.enter(GOLD);
  visitor.kill();
  const score = scored();
  // What he fights for he can't have without a fight as well.
  visitor.ask(sweep, [GOLD]);
  // A little more than the 60 seconds a fight lasts, so time ends the run and not a kill.
  vi.advanceTimersByTime(61_000);
  // The last pair is this run's score and the best one before it, which is 0 on a first run.
  expect(visitor.heard(copyEnded)).toEqual([[true, [[90330001, score], expect.anything()], [score, 0]]]);
  // From the fourth column on: the best score, then 2 attempts in all and 1 left; the final true
  // says that a best score is there to sweep.
  expect(rowOf(GOLD)?.slice(3, 10)).toEqual([score, 0, 2, 1, 0, 0, true]);
  // 15 is less than the fee and 20 is exactly the fee, so the purse ends at 0 and the last attempt
  // is used up.
  growth(player).boundIngot = 15;
  visitor.ask(sweep, [GOLD]);
  growth(player).boundIngot = 20;
  visitor.ask(sweep, [GOLD]);
  expect([visitor.heard(swept), growth(player).boundIngot, rowOf(GOLD)?.[6]]).toEqual([[[11054], [12016], [0]], 0, 0]);
  vi.advanceTimersByTime(20_000);
  expect(visitor.enter(GOLD)).toBe(11046);
  give(player, [[GOLD_TICKET, 1]], 0);
  // Using an item takes its uid, the third entry of its row in the bag.
  const [, , uid = 0] = itemsIn(player, 0).find(([id]) => id === GOLD_TICKET) ?? [];
  visitor.ask(useItem, [GOLD_TICKET, uid, 1]);
  // The ticket takes one off the used attempts, so one is left again although both were spent.
  expect(rowOf(GOLD)?.[6]).toBe(1);
});
