/*
 * Checks how pictures, and the pieces cut from them, are shared between the controls that show
 * them and given back when the last one goes. Each test puts pictures into a fresh loader, builds
 * controls, lets a frame pass where drawing is put off, and reads the drawing commands. Two stores
 * are watched: Loader.objectSet for shared drawings and frames, Loader.cacheSet for the use count
 * of each picture. Most tests end by destroying their controls, since a count left over shows a
 * missing or doubled release.
 */
import { TextureSource } from "pixi.js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { PictureView } from "../display/PictureView";
import { Loader } from "../loader/Loader";
import { LoaderManager, loader, setLoader } from "../loader/LoaderManager";
import { setLoaderServices } from "../loader/roads";
import { Platform } from "../platform/Platform";
import { Bitmap } from "../resource/Bitmap";
import { Texture } from "../resource/Texture";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import { AutoBitmap } from "./AutoBitmap";
import { Button } from "./Button";
import { Clip } from "./Clip";
import { FrameClip } from "./FrameClip";
import { Image } from "./Image";

/**
 * Kept so that each test can work on a loader of its own and put this one back afterwards.
 */
const old = loader;

/** A picture that the loader holds already. */
function skin(url: string, width: number, height: number): Texture {
  const texture = new Texture(new Bitmap(new TextureSource({ width, height })));
  texture.url = url;
  Loader.cacheRes(url, texture);
  return texture;
}

/**
 * The timeout fires after the promise callbacks already waiting, so a faked load has been dealt
 * with by then.
 */
const arrive = (): Promise<void> => new Promise((done) => setTimeout(done));
const frame = (): void => timer.advance(16);

beforeEach(() => {
  setLoader(new LoaderManager());
  // No network is used: data fails, and a picture measures 64 by 32 unless its address contains
  // "missing".
  setLoaderServices({
    loadData: () => Promise.reject(new Error("404")),
    loadPicture: async (url) => {
      if (url.includes("missing")) throw new Error("404");
      return new Bitmap(new TextureSource({ width: 64, height: 32 }));
    },
  });
});

afterEach(() => {
  // This must come before the old loader is put back, or it would empty that one instead.
  loader.clearAll();
  Loader.cacheSet.clear();
  setLoader(old);
  setLoaderServices(null);
  Platform.isApp = false;
  Image.getResMap = null;
  vi.restoreAllMocks();
});

function slices(source: Texture, grid: readonly number[], width: number, height: number): AutoBitmap {
  const bitmap = new AutoBitmap();
  bitmap.source = source;
  bitmap.sizeGrid = grid;
  bitmap.size(width, height);
  // The frame makes the bitmap draw with source, grid and size all set.
  frame();
  return bitmap;
}

/** The pieces that are drawn: where each is cut from and where it goes. */
const drawn = ({ cmds }: AutoBitmap): unknown[] =>
  cmds.flatMap((cmd) =>
    cmd.kind === "picture"
      ? [[cmd.texture.weakKey.replace(/^\d+\./, ""), [cmd.x, cmd.y, cmd.width, cmd.height].join(".")]]
      : [cmd.kind],
  );

test("nine slices are cut once for all who show the same skin, and go with the last of them", () => {
  const source = skin("ui/a.png", 40, 40);
  const [a, b] = [slices(source, [10, 12, 10, 12], 300, 120), slices(source, [10, 12, 10, 12], 300, 120)];
  // The key holds the picture, the size and the grid, so only bitmaps that agree in all of them
  // share a drawing.
  const key = `${source.$_GID}.300.120.10.12.10.12.0`;
  expect([a._weakKey, b.cmds === a.cmds, a._weakKeys[0]]).toEqual([key, true, `${source.$_GID}.0.0.12.10`]);
  // The grid runs top, right, bottom, left. Of the 40 by 40 picture that leaves a middle of 16 by
  // 20, which grows to 276 by 100 in a bitmap of 300 by 120; the corners keep their size.
  expect(drawn(a)).toEqual([
    ["0.0.12.10", "0.0.12.10"],
    ["28.0.12.10", "288.0.12.10"],
    ["0.30.12.10", "0.110.12.10"],
    ["28.30.12.10", "288.110.12.10"],
    ["12.0.16.10", "12.0.276.10"],
    ["12.30.16.10", "12.110.276.10"],
    ["0.10.12.20", "0.10.12.100"],
    ["28.10.12.20", "288.10.12.100"],
    ["12.10.16.20", "12.10.276.100"],
  ]);
  // Somebody draws on top of one of them: the other keeps the shared drawing.
  a.drawRect(0, 0, 5, 5, "#ffffff");
  // The rectangle is the tenth command of the first bitmap, added to a list of its own.
  expect([a.cmds.length, b.cmds.length]).toEqual([10, 9]);
  a.destroy();
  // The second bitmap still uses the shared list, so it must outlive the first.
  expect(Loader.findObject(key)).toBe(b.cmds);
  b.destroy();
  expect(Loader.objectSet.size).toBe(0);
});

