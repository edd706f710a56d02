import type { CDPSession, Page } from "playwright-core";
import type { WindowConfig } from "../../src/modules/core/WindowConfig";
import type { WindowManager } from "../../src/modules/core/WindowManager";
import { Bench, type Client, SMALL } from "../browser/client";
import { keepTo } from "../browser/measure";
import { calm } from "./world/calm";

// Every window opened and closed over and over in the running game: how soon it shows, and what it leaves behind.

const ROUNDS = 5;
const VISITORS = 3;
const FIRST_MS = 150;
/** A window that hasn't shown by then never will. */
const LONGEST_MS = 60_000;
const MOST_GROWTH = 5;
/** Shown all the time, or made for the time before the game. */
const NOT_OPENED = [1, 2, 3, 6, 8, 248];
const MATERIAL = [90330001, 1, 0, null];

/** What a window is given where it shows nothing without. */
const PARAMS: Readonly<Record<number, unknown>> = {
  12: ["提示", "去吗？", [], [], true, null, 0, 0, 0],
  26: ["总属性", 1000, [[1, 100]]],
  45: [0, 0],
  52: { titleStr: "你被击败了", compList: [] },
  88: [0, 0],
  92: [1, -1],
  106: [MATERIAL[0], 1, false],
  212: [[MATERIAL], "", 1000],
  513: { skill: 10100001, level: 1, condition: "", isFull: false },
  515: { star: 3, skill: 10100001, title: "被动激活" },
  517: { clothsL: 1, weaponL: 101, occL: 1, clothsR: 2, weaponR: 101, occR: 2, rankList: [] },
  518: { grade: 2, skill: 10100001, title: "被动升级" },
  705: [4, 0],
  706: Date.now() + 3_600_000,
  550: ["挑战记录", []],
  551: [[MATERIAL]],
  553: { chooseArr: [MATERIAL] },
  1210: MATERIAL,
  1268: [101, 1],
  1211: MATERIAL,
  2408: [30, ["--", 0, "我的召唤", 20, 1, 60], 100],
  2597: 6002,
  2662: 90140001,
  2766: 1,
  2767: [1, 1],
  2768: [[[1, 100]], 1000],
  2769: [10100001, 1, null],
  3049: 1,
  3101: [1, false],
  3103: [1, false],
  3104: [1, true, [MATERIAL]],
  900301: ["规则", "先到先得"],
  2871: [2710, 4201],
  2836: [{ titleStr: "胜利", compList: [], customSpriteList: [] }],
  2837: [{ titleStr: "失败", compList: [], customSpriteList: [] }],
  900807: [MATERIAL],
  900808: MATERIAL,
  900815: [[MATERIAL]],
  900816: [[MATERIAL]],
  900819: [[MATERIAL]],
  900820: [[]],
  900827: [[MATERIAL]],
  900828: [MATERIAL],
  900829: { descTxt: "胜利", rankArr: [] },
  900830: [[MATERIAL]],
  900913: [1, 0],
  901217: [[MATERIAL[0], 1]],
  // The letter that waits for the first new player.
  901717: "100000002-1",
  901608: 25010001,
  902329: [[MATERIAL[0]], 1],
  902605: [true],
  260015: [1, 1, false],
  260016: [1, 1, true, [MATERIAL]],
  260017: [null],
  901654: 1,
  901921: [1, 1000, [MATERIAL]],
};

interface Handle {
  readonly manager: WindowManager;
  readonly config: WindowConfig;
}
type Census = Readonly<Record<string, number>>;

/** Finds the objects of the running game by the names of their classes; the game itself keeps no books for this. */
class Heap {
  private constructor(private readonly session: CDPSession) {}

  static async of(page: Page): Promise<Heap> {
    const session = await page.context().newCDPSession(page);
    await session.send("HeapProfiler.enable");
    return new Heap(session);
  }

