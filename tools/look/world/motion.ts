import { lerp, smooth, wave } from "./paint.js";
import { type BeastPose, beastRest, type Pose, rest } from "./rig.js";
import { join, size, type Vec } from "./shapes.js";
import type { Solid } from "./solid.js";

interface Timing {
  readonly frames: number;
  readonly perSecond: number;
  readonly loop: boolean;
  /** How far the ground passes below in one round: at this speed planted feet stay where they are. */
  readonly stride?: number;
}
/** What a body does, as a pose for every moment from 0 to 1. */
export interface Action<P> extends Timing {
  readonly pose: (t: number) => P;
}
/** What can be seen of it. */
export interface Clip extends Timing {
  readonly solids: (t: number) => Solid[];
  /** Where a rider sits. */
  readonly seat?: (t: number) => Vec;
}
export type Figure = Readonly<Record<string, Clip>>;

export function figure<P>(actions: Readonly<Record<string, Action<P>>>, build: (pose: P) => Solid[], scale = 1.06): Figure {
  const grown = (solid: Solid): Solid => ({ ...solid, place: join(size(scale), solid.place) });
  return Object.fromEntries(Object.entries(actions).map(([name, { pose, stride, ...timing }]) =>
    [name, { ...timing, ...(stride && { stride: stride * scale }), solids: (t) => build(pose(t)).map(grown) }]));
}

export const moments = ({ frames, loop }: Timing): number[] => Array.from({ length: frames }, (_, i) => i / (loop ? frames : frames - 1));

type Numbers = Readonly<Record<string, number>>;

const between = <P extends Numbers>(a: P, b: P, t: number): P =>
  Object.fromEntries(Object.entries(a).map(([name, value]) => [name, lerp(value, b[name] ?? value, t)])) as P;

/** Each key says only what differs from the key before it. */
export function keyed<P extends Numbers>(
  start: P, frames: number, perSecond: number, keys: readonly (readonly [frame: number, change: Partial<P>])[],
): Action<P> {
  let last = start;
  const poses = keys.map(([frame, change]) => ({ frame, pose: (last = { ...last, ...change }) }));
  return {
    frames, perSecond, loop: false,
    pose: (t) => {
      const frame = t * (frames - 1);
      const next = poses.findIndex((key) => key.frame >= frame - 1e-6);
      const [a, b] = [poses[Math.max(0, next - 1)]!, poses[next]!];
      return between(a.pose, b.pose, a === b ? 0 : smooth(a.frame, b.frame, frame));
    },
  };
}

export const stand = (base: Pose = rest): Action<Pose> => ({
  frames: 8, perSecond: 7, loop: true,
  pose: (t) => ({
    ...base, beat: t, y: base.y - 0.8 + wave(t) * 0.8, bow: base.bow + wave(t + 0.1) * 1.6, headNod: base.headNod - wave(t - 0.05) * 1.8,
    rOut: base.rOut + wave(t - 0.1) * 2, lOut: base.lOut + wave(t - 0.1) * 2, rBend: base.rBend + wave(t - 0.15) * 3, lBend: base.lBend + wave(t - 0.15) * 3,
  }),
});

export interface Gait {
  /** Ground that a planted foot covers, and the part of the cycle that it stays planted. */
  readonly step: number;
  readonly planted: number;
  readonly lift: number;
}
const runner: Gait = { step: 42, planted: 0.38, lift: 19 };

interface Step {
  readonly z: number;
  readonly y: number;
  readonly nod: number;
}

function footfall(phase: number, { step, planted, lift }: Gait): Step {
  const t = phase - Math.floor(phase);
  if (t < planted) {
    const s = t / planted;
    return { z: step * (0.5 - s), y: smooth(0.65, 1, s) * 2, nod: -12 * (1 - smooth(0, 0.3, s)) + 26 * smooth(0.6, 1, s) };
  }
  const s = (t - planted) / (1 - planted);
  const nod = lerp(26, 64, smooth(0, 0.3, s)) - 76 * smooth(0.3, 1, s);
  return { z: step * (-0.5 + smooth(-0.15, 1, s)), y: 2 * (1 - s) + Math.sin(Math.PI * s ** 0.75) * lift, nod };
}

export const run = (base: Pose = rest, gait: Gait = runner): Action<Pose> => ({
  frames: 8, perSecond: 14, loop: true, stride: gait.step / gait.planted,
  pose: (t) => {
    const [right, left] = [footfall(t, gait), footfall(t + 0.5, gait)];
    const swing = Math.cos((t - 0.02) * Math.PI * 2);
    return {
      ...base, beat: t, flow: 0.85,
      y: base.y - 1.5 - wave(2 * t + 0.1) * 2.6, nod: 8, bow: 9, headNod: -14, yaw: swing * -9, twist: swing * 22, headYaw: swing * -11, tilt: wave(t) * -2,
      rFootZ: right.z - 2, rFootY: right.y, rFootNod: right.nod, rFootX: -6, rFootYaw: -4,
      lFootZ: left.z - 2, lFootY: left.y, lFootNod: left.nod, lFootX: 6, lFootYaw: 4,
      rLift: -22 - swing * 18, rBend: 34 - swing * 10, rOut: 24, rWrist: -64,
      lLift: 4 + swing * 52, lBend: 78 + swing * 18, lOut: 14,
    };
  },
});