test.each([
  ["at its own size is drawn whole", [10, 12, 10, 12], 40, 40, [["", "0.0.40.40"]]],
  [
    "at its own width has no sides",
    [10, 12, 10, 12],
    40,
    90,
    [
      ["0.0.40.10", "0.0.40.10"],
      ["0.30.40.10", "0.80.40.10"],
      ["0.10.40.20", "0.10.40.70"],
    ],
  ],
  [
    "narrower than its sides is cut off",
    [0, 20, 0, 20],
    30,
    40,
    ["clip", ["0.0.20.40", "0.0.20.40"], ["20.0.20.40", "20.0.20.40"], "restore"],
  ],
  ["has a middle of one pixel at least", [0, 20, 0, 20], 60, 40, [["20.0.1.40", "20.0.20.40"]]],
  ["is not seen without a width", null, 0, 40, []],
] as const)("a skin that %s", (_, grid, width, height, expected) => {
  const bitmap = slices(skin("ui/a.png", 40, 40), grid as unknown as number[], width, height);
  // For the width of 60 only the middle piece is named, so it is enough that it occurs: the sides
  // of 20 and 20 leave nothing of the 40, and one pixel is stretched over 20. The other cases must
  // match in full and in order.
  expect(drawn(bitmap)).toEqual(
    expected.length === 1 && width === 60 ? expect.arrayContaining([...expected]) : expected,
  );
  bitmap.destroy();
  expect(Loader.objectSet.size).toBe(0);
});

test("a drawing whose picture has gone is made anew; the app shell shares pieces only", () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const source = skin("ui/a.png", 40, 40);
  const first = slices(source, [9, 9, 9, 9], 99, 99);
  const piece = AutoBitmap.getTexture(source, 0, 0, 9, 9);
  // This is the top left corner that the first drawing uses; with it gone, the stored list can't
  // serve the second bitmap.
  piece?.destroy();
  const second = slices(source, [9, 9, 9, 9], 99, 99);
  expect(second.cmds).not.toBe(first.cmds);
  Platform.isApp = true;
  const app = slices(source, [9, 9, 9, 9], 88, 88);
  // In the app the whole drawing gets no key, while its nine pieces still have theirs.
  expect([app._weakKey, app._weakKeys.length]).toEqual(["", 9]);
  for (const bitmap of [first, second, app]) bitmap.destroy();
  expect(Loader.objectSet.size).toBe(0);
});

test("an image counts its picture once and gives it back once", async () => {
  const [picture, image] = [skin("ui/a.png", 40, 30), Image.create()];
  Loader.keepCache(picture, "ui/a.png");
  image.skin = "ui/a.png";
  // One count is the test's own from keepCache, the other is the image's.
  expect([image.width, image.height, Loader.cacheSet.get("ui/a.png")]).toEqual([40, 30, 2]);
  // A blank skin takes the picture away and gives back the image's count, not the test's.
  image.skin = " ";
  expect([image.source, Loader.cacheSet.get("ui/a.png")]).toEqual([null, 1]);
  // The only owner leaves while the picture is still coming: it keeps its count and is not shown.
  image.skin = "late.png";
  // This replaces the skin before the load of "late.png" has ended.
  image.skin = "ui/a.png";
  await arrive();
  expect([image.source, Loader.cacheSet.get("late.png"), loader.getRes("late.png")?.loaded]).toEqual([
    picture,
    1,
    true,
  ]);
  vi.spyOn(console, "error").mockImplementation(() => {});
  image.skin = "missing.png";
  await arrive();
  // A failed load leaves neither a picture nor a count.
  expect([image.source, Loader.cacheSet.has("missing.png")]).toEqual([null, false]);
  // This count belongs to the test. The image never got one for that name, so its end must leave
  // this at 1, even when dispose and destroy both run.
  Loader.keepCache(picture, "missing.png");
  image.dispose();
  image.destroy();
  expect([...Loader.cacheSet]).toEqual([
    ["ui/a.png", 1],
    ["late.png", 1],
    ["missing.png", 1],
  ]);
});

test("a new image shows its picture from the first frame on", () => {
  const [picture, image] = [skin("ui/new.png", 40, 30), Image.create()];
  image.skin = "ui/new.png";
  frame();
  // One frame is enough for the view to hold the texture, without a second change.
  expect((image._view as PictureView).texture).toBe(picture._drawn);
});