  /** Runs a function in the page on all its objects. */
  async ask<T>(question: (all: readonly object[]) => T): Promise<T> {
    const proto = await this.session.send("Runtime.evaluate", { expression: "Object.prototype" });
    const found = await this.session.send("Runtime.queryObjects", {
      prototypeObjectId: proto.result.objectId ?? "",
      objectGroup: "census",
    });
    const answer = await this.session.send("Runtime.callFunctionOn", {
      objectId: found.objects.objectId ?? "",
      functionDeclaration: `function () { return (${question})(this); }`,
      returnByValue: true,
    });
    await this.session.send("Runtime.releaseObjectGroup", { objectGroup: "census" });
    if (answer.exceptionDetails) throw new Error(answer.exceptionDetails.exception?.description);
    return answer.result.value as T;
  }

  async size(): Promise<number> {
    await this.session.send("HeapProfiler.collectGarbage");
    return (await this.session.send("Runtime.getHeapUsage")).usedSize;
  }
}

/** Puts the window manager and the registry where the next steps reach them. */
function expose(all: readonly object[]): void {
  const find = (name: string): object | undefined =>
    all.find((object) => !Object.hasOwn(object, "constructor") && object.constructor?.name === name);
  Object.assign(globalThis, { windows: { manager: find("WindowManager"), config: find("WindowConfig") } });
}

/** Counts the objects of all classes, textures by their picture, and by their callers the listeners and timers. */
function census(all: readonly object[]): Census {
  const counts: Record<string, number> = {};
  const count = (key: string): void => void (counts[key] = (counts[key] ?? 0) + 1);
  const nameOf = (object: object | null): string => (object && Object.getPrototypeOf(object)?.constructor?.name) ?? "?";
  for (const object of all) {
    const { _events, entries, bitmap, orig } = object as {
      bitmap?: { readonly url: string | null } | null;
      orig?: { readonly width: number; readonly height: number };
      _events?: Map<string, { head: { caller: object | null; next: never } | null }> | null;
      entries?: Map<object, Map<{ name: string }, unknown>>;
    };
    if (Object.hasOwn(object, "laterOrder")) {
      for (const [caller, methods] of entries ?? [])
        for (const method of methods.keys()) count(`timer ${nameOf(caller)}.${method.name}`);
    }
    // What others hold, and what they measure with, goes with them.
    const isPart = ["Object", "Array", "Function", "Rectangle"].includes(nameOf(object));
    const picture = bitmap?.url ?? (orig ? `${orig.width} x ${orig.height}` : "");
    if (!isPart) count(`object ${nameOf(object)} ${picture}`);
    if (!Object.hasOwn(object, "_isEventExecute")) continue;
    for (const [type, list] of _events ?? [])
      for (let at = list.head; at; at = at.next) count(`listener ${nameOf(at.caller)} of "${type}"`);
  }
  return counts;
}

/**
 * Opens a window, waits until it shows, and closes it. Answers the milliseconds and frames that it took to show. A
 * window that has nothing to say closes itself and counts as soon as that. Answers null for one that never shows.
 */
async function visit([id, param, longest]: readonly [id: number, param: unknown, longest: number]): Promise<
  readonly [number, number] | null
> {
  const { manager } = (globalThis as unknown as { windows: Handle }).windows;
  const nextFrame = (): Promise<number> => new Promise((later) => requestAnimationFrame(later));
  const isShown = (): boolean | undefined =>
    (manager.getPanelById(id) ?? manager.getDialogById(id))?.displayedInStage && manager.isOpened(id);
  await nextFrame();
  const from = performance.now();
  const isDialog = manager.getWindowConfigById(id)?.[1] === 2;
  if (isDialog) manager.openDialog(id, param);
  else manager.openPanel(id, param);
  let frames = 0;
  while (!isShown() && manager.isOpened(id)) {
    if (performance.now() - from > longest) {
      manager.close(id);
      return null;
    }
    await nextFrame();
    frames++;
  }
  const took = performance.now() - from;
  await nextFrame();
  manager.close(id);
  return [took, frames];
}

type Times = readonly (readonly [id: number, ms: number, frames: number])[];

/** Windows that have never shown: nobody waits for them again. */
export const stuck = new Set<number>();

async function measure(page: Page, id: number): Promise<readonly [number, number] | null> {
  const times = await page.evaluate(visit, [id, PARAMS[id] ?? null, LONGEST_MS] as const);
  if (!times) stuck.add(id);
  return times;
}

