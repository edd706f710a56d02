/*
 * Checks how handles, files and assets are counted, shared and let go, on a fake clock and without
 * a network. A test asks a ResourcePool for files, the fake Actor notes the load commands that the
 * pool sends in update, and the test plays an answer back. Callbacks hear of it only in a
 * following update, hence the repeated update, answer, update. Every test gets its own
 * ResourcePool, while HandlePool is one instance for them all.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { CommandHandlers } from "../background/CommandHandlers";
import { type Command, LoadCommand, LoadCompleteCommand } from "../background/commands";
import { AssetPoolBase } from "./AssetPoolBase";
import { HandlePool } from "./HandlePool";
import { RecoverQueue } from "./RecoverQueue";
import { ResourcePool } from "./ResourcePool";

/** Notes what is asked for and answers when the test says so. */
class Actor extends CommandHandlers {
  readonly asked: string[] = [];

  /**
   * Nothing is answered by itself, so a load stays under way until the test calls answer.
   */
  sendCommand(command: Command): void {
    if (command instanceof LoadCommand) this.asked.push(command.url);
  }

  /**
   * A null size stands for a failure: the status then defaults to 404 and no data comes. Without a
   * size the answer is 200 with 4 bytes.
   */
  answer(url: string, size: number | null = 4, status = size === null ? 404 : 200): void {
    this.executeCommand(new LoadCompleteCommand(url, status, size === null ? null : new ArrayBuffer(size)));
  }
}

let actor: Actor;
let pool: ResourcePool;
const heard: string[] = [];
/**
 * Makes a callback that notes what it was told, as in "once once 4 unshared" for 4 bytes with
 * handle 0. Each call makes a new function, so a test that needs the same callback twice has to
 * hold it in a variable.
 */
const hear =
  (name: string, keep = false) =>
  (url: string, handle: number, data: ArrayBuffer | null): void => {
    heard.push(`${name} ${url} ${data ? data.byteLength : "-"}${handle ? "" : " unshared"}`);
    // The hold is taken while the callback runs; when lock gives null there is nothing to keep,
    // and kept becomes 0.
    if (keep) kept = HandlePool.instance.lock(handle) ? handle : 0;
  };
let kept = 0;

beforeEach(() => {
  vi.useFakeTimers();
  // Reflect.construct doesn't ask whether the constructor is open to others, so a test gets a
  // fresh pool instead of the shared instance.
  pool = Reflect.construct(ResourcePool, []) as ResourcePool;
  actor = new Actor();
  pool.init(actor);
  // Emptied in place, because the callbacks push into this very array.
  heard.length = 0;
});

afterEach(() => {
  vi.useRealTimers();
});

test("a handle ends with its last reference and is free before its owner is told", () => {
  const handles = HandlePool.instance;
  const told: unknown[] = [];
  const asset = {};
  // The callback looks up its own handle while it is told; the null it notes shows that the handle
  // had already ended.
  const handle = handles.alloc("key", asset, (args, res) => told.push(args, res, handles.getValue(handle)));
  // The elements run in order: alloc gives one reference, lock makes it 2, the first free leaves
  // one, the second ends it.
  expect([handles.lock(handle), handles.getRefCount(handle), handles.free(handle), handles.free(handle)]).toEqual([
    asset,
    2,
    false,
    true,
  ]);
  expect(told).toEqual(["key", asset, null]);
  // The new handle takes the same slot, seen in the equal remainder by 65536, but is another
  // number. The old handle therefore locks nothing, and freeing it leaves the new one's count at
  // 1.
  const next = handles.alloc("next", {}, null);
  expect([next % 65536, handles.lock(handle), handles.free(handle), handles.getRefCount(next)]).toEqual([
    handle % 65536,
    null,
    true,
    1,
  ]);
  handles.free(next);
  expect([handles.free(0), handles.alloc("", null, null)]).toEqual([true, 0]);
});

test("requests for one file share one load; each callback is told once, in order", () => {
  const first = hear("first");
  // The doubled slash above means the same file, so this joins the load already asked for.
  pool.load("a//b", first);
  pool.load("a/b", hear("second"));
  pool.load("a/b", first);
  pool.update();
  expect(actor.asked).toEqual(["a/b"]);
  actor.answer("a/b");
  expect(heard).toEqual([]);
  pool.update();
  expect(heard).toEqual(["first a/b 4", "second a/b 4"]);
});

