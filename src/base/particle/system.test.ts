/*
 * Runs real emitters on the stage frame by frame and reads the outcome from their ring of
 * particles and their geometry. The emitter helper sets up a silent system, run moves the shared
 * timer and prepares a draw after each step, and livingAt lists the birth times of those still
 * alive. Births and lifetimes can mostly be compared exactly, because the steps are fractions that
 * binary numbers hold without rounding.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { SnowflakeParticle3D } from "./SnowflakeParticle3D";
import type { SnowflakeParticleSystem } from "./SnowflakeParticleSystem";

afterEach(() => {
  // The timer is shared, so emitters left on the stage would go on running in the next test.
  Stage.instance.removeChildren();
  vi.restoreAllMocks();
});

/** An emitter on the stage that sends out nothing by itself. */
function emitter(settings: Partial<SnowflakeParticleSystem> = {}): SnowflakeParticleSystem {
  const sprite = new SnowflakeParticle3D();
  const system = sprite.particleSystem;
  sprite.particleRender.renderMode = 0;
  // Set before the given settings are applied; tests that want a stream raise the rate afterwards.
  system.emission.emissionRate = 0;
  Object.assign(system, { maxParticles: 100, ...settings });
  Stage.instance.addChild(sprite);
  return system;
}

/** Lets frames pass that are drawn as well. */
function run(system: SnowflakeParticleSystem, seconds: number, step = 1 / 64): void {
  // A step of 1/64 s is 15.625 ms, exact in binary, so 16 frames add up to 0.25 s without drift.
  for (let left = Math.round(seconds / step); left > 0; left--) {
    timer.advance(step * 1000, step * 1000);
    // Drawing is part of the passing of time here: dead particles give up their slots only after
    // some draws.
    system._prepareRender();
  }
}

const heard = (system: SnowflakeParticleSystem): string[] => {
  const events: string[] = [];
  for (const name of ["played", "paused", "stopped", "complete"]) system.on(name, null, () => events.push(name));
  return events;
};

const livingAt = (system: SnowflakeParticleSystem): number[] => {
  const births: number[] = [];
  // Equal indices mean an empty ring, so a full one needs a spare slot: with ten alive and only
  // ten slots the walk would end at once. The remainder wraps it round the end of the buffer.
  for (let slot = system._firstActiveElement; slot !== system._firstFreeElement; ) {
    births.push(system._geometry?.birthOf(slot) ?? Number.NaN);
    slot = (slot + 1) % system._bufferMaxParticles;
  }
  return births;
};

test("a full ring takes nobody in until dead particles are three draws old", () => {
  const system = emitter({ maxParticles: 10, startLifetimeConstant: 0.25 });
  // Counts the calls of emit that report success, not the calls made.
  const emit = (count: number): number => Array.from({ length: count }, () => system.emit(0)).filter(Boolean).length;
  emit(3);
  system.startLifetimeConstant = 9;
  // Three short-lived particles already hold places, so 10 - 3 = 7 of the nine get in.
  expect(emit(9)).toBe(7);
  run(system, 0.25);
  // The three have died, but their slots still count as taken: 7 living, 10 held, and no room for
  // another.
  expect([livingAt(system).length, system.aliveParticleCount, emit(1)]).toEqual([7, 10, 0]);
  run(system, 4 / 64);
  // Four more frames free the three slots, so three of the five attempts succeed.
  expect([system.aliveParticleCount, emit(5)]).toEqual([7, 3]);
  expect(livingAt(system)).toHaveLength(10);
  // Setting the same size again must not throw away the living particles.
  system.maxParticles = 10;
  expect(livingAt(system)).toHaveLength(10);
  system.maxParticles = 0;
  expect([emit(1), livingAt(system).length]).toEqual([0, 0]);
});

test("a steady stream is even whatever the frames, and long frames are cut", () => {
  const system = emitter({ startLifetimeConstant: 1 });
  system.emission.emissionRate = 8;
  run(system, 1.5);
  // At 8 a second births lie 0.125 s apart. The one born at 0.5 is exactly 1 s old at 1.5 and no
  // longer counts, which leaves eight.
  expect(livingAt(system)).toEqual([0.625, 0.75, 0.875, 1, 1.125, 1.25, 1.375, 1.5]);
  run(system, 0.25, 0.25);
  // A single frame of 0.25 s has two births in it, each at its own time and not both at the
  // frame's end.
  expect(livingAt(system).slice(-3)).toEqual([1.5, 1.625, 1.75]);
  const before = system._currentTime;
  run(system, 2, 2);
  // The frame of 2 s moves the system on by only a third of a second.
  expect(system._currentTime - before).toBeCloseTo(1 / 3);
  // One that lives no time at all doesn't stop the others for good.
  system.startLifetimeConstant = 0;
  run(system, 2);
  system.startLifetimeConstant = 1;
  run(system, 1);
  expect(livingAt(system)).toHaveLength(8);
});