test("where pictures are replaced, an image names the one that it shows", () => {
  Image.getResMap = (path) => path.replace("ui/", "other/");
  const [image, picture] = [Image.create(), skin("other/a.png", 4, 4)];
  // The path is mapped to "other/a.png" before the lookup, and the getter returns the mapped name.
  image.skin = "ui/a.png";
  expect([image.skin, image.source]).toEqual(["other/a.png", picture]);
  image.destroy();
});

test("buttons share their state pictures and answer the finger", () => {
  const lost = vi.spyOn(console, "warn").mockImplementation(() => {});
  const source = skin("ui/b.png", 50, 90);
  const [a, b] = [Button.create(), Button.create()];
  for (const button of [a, b]) Object.assign(button, { stateNum: 3, skin: "ui/b.png" });
  // Three states in a picture 90 high make each 30 high, and this is the button's height too.
  expect([a.width, a.height, b.height, a._weakKey]).toEqual([50, 30, 30, `${source.$_GID}-3`]);
  expect(Loader.findObject<Texture[]>(a._weakKey)?.map(({ y }) => y)).toEqual([0, 30, 60]);
  // The y of the shown piece tells the state: 0 at rest, 30 under the pointer, 60 pressed.
  const shown = (): number | undefined => (a.graphics as AutoBitmap).source?.y;
  const clicked = vi.fn();
  a.on("click", null, clicked);
  Stage.instance.addChild(a);
  frame();
  const { pointers } = Stage.instance;
  const seen = [shown()];
  pointers.move(10, 10);
  seen.push(shown());
  pointers.down(10, 10);
  seen.push(shown());
  // Leaving while pressed brings back the resting picture, and lifting outside is no click.
  pointers.move(300, 300);
  seen.push(shown());
  pointers.up(300, 300);
  expect([seen, clicked.mock.calls.length]).toEqual([[0, 30, 60, 0], 0]);
  pointers.down(10, 10);
  // After the cancel the button rests, though the pointer is still on it, and lifting there
  // doesn't click.
  pointers.cancelClick(0);
  pointers.move(11, 10);
  expect(shown()).toBe(0);
  pointers.up(11, 10);
  a.toggle = true;
  pointers.down(10, 10);
  pointers.up(10, 10);
  // The one click so far is the last tap; being selected shows the pressed picture.
  expect([clicked.mock.calls.length, a.selected, shown()]).toEqual([1, true, 60]);
  // A skin that isn't there is told and leaves the button as it is.
  a.skin = "ui/lost.png";
  frame();
  expect([lost.mock.calls, shown()]).toEqual([[["lose skin", "ui/lost.png"]], 60]);
  a.destroy();
  // The other button still holds the shared state pictures and one count of the skin.
  expect([Loader.objectSet.size, Loader.cacheSet.get("ui/b.png")]).toEqual([1, 1]);
  b.destroy();
  expect([Loader.objectSet.size, Loader.cacheSet.size]).toEqual([0, 0]);
});

test("clips share their frames, but never those of another cut", () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  skin("ui/num.png", 240, 30);
  const clips = [10, 10, 1].map((clipX) => {
    const clip = Clip.create();
    Object.assign(clip, { skin: "ui/num.png", clipX, clipWidth: 24, clipHeight: 30, index: 0 });
    frame();
    return clip;
  });
  const [a, b, c] = clips as [Clip, Clip, Clip];
  // The key has the skin and the frame size but not the number of columns. The third clip, with
  // one column, must still get its single frame and not the ten of the others.
  expect([a._weakKey, b.clips === a.clips, a.clips.length, c.clips.length]).toEqual(["ui/num.png2430", true, 10, 1]);
  a.index = 3;
  // Frame 3 starts at 3 * 24 = 72.
  expect([(a.graphics as AutoBitmap).source?.x, a.width]).toEqual([72, 24]);
  for (const clip of clips) clip.destroy();
  // With the last clip gone, the loader lets go of the picture itself as well.
  expect([Loader.objectSet.size, Loader.cacheSet.size, loader.getRes("ui/num.png")]).toEqual([0, 0, null]);
});

test("an effect stands around its place, also when its pictures come late", () => {
  const clip = Stage.instance.addChild(new FrameClip());
  // Place and anchor are set before any frame is there, so the later width must still shift the
  // clip: half of 60 moves its left edge from 100 to 70.
  clip.pos(100, 100).anchorX = 0.5;
  clip.frames = [skin("ui/wheel.png", 60, 30)];
  expect(clip.localToGlobal({ x: 0, y: 0 })).toEqual({ x: 70, y: 100 });
});
