/*
 * Runs the loader against files held in memory and checks what it asks for, what it answers and
 * what is freed afterwards. Each test gets a new LoaderManager and services that record their
 * requests in asked, and can cut the line through isAway. Pictures are real Bitmaps, so the live
 * resources can be counted. The owner counts are static on Loader and outlast a manager, which is
 * why they are emptied separately after each test.
 */
import { TextureSource } from "pixi.js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Bitmap } from "../resource/Bitmap";
import { Resource } from "../resource/Resource";
import type { Texture } from "../resource/Texture";
import { Image } from "../ui/Image";
import { Loader } from "./Loader";
import { LoaderLogin } from "./LoaderLogin";
import { LoaderManager, loader, setLoader } from "./LoaderManager";
import { LoaderManagerLogin } from "./LoaderManagerLogin";
import { type PageKind, plainRoad, setLoaderServices } from "./roads";

/**
 * An index of 0 is left out like a missing one, so such a frame reaches its page through the
 * default of assembleAtlas.
 */
const frame = (x: number, y: number, w: number, h: number, idx?: number) => ({
  frame: { x, y, w, h, ...(idx ? { idx } : {}) },
  spriteSourceSize: { x: 0, y: 0 },
  sourceSize: { w, h },
});

/**
 * Two pages with one frame on each. The first frame shows 20 by 10 pixels of a picture of 24 by
 * 16, so its trimmed border has to survive the loading; the second sets its page index to 1.
 */
const ATLAS = {
  frames: {
    "a.png": { ...frame(0, 0, 20, 10), spriteSourceSize: { x: 2, y: 4 }, sourceSize: { w: 24, h: 16 } },
    "b.png": frame(5, 5, 4, 4, 1),
  },
  meta: { image: "x.png,x1.png", prefix: "x/" },
};

const files = new Map<string, unknown>();
let isAway = false;
/**
 * Data and single pictures are noted by URL alone, atlas pages together with their kind, so a test
 * can tell which way a picture was requested.
 */
let asked: (string | [string, PageKind])[] = [];
const old = loader;

/**
 * Resolves with whatever the callback gets, so a failed load shows up as null and not as a
 * rejection. The loader is looked up at each call and is therefore the one that setLoader put in
 * last.
 */
const load = <T>(url: string, options = {}): Promise<T | null> =>
  new Promise((done) => loader.load(url, (result) => done(result as T | null), options));

beforeEach(() => {
  asked = [];
  isAway = false;
  setLoader(new LoaderManager());
  files.clear();
  files.set("res/x.atlas", ATLAS);
  setLoaderServices({
    loadData: async (url) => {
      asked.push(url);
      if (isAway || !files.has(url)) throw new Error("404");
      return new TextEncoder().encode(JSON.stringify(files.get(url))).buffer as ArrayBuffer;
    },
    loadPicture: async (url, kind) => {
      asked.push(kind === null ? url : [url, kind]);
      if (isAway || url.includes("missing")) throw new Error("404");
      return new Bitmap(new TextureSource({ width: 64, height: 32 }));
    },
  });
});