/** A wide cut from the right to the left. */
export const slash = (base: Pose = rest): Action<Pose> => keyed(base, 8, 16, [
  [0, { twist: -30, yaw: -8, headYaw: 26, rLift: 100, rAcross: -40, rBend: 44, rWrist: 150, lLift: 40, y: -3 }],
  [1, { twist: -46, yaw: -12, headYaw: 40, rLift: 124, rAcross: -60, rBend: 30, rWrist: 158, lLift: 55, lBend: 50, z: -4, y: -4,
    rFootZ: -12, lFootZ: 8 }],
  [2, { twist: -10, yaw: 0, headYaw: 8, rLift: 100, rAcross: -30, rBend: 6, rWrist: 152, lLift: 10, z: 4, y: -7, lFootZ: 12, flow: 0.3 }],
  [3, { twist: 20, yaw: 8, headYaw: -18, rLift: 70, rAcross: 22, rWrist: 168, lLift: -34, lOut: 40, z: 9, y: -8, bow: 14, flow: 0.6 }],
  [4, { twist: 30, yaw: 10, headYaw: -30, rLift: 46, rAcross: 52, rBend: 10, rWrist: 176, lLift: -40, flow: 0.5 }],
  [5, { twist: 32, rAcross: 58, rLift: 42 }],
  [7, { ...base, y: -1, twist: 8, rLift: 24, rAcross: 12 }],
]);

/** From over the head down to the ground, with the whole weight. */
export const chop = (base: Pose = rest): Action<Pose> => keyed(base, 8, 16, [
  [0, { rLift: 110, rBend: 50, rWrist: 140, lLift: 60, bow: -4, y: -3 }],
  [2, { rLift: 156, rOut: 6, rBend: 46, rWrist: 150, lLift: 110, lBend: 60, bow: -16, headNod: 4, y: 5, z: -4, rFootNod: 24, lFootNod: 24,
    lFootY: 5, rFootY: 3 }],
  [3, { rLift: 116, rBend: 8, rWrist: 160, lLift: 60, bow: 14, y: 2, z: 4, lFootY: 3, lFootZ: 14, rFootY: 0 }],
  [4, { rLift: 56, rBend: 6, rWrist: 168, rAcross: 14, lLift: -34, lOut: 34, bow: 32, headNod: -26, y: -12, z: 10, lFootZ: 20, lFootY: 0,
    lFootNod: 0, rFootZ: -14, rFootNod: 30, flow: 0.7 }],
  [5, { y: -13, bow: 35, flow: 0.4 }],
  [7, { ...base, y: -2, bow: 10, rLift: 24 }],
]);

/** A long thrust from the hip. */
export const thrust = (base: Pose = rest): Action<Pose> => keyed(base, 8, 16, [
  [0, { twist: -24, rLift: 10, rBend: 90, rWrist: 130, lLift: 50, y: -3 }],
  [2, { twist: -52, yaw: -16, headYaw: 50, rLift: -34, rOut: 20, rBend: 112, rWrist: 158, lLift: 84, lBend: 12, lAcross: 20, z: -9, y: -8,
    rFootZ: -16, lFootZ: 8 }],
  [3, { twist: 34, yaw: 16, headYaw: -40, rLift: 84, rOut: 0, rBend: 6, rWrist: 174, lLift: -44, lOut: 34, lBend: 20, bow: 14, z: 14,
    y: -12, rFootZ: -18, rFootNod: 34, rFootY: 2, lFootZ: 27, flow: 0.9 }],
  [5, { z: 16, y: -13, flow: 0.4 }],
  [7, { ...base, y: -2, rLift: 30, rWrist: 110 }],
]);

/** Draws and looses a bow that the left hand holds; `aim` is how high. */
export const shoot = (base: Pose = rest, aim = 0): Action<Pose> => {
  const ready: Partial<Pose> = { yaw: -62, headYaw: 56, twist: -8, lLift: 88 + aim, lAcross: -50, lBend: 4, lOut: 0, rFootZ: -12, lFootZ: 12, y: -3 };
  return keyed(base, 8, 14, [
    [0, { ...ready, rLift: 80 + aim, rAcross: 44, rBend: 30 }],
    [3, { rLift: 86 + aim, rAcross: -46, rBend: 132, bow: -aim * 0.3, y: -5, draw: 1 }],
    [4, { rAcross: -56, rBend: 136 }],
    [5, { rAcross: -80, rBend: 70, rLift: 92, z: -2, flow: 0.4, draw: 0 }],
    [7, { ...base, yaw: -20, headYaw: 18 }],
  ]);
};

