/*
 * Runs the sound manager with its real sounds and channels on a faked browser: `fetch` and
 * `AudioContext` are stubs, and time moves only by `timer.advance`. The manager's pool, play times
 * and the one audio context are static and outlive a test, so each test takes a fresh URL and
 * shares the rest.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from "vitest";
import { timer } from "../time/Timer";
import { SoundManager } from "./SoundManager";

/** What the browser would have started, with its end in the test's hands. */
class Source {
  static all: Source[] = [];
  loop = false;
  buffer: unknown = null;
  onended: () => void = () => {};
  readonly start = vi.fn();
  readonly stop = vi.fn();
  constructor() {
    Source.all.push(this);
  }
  /**
   * Hands back its argument as the real one does, because the channel chains `connect` calls.
   */
  connect<T>(to: T): T {
    return to;
  }
}

const audio = {
  state: "running",
  currentTime: 0,
  destination: {},
  resume: () => Promise.resolve(),
  createBufferSource: () => new Source(),
  createGain: () => ({ gain: { value: 1 }, connect: () => {} }),
  decodeAudioData: async () => ({ duration: 2 }),
};
let answer = { ok: true, status: 200, arrayBuffer: async () => new ArrayBuffer(8) };
const fetched = vi.fn(async () => answer);
const listen = vi.spyOn(document, "addEventListener");
vi.stubGlobal("fetch", fetched);
vi.stubGlobal(
  "AudioContext",
  class {
    constructor() {
      // The context is made once and kept, so it inherits from `audio`: a later change of
      // `audio.state` or a spy on `audio.resume` reaches it.
      Object.setPrototypeOf(this, audio);
    }
  },
);
afterAll(() => vi.unstubAllGlobals());

/**
 * Fetching and decoding are settled promises here, so all their steps have run before the next
 * immediate.
 */
const loaded = (): Promise<void> => new Promise((ready) => setImmediate(ready));

let names = 0;
let url: string;
beforeEach(() => {
  SoundManager._soundMuted = false;
  audio.state = "running";
  answer = { ...answer, ok: true };
  Source.all = [];
  fetched.mockClear();
  url = `sound/${names++}.m4a`;
});

it("starts the same effect once in 100 ms, and others at any time", () => {
  const started = [0, 60, 120, 180].map((_, i) => {
    if (i > 0) timer.advance(60, 60);
    return SoundManager.playSound(url) !== null;
  });
  // At 60 the last start is 60 ms old. The refusal isn't noted, so at 120 the gap is 120 ms and
  // the effect starts; at 180 it is 60 again.
  expect(started).toEqual([true, false, true, false]);
  expect(SoundManager.playSound(`${url}2`)).not.toBeNull();
});

it("lets a muted start block the effect, but never the music", () => {
  SoundManager._soundMuted = true;
  expect(SoundManager.playSound(url)).toBeNull();
  SoundManager._soundMuted = false;
  expect(SoundManager.playSound(url)).toBeNull();
  expect(SoundManager.playMusic(url)).not.toBeNull();
  // The URL is the current music now, which skips the 100 ms check.
  expect(SoundManager.playSound(url)).not.toBeNull();
  SoundManager.stopMusic();
});

it("plays what was asked for while the file was coming, and tells of the end", async () => {
  const complete = vi.fn();
  SoundManager.playSound(url, 1, complete);
  SoundManager.playSound(`${url}2`, 1, complete)?.stop();
  await loaded();
  // Two were asked for but one source exists: the stopped channel ignores the file when it comes.
  expect(Source.all.map((source) => [source.loop, source.start.mock.calls.length])).toEqual([[false, 1]]);
  Source.all[0]?.onended();
  expect(complete).toHaveBeenCalledOnce();
});

it("ends a sound whose file never comes, and asks for it again next time", async () => {
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  const complete = vi.fn();
  answer = { ...answer, ok: false };
  SoundManager.playSound(url, 1, complete);
  await loaded();
  expect(complete).toHaveBeenCalledOnce();
  answer = { ...answer, ok: true };
  // Without this the second start would fall within 100 ms of the first and be refused.
  timer.advance(100);
  SoundManager.playSound(url);
  await loaded();
  expect([fetched.mock.calls.length, Source.all.length]).toEqual([2, 1]);
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});

it("keeps music for the player's first touch, but no old effects", async () => {
  audio.state = "suspended";
  const complete = vi.fn();
  SoundManager.playMusic(url);
  SoundManager.playSound(`${url}2`, 1, complete);
  await loaded();
  timer.advance(600);
  expect(complete).toHaveBeenCalledOnce();
  // The endless music is still waiting, while the effect was stopped after 500 ms without being
  // heard.
  expect(Source.all.map((source) => source.stop.mock.calls.length)).toEqual([0, 1]);
  const resume = vi.spyOn(audio, "resume");
  for (const [type, wake] of listen.mock.calls) if (type === "pointerup") (wake as () => void)();
  expect(resume).toHaveBeenCalled();
  SoundManager.stopMusic();
});

describe("a sound that nobody plays any more", () => {
  it("ends 20 to 30 s later, unless it is played again", async () => {
    SoundManager.playSound(url)?.stop();
    timer.advance(15_000, 1000);
    const again = SoundManager.playSound(url);
    timer.advance(30_000, 1000);
    again?.stop();
    // One second short of the 20 s, so the sound is still there and the next stop begins a new
    // wait.
    timer.advance(19_000, 1000);
    SoundManager.playSound(url)?.stop();
    expect(fetched).toHaveBeenCalledOnce();
    timer.advance(30_000, 1000);
    SoundManager.playSound(url);
    expect(fetched).toHaveBeenCalledTimes(2);
  });

  it("stays for good with a delay below 0", () => {
    // Set before the stop, since the delay is read when the channel is removed.
    SoundManager.defaultIntervals[url] = -1;
    SoundManager.playSound(url)?.stop();
    timer.advance(60_000, 1000);
    SoundManager.playSound(url);
    expect(fetched).toHaveBeenCalledOnce();
  });
});
