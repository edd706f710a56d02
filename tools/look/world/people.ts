import { lerp, smooth } from "./paint.js";
import { cinnabar, gold, hex, ink, leather, mix, type Rgb, shade, skin, umber } from "./palette.js";
import { cloth, limb, metal, on, type Pattern, pair, part, strand, strands } from "./parts.js";
import type { Joints, Limb } from "./rig.js";
import { at, ball, blade, lathe, type Mesh, type Place, ring, rod, still, surface, turn, unit, type Vec } from "./shapes.js";
import type { Solid } from "./solid.js";

export const headShape = surface(24, 14, (u, v) => {
  const [around, down] = [u * Math.PI * 2, v * Math.PI];
  const chin = 1 - 0.14 * smooth(0.55, 1, v);
  return [-22.5 * Math.sin(down) * Math.cos(around) * chin, 20.5 * Math.cos(down), 20 * Math.sin(down) * Math.sin(around)];
}, { closed: true });

const within = (x: number, y: number, rx: number, ry: number): boolean => (x / rx) ** 2 + (y / ry) ** 2 < 1;

/** From the lights in the eyes down to the mouth: what is asked first lies on top. */
const face = (eyes: Rgb, lashes: number, tone: Rgb): Pattern => (x, y, z) => {
  if (z < 0) return undefined;
  const inner = x - Math.sign(x) * 9;
  const side = Math.abs(x) - 9.2;
  const up = y + 4;
  if (within(inner + 1.4, up - 2.4, 1.9, 2.3) || within(inner - 1.6, up + 3, 1, 1.1)) return [255, 255, 255];
  if (within(side + 0.3, up, 4.1, 6.2)) return mix(shade(eyes, 1.35), ink, smooth(-4, 2.5, up) * 0.82);
  if (within(side, up - 0.9, 5.4 + lashes, 7) && up > 3.6 - side * (0.1 + lashes * 0.3)) return ink;
  if (within(side, up, 5, 5.8)) return [255, 250, 244];
  if (within(side, up - 11.6 + side * side * 0.05, 3.8, 0.9)) return umber;
  if (within(side - 3.4, up + 7.6, 3.8, 1.9)) return mix(tone, cinnabar, 0.34);
  if (within(x, up + 8.4 - x * x * 0.12, 3, 0.8)) return mix(umber, cinnabar, 0.4);
  return undefined;
};

export const headOf = ({ head }: Joints, eyes: Rgb, lashes = 0, tone = skin): Solid[] => [
  part(head, headShape, { color: tone, glow: 0.36, pattern: face(eyes, lashes, tone) }),
  ...pair((side) => [part(on(head, side * 21.5, -4, -1), ball(3, 4.6, 3.4), tone)]),
];

/** Leaves the crown free for a hat. */
export function shortHair(head: Place, color: Rgb): Solid[] {
  const back = [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => {
    const [x, z] = [Math.sin(i * 0.4), -Math.cos(i * 0.4)];
    const low = -17 + Math.abs(i) * 1.6 + (i & 1) * 3;
    return strand([x * 18, 5, z * 18], [x * 23.5, -4, z * 22], [x * 24.5, low, z * 25], 8);
  });
  const fringe = [-13, -4, 6, 14].map((x) => {
    const ahead = 20 - Math.abs(x) * 0.35;
    return strand([x, 9, 16], [x * 1.1 + 1, 5, ahead], [x * 1.2 + 3, 0, ahead], 4.2);
  });
  return [part(on(head, 0, 0, -4), ball(23, 17, 20.5), color), ...[...back, ...fringe].map((mesh) => part(head, mesh, strands(color)))];
}

/** Thin hair on both sides of the face: moustaches and brows. */
export const whiskers = (head: Place, color: Rgb, from: Vec, over: Vec, to: Vec, thick = 2.4): Solid[] => pair((side) => {
  const mirrored = ([x, y, z]: Vec): Vec => [x * side, y, z];
  return [part(head, strand(mirrored(from), mirrored(over), mirrored(to), thick), strands(color))];
});

export const boots = (j: Joints, trousers: Rgb, color: Rgb): Solid[] => [j.rLeg, j.lLeg].flatMap((leg) => [
  limb(leg, (t) => (t < 0.68 ? 7.5 : 6), cloth(trousers, (_side, t) => (t > 0.68 ? color : t > 0.56 ? shade(color, 1.25) : undefined))),
  part(on(leg.end, 0, -2.2, 3.4), ball(6.4, 5, 10.4, 0.8), color),
  part(on(leg.end, 0, -5.6, 3.4), ball(6.6, 1.6, 11, 0.6), shade(color, 0.5)),
]);

export const arms = (j: Joints, sleeve: Rgb, cuff: Rgb, glove: Rgb): Solid[] => [j.rArm, j.lArm].flatMap((arm) => [
  limb(arm, (t) => (t > 0.95 ? 3.5 : t > 0.76 ? 6.4 : 5.9), cloth(sleeve, (_side, t) => (t > 0.76 ? cuff : undefined))),
  part(arm.end, ball(5.3, 5.6, 5.3), glove),
]);

