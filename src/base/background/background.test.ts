/*
 * Runs HttpFileSystem by itself, then ForwardActor and Actor on top of it, against hosts that
 * exist only in memory. A stubbed fetch looks addresses up in files and notes them in asked, while
 * steps gathers what recordStep is told. HttpFileSystem keeps its state in static fields, so it
 * has to be reset after each test, or the next init would return at once without calling back.
 */
import { zlibSync } from "fflate";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { RoutineActor } from "../../routine/RoutineActor";
import { AppConfig } from "../platform/AppConfig";
import { miniGameHost } from "../platform/MiniGameHost";
import { PlatParams } from "../platform/PlatParams";
import { Actor, startWorker, type WorkerLike } from "./Actor";
import {
  BY_KIND,
  DecodeCompleteCommand,
  INFLATE,
  InitCommand,
  InitCompleteCommand,
  LoadCommand,
  LoadCompleteCommand,
} from "./commands";
import { ForwardActor } from "./ForwardActor";
import { HttpFileSystem } from "./HttpFileSystem";
import { type Message, pack, unpack } from "./wire";

const shortText = (text: string): number[] => [text.length, ...new TextEncoder().encode(text)];

/**
 * Builds a packed version table in the order in which readVersionTable takes it apart: a u32
 * count, the pairs of path and version, an empty u16 list, then one substitute, b.obj for a.obj.
 * Only the lowest byte of the count is filled, so it must stay below 256. A table with just a.obj
 * in version "1" starts 1, 0, 0, 0, 5, then the five characters, 1, 49.
 */
function table(files: Record<string, string>): Uint8Array<ArrayBuffer> {
  const pairs = Object.entries(files).flatMap(([path, version]) => [...shortText(path), ...shortText(version)]);
  const count = Object.keys(files).length;
  const substitutes = [1, 0, ...shortText("a.obj"), ...shortText("b.obj")];
  return new Uint8Array(zlibSync(new Uint8Array([count, 0, 0, 0, ...pairs, 0, 0, ...substitutes])));
}

/** What the hosts have; a number is how often an address fails first. */
let files: Record<string, Uint8Array<ArrayBuffer> | number>;
let asked: string[];
let steps: string[];

beforeEach(() => {
  files = { "c/online/version.bin": table({ "a.obj": "1", "a.png": "2", "b.obj": "3" }) };
  asked = [];
  steps = [];
  // In a release, a path that the table doesn't list is answered with 404 and no request, which
  // the first test relies on.
  AppConfig.isRelease = true;
  vi.spyOn(PlatParams, "recordStep").mockImplementation((step, extra) => void steps.push(`${step} ${extra}`));
  vi.stubGlobal("fetch", async (address: string) => {
    asked.push(address);
    const file = files[address];
    return typeof file === "object" ? new Response(file) : new Response(null, { status: 404 });
  });
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.spyOn(console, "error").mockImplementation(() => {});
});

