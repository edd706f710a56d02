/*
 * Packs small tables with buildBundle, loads the bytes into a ConfigStore and reads the rows back,
 * so that writer and reader are checked against each other. A new store stands ready before each
 * test. The last test goes through ConfigTables, which fills the shared configStore, and so has to
 * prepare and clear that one itself.
 */
import { zipSync } from "fflate";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Content, ints, num, table, text } from "../../../content/table";
import { buildBundle } from "../../../tools/tables/build";
import { device } from "../platform/deviceFiles";
import { ConfigStore, configStore } from "./ConfigStore";
import { ConfigTables } from "./ConfigTables";
import { type AnyRow, language } from "./rows";

const e = table("e", { key: ["id"] }, { id: num(), text: text() });
const relic = table("relic", { key: ["id"], lang: ["desc"] }, { id: num(), name: text(), desc: text(), ways: ints() });
const boss = table("boss", { key: ["map", "level"], shape: "list" }, { map: num(0), level: num(2) });
const changeAB = table("changeAB", { key: ["TA"] }, { TA: text(), TB: text(), st: ints() });

const bundle = (tables: Parameters<typeof buildBundle>[0], content: object): Uint8Array =>
  buildBundle(tables, [content as Content]);

/** The tests' own tables are not among those that the game declares. */
const name = (own: string): "blend" => own as "blend";

let store: ConfigStore;
beforeEach(() => {
  store = new ConfigStore();
  // Names are looked up in changeAB first. Without this empty one, that lookup would log a missing
  // table and spoil the count of warnings below.
  store.loadBundle(bundle([changeAB], {}));
});
afterEach(() => {
  vi.restoreAllMocks();
});

test("a bundle has the agreed bytes; cut anywhere it is refused whole", () => {
  const bytes = bundle([e], { e: [{ id: 9, text: "甲" }] });
  // One table with a name of 1 byte and a block of 0x2b = 43 bytes. The block counts 2 entries:
  // the head, with an empty key and 0x13 = 19 bytes of JSON, and row 9 with 9 bytes, three of them
  // for 甲. The 8 bytes before the block make it 51.
  expect(new TextDecoder().decode(bytes)).toBe(
    '\x01\0\x01e\x2b\0\0\0\x02\0\0\0\0\x13\0\0\0{"f":["id","text"]}\x019\x09\0\0\0[9,"甲"]',
  );
  store.loadBundle(bytes);
  for (let length = 0; length < bytes.length; length++) {
    expect(() => store.loadBundle(bytes.slice(0, length))).toThrow(RangeError);
  }
  expect([bytes.length, store.row(name("e"), "9")]).toMatchObject([51, { 0: 9, 1: "甲", id: 9, text: "甲" }]);
});

test("rows stand in the order of their keys and are found by numbers and texts", () => {
  const rows = [
    [7, 10],
    [7, 9],
    [12, 1],
  ].map(([map, level]) => ({ map, level }));
  store.loadBundle(bundle([boss, e], { boss: rows, e: [{ id: 30 }, { id: 4 }] }));
  expect(store.all(name("boss"))).toMatchObject([{ 2: 9 }, { 2: 10 }, { map: 12 }]);
  expect(Object.keys(store.all(name("e")))).toEqual(["4", "30"]);
  expect(store.row(name("boss"), "7_10")).toBe(store.rows(name("boss"))[1]);
  // Number("04") prints as "4", so the key stays a text and matches no row.
  expect(store.row(name("e"), "04")).toBeNull();
  expect(() => Object.assign(store.row(name("e"), 4) ?? {}, { id: 5 })).toThrow(TypeError);
});

test("damage and gaps are told once, and everything else stays readable", () => {
  const [error, warn] = [vi.spyOn(console, "error"), vi.spyOn(console, "warn")].map((spy) =>
    spy.mockImplementation(() => {}),
  );
  // Latin-1 turns each byte into one character and back. The replacement is as long as what it
  // replaces, so the lengths still fit and only the JSON of row 1 breaks.
  const broken = Buffer.from(bundle([e], { e: [{ id: 1 }, { id: 2 }] })).toString("latin1");
  store.loadBundle(Buffer.from(broken.replace('[1,""', '[1,"!'), "latin1"));
  // Announces 9 entries and a key of 200 bytes, then ends: reading fails outside the guard for
  // single rows, and the whole table counts as empty.
  store.loadTable("relic", new Uint8Array([9, 0, 0, 0, 200]));
  for (let again = 0; again < 2; again++) {
    expect(store.rows(name("e"))).toMatchObject([{ id: 2 }]);
    expect([store.rows(name("relic")), store.row(name("nowhere"), 1)]).toEqual([[], null]);
  }
  // One error is for the row and one for the table. The second round adds none, because failed
  // tables are remembered as null.
  expect([error?.mock.calls.length, warn?.mock.calls]).toEqual([2, [["there is no table", "nowhere"]]]);
});

