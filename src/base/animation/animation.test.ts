/*
 * Checks the animation classes, the loader and the effects of ParticlePool2D without real files.
 * Time moves by timer.advance, so no test waits for a clock. Before each test the loads of
 * ResourcePool and TexturePool are replaced by fakes that answer after 10 ms, the first out of
 * files, the second noting the url in pages. Table and page thus take 20 ms, which an advance of
 * 50 covers. Afterwards the mocks and framesMap are reset, since both would outlive a test.
 */
import { zlibSync } from "fflate";
import { TextureSource } from "pixi.js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { Bitmap } from "../../engine/resource/Bitmap";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { ParticlePool2D } from "../../modules/effect2d/ParticlePool2D";
import { HandlePool } from "../assets/HandlePool";
import { ResourcePool } from "../assets/ResourcePool";
import { TexturePool } from "../assets/TexturePool";
import { DeviceInfoManager } from "../platform/DeviceInfoManager";
import { Animation } from "./Animation";
import { AnimationBase, WRAP_PINGPONG, WRAP_REVERSE } from "./AnimationBase";
import { AnimationLoader } from "./AnimationLoader";
import type { Effect2D } from "./Effect2D";

/**
 * Draws nothing and notes each index instead, so a run can be read off shown.
 */
class Counted extends AnimationBase {
  readonly shown: number[] = [];

  constructor(readonly count: number) {
    super();
    this._setControlNode(this);
  }

  protected _displayToIndex(index: number): void {
    this.shown.push(index);
  }
}

/**
 * Gives the shown indices as one string of digits, which needs counts up to 10, and how often
 * complete came. It runs while the table of cases below is built, before the tests themselves.
 */
function play(count: number, ms: number, set: Partial<Counted> = {}, loop = true): [string, number] {
  const animation = Object.assign(new Counted(count), set);
  let passes = 0;
  Stage.instance.addChild(animation);
  animation.on("complete", null, () => passes++);
  animation.play(0, loop);
  timer.advance(ms);
  animation.destroy();
  return [animation.shown.join(""), passes];
}

// At 100 ms a step, 410 ms give the start frame and four steps. Played once, the last index is set
// again at the end of the pass, hence 0122; there and back, the passes end at the fourth and the
// seventh step.
test.each<[string, [string, number], [string, number]]>([
  ["forwards", play(3, 410), ["01201", 1]],
  ["forwards once", play(3, 410, {}, false), ["0122", 1]],
  ["in reverse", play(3, 410, { wrapMode: WRAP_REVERSE }), ["21021", 1]],
  ["there and back", play(4, 710, { wrapMode: WRAP_PINGPONG }), ["01232101", 2]],
  ["one frame there and back", play(1, 210, { wrapMode: WRAP_PINGPONG }), ["000", 2]],
])("plays %s", (_, played, wanted) => expect(played).toEqual(wanted));

test("after an hour's sleep it catches up for one second only", () => {
  const animation = Stage.instance.addChild(new Counted(9));
  animation.play();
  // The hour comes in a single update. One second at 100 ms is ten steps, and with the frame shown
  // by play that is about eleven, within the limit of 12.
  timer.update(timer.now + 3_600_000);
  expect(animation.shown.length).toBeLessThanOrEqual(12);
  animation.destroy();
});

test("stands still while it is off the stage and goes on from there", () => {
  const animation = Stage.instance.addChild(new Counted(9));
  animation.play();
  // Two steps lead to frame 2; the 500 ms off the stage add none, and the 110 ms after the return
  // lead to 3.
  timer.advance(210);
  animation.removeSelf();
  timer.advance(500);
  Stage.instance.addChild(animation);
  timer.advance(110);
  expect([animation.index, animation.isPlaying]).toEqual([3, true]);
  animation.destroy();
});

const FRAME = {
  frame: { x: 10, y: 20, w: 30, h: 40 },
  spriteSourceSize: { x: 5, y: 6 },
  sourceSize: { w: 100, h: 80 },
};
let files: Record<string, unknown>;
let pages: string[];

beforeEach(() => {
  files = {};
  pages = [];
  // A url that files doesn't list answers with null, like a failed load. files is read at the
  // request, so it has to be filled before.
  vi.spyOn(ResourcePool.instance, "load").mockImplementation((url, callback) => {
    const file = files[url];
    const data = file === undefined ? null : new TextEncoder().encode(JSON.stringify(file)).slice().buffer;
    timer.after(10, {}, () => callback(url, 0, data));
  });
  // Each call makes a new page of 256 by 128 and a handle that the fake itself never gives back.
  vi.spyOn(TexturePool.instance, "loadMaybeCompress").mockImplementation((url, _, callback) => {
    pages.push(url);
    const page = new Bitmap(new TextureSource({ width: 256, height: 128 }));
    timer.after(10, {}, () => callback(url, HandlePool.instance.alloc(url, page, null), page));
  });
});

afterEach(() => {
  vi.restoreAllMocks();
  AnimationLoader.framesMap.clear();
});