test("five at a time, three of them in a hurry first, then by their due time", () => {
  for (let i = 0; i < 6; i++) pool.load(`hurry${i}`, hear(""), 0, true);
  for (let i = 0; i < 4; i++) pool.load(`calm${i}`, hear(""), i === 3 ? 0 : 5);
  // Asking again with 1 instead of 5 moves calm1 ahead of calm0, behind calm3 with 0.
  pool.load("calm1", hear(""), 1);
  pool.update();
  expect(actor.asked).toEqual(["hurry0", "hurry1", "hurry2", "calm3", "calm1"]);
  // calm2 joins the end of the hurried ones. The place that calm3 leaves still goes to calm0,
  // since three hurried loads are under way.
  pool.load("calm2", hear(""), 0, true);
  actor.answer("calm3");
  pool.update();
  expect(actor.asked.at(-1)).toBe("calm0");
  for (const url of actor.asked.slice()) actor.answer(url);
  pool.update();
  // Three is no upper limit: with nothing calm left, four hurried files go out in one update.
  expect(actor.asked.slice(-4)).toEqual(["hurry3", "hurry4", "hurry5", "calm2"]);
});

test("what is kept is shared, and what is let go comes back for thirty seconds without a load", () => {
  pool.load("a", hear("first", true));
  pool.update();
  actor.answer("a");
  pool.update();
  pool.load("a", hear("second"));
  pool.update();
  HandlePool.instance.free(kept);
  vi.advanceTimersByTime(29_000);
  pool.update();
  pool.load("a", hear("third"));
  pool.update();
  expect(actor.asked).toEqual(["a"]);
  // The third callback kept nothing, so the file is parked again, and 31 seconds are more than it
  // gets.
  vi.advanceTimersByTime(31_000);
  pool.update();
  pool.load("a", hear("fourth"));
  pool.update();
  // The fourth request is sent but not answered, so only three callbacks have been told.
  expect([actor.asked, heard.length]).toEqual([["a", "a"], 3]);
});

test("a file that was let go for good and came again is another one; who asks meanwhile is answered", () => {
  const come = (name: string): void => {
    pool.load("a", hear(name, true));
    pool.update();
    actor.answer("a");
    pool.update();
  };
  come("first");
  // The next keeping callback overwrites kept, so the first copy's handle is saved here.
  const old = kept;
  pool.load("a", hear("meanwhile"));
  pool.recoverByOutside("a");
  pool.update();
  pool.recoverByOutside("a");
  come("second");
  // This hold belongs to the first copy. If it counted against the second, gc would drop that one
  // and the third request would need another load.
  HandlePool.instance.free(old);
  pool.gc(true);
  pool.load("a", hear("third"));
  pool.update();
  expect(heard).toEqual(["first", "meanwhile", "second", "third"].map((name) => `${name} a 4`));
  expect(actor.asked).toEqual(["a", "a"]);
});

test("parked things go when their time or the room is over, the first to come first, each once a frame", () => {
  const gone: string[] = [];
  const queue = new RecoverQueue("test", 12);
  const recover = (key: string): void => {
    gone.push(key);
    if (key === "again") queue.addToQueue(key, 4, recover, 1000);
  };
  // Four times 4 is 16 in a room of 12. "again" goes but parks itself anew, so "a" must go too;
  // "c" goes because its time is over.
  for (const key of ["again", "a", "b", "c"]) queue.addToQueue(key, 4, recover, key === "c" ? 0 : 1000);
  queue.updateQueue();
  expect(gone).toEqual(["again", "a", "c"]);
  // With no room at all "again" would go and return without end, were it not let go just once per
  // update.
  queue.changeLimit(0);
  queue.updateQueue();
  expect([gone.slice(3), queue.size]).toEqual([["b", "again"], 1]);
});

test("a failure is remembered until somebody insists, or the connection or the scene is another one", () => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  // Tells how many loads one request caused, and empties the list for the next. Where none was
  // sent, the pool has to answer from memory.
  const ask = (...rest: [priority?: number, realTime?: boolean, forceTry?: boolean]): number => {
    pool.load("a", hear(""), ...rest);
    pool.update();
    if (actor.asked.length > 0) actor.answer("a", null);
    pool.update();
    return actor.asked.splice(0).length;
  };
  expect([ask(), ask(), ask(0, false, true)]).toEqual([1, 0, 1]);
  for (const isConnected of [true, false, true]) pool.isNetConnect = isConnected;
  expect([ask(), ask()]).toEqual([1, 0]);
  pool.gc(true);
  expect(ask()).toBe(1);
  expect(heard).toEqual(Array(6).fill(" a - unshared"));
  warn.mockRestore();
});