// The manager of the test has to be cleared before the old one is put back, else clearAll would
// reach the wrong one.
afterEach(() => {
  Loader.cacheSet.clear();
  loader.clearAll();
  setLoader(old);
  setLoaderServices(null);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

test("an atlas brings all its frames, with their trimmed borders, and takes them away again", async () => {
  const progress: number[] = [];
  await load("res/x.atlas", { progress: (share: number) => progress.push(Math.round(share * 10) / 10) });
  expect(asked).toEqual(["res/x.atlas", ["res/x.png", ".ktx"], ["res/x1.png", ".ktx"]]);
  expect(progress).toEqual([0.6, 0.9, 1]);
  const [a, b] = [loader.getRes("x/a.png"), loader.getRes("x/b.png")];
  expect(a).toMatchObject({ width: 20, sourceWidth: 24, offsetX: 2, offsetY: 4, isAtlas: true, url: "x/a.png" });
  // The frames lie on different pages, so they must not share a bitmap.
  expect(b?.source).not.toBe(a?.source);
  loader.clearRes("res/x.atlas");
  expect([loader.getRes("x/a.png"), loader.getRes("x/b.png"), a?.loaded, b?.loaded]).toEqual([
    null,
    null,
    false,
    false,
  ]);
});

// The size tells whether the scale was applied: a source width of 24 stays 24 without one and
// becomes 24 / 0.5 = 48 with "0.5". That row also has a prefix that isabs switches off, so its
// frame is named after the URL.
test.each([
  [{ image: "x.png", iszlib: true }, "res/x.atlas", ["res/x.png", ".kfc"], "res/x/a.png", 24],
  [
    { image: "x.png", prefix: "ui/", isabs: true, scale: "0.5" },
    "res/x.atlas",
    ["res/x.png", ".ktx"],
    "res/x/a.png",
    48,
  ],
  [{}, "x.json", ["x.png", ""], "x/a.png", 24],
] as const)("an atlas with %o finds its page and names its frames", async (meta, url, page, name, width) => {
  files.set(url, { frames: { "a.png": ATLAS.frames["a.png"] }, meta });
  await load(url, { type: "atlas" });
  // The first request is the description itself, the second its page.
  expect([asked[1], loader.getRes(name)?.sourceWidth]).toEqual([page, width]);
});

test("what was asked for while the line was cut comes when it is back, atlases before their pictures", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const image = new Image();
  isAway = true;
  await load("res/x.atlas");
  image.skin = "x/a.png";
  await vi.waitFor(() => expect(asked).toContain("x/a.png"));
  // One more turn of the event loop lets the failed request settle, so that the empty source is
  // checked after the failure and not before it.
  await new Promise((settled) => setTimeout(settled));
  expect(image.source).toBeNull();
  asked = [];
  isAway = false;
  loader.loadLost();
  await vi.waitFor(() => expect(image.source?.isAtlas).toBe(true));
  // The frame comes with its atlas, so its own URL is not requested again, and the image still
  // counts as a single owner.
  expect([asked[0], asked.includes("x/a.png"), Loader.cacheSet.get("x/a.png")]).toEqual(["res/x.atlas", false, 1]);
  image.destroy();
});

test("what can't be loaded or read answers null, is told and leaves nothing on the GPU", async () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  const live = Resource.live.size;
  // One page more than pagesOf accepts.
  files.set("res/three.atlas", { frames: {}, meta: { image: "1.png,2.png,3.png" } });
  files.set("res/list.atlas", [1, 2]);
  // The first page arrives and the second fails, so the picture that did come has to be ended as
  // well.
  files.set("res/torn.atlas", { ...ATLAS, meta: { image: "x.png,missing.png" } });
  // The first frame is already cut when the second asks for page 7, so the failure comes with a
  // texture holding the page.
  files.set("res/page.atlas", { frames: { "a.png": frame(0, 0, 4, 4), "b.png": frame(0, 0, 4, 4, 7) } });
  const urls = ["missing.png", "missing.json", "res/three.atlas", "res/list.atlas", "res/torn.atlas", "res/page.atlas"];
  expect(await Promise.all(urls.map((url) => load(url)))).toEqual(urls.map(() => null));
  expect([error.mock.calls.length, Resource.live.size, Loader.loadedMap.size]).toEqual([urls.length, live, 0]);
  // A list answers false as soon as one of its files fails, even though the atlas in it loads.
  expect(await new Promise((done) => loader.load(["res/x.atlas", "missing.json"], done))).toBe(false);
});

test("who asks at the same time shares a request; what is urgent overtakes; what is there completes within the call", async () => {
  // With a single slot the order of the requests becomes visible. one.png takes the slot, and the
  // second call for two.png lifts the waiting request to priority 0, ahead of later.png.
  loader.maxLoader = 1;
  const all = [load("one.png"), load("one.png"), load("later.png"), load("two.png"), load("two.png", { priority: 0 })];
  const [a, b] = await Promise.all(all);
  expect(a).toBe(b);
  expect(asked).toEqual(["one.png", "two.png", "later.png"]);
  const done = vi.fn();
  loader.load("one.png", done);
  // Nothing is awaited after the call, so this holds only if the callback ran inside it.
  expect(done).toHaveBeenCalledWith(a);
});

