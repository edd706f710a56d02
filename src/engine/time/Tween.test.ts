/*
 * Drives tweens through the engine's own clock, without a screen or real waiting: `timer.advance`
 * moves time on in 16 ms frames, and the values are read in between. The clock and the default
 * group are shared by the tests, so a tween left playing would run on into the next one.
 */
import { afterEach, expect, test, vi } from "vitest";
import { timer } from "./Timer";
import { Tween, TweenGroup, tweens } from "./Tween";

afterEach(() => {
  expect(tweens.isPlaying).toBe(false);
  vi.restoreAllMocks();
});

test("one tween serves for every run, also from its own end", () => {
  const box = { x: 0 };
  const told: string[] = [];
  const move = new Tween(box).to({ x: 100 }, 160);
  move.onComplete(() => {
    told.push(`at ${box.x}`);
    // `to` without a time keeps the 160 ms. The tween has already left its group here, so `start`
    // finds no run to stop and "stopped" isn't told.
    if (box.x === 100) move.to({ x: 50 }).start();
  });
  move.onStop(() => told.push("stopped"));
  move.start();
  timer.advance(80);
  expect(box.x).toBe(50);
  timer.advance(400);
  move.to({ x: 0 }).start();
  timer.advance(80);
  move.stop();
  timer.advance(400);
  expect(told).toEqual(["at 100", "at 50", "stopped"]);
  expect(box.x).toBe(25);
});

test("there and back, after a delay, then the next of the chain", () => {
  const flash = { light: 0 };
  const seen: number[] = [];
  const next = new Tween(flash).to({ light: 9 }, 16);
  new Tween(flash).to({ light: 1 }, 64).delay(32).yoyo().repeat(1).chain(next).start();
  for (let i = 0; i < 14; i++) {
    timer.advance(16);
    seen.push(flash.light);
  }
  // The delay also counts before the way back: 32 + 64 + 32 + 64 = 192 ms, or 12 frames. The
  // follower's 9 can't show before the 13th sample.
  expect(Math.max(...seen.slice(0, 11))).toBe(1);
  expect([seen[1], seen[13]]).toEqual([0, 9]);
});

test("a callback that throws and a target that is gone trouble nobody else", () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  const [good, gone] = [{ x: 0 }, { x: 0, destroyed: false }];
  const completed = vi.fn();
  new Tween({ x: 0 })
    .to({ x: 1 }, 32)
    .onUpdate(() => {
      throw new Error("in a view");
    })
    .onComplete(completed)
    .start();
  new Tween(gone).to({ x: 1 }, 32).onComplete(completed).start();
  new Tween(good).to({ x: 1 }, 32).onComplete(completed).start();
  // Set before the first frame, so this target never moves and its completion isn't told.
  gone.destroyed = true;
  timer.advance(64);
  expect([good.x, gone.x]).toEqual([1, 0]);
  expect(completed).toHaveBeenCalledTimes(2);
  expect(error).toHaveBeenCalled();
});

test("a group is let go as a whole, and a single tween by its key", () => {
  const group = new TweenGroup();
  const told = vi.fn();
  const [a, b] = [{ x: 0 }, { x: 0 }];
  const first = new Tween(a, group).to({ x: 1 }, 160).onComplete(told).onStop(told).start();
  new Tween(b, group).to({ x: 1 }, 160).onComplete(told).onStop(told).start();
  timer.advance(80);
  group.remove(first.key);
  timer.advance(16);
  // The first was let go after 80 of 160 ms, the second has had 96.
  expect([a.x, b.x, group.isPlaying]).toEqual([0.5, 0.6, true]);
  group.removeAll();
  timer.advance(160);
  expect([b.x, group.isPlaying]).toEqual([0.6, false]);
  expect(told).not.toHaveBeenCalled();
});

test("a long frame right after the start takes nothing away from the way", () => {
  const panel = { alpha: 0 };
  new Tween(panel).to({ alpha: 1 }, 170).start();
  timer.advance(120, 120);
  // The frame of 120 ms counts as 17, the other 103 are lost time: 17 / 170 = 0.1.
  expect(panel.alpha).toBeCloseTo(0.1);
  // The end lies at 103 + 170 = 273 ms, which 120 + 200 passes.
  timer.advance(200);
});
