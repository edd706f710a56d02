import { noise, smooth, wave } from "./paint.js";
import { mix, type Rgb, shade } from "./palette.js";
import type { BeastBuild, BeastJoints, Limb } from "./rig.js";
import { at, ball, join, type Mesh, move, type Place, still, tube, turn, type Vec } from "./shapes.js";
import type { Material, Solid } from "./solid.js";

/** A colour for a point in the part's own space, or none where the plain colour shows. */
export type Pattern = NonNullable<Material["pattern"]>;

export const cloth = (color: Rgb, pattern?: Pattern): Material => ({ color, ...(pattern && { pattern }) });
export const metal = (color: Rgb, pattern?: Pattern): Material => ({ ...cloth(color, pattern), gloss: 0.6 });
export const gem = (color: Rgb): Material => ({ color, gloss: 0.9 });
export const glowing = (color: Rgb, pattern?: Pattern): Material => ({ ...cloth(color, pattern), glow: 0.8 });

/** One piece of a body; a bare colour is cloth. */
export const part = (place: Place, mesh: Mesh, look: Material | Rgb, layer = "body"): Solid =>
  ({ place, mesh, material: "color" in look ? look : cloth(look), layer });

/** A place on another one: so far aside, up and ahead, then turned. */
export const on = (place: Place, x: number, y: number, z: number, ...turns: Place[]): Place => join(place, move(x, y, z), ...turns);

/** The same for the right (-1) and the left (1). */
export const pair = <T>(make: (side: 1 | -1) => T[]): T[] => [...make(-1), ...make(1)];

/** Whether x lies within `half` of one of the lines that repeat with every `step`. */
export const lines = (x: number, step: number, half: number): boolean => Math.abs(((x % step) + step) % step - step / 2) < half;

/** A second colour that has settled on a part in patches. */
export const weathered = (color: Rgb, patch: Rgb, amount: number, grain = 7) => (x: number, y: number, z: number): Rgb => {
  const spread = noise((x + z * 0.7) / grain, (y - z * 0.4) / grain, 5) * 0.7 + noise(x / 2.6, (y + z) / 2.6, 9) * 0.3;
  return mix(color, patch, smooth(1 - amount, 1.15 - amount, spread));
};

export const limb = ({ joints }: Limb, radius: (t: number) => number, look: Material | Rgb): Solid =>
  part(still, tube(joints, radius), look);

/** Slanted, burning eyes. */
export const eyes = (head: Place, color: Rgb, apart: number, high: number, ahead: number, r: number): Solid[] =>
  pair((side) => [part(on(head, side * apart, high, ahead, turn(0, side * 18, side * 24)), ball(r * 1.25, r * 0.8, r * 0.7), glowing(color))]);

/** Trunk, neck and legs of a beast; `girth` is its radius from the rump to the chest. */
export function trunk(j: BeastJoints, build: BeastBuild, girth: readonly number[], leg: number, look: Material, foot: Material | Rgb): Solid[] {
  const spine = [-1.25, -0.6, 0, 0.6, 1.2].map((t, i): Vec => at(j.body, [0, [-1, 1, 0, 1, 2][i]!, (t * build.length) / 2]));
  const radius = (t: number): number => {
    const i = Math.min(girth.length - 2, Math.floor(t * (girth.length - 1)));
    return girth[i]! + (girth[i + 1]! - girth[i]!) * (t * (girth.length - 1) - i);
  };
  return [
    part(still, tube(spine, radius, 1.05, 14, 16), look),
    part(still, tube(j.neck, (t) => radius(1) * (0.92 - t * 0.24), 1, 6, 12), look),
    ...j.legs.flatMap((each) => [
      limb(each, (t) => leg * (1.5 - t * 0.6), look),
      part(on(each.end, 0, -1.4, leg * 0.5), ball(leg * 1.15, 3.4, leg * 1.5, 0.8), foot),
    ]),
  ];
}

/** Hair with a band of light across. */
export const strands = (color: Rgb): Material => cloth(color, (side, t) =>
  mix(shade(color, 0.85 + side * 0.1), shade(color, 1.9), smooth(0.2, 0.4, t) * smooth(0.62, 0.45, t) * 0.5));

/** A strand of hair that lies on the head and ends in a point. */
export const strand = (from: Vec, over: Vec, to: Vec, thick: number): Mesh =>
  tube([from, over, to], (t) => thick * Math.min(1, 0.7 + t) * Math.sqrt(Math.max(0, 1 - t ** 2.2)), 0.55, 7, 8);

export interface Loose {
  readonly flow: number;
  readonly beat: number;
}

/** Points of something loose that hangs from a knot and trails behind when the role moves. */
export const trail = (knot: Vec, length: number, { flow, beat }: Loose, sway: number): Vec[] => [0, 0.25, 0.5, 0.75, 1].map((t) => [
  knot[0] + wave(beat - t * 0.8) * sway * t,
  Math.max(2, knot[1] - length * t * (1 - flow * 0.9) + wave(beat - t) * sway * t * flow),
  knot[2] - t * length * (0.12 + flow * 0.88),
]);