test("a callback that throws keeps nobody else from being told", () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  pool.load("a", () => {
    throw new Error("no");
  });
  pool.load("a", hear("second"));
  pool.update();
  actor.answer("a");
  // Taken between the answer and the telling, so a hold left behind by the throw would show in the
  // count.
  const before = HandlePool.instance.count;
  pool.update();
  expect([heard, HandlePool.instance.count]).toEqual([["second a 4"], before]);
  error.mockRestore();
});

test("cancelled requests are not sent; preloads and unkept files cost no memory", () => {
  const waiting = hear("");
  pool.load("waiting", waiting, 5);
  pool.cancel("waiting", waiting);
  pool.preload("pre", hear("pre"));
  pool.load("once", hear("once"), 0, false, false, 0, false);
  pool.update();
  expect(actor.asked).toEqual(["pre", "once"]);
  for (const url of ["pre", "once"]) actor.answer(url);
  pool.update();
  expect(heard).toEqual(["pre pre 4", "once once 4 unshared"]);
  // Both files have to be loaded again, so neither was kept after its callback.
  for (const url of ["pre", "once"]) pool.load(url, hear("again"));
  pool.update();
  expect(actor.asked).toEqual(["pre", "once", "pre", "once"]);
});

class Made {}

/**
 * The least a pool needs: it counts the loads that checkNeedLoad calls for and notes which assets
 * doRecover ends.
 */
class Pool extends AssetPoolBase<Made> {
  readonly ended: string[] = [];
  loads = 0;

  constructor() {
    super("test", 10, 1000);
  }

  load(url: string, callback: (url: string, handle: number, made: Made | null) => void): void {
    if (this.checkNeedLoad(url, callback)) this.loads++;
  }

  complete(url: string, made: Made | null): void {
    this.onComplete(url, made, 4);
  }

  protected doRecover({ url }: { readonly url: string }): void {
    this.ended.push(url);
  }
}

test("assets live while somebody holds them and a while longer", () => {
  const assets = new Pool();
  const made: (Made | null)[] = [];
  let held = 0;
  assets.load("a", (_, handle, asset) => {
    made.push(asset);
    HandlePool.instance.lock(handle);
    held = handle;
  });
  assets.complete("a", new Made());
  assets.load("a", (_, __, asset) => made.push(asset));
  // The asset is there already, yet the second callback waits for onUpdate.
  expect(made).toHaveLength(1);
  AssetPoolBase.onUpdate();
  expect([made.length, made[0] === made[1], assets.loads]).toEqual([2, true, 1]);
  HandlePool.instance.free(held);
  // Acquiring takes a new hold on the parked asset, so the time that passes next can't end it.
  const taken = assets.acquire("a");
  vi.advanceTimersByTime(2000);
  AssetPoolBase.onUpdate();
  expect(assets.ended).toEqual([]);
  HandlePool.instance.free(taken);
  AssetPoolBase.gc(true);
  expect([assets.ended, assets.acquire("a")]).toEqual([["a"], 0]);
  assets.load("b", (_, __, asset) => made.push(asset));
  assets.complete("b", null);
  assets.load("b", () => {});
  // A failed asset isn't remembered: "b" needs a second load, which makes three with the one for
  // "a".
  expect([made.at(-1), assets.loads]).toEqual([null, 3]);
});

test("an asset that was about to go stays for whoever has just asked for it", () => {
  const assets = new Pool();
  assets.load("a", () => {});
  assets.complete("a", new Made());
  const heard = vi.fn();
  assets.load("a", heard);
  // Nobody holds the asset, but a callback still waits for it, so even this gc must spare it; the
  // one after the telling ends it.
  AssetPoolBase.gc(true);
  AssetPoolBase.onUpdate();
  expect(heard).toHaveBeenCalledWith("a", expect.any(Number), expect.any(Made));
  AssetPoolBase.gc(true);
  expect(assets.ended).toEqual(["a"]);
});