export const torso = lathe([[0, 28], [6, 27.5], [10, 25], [13, 20], [13.4, 13], [12.4, 4], [12, -4], [11, -10]], 0.8);

/** Moves a point of loose cloth outwards until it lies on the leg instead of in it. */
function drape(point: Vec, axis: Vec, legs: readonly Limb[], radius: number): Vec {
  const out = unit([point[0] - axis[0], 0, point[2] - axis[2]]);
  let push = 0;
  for (const { joints: [hip, knee] } of legs) {
    for (const t of [0.3, 0.6, 0.9]) {
      const [dx, dy, dz] = [point[0] - lerp(hip[0], knee[0], t), (point[1] - lerp(hip[1], knee[1], t)) * 0.7, point[2] - lerp(hip[2], knee[2], t)];
      const ahead = dx * out[0] + dz * out[2];
      const aside = dx * dx + dy * dy + dz * dz - ahead * ahead;
      if (aside < radius ** 2) push = Math.max(push, Math.sqrt(radius ** 2 - aside) - ahead);
    }
  }
  return [point[0] + out[0] * push, point[1] + push * 0.25, point[2] + out[2] * push];
}

/** Coat tails or a robe around the hips, with a gap in front that opens for a raised knee; its marks are [around, down, 0]. */
export function tails(j: Joints, closed: number, top: number, bottom: number, length: number): Mesh {
  const axis = at(j.hips, [0, 0, 0]);
  const knee = Math.max(j.rLeg.joints[1][2], j.lLeg.joints[1][2]) - axis[2];
  const gap = closed + 0.11 * smooth(8, 17, knee);
  return surface(24, 5, (u, v) => {
    const a = (gap + u * (1 - 2 * gap)) * Math.PI * 2;
    const r = top + (bottom - top) * v ** 0.8;
    const point = at(j.hips, [Math.sin(a) * r, 6 - v * length * (1 - 0.18 * Math.cos(a)), Math.cos(a) * r * 0.85]);
    return v < 0.3 ? point : drape(point, axis, [j.rLeg, j.lLeg], 9.5);
  }, { thin: true, mark: (u, v) => [u, v, 0] });
}

export interface Outfit {
  readonly coat: Rgb;
  readonly trim: Rgb;
  readonly shirt: Rgb;
  readonly trousers: Rgb;
  readonly boots: Rgb;
  /** How far the coat falls from the hips; a robe from 20 on. */
  readonly length?: number;
}

export function clothes(j: Joints, { coat, trim, shirt, trousers, boots: leg, length = 18 }: Outfit): Solid[] {
  const front: Pattern = (x, y, z) => {
    const open = 3.2 + y * 0.08;
    return z < 0 || Math.abs(x) > open + 2 ? undefined : Math.abs(x) < open ? shirt : trim;
  };
  const hem: Pattern = (u, v) => (v > 1 - 2.6 / length || Math.abs(u - 0.5) > 0.485 ? trim : undefined);
  return [
    part(j.chest, torso, cloth(coat, front)),
    part(still, tails(j, length > 20 ? 0.01 : 0.06, 12.6, 17 + length * 0.06, length), cloth(coat, hem)),
    part(on(j.hips, 0, 5, 0), ring(14, 2.6, 0.82), leather),
    part(on(j.hips, 0, 5, 11.5), ball(3.4, 3, 1.4, 0.6), metal(gold)),
    ...arms(j, coat, trim, hex("#5d3a28")),
    ...boots(j, trousers, leg),
  ];
}

/** Rows of small plates that are sewn together. */
export const plates = (color: Rgb, rivet: Rgb, grain = 1) => (x: number, y: number, z: number): Rgb => {
  const down = ((y + 60) * grain) % 5.2;
  const row = Math.floor(((y + 60) * grain) / 5.2);
  const across = ((Math.atan2(x, Math.abs(z) + 4) * 11 + 40) * grain + (row & 1) * 2.8) % 5.6;
  if (down < 0.9 || across < 0.8) return shade(color, 0.55);
  return across > 2.4 && across < 4.2 && down > 2 && down < 3.8 ? rivet : shade(color, 0.85 + down * 0.06);
};

/** Plates on coat tails, whose marks run around and down. */
export const hanging = (armour: Pattern, width: number, length: number): Pattern => (u, v) =>
  armour(Math.sin(u * 6.3) * width, -v * length, Math.cos(u * 6.3) * width);

export const halberd = (hand: Place, color: Rgb): Solid[] => [
  part(hand, rod([0, -36, 0], [0, 52, 0], 2), umber),
  part(on(hand, 0, 50, 0), blade([[-0.5, 0.5, 24], [-3.6, 3.6, 12], [-2.4, 2.4, 0]], 1.4), metal(color)),
  part(on(hand, 0, 50, 0, turn(0, 90), turn(0, 0, 96)), blade([[-12, -11, 27], [-9, 1, 19], [-5, 5, 6], [-2.6, 2.6, -2], [-3.4, 3.4, -11]], 1.5), metal(color)),
  part(on(hand, 0, 44, 0), ball(4, 5, 4), cinnabar),
];
