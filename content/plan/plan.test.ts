/*
 * Walks one new player down the main road and holds the plan against what that walk yields: what
 * opens at each station and which steps the gates have paid for by then. The tables must be loaded
 * before the walk begins. The tests share its record and only read it.
 */
import { beforeAll, expect, it } from "vitest";
import { suppliedSteps } from "../../server/features/supplies";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { newcomer, type Station, tablesOfThePlan, walkMainRoad } from "../../tools/mainRoad";
import { useTables } from "../../tools/tables/useTables";
import { plan, tabsOf } from "./openings";

const MOST_AT_ONCE = 3;
/** Gates that a system may have to wait for its turn. */
const PATIENCE = 12;

const road: (Station & { readonly steps: ReadonlyMap<string, number> })[] = [];

beforeAll(async () => {
  await useTables(...(await tablesOfThePlan()));
  const player = newcomer();
  // The copy keeps each station's own counts, even if the player's go on growing.
  for (const station of walkMainRoad(player)) road.push({ ...station, steps: new Map(suppliedSteps(player)) });
});

it("opens something on every stretch of the main road, in the order of the plan, and little at a time", () => {
  const opened = road.map((station) => station.opened);
  expect(opened.flat()).toEqual(plan.map((_, line) => line));
  // The first gate comes on top of all that is there from the start.
  expect(opened.slice(1).filter((lines) => lines.length > MOST_AT_ONCE)).toEqual([]);
  // One empty station may stand alone, two in a row may not: 2, 0, 1 passes, 2, 0, 0 fails.
  expect(opened.filter((lines, i) => lines.length === 0 && opened[i + 1]?.length === 0)).toEqual([]);
});

it("names each function once, and none before what leads to it", () => {
  const lineOf = new Map<number, number>();
  const twice: number[] = [];
  for (const [line, [, , ...functions]] of plan.entries()) {
    for (const [id] of functions) {
      if (lineOf.has(id)) twice.push(id);
      lineOf.set(id, line);
    }
  }
  const early = Object.entries(tabsOf).flatMap(([id, tabs]) =>
    tabs.filter((tab) => (lineOf.get(tab) ?? Number.POSITIVE_INFINITY) < (lineOf.get(Number(id)) ?? -1)),
  );
  expect([twice, early]).toEqual([[], []]);
});

it("lets a role on the main road pay the first steps of every system, and further ones before it loses patience", () => {
  const supplies = DataCfg.rows("gate_supply");
  // With no rows the check below would pass without testing anything.
  expect(supplies.length).toBeGreaterThan(0);
  const stuck = supplies.flatMap(({ funcId, itemId, steps }) => {
    const given = road.map((station) => station.steps.get(`${funcId}_${itemId}`) ?? 0);
    const start = given.findIndex((count) => count > 0);
    // Counting from the first supply keeps the zeros before it out of the wait. With five steps, a
    // count of 2 at station 8 and still 2 at station 20 is stuck; a system paid in full may rest.
    const waits = given.some(
      (count, i) => i >= start + PATIENCE && count < steps.length && count === given[i - PATIENCE],
    );
    return start < 0 || steps.length === 0 || waits ? [[funcId, itemId]] : [];
  });
  expect(stuck).toEqual([]);
});

it("sells what the player is told he can buy", () => {
  const items = [...DataCfg.rows("item_material"), ...DataCfg.rows("item_stone")];
  // A `mallId` of 0 marks what the shop doesn't have.
  expect(items.filter(({ mallId }) => mallId > 0 && !DataCfg.getCfgById("mall", mallId)).map(({ id }) => id)).toEqual(
    [],
  );
});
