/*
 * Builds a bundle of tables in memory and times how a ConfigStore takes it in, once with a single
 * read and once with a read from every table. A store loaded from the same bytes then competes
 * with a Map and with plain objects holding the same ids and levels. Those results are ratios, so
 * they depend less on the speed of the machine.
 */
import type { TableName } from "../../content/table";
import { ConfigStore } from "../../src/base/config/ConfigStore";
import { ByteWriter } from "../tables/ByteWriter";

// Taking in 200 tables with 20,000 rows until the first read is answered; then reads beside a plain Map and objects.

const TABLES = 200;
const ROWS = 100;
const FIELDS = ["id", "name", "level", "cost", "attrs", "icon", "quality", "desc", "type", "score"];

/**
 * The order must match FIELDS, since a row carries no names of its own. Id 7 gives level 7, cost
 * [90330001, 70] and quality 1.
 */
const cells = (id: number): unknown[] => [
  id,
  `青铜古剑${id}`,
  id % 50,
  [90330001, id * 10],
  [
    [1, id],
    [2, id * 9],
  ],
  `icon_${id}`,
  id % 6,
  "出土于战国大墓，剑身铭文依稀可辨。",
  id % 4,
  id * 3,
];

function bundle(): Uint8Array {
  const file = new ByteWriter();
  // One more than TABLES, for the changeAB entry written ahead of them.
  file.u16(TABLES + 1);
  file.shortText("changeAB");
  file.block(new Uint8Array(4));
  for (let table = 0; table < TABLES; table++) {
    const block = new ByteWriter();
    // The entry with the field names counts as well, which makes 101 for 100 rows.
    block.u32(ROWS + 1);
    block.shortText("");
    block.longText(JSON.stringify({ f: FIELDS }));
    for (let id = 1; id <= ROWS; id++) {
      block.shortText(`${id}`);
      block.longText(JSON.stringify(cells(id)));
    }
    file.shortText(`table${table}`);
    file.block(block.done());
  }
  return file.done();
}

/**
 * The shortest run counts, as other work on the machine can only lengthen one.
 */
const best = (run: () => void, times = 7): number =>
  Math.min(
    ...Array.from({ length: times }, () => {
      const start = performance.now();
      run();
      return performance.now() - start;
    }),
  );

const bytes = bundle();
const nameOf = (table: number): TableName => `table${table}` as TableName;

/**
 * Every run needs a new store, or later runs could profit from what an earlier one had decoded.
 */
const intake = best(() => {
  const store = new ConfigStore();
  store.loadBundle(bytes);
  store.row(nameOf(7), 5);
});
const everything = best(() => {
  const store = new ConfigStore();
  store.loadBundle(bytes);
  for (let table = 0; table < TABLES; table++) store.row(nameOf(table), 5);
});
const size = (bytes.length / 1e6).toFixed(1);
console.log(
  `${size} MB taken in, first read answered: ${intake.toFixed(1)} ms; every table decoded: ${everything.toFixed(0)} ms`,
);

const store = new ConfigStore();
store.loadBundle(bytes);
const first = nameOf(0);
interface Item {
  readonly id: number;
  readonly level: number;
}
// A copy, since the store's own list is frozen and the comparison is about the rows.
const rows = [...(store.rows(first) as unknown as readonly Item[])];
const plain = rows.map((row): Item => ({ id: row.id, level: row.level }));
const map = new Map(plain.map((row) => [row.id, row]));
const LOOKUPS = 2_000_000;
const READS = 50_000;

/**
 * Both sides add to this and the last line reads it, so the engine can't drop the loops as
 * useless.
 */
let sum = 0;
const compare = (what: string, ours: () => void, other: string, theirs: () => void): void => {
  const [own, plainly] = [best(ours), best(theirs)];
  console.log(`${what}: ${(own / plainly).toFixed(2)} times the time of ${other}`);
};
compare(
  "a lookup by key",
  () => {
    // The keys run from 1 to 100, just the ids in the bundle, so every lookup finds a row.
    for (let i = 0; i < LOOKUPS; i++) if (store.row(first, (i % ROWS) + 1)) sum++;
  },
  "a Map",
  () => {
    for (let i = 0; i < LOOKUPS; i++) if (map.get((i % ROWS) + 1)) sum++;
  },
);
compare(
  "a cell by name",
  () => {
    for (let i = 0; i < READS; i++) for (const row of rows) sum += row.level;
  },
  "a plain object",
  () => {
    for (let i = 0; i < READS; i++) for (const row of plain) sum += row.level;
  },
);
if (sum === 0) console.log("nothing was read");
