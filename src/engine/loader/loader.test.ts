import { TextureSource } from "pixi.js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Bitmap } from "../resource/Bitmap";
import type { Texture } from "../resource/Texture";
import { timer } from "../time/Timer";
import { AutoBitmap } from "../ui/AutoBitmap";
import { Loader } from "./Loader";
import { LoaderManager } from "./LoaderManager";
import { setLoaderServices } from "./roads";

const ATLAS = {
  frames: {
    "a.png": { frame: { x: 0, y: 0, w: 20, h: 10 }, spriteSourceSize: { x: 2, y: 3 }, sourceSize: { w: 24, h: 16 } },
    "b.png": {
      frame: { x: 5, y: 5, w: 4, h: 4, idx: 1 },
      spriteSourceSize: { x: 0, y: 0 },
      sourceSize: { w: 4, h: 4 },
    },
  },
  meta: { image: "x.png,x1.png", prefix: "x/" },
};

const files = new Map<string, unknown>();
let asked: string[] = [];
let loader: LoaderManager;

const load = <T>(url: string): Promise<T | null> =>
  new Promise((done) => loader.load(url, (result) => done(result as T | null)));

beforeEach(() => {
  asked = [];
  loader = new LoaderManager();
  files.clear();
  files.set("res/x.atlas", ATLAS);
  setLoaderServices({
    loadData: async (url) => {
      asked.push(url);
      if (!files.has(url)) throw new Error("404");
      return new TextEncoder().encode(JSON.stringify(files.get(url))).buffer as ArrayBuffer;
    },
    loadPicture: async (url) => {
      asked.push(url);
      if (url.includes("missing")) throw new Error("404");
      return new Bitmap(new TextureSource({ width: 64, height: 32 }), url);
    },
  });
});

afterEach(() => {
  loader.clearAll();
  setLoaderServices(null);
});

test("an atlas brings all its frames, with their trimmed borders, and takes them away again", async () => {
  const progress: number[] = [];
  await new Promise((done) =>
    loader.load("res/x.atlas", done, { progress: (share) => progress.push(Math.round(share * 10) / 10) }),
  );
  expect(asked).toEqual(["res/x.atlas", "res/x.png", "res/x1.png"]);
  expect(progress).toEqual([0.6, 0.9, 1]);
  const frame = loader.getRes("x/a.png");
  expect(frame).toMatchObject({ width: 20, sourceWidth: 24, offsetX: 2, offsetY: 3, isAtlas: true, url: "x/a.png" });
  expect(loader.getRes("x/b.png")?.bitmap?._url).toBe("res/x1.png");
  loader.clearRes("res/x.atlas");
  expect([loader.getRes("x/a.png"), loader.getRes("x/b.png"), frame?.loaded]).toEqual([null, null, false]);
});

test("what can't be loaded or read answers null and is told", async () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  files.set("res/three.atlas", { frames: {}, meta: { image: "1.png,2.png,3.png" } });
  files.set("res/list.atlas", [1, 2]);
  const results = await Promise.all(["missing.png", "missing.json", "res/three.atlas", "res/list.atlas"].map(load));
  expect(results).toEqual([null, null, null, null]);
  expect(error).toHaveBeenCalledTimes(4);
  expect(await new Promise((done) => loader.load(["res/x.atlas", "missing.json"], done))).toBe(false);
  error.mockRestore();
});

test("two who ask at once share one request", async () => {
  const [a, b] = await Promise.all([load("one.png"), load("one.png")]);
  expect(a).toBe(b);
  expect(asked).toEqual(["one.png"]);
});

test("a picture goes with its last owner, an atlas frame only with its atlas", async () => {
  const picture = await load<Texture>("one.png");
  await load("res/x.atlas");
  for (const url of ["one.png", "one.png", "x/a.png"]) Loader.keepCache({}, url);
  Loader.clearCache({}, "one.png");
  expect(picture?.loaded).toBe(true);
  Loader.clearCache({}, "one.png");
  Loader.clearCache({}, "x/a.png");
  expect([picture?.loaded, loader.getRes("one.png"), loader.getRes("x/a.png")?.loaded]).toEqual([false, null, true]);
  Loader.clearCache({}, "one.png");
  expect(Loader.cacheSet.size).toBe(0);
});

test("nine slices are cut once for all who show the same skin, and go with the last of them", async () => {
  const skin = await load<Texture>("one.png");
  const shown = Array.from({ length: 2 }, () => {
    const bitmap = new AutoBitmap();
    Object.assign(bitmap, { source: skin, sizeGrid: [8, 8, 8, 8, 0], width: 200, height: 100 });
    return bitmap;
  });
  timer.advance(16);
  const [first, second] = shown;
  expect(first?.cmds).toHaveLength(9);
  expect(second?.cmds).toBe(first?.cmds);
  const corners = first?.cmds.flatMap((cmd) => (cmd.kind === "picture" ? [[cmd.x, cmd.y, cmd.width, cmd.height]] : []));
  expect(corners).toContainEqual([192, 92, 8, 8]);
  expect(corners).toContainEqual([8, 8, 184, 84]);
  first?.destroy();
  expect(Loader.objectSet.size).toBeGreaterThan(0);
  second?.destroy();
  expect(Loader.objectSet.size).toBe(0);
});