test("bursts come once a cycle, a part of a particle as a whole one", () => {
  const system = emitter({ duration: 1, startLifetimeConstant: 0.5 });
  const events = heard(system);
  system.emission.bursts = [
    { time: 0, minCount: 2.3, maxCount: 2.3 },
    { time: 0.75, minCount: 1, maxCount: 1 },
  ];
  run(system, 0.25);
  expect(livingAt(system)).toHaveLength(3);
  run(system, 0.625);
  // At 0.875 s the first burst has been dead since 0.5 and the one from 0.75 is alive.
  expect(livingAt(system)).toHaveLength(1);
  run(system, 2.5);
  // Now it is 3.375 s: cycles ended at 1, 2 and 3, the burst of three from 3.0 lives until 3.5,
  // and the single one from 2.75 died at 3.25.
  expect([livingAt(system).length, events]).toEqual([3, ["complete", "complete", "complete"]]);
});

test("a single cycle ends with its last bursts and lives as long as they do", () => {
  const system = emitter({ duration: 0.5, looping: false, startLifetimeConstant: 0.5 });
  const events = heard(system);
  // The burst lies exactly on the end of the cycle and must still come before the system stops.
  system.emission.bursts = [{ time: 0.5, minCount: 4, maxCount: 4 }];
  run(system, 0.53125);
  // Stopped and alive at once: nothing new is sent out, but the four last particles live on for
  // 0.5 s.
  expect([events, system.isPlaying, system.isAlive, livingAt(system).length]).toEqual([["stopped"], false, true, 4]);
  run(system, 0.625);
  expect([system.isAlive, livingAt(system).length]).toEqual([false, 0]);
  const stopped = system._currentTime;
  run(system, 1);
  // With the last particle gone the system's own clock stands still too.
  expect(system._currentTime).toBe(stopped);
});

test("time stands still in the frame of play, in a pause and behind a hidden page", () => {
  const system = emitter({ startDelay: 0.25 });
  system.emission.emissionRate = 8;
  system.play();
  run(system, 0.25);
  // The delay uses up these frames, so no particle may exist yet.
  expect(livingAt(system)).toHaveLength(0);
  run(system, 0.5);
  expect(livingAt(system).length).toBeGreaterThan(2);
  const onScreen = vi.spyOn(Stage.instance, "onScreen", "get").mockReturnValue(false);
  const before = system._currentTime;
  run(system, 1);
  onScreen.mockReturnValue(true);
  system.pause();
  run(system, 1);
  expect(system._currentTime).toBe(before);
  system.simulate(2);
  system._prepareRender();
  // Simulating works in a pause and leaves it on. Of the 2 s the delay takes 0.25, and 1.75 s at 8
  // a second make 14 particles.
  expect([system.isPaused, system._currentTime, livingAt(system).length]).toEqual([true, 2, 14]);
});

test("lifetimes follow their curve over the cycle; past its end the effect stops and says why", () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  // The curve holds pairs of time and lifetime: 1 at 0 s, 3 at 1 s and 3 at 2 s. Halfway to the
  // first second it gives 2, at 1.5 s it gives 3, and 2.5 s lies past its last pair.
  const system = emitter({ startLifetimeType: 1, startLifeTimeGradient: new Float32Array([0, 1, 1, 3, 2, 3]) });
  system.emission.bursts = [0.5, 1.5, 2.5].map((time) => ({ time, minCount: 1, maxCount: 1 }));
  run(system, 2.5);
  expect([0, 1].map((slot) => system._geometry?.lifetimeOf(slot))).toEqual([expect.closeTo(2, 1), 3]);
  run(system, 0.25);
  expect(system.isEmitting).toBe(false);
  expect(`${error.mock.calls[0]}`).toContain("can't get value foam startLifeTimeGradient.");
});

test("a seed gives the same particles again", () => {
  const born = (randomSeed: number): number[] => {
    const system = emitter({ autoRandomSeed: false, randomSeed, startSizeType: 2, startLifetimeType: 2 });
    system.play();
    for (let i = 0; i < 5; i++) system.emit(0);
    return [...(system._geometry?.vertices ?? [])];
  };
  expect(born(7)).toEqual(born(7));
  // This also guards the line above, which two empty lists would pass as well.
  expect(born(7)).not.toEqual(born(8));
});

test("start rotations turn round by chance, all axes together", () => {
  const system = emitter({ threeDStartRotation: true, startRotationConstantSeparate: [1, 2, 3] });
  const rotation = (): number[] => {
    // Clearing first makes the new particle land at the start of the buffer, where floats 19 to 21
    // are its rotation.
    system._clear();
    system.emit(0);
    return [...(system._geometry?.vertices.slice(19, 22) ?? [])];
  };
  // What lies flat turns clockwise: its last angle is kept the other way round.
  expect(rotation()).toEqual([1, 2, -3]);
  // A chance of 1 turns every particle round, so the outcome is certain despite the random choice.
  system.randomizeRotationDirection = 1;
  expect(rotation()).toEqual([-1, -2, 3]);
});

test("a clone goes on where its source is, with particles of its own", () => {
  const source = emitter({ startLifetimeConstant: 1 });
  source.emission.emissionRate = 8;
  run(source, 3);
  const clone = emitter();
  source.cloneTo(clone);
  // Silencing the source after the copy shows that the clone has an emission of its own: it still
  // sends out eight in the next second.
  source.emission.emissionRate = 0;
  expect([clone.emissionTime, livingAt(clone).length]).toEqual([3, 0]);
  run(clone, 1);
  expect(livingAt(clone)).toHaveLength(8);
});