/** A player in the world, new ones without a name, and the way to open all windows there one after the other. */
export async function enter(
  bench: Bench,
  account?: string,
): Promise<{ client: Client; heap: Heap; openAll: () => Promise<Times> }> {
  // Drawing in software takes most of the time on a large screen.
  const client = await bench.client(SMALL, account);
  const { page } = client;
  await client.open();
  await client.enterGame();
  calm();
  await page.waitForTimeout(3000);
  const heap = await Heap.of(page);
  await heap.ask(expose);
  const ids = await page.evaluate(() => (globalThis as unknown as { windows: Handle }).windows.config.ids);
  const openAll = async (): Promise<Times> => {
    const times: [number, number, number][] = [];
    for (const id of ids) {
      const known = client.errors.length;
      const shown = NOT_OPENED.includes(id) || stuck.has(id) ? null : await measure(page, id);
      if (shown) times.push([id, ...shown]);
      for (const error of client.errors.splice(known)) client.errors.push(`window ${id}: ${error}`);
    }
    return times;
  };
  return { client, heap, openAll };
}

export default async function windowLife(): Promise<void> {
  const bench = await Bench.open();
  try {
    // The first visitor waits for pictures that the server has yet to draw. Of the others the best time of each window
    // counts: what else the machine does is no fault of the window.
    const best = new Map<number, number>();
    for (let visitor = 0; visitor < VISITORS; visitor++) {
      const { client, openAll } = await enter(bench);
      for (const [id, ms] of await openAll()) {
        if (visitor > 0) best.set(id, Math.min(ms, best.get(id) ?? ms));
      }
      await client.page.context().close();
    }
    const first = [...best].sort((a, b) => b[1] - a[1]);
    const late = first.filter(([, ms]) => ms > FIRST_MS);
    const half = first[first.length >> 1]?.[1] ?? 0;
    console.log(
      `${first.length} windows for the first time: half of them within ${half.toFixed(0)} ms, ${late.length} over ${FIRST_MS} ms`,
    );
    for (const [id, ms] of late) console.log(`  ${id}: ${ms.toFixed(0)} ms`);

    const { client, heap, openAll } = await enter(bench);
    const { page } = client;
    /** Closed windows live on for 5 seconds, and their files for another 30. */
    const settle = async (): Promise<void> => {
      await page.waitForTimeout(40_000);
      await client.forget();
    };

    const slow: number[] = [];
    for (const [id] of first) {
      await measure(page, id);
      await page.waitForTimeout(500);
      const [, frames = 0] = (await measure(page, id)) ?? [];
      if (frames > 1) slow.push(id);
    }
    console.log(`again a moment later: ${slow.length === 0 ? "all in the next frame" : `later than that ${slow}`}`);

    // Pools grow to what all of them need at once, and the browser compiles over and over what runs often: its code
    // counts as memory, too.
    for (let i = 0; i < ROUNDS; i++) await openAll();
    await settle();
    const [before, size] = [await heap.ask(census), await heap.size()];
    for (let i = 0; i < ROUNDS; i++) await openAll();
    await settle();
    const [after, end] = [await heap.ask(census), await heap.size()];
    console.log(
      `memory: ${(size / 1e6).toFixed(1)} MB before ${ROUNDS} rounds, ${(end / 1e6).toFixed(1)} MB after them`,
    );
    keepTo(MOST_GROWTH, "%", "it grew by", (end / size - 1) * 100);
    // Some things come once and stay; only what every round leaves behind is a leak.
    const left = Object.entries(after).filter(([key, count]) => count - (before[key] ?? 0) >= ROUNDS);
    console.log(left.length === 0 ? "nothing left behind" : "left behind:");
    for (const [key, count] of left) console.log(`  ${key}: ${before[key] ?? 0} before, ${count} after`);
    for (const error of new Set(client.errors)) console.log(`  error: ${error.slice(0, 300)}`);
    if (stuck.size > 0) console.log(`never shown: ${[...stuck]}`);
    if (stuck.size + client.errors.length > 0) process.exitCode = 1;
  } finally {
    await bench.close();
  }
}