afterEach(() => {
  HttpFileSystem.reset();
  // reset leaves the cache alone, so kept files would otherwise reach the next test.
  HttpFileSystem.cache.cacheDic.clear();
  AppConfig.isRelease = false;
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const open = (enableCache = false): Promise<number> =>
  new Promise((done) => HttpFileSystem.init("c;m;r/", enableCache, done));
const read = (path: string): Promise<string> =>
  new Promise((done) => HttpFileSystem.read(path, (_, status, data) => done(`${status} ${data?.byteLength ?? "-"}`)));

test("each host has its role, and files carry their version", async () => {
  files["m/online/a.obj?v=1"] = new Uint8Array(3);
  // Asked for before init, so it waits in the pool until the table is read.
  const early = read("a.obj");
  expect(await open()).toBe(0);
  expect([await early, await read("unlisted")]).toEqual(["200 3", "404 -"]);
  expect(asked).toEqual(["c/online/version.bin", "m/online/a.obj?v=1"]);
  expect([HttpFileSystem.isShenheRes("a.obj"), HttpFileSystem.getLoadURL("a.obj")]).toEqual([true, "a.obj"]);
  // The dot in the folder a.b starts no extension, so the version goes to the very end.
  expect([HttpFileSystem.getHWURL("res/a.b/map", "2"), HttpFileSystem.getHWURL("res/a.png", "12")]).toEqual([
    "res/a.b/map___2",
    "res/a___12.png",
  ]);
});

test("a failed file is tried on the other host, and given up after three attempts", async () => {
  await open();
  files["r/online/a.obj?v=1"] = new Uint8Array(3);
  expect([await read("a.obj"), await read("a.png")]).toEqual(["200 3", "404 -"]);
  // The number after the path falls with each failure: a.obj fails once and is then found on r,
  // while a.png fails three times, the last time without a step.
  expect(steps.filter((step) => step.startsWith("30042"))).toEqual(["30042 a.obj_2", "30042 a.png_2", "30042 a.png_1"]);
});

test("a missing version table is asked for again, also on the other host, and reads wait for it", async () => {
  vi.useFakeTimers();
  const { "c/online/version.bin": late, ...others } = files;
  files = { ...others, "m/online/a.obj?v=1": new Uint8Array(3) };
  expect(await open()).toBe(404);
  const early = read("a.obj");
  // The table turns up on r only, so the second round, 2000 ms later, misses it on c and finds it
  // at its next attempt.
  if (late) files["r/online/version.bin"] = late;
  await vi.advanceTimersByTimeAsync(2000);
  expect(await early).toBe("200 3");
  vi.useRealTimers();
});

test("a kept file is not fetched again, whatever its first reader did with the bytes", async () => {
  files["m/online/a.obj?v=1"] = new Uint8Array([1, 2, 3]);
  await open(true);
  const bytes = (): Promise<ArrayBuffer | null> =>
    new Promise((done) => HttpFileSystem.read("a.obj", (_, __, data) => done(data)));
  for (let i = 0; i < 3; i++) {
    const data = await bytes();
    expect([...new Uint8Array(data ?? new ArrayBuffer(0))]).toEqual([1, 2, 3]);
    // Transferring detaches the buffer, as handing it to a worker would. If the cache held the
    // same buffer, the next round would find it empty.
    structuredClone(data, { transfer: data ? [data] : [] });
  }
  expect(asked.slice(1)).toEqual(["m/online/a.obj?v=1"]);
  // The table names version 1, so this one-byte copy marked 0 is passed over and three bytes come
  // from the host.
  HttpFileSystem.cache.writeCache("a.obj", "0", new ArrayBuffer(1));
  expect(await read("a.obj")).toBe("200 3");
});

test("a host's own download comes first; what it can't get is fetched as elsewhere", async () => {
  files["m/online/a.obj?v=1"] = new Uint8Array(3);
  const marked = vi.spyOn(HttpFileSystem, "onHostFile");
  // Code 1 leads on to fetch. With code 0 and no data the last argument decides: 3 gives 200
  // without bytes and a call of onHostFile, 0 gives 404.
  miniGameHost.downloadFile = (path, _, done) =>
    path === "a.obj" ? done(path, 1, null) : done(path, 0, null, path === "a.png" ? 3 : 0);
  await open();
  expect([await read("a.obj"), await read("a.png"), await read("b.obj")]).toEqual(["200 3", "200 -", "404 -"]);
  expect(marked.mock.calls).toEqual([["a.png"]]);
  expect(steps.filter((step) => step.startsWith("30040"))).toEqual(["30040 a.obj_1", "30040 a.png_0", "30040 b.obj_0"]);
  delete miniGameHost.downloadFile;
});

/** A worker on the same thread, which takes the real messages. */
class Worker implements WorkerLike {
  onmessage: ((event: { readonly data: Message }) => void) | null = null;
  onerror: ((event: unknown) => void) | null = null;
  private readonly routine = new RoutineActor();

  constructor() {
    // Answers pass through pack as well, so both directions use the real format.
    for (const Class of [InitCompleteCommand, DecodeCompleteCommand]) {
      this.routine.addCommandHandler<InitCompleteCommand | DecodeCompleteCommand>(Class, (command) =>
        this.onmessage?.({ data: pack([command]).message }),
      );
    }
  }

  postMessage(message: Message): void {
    for (const command of unpack(message, this.routine.classes)) this.routine.executeCommand(command);
  }
}

test.each([
  ["a worker", () => new Worker()],
  [
    "a mini-game host's worker",
    () => {
      const worker = new Worker();
      miniGameHost.createWorker = () => ({
        postMessage: (message) => worker.postMessage(message),
        onMessage: (told) => (worker.onmessage = ({ data }) => told(data)),
        terminate: () => {},
      });
      const started = startWorker("");
      delete miniGameHost.createWorker;
      return started;
    },
  ],
  ["the main thread, when the worker can't start", () => null],
  ["the main thread, when the worker stays silent", () => ({ postMessage() {}, onmessage: null, onerror: null })],
])("packed files are unpacked by %s; damaged ones are answered too", async (_, start) => {
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  files["m/online/a.obj?v=1"] = new Uint8Array(zlibSync(new Uint8Array(1000)));
  files["m/online/a.png?v=2"] = new Uint8Array([1, 2, 3]);
  const actor = new Actor("", () => {
    const worker = start();
    if (!worker) throw new Error("blocked");
    return worker;
  });
  const forward = new ForwardActor(actor);
  const answers = new Map<string, string>();
  forward.addCommandHandler(LoadCompleteCommand, ({ url, status, bytes }) =>
    answers.set(url, `${status} ${bytes?.byteLength ?? "-"}`),
  );
  // What was kept of this one is damaged; the host has it whole.
  files["m/online/b.obj?v=3"] = new Uint8Array(zlibSync(new Uint8Array(500)));
  // The version matches the table, so these nine zero bytes are taken from the cache first. They
  // can't be unpacked, and the second read goes to the host for the 500 bytes.
  HttpFileSystem.cache.writeCache("b.obj", "3", new ArrayBuffer(9));
  forward.sendCommand(new InitCommand(true, true, "c;m;r"));
  forward.sendCommand(new LoadCommand("b.obj", INFLATE));
  forward.sendCommand(new LoadCommand("a.obj", INFLATE));
  forward.sendCommand(new LoadCommand("a.png", BY_KIND));
  await vi.waitFor(async () => {
    // Each round moves the faked setTimeout on by 500 ms, so the 5000 ms granted to a silent
    // worker are over after ten rounds at most.
    await vi.advanceTimersByTimeAsync(500);
    actor.update();
    expect(answers.size).toBe(3);
  });
  expect(Object.fromEntries(answers)).toEqual({ "a.obj": "200 1000", "b.obj": "200 500", "a.png": "404 -" });
  // Both copies of a.png were damaged, and the second must not stay behind in the cache either.
  expect(HttpFileSystem.cache.cacheDic.has("a.png")).toBe(false);
  vi.useRealTimers();
});