test("language keys: always by name, by number only in language columns, lists anew at each read", () => {
  vi.spyOn(language, "textOf").mockImplementation((code) => `text ${code}`);
  const cells = [1, "$7", "$8", ["$9", ["$10"], { note: "$11" }]];
  // Language columns are kept in TableExportCfg, outside the store, so a table name keeps them in
  // later tests too.
  const head = { f: ["id", "name", "desc", "ways"], l: [2] };
  store.loadTable(
    "told",
    JSON.stringify([
      ["", head],
      ["1", cells],
    ]),
  );
  const row = store.row(name("told"), 1) as unknown as AnyRow;
  expect([row.name, row[1], row.desc, row[2]]).toEqual(["text 7", "$7", "text 8", "text 8"]);
  const [ways, again] = [row.ways, row.ways] as [unknown[], unknown[]];
  expect(ways).toEqual(["text 9", ["text 10"], { note: "text 11" }]);
  // The outer list is mapped at each read, while objects inside come frozen from a cache.
  expect([ways === again, ways[2] === again[2]]).toEqual([false, true]);
  store.loadBundle(bundle([e, relic], { e: [{ id: 1, text: "$7" }], relic: [{ id: 1, desc: "$8" }] }));
  expect([store.rows(name("e")), store.rows(name("relic"))]).toMatchObject([[{ text: "$7" }], [{ 2: "text 8" }]]);
});

test("servers opened from a date on read another table", () => {
  // Date counts months from 0, the switch row from 1: both mean the first of May, local time.
  const start = new Date(2025, 4, 1).getTime();
  const nameFor = (st: readonly number[], opened: number): string => {
    store.loadBundle(bundle([changeAB], { changeAB: [{ TA: "e", TB: "relic", st }] }));
    store.serverOpenTime = () => opened;
    return store.nameToRead("e");
  };
  expect([start, start - 1, 0].map((opened) => nameFor([2025, 5, 1], opened))).toEqual(["relic", "e", "e"]);
  // Twice the present time lies past all these dates, so only the checks hold the switch back: a
  // year before 2024, a year from 2038 on, and a date without a day.
  expect(
    [
      [2023, 5, 1],
      [2038, 1, 1],
      [2025, 5],
    ].map((st) => nameFor(st, Date.now() * 2)),
  ).toEqual(["e", "e", "e"]);
  expect([store.switchOf(""), store.switchOf("changeAB")]).toEqual([null, null]);
});

test("tables also come in a zip archive or from the device", () => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  const file = new TextEncoder().encode('[["",{"f":["id"]}],["5",[5]]]');
  configStore.loadBundle(bundle([changeAB], {}));
  expect(ConfigTables.loadArchive(zipSync({ zipped: file }))).toBe(true);
  expect(ConfigTables.getConfig(name("zipped"))).toMatchObject([{ id: 5 }]);
  expect(ConfigTables.loadArchive(file)).toBe(false);
  expect(error).toHaveBeenCalledWith("Error while unzipping file:config", expect.anything());

  // Without a head entry the row has no field names and answers by column number only.
  const files: Record<string, string> = { "/_lengthTable": '{"kept":9}', "/kept": '[["5",[5]]]' };
  const read = (path: string): string => {
    const text = files[path];
    if (text === undefined) throw new Error(`no file ${path}`);
    return text;
  };
  const encode = (path: string): ArrayBuffer => new TextEncoder().encode(read(path)).buffer as ArrayBuffer;
  device.files = { readBytes: encode, readText: read, open: () => 1, readAt: () => new ArrayBuffer(0) };
  ConfigTables.wxInitConfiguration();
  expect([ConfigTables.tableLength.kept, ConfigTables.getConfig(name("kept"))]).toMatchObject([9, [{ 0: 5 }]]);
  // restoreAllMocks undoes spies, not plain assignments like these.
  device.files = null;
  configStore.elsewhere = () => null;
});
