/*
 * Checks a ContentStore against a real temporary folder, fresh for each test. One test reads files
 * by the paths that the game uses and looks at their first bytes and the atlas's entries. The
 * other draws everything, then opens a second store on the same folder with one wish changed, and
 * compares file names and versions to see what was drawn anew.
 */
import { mkdtemp, readdir, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test } from "vitest";
import { ContentStore } from "./ContentStore";
import type { PictureWish } from "./PictureWish";

const wishes: readonly PictureWish[] = [
  { skin: "bag/btn_bag_huang.png", width: 120, height: 50, stateNum: 2 },
  { skin: "bag/icon_bag.png", width: 40, height: 40 },
  { skin: "login/img_login_heidi.png", width: 100, height: 30 },
  { skin: "resources/icon/item/90140001.png", width: 50, height: 50 },
  { skin: "bag/bg_bag.jpg", width: 60, height: 90 },
];

let folder = "";
const stores: ContentStore[] = [];
/**
 * Stores made here are remembered, so a test needn't close them itself, even when it fails midway.
 */
const storeOf = (all: readonly PictureWish[]): ContentStore => {
  const store = new ContentStore(all, undefined, folder);
  stores.push(store);
  return store;
};

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), "content-"));
});
afterEach(async () => {
  // The splice empties the list for the next test while handing over its stores. They are closed
  // before their folder is removed.
  await Promise.all(stores.splice(0).map((store) => store.close()));
  await rm(folder, { recursive: true });
});

test("every file that the game asks for is there, in its own form", async () => {
  const store = storeOf(wishes);
  // A path without content gives an empty buffer, so the comparison fails and names the path
  // instead of breaking on undefined.
  const startOf = async (path: string) => Buffer.from((await store.read(path)) ?? []).subarray(0, 4);

  const atlas = JSON.parse(Buffer.from((await store.read("res/atlas/bag.atlas")) ?? []).toString());
  expect(atlas.meta).toEqual({ image: "bag.png", prefix: "bag/" });
  expect(Object.keys(atlas.frames).sort()).toEqual(["btn_bag_huang.png", "icon_bag.png"]);
  // Two states of 120 by 50 lie one below the other, which makes the source 120 by 100.
  expect(atlas.frames["btn_bag_huang.png"].sourceSize).toEqual({ w: 120, h: 100 });
  for (const path of ["res/atlas/bag.png", "atlas/login.png", "resources/icon/item/90140001.png"])
    expect((await startOf(path)).toString("latin1"), path).toBe("\x89PNG");
  expect([...(await startOf("bag/bg_bag.jpg"))].slice(0, 2)).toEqual([0xff, 0xd8]);
  for (const path of ["res/atlas/bag.ktx", "atlas/login.ktx", "bag/bg_bag.ktx"])
    expect((await startOf(path)).toString("latin1"), path).toBe("\xabKTX");
  expect(await store.read("res/atlas/unknown.atlas")).toBeUndefined();
});

test("only what changed is drawn again", async () => {
  const before = storeOf(wishes);
  await before.drawAll();
  const drawn = await readdir(folder);
  expect(drawn).toHaveLength(8);

  // Just one width differs, 40 against 44. The other wishes are the same, so their files in the
  // folder can be used again.
  const after = storeOf(wishes.map((wish) => (wish.skin === "bag/icon_bag.png" ? { ...wish, width: 44 } : wish)));
  await after.drawAll();

  const added = (await readdir(folder)).filter((name) => !drawn.includes(name));
  // Three paths change their version below, yet only two files are new.
  expect(added).toHaveLength(2);
  const versions = new Map(before.files().map(({ path, version }) => [path, version]));
  // A path is kept when its version differs from the earlier one, or when the first store didn't
  // have it at all.
  expect(after.files().flatMap(({ path, version }) => (versions.get(path) === version ? [] : [path]))).toEqual([
    "res/atlas/bag.atlas",
    "res/atlas/bag.png",
    "res/atlas/bag.ktx",
  ]);
});
