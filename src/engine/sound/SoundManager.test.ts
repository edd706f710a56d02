import { beforeEach, describe, expect, it, vi } from "vitest";
import { timer } from "../time/Timer";
import { Sound, SoundChannel } from "./Sound";
import { SoundManager } from "./SoundManager";

const made: FakeSound[] = [];

class FakeSound extends Sound {
  readonly disposed = vi.fn();
  constructor() {
    super();
    made.push(this);
  }
  override load(): void {}
  override play(url: string): SoundChannel {
    const channel = new SoundChannel();
    channel.url = url;
    SoundManager.addChannel(channel);
    return channel;
  }
  override dispose(): void {
    this.disposed();
  }
}

let names = 0;
let url: string;
beforeEach(() => {
  SoundManager._soundClass = FakeSound;
  SoundManager._soundMuted = false;
  made.length = 0;
  url = `sound/${names++}.m4a`;
});

it("starts the same effect once in 100 ms, and others at any time", () => {
  const started = [0, 60, 120, 180].map((_, i) => {
    if (i > 0) timer.advance(60, 60);
    return SoundManager.playSound(url) !== null;
  });
  expect(started).toEqual([true, false, true, false]);
  expect(SoundManager.playSound(`${url}2`)).not.toBeNull();
});

it("lets a muted start block the effect, but never the music", () => {
  SoundManager._soundMuted = true;
  expect(SoundManager.playSound(url)).toBeNull();
  SoundManager._soundMuted = false;
  expect(SoundManager.playSound(url)).toBeNull();
  expect(SoundManager.playMusic(url)).not.toBeNull();
  expect(SoundManager.playSound(url)).not.toBeNull();
  SoundManager.stopMusic();
});

describe("a sound that nobody plays any more", () => {
  it("ends 20 to 30 s later, unless it is played again", () => {
    SoundManager.playSound(url)?.stop();
    timer.advance(15_000, 1000);
    const again = SoundManager.playSound(url);
    timer.advance(30_000, 1000);
    expect(made).toHaveLength(1);
    expect(made[0]?.disposed).not.toHaveBeenCalled();
    again?.stop();
    timer.advance(19_000, 1000);
    expect(made[0]?.disposed).not.toHaveBeenCalled();
    timer.advance(11_000, 1000);
    expect(made[0]?.disposed).toHaveBeenCalledOnce();
  });

  it("stays for good with a delay below 0", () => {
    SoundManager.defaultIntervals[url] = -1;
    SoundManager.playSound(url)?.stop();
    timer.advance(60_000, 1000);
    expect(made[0]?.disposed).not.toHaveBeenCalled();
  });
});