test("an atlas that is loaded anew keeps its first frames, and nobody else's pages", async () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  await load("res/x.atlas");
  const [first, live] = [loader.getRes("x/a.png"), Resource.live.size];
  await load("res/x.atlas", { ignoreCache: true });
  // The second load brings two new pages. An unchanged count of live resources shows that no
  // surplus pages stay behind.
  expect([loader.getRes("x/a.png"), Resource.live.size]).toEqual([first, live]);
  expect(Loader.getAtlas("res/x.atlas")).toHaveLength(2);
});

test("a picture goes with its last owner, an atlas frame only with its atlas", async () => {
  const owner = {};
  const loading = load<Texture>("one.png");
  Loader.keepCache(owner, "one.png");
  Loader.clearCache(owner, "one.png", true);
  // Giving back with the check while the picture is still on its way leaves the count at 1.
  expect(Loader.cacheSet.get("one.png")).toBe(1);
  const picture = await loading;
  await load("res/x.atlas");
  // one.png now stands at 2, since the count from before the loading is still there. The next
  // clearCache leaves 1, and the one with a fresh owner object ends the picture.
  for (const url of ["one.png", "x/a.png", "res/x.atlas"]) Loader.keepCache(owner, url);
  Loader.clearCache(owner, "one.png");
  Loader.clearCache(owner, "x/a.png");
  expect([picture?.loaded, loader.getRes("x/a.png")?.loaded]).toEqual([true, true]);
  Loader.clearCache({}, "one.png");
  Loader.keepCache(owner, "x/b.png");
  Loader.clearCache(owner, "res/x.atlas");
  expect([picture?.loaded, loader.getRes("one.png"), loader.getRes("x/a.png")]).toEqual([false, null, null]);
  // The count of a frame outlives the atlas it was cut from, so x/b.png is still listed although
  // its texture is gone.
  expect([...Loader.cacheSet]).toEqual([["x/b.png", 1]]);
});

test("a shared object lives from its first owner to its last", () => {
  const [a, b, value, recover] = [{}, {}, {}, vi.fn()];
  // An owner may register before the value exists; saveObject then finds the key already held.
  Loader.keepObject(a, "key");
  Loader.saveObject("key", value, recover);
  for (const owner of [a, a, b]) Loader.keepObject(owner, "key");
  Loader.clearObject(a, "key");
  Loader.clearObject(a, "key");
  expect([Loader.findObject("key"), recover.mock.calls.length]).toEqual([value, 0]);
  Loader.clearObject(b, "key");
  Loader.clearObject(b, "key");
  // recover gets the value once, when b as the last owner lets go.
  expect([Loader.findObject("key"), recover.mock.calls]).toEqual([null, [[value]]]);
});

test("the app shell's login screen loads by plain requests into tables of its own", async () => {
  // Builds a new Response for each call, because a body can be read only once.
  const fetched = vi.fn(async () => new Response('{"a":1}'));
  vi.stubGlobal("fetch", fetched);
  plainRoad.basePath = "https://cdn.test/1/wx_login/";
  plainRoad.versions.set("datas/a.json", "7");
  setLoader(new LoaderManagerLogin());
  expect(await load("datas/a.json")).toEqual({ a: 1 });
  expect(await load("datas/a.txt")).toBe('{"a":1}');
  await load("datas/a.json");
  // Three loads make two requests, as the repeated one is answered from the table. Only the file
  // with a known version gets the query.
  expect(fetched.mock.calls).toEqual([
    ["https://cdn.test/1/wx_login/datas/a.json?v=7"],
    ["https://cdn.test/1/wx_login/datas/a.txt"],
  ]);
  expect([loader.getRes("datas/a.json"), LoaderLogin.getRes("datas/a.json"), Loader.getRes("datas/a.json")]).toEqual([
    { a: 1 },
    { a: 1 },
    null,
  ]);
  // plainRoad is shared by the whole module and the common cleanup doesn't touch it.
  plainRoad.basePath = "";
  plainRoad.versions.clear();
});