test("an atlas is fetched once for all who ask, and its frames are shares of the page", () => {
  files["e/1.atlas"] = { frames: { b: FRAME, a: FRAME }, meta: { image: "p.png", interval: 50, offsetX: 3 } };
  const done: number[] = [];
  AnimationLoader.loadAtlas("e/1.atlas", () => done.push(1));
  // Asked before the file is there, so both requests meet at fileLoaded, where the second joins
  // the first.
  AnimationLoader.loadAtlas("e/1.atlas", () => done.push(2));
  timer.advance(50);
  expect([done, pages]).toEqual([[1, 2], ["e/p.png"]]);
  const info = AnimationLoader.framesMap.get("e/1.atlas");
  expect(info).toMatchObject({ status: 1, interval: 50, offsetX: 3, offsetY: 0 });
  expect(info?.frames[0]).toEqual({
    width: 30,
    height: 40,
    bigox: 10 / 256,
    bigoy: 20 / 128,
    sizeWPercent: 30 / 256,
    sizeHPercent: 40 / 128,
    offsetX: -45,
    offsetY: -6,
  });
  // The page ends; the next one who asks fetches only that again.
  TexturePool.instance.destroyFunc?.("e/p.png");
  // The table is still known, with status 0, so the callback has to wait for the page but the file
  // isn't read again.
  AnimationLoader.loadAtlas("e/1.atlas", () => done.push(3));
  expect(done).toHaveLength(2);
  timer.advance(50);
  expect([done, pages]).toEqual([
    [1, 2, 3],
    ["e/p.png", "e/p.png"],
  ]);
});

test("an effect whose frames are here already keeps its delay, its place and both of its turns", async () => {
  const row = { id: 7, path: "known", hasDir: 0, type: 0, loop: 0, scale: 2, delay: 300, offsetX: 5, rotate: 30 };
  await useTables({ effect2d: [row] });
  const url = "resources/effect/known/2.atlas";
  files[url] = { frames: { a: FRAME, b: FRAME }, meta: { image: "p.png", rotate: 15 } };
  // Fills framesMap beforehand, so that the effect's own loadAtlas is answered within the call.
  AnimationLoader.loadAtlas(url, null);
  timer.advance(50);
  const effect = ParticlePool2D.instance.loadParticleByID(7) as Effect2D;
  Stage.instance.addChild(effect);
  timer.advance(250);
  // The delay of 300 ms holds back framesArrived: at 250 the count is still 0, though place and
  // scale are set.
  expect([effect.count, effect.offsetX, effect.scaleX]).toEqual([0, 5, 2]);
  timer.advance(60);
  // At 310 ms the frames are in, and the 30 of the row and the 15 of the atlas add up to 45.
  expect([effect.count, Math.round(effect.rotation)]).toEqual([2, 45]);
  effect.destroy();
});

test("who fails at the news of an atlas keeps nobody else from it, and no page in memory", () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  files["e/4.atlas"] = { frames: { a: FRAME } };
  const before = HandlePool.instance.count;
  const second = vi.fn();
  // Asks first, so its failure comes before the second callback has its turn.
  AnimationLoader.loadAtlas("e/4.atlas", () => {
    throw new Error("no");
  });
  AnimationLoader.loadAtlas("e/4.atlas", second);
  timer.advance(50);
  // The stand-in for the pool keeps one reference of its own.
  expect([second.mock.calls.length, error.mock.calls.length, HandlePool.instance.count - before]).toEqual([1, 1, 1]);
});

test("who has asked for frames in vain gets them when the line is back", () => {
  const animation = new Animation();
  animation.loadAtlas("e/5.atlas");
  timer.advance(50);
  expect(animation.count).toBe(0);
  files["e/5.atlas"] = { frames: { a: FRAME } };
  // The animation still has this url as its atlasUrl, so the repeated answer passes its check and
  // the frames are taken.
  AnimationLoader.loadLost();
  timer.advance(50);
  expect(animation.count).toBe(1);
  animation.destroy();
});

test("an atlas may bring its page in the same file", () => {
  const head = new TextEncoder().encode(JSON.stringify({ frames: { a: FRAME, b: FRAME }, meta: { iszlib: 1 } }));
  const page = zlibSync(new Uint8Array([1, 2, 3]));
  // Two lengths of four bytes make the 8; the description starts at 4 and the page behind the
  // second length.
  const file = new Uint8Array(8 + head.length + page.length);
  const view = new DataView(file.buffer);
  view.setUint32(0, head.length, true);
  view.setUint32(4 + head.length, page.length, true);
  file.set(head, 4);
  file.set(page, 8 + head.length);
  vi.mocked(ResourcePool.instance.load).mockImplementation((url, callback) => callback(url, 0, file.buffer));
  const taken = vi.spyOn(TexturePool.instance, "take").mockImplementation((url, _, callback) => {
    callback(url, 0, new Bitmap(new TextureSource({ width: 256, height: 128 })));
  });
  const loaded = vi.fn();
  // Both pools answer at once here, so the second round finds status 1 and does not reach take.
  for (let i = 0; i < 2; i++) AnimationLoader.loadMergeAtlas("e/5.astc", loaded);
  expect([loaded.mock.calls.length, taken.mock.calls.length]).toEqual([2, 1]);
  expect([...new Uint8Array(taken.mock.calls[0]?.[1] ?? new ArrayBuffer(0))]).toEqual([1, 2, 3]);
  expect(AnimationLoader.framesMap.get("e/5.astc")).toMatchObject({ png: "e/5.astc", status: 1, frames: [{}, {}] });
});

