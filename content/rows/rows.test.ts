/*
 * Checks the built content as a whole, after the bundles have been made and loaded into one store
 * that all tests read. It looks for faults that types cannot catch: items without a name or
 * picture, rewards that name no item, and gaps in the levels.
 */
import { beforeAll, expect, test } from "vitest";
import { ConfigStore } from "../../src/base/config/ConfigStore";
import { namedPictures } from "../../tools/content/namedPictures";
import { buildBundles } from "../../tools/tables/build";

const store = new ConfigStore();

beforeAll(async () => {
  // Building every bundle takes time, hence the limit of a minute for this step.
  for (const bundle of (await buildBundles()).values()) store.loadBundle(bundle);
}, 60_000);

/**
 * Each item table with the folder of its icons; runes keep theirs in a folder of their own.
 */
const items = [
  ["item_material", "item"],
  ["item_equip", "item"],
  ["item_stone", "item"],
  ["item_beast", "item"],
  ["item_rune", "lingbao"],
] as const;

test("every item has a name and a drawn picture", async () => {
  const drawn = new Set((await namedPictures()).map(({ skin }) => skin));
  const bare = items.flatMap(([table, folder]) =>
    store
      .rows(table)
      .filter(({ name, icon }) => !name || !drawn.has(`resources/icon/${folder}/${icon}.png`))
      .map(({ id }) => id),
  );
  // Comparing with an empty list makes a failure show the ids at fault.
  expect(bare).toEqual([]);
});

test("what packages and monsters give exists", () => {
  const known = new Set(items.flatMap(([table]) => store.rows(table).map(({ id }) => id)));
  const given = [
    ...store.rows("package").flatMap(({ rewards }) => rewards),
    ...store.rows("monster").flatMap(({ drops }) => drops),
  ];
  // Without this an empty list of rewards would pass the next check unnoticed.
  expect(given.length).toBeGreaterThan(0);
  expect(given.filter(([id = 0]) => !known.has(id))).toEqual([]);
});

test("levels rise without gaps", () => {
  const levels = store.rows("human");
  expect(levels.map(({ level }) => level)).toEqual(levels.map((_, before) => before + 1));
  // Each level must ask more experience than the one before, and the first more than 0.
  expect(levels.every(({ exp }, i) => exp > (levels[i - 1]?.exp ?? 0))).toBe(true);
});