export const die = (base: Pose = rest): Action<Pose> => keyed(base, 8, 12, [
  [0, { bow: -14, headNod: 14, rLift: 40, lLift: 50, rOut: 40, lOut: 40, z: -3, flow: 0.1 }],
  [2, { nod: -24, bow: -16, headNod: 26, rLift: 80, lLift: 90, rOut: 50, lOut: 50, rBend: 20, lBend: 20, z: -10, y: -7, lFootY: 5,
    lFootZ: 12, lFootNod: -20 }],
  [4, { nod: -72, bow: -4, headNod: 6, rLift: 110, lLift: 120, y: -26, z: -4, rWrist: 150, rFootY: 5, lFootY: 13, rFootZ: 24, lFootZ: 28,
    rFootNod: -50, lFootNod: -50 }],
  [5, { nod: -92, bow: 2, headNod: 10, rLift: 20, rBend: 8, rWrist: 182, lLift: 70, rOut: 86, lOut: 70, y: -33, z: 8, rFootY: 8, lFootY: 3,
    rFootZ: 40, lFootZ: 42, rFootNod: -70, lFootNod: -74 }],
  [6, { nod: -88, y: -31, rFootY: 1, lFootY: 0, headNod: -2 }],
  [7, { nod: -90, y: -33, headNod: 0, headYaw: 20, rLift: 4, lLift: 30, lBend: 40 }],
]);

export const fighter = (strike: Action<Pose>, base: Pose = rest): Record<string, Action<Pose>> =>
  ({ stand: stand(base), run: run(base), strike, die: die(base) });

/** Astride: the point that the role stands on is the saddle. */
export const sit = (base: Pose = rest): Action<Pose> => {
  const astride: Pose = {
    ...base, y: -34, bow: 6, flow: 0.35, rFootX: -20, rFootY: -34, rFootZ: 8, rFootYaw: -16, lFootX: 20, lFootY: -34, lFootZ: 8, lFootYaw: 16,
    lLift: 40, lAcross: 30, lBend: 46, lOut: 6, rLift: 14, rBend: 40,
  };
  return { ...stand(astride), frames: 8 };
};

/** When each foot of a beast comes down in a cycle: front right, front left, back right, back left. */
export type Phases = readonly [number, number, number, number];
export const trot: Phases = [0, 0.5, 0.5, 0];
export const gallop: Phases = [0, 0.12, 0.55, 0.67];

export const beastStand = (base: BeastPose = beastRest): Action<BeastPose> => ({
  frames: 8, perSecond: 7, loop: true,
  pose: (t) => ({ ...base, beat: t, y: base.y + wave(t) * 0.9 - 0.6, headNod: base.headNod + wave(t - 0.12) * 3, tail: base.tail + wave(t) * 10 }),
});

export const beastRun = (phases: Phases, gait: Gait, bounce = 4, base: BeastPose = beastRest): Action<BeastPose> => ({
  frames: 8, perSecond: 14, loop: true, stride: gait.step / gait.planted,
  pose: (t) => {
    const [fr, fl, br, bl] = phases.map((phase) => footfall(t + phase, gait)) as [Step, Step, Step, Step];
    return {
      ...base, beat: t, flow: 0.8, frY: fr.y, frZ: fr.z, flY: fl.y, flZ: fl.z, brY: br.y, brZ: br.z, blY: bl.y, blZ: bl.z,
      y: base.y + wave(t + 0.1) * bounce * 0.6, nod: base.nod + wave(t - 0.1) * bounce,
      headNod: base.headNod - wave(t - 0.16) * bounce * 1.6, tail: base.tail + 24 + wave(t) * 12,
    };
  },
});

const pounce = (reach: number, base: BeastPose = beastRest): Action<BeastPose> => keyed(base, 8, 15, [
  [0, { y: base.y - 2, nod: -4, z: -3 }],
  [2, { y: base.y - 6, nod: -14, z: -reach * 0.5, neck: -16, headNod: 6, jaw: 10, tail: 30 }],
  [3, { y: base.y + 7, nod: -16, z: reach * 0.5, neck: 6, jaw: 34, frY: 14, flY: 18, frZ: 14, flZ: 18, flow: 0.7 }],
  [4, { y: base.y, nod: 12, z: reach, neck: 20, headNod: 12, jaw: 2, frY: 0, flY: 0, frZ: reach + 4, flZ: reach + 8, brZ: 6, blZ: 10, flow: 0.4 }],
  [5, { y: base.y - 2, nod: 9, z: reach * 0.9 }],
  [7, { ...base, z: 2 }],
]);

const keelOver = (height: number, base: BeastPose = beastRest): Action<BeastPose> => keyed(base, 8, 12, [
  [0, { y: base.y + 3, nod: -12, neck: -20, jaw: 30 }],
  [2, { y: base.y - 4, nod: 8, tilt: 14, neck: 10, flY: 6 }],
  [4, { y: -height * 0.5, tilt: 66, neck: 4, frZ: 6, brZ: -4 }],
  [5, { y: -height * 0.58, tilt: 94, jaw: 14, frY: 4, flY: -3 }],
  [6, { y: -height * 0.5, tilt: 84 }],
  [7, { y: -height * 0.56, tilt: 90, neck: 16, jaw: 8, tail: -10 }],
]);

export const hunter = (run: Action<BeastPose>, reach: number, height: number): Record<string, Action<BeastPose>> =>
  ({ stand: beastStand(), run, strike: pounce(reach), die: keelOver(height) });