test("the page comes in the form that the atlas offers and the device can use", () => {
  const page = (support: "astc" | "s3tc", meta: object): string => {
    // S3TC is there in both cases, so the first two pages show that ASTC goes before it.
    DeviceInfoManager.gpu = { astc: () => support === "astc", s3tc: () => true };
    files["e/2.atlas"] = { frames: { a: FRAME }, meta: { image: "p.png", ...meta } };
    // Otherwise the known atlas would be answered at once and no page asked for.
    AnimationLoader.framesMap.clear();
    AnimationLoader.loadAtlas("e/2.atlas", null);
    timer.advance(50);
    return pages.at(-1) ?? "";
  };
  const packed = { isastc: 1, iszlib: 1, isPCNeed: 1 };
  expect([
    page("astc", packed),
    page("astc", { isastc: 1 }),
    page("s3tc", packed),
    page("s3tc", { isastc: 1 }),
  ]).toEqual(["kfc", "ktx", "ktxpc", "png"].map((form) => `e/p.${form}`));
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  files["e/3.atlas"] = { frames: {}, meta: { image: "a.png,b.png" } };
  AnimationLoader.loadAtlas("e/3.atlas", null);
  timer.advance(50);
  expect(error).toHaveBeenCalledWith("只支持一张贴图", "e/3.atlas");
  // gpu is set by plain assignment, which restoreAllMocks doesn't undo.
  DeviceInfoManager.gpu = { astc: () => false, s3tc: () => false };
});

test("effects of the table: a group ends with its last member, looping ones when they are removed", async () => {
  // Row 3 groups 1 and 2. Row 4 has a list for each direction in the order of Dirs_Index: position
  // 2 is direction 6 and has a member, while direction 4 at position 6 has none.
  await useTables({
    effect2d: [
      { id: 1, path: "one", offsetX: 5 },
      { id: 2, path: "two", loop: 2, hasDir: 1 },
      { id: 3, type: 1, childEffIds: [[1, 2]] },
      { id: 4, type: 1, hasDir: 1, childEffIds: Array.from({ length: 8 }, (_, i) => (i === 2 ? [1] : [])) },
      { id: 5, type: 2 },
      { id: 6, path: "one", loop: 1 },
      { id: 7, type: 1, childEffIds: [[1, 9]] },
      { id: 8, type: 1, childEffIds: [[1, 6]] },
    ],
  });
  for (const [name, frames] of [
    ["one/2", 2],
    ["two/2", 5],
    ["9/2", 1],
  ] as const) {
    files[`resources/effect/${name}.atlas`] = {
      frames: Object.fromEntries(Array.from({ length: frames }, (_, i) => [`${i}`, FRAME])),
    };
  }
  const pool = ParticlePool2D.instance;
  const start = (id: number, loop = false, dir = -1): { ended: () => boolean; guid: number; children: number } => {
    const effect = pool.loadParticleByID(id, loop, dir);
    if (!effect) throw new Error();
    Stage.instance.addChild(effect);
    return { ended: () => effect.destroyed, guid: effect.guid, children: effect.numChildren };
  };
  // Member 1 has 2 frames and member 2 has 5: loading and five steps take about 520 ms, so the
  // group still plays at 300 and has ended at 700.
  const group = start(3);
  timer.advance(300);
  expect(group.ended()).toBe(false);
  timer.advance(400);
  expect(group.ended()).toBe(true);
  expect([start(4, false, 6).children, start(4, false, 4).children, pool.loadParticleByID(5)]).toEqual([1, 0, null]);
  // A member may have no row; one that loops keeps its group playing.
  const groups = [start(7), start(8)];
  timer.advance(700);
  expect(groups.map((each) => each.ended())).toEqual([true, false]);
  const once = start(2, true);
  const looping = start(9, true);
  // Row 2 has loop 2 and ends although a loop is asked for; id 9 has no row and goes on until
  // removeByEffGUID.
  timer.advance(2000);
  expect([once.ended(), looping.ended()]).toEqual([true, false]);
  pool.removeByEffGUID(looping.guid);
  expect([looping.ended(), pool.getEffByGUID(looping.guid)]).toEqual([true, null]);
  const missing = start(77);
  // No file answers for 77, so no frames come; giveUp raises complete after 10 seconds, and the
  // effect ends.
  timer.advance(11_000);
  expect(missing.ended()).toBe(true);
  await useTables({});
});
