import { type Action, type Figure, figure } from "../motion.js";
import { wave } from "../paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, lantern, leather, mix, type Rgb, snow, teal } from "../palette.js";
import { cloth, eyes, gem, glowing, lines, metal, on, type Pattern, pair, part } from "../parts.js";
import { ball, blade, join, lathe, move, type Place, ring, size, surface, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";

interface Hover {
  readonly [name: string]: number;
  readonly beat: number;
  readonly flow: number;
}
type Build = (place: Place, p: Hover) => Solid[];

const hovering = (flow: number): Action<Hover> => ({ frames: 8, perSecond: 8, loop: true, pose: (t) => ({ beat: t, flow }) });

/** They float; where they fly they lean ahead. */
const floating = (build: Build, grown = 1) => (): Figure =>
  figure({ stand: hovering(0), run: hovering(1) }, (p) => build(join(move(0, 26 + wave(p.beat) * 3, 0), turn(p.flow * 14)), p), grown);

const iris = (outer: Rgb, inner: Rgb): Pattern => (x, y, z) => {
  const r = Math.hypot(x, y);
  if (z < 0) return undefined;
  if (Math.hypot(x + 4, y - 5) < 2.4) return snow;
  return r < 4 ? ink : r < 10 ? mix(inner, outer, (r - 4) / 6) : r < 11 ? ink : undefined;
};

const bronzeEye: Build = (place, p) => [
  part(place, ball(16), { ...gem(bone), pattern: iris(teal, lantern) }), part(join(place, turn(90)), ring(17, 2.6), metal(bronze)),
  ...pair((side) => [0, 1, 2].map((i) => part(on(place, side * 16, 4 - i * 4, -3, turn(0, side * 20, -side * (60 + i * 20 + wave(p.beat) * 10))), blade([[0, 0, 22 - i * 4], [-3, 3, 12], [-2, 2, 0]], 1), metal(bronze)))),
  part(on(place, 0, 17, 0), ball(3.4, 4, 3.4), metal(gold)),
];

const lampSpirit: Build = (place, p) => [
  part(place, lathe([[3, 17], [12, 14], [17, 4], [17, -4], [12, -13], [4, -16]], 1), glowing(lantern, (x, y, z) => (lines(Math.atan2(x, z) * 3, 1.2, 0.07) ? cinnabar : mix(hex("#fff0b0"), lantern, Math.abs(y) / 15)))),
  part(on(place, 0, 17, 0), ball(7, 2.6, 7, 0.8), metal(gold)), part(on(place, 0, -16, 0), ball(6, 2.2, 6, 0.8), metal(gold)),
  ...pair((side) => [part(on(place, side * 5.6, 2, 16), ball(2.2, 3.2, 1.6), ink), part(on(place, side * 9.6, -3, 14), ball(2.6, 1.6, 1.4), hex("#ff7a6a"))]),
  part(on(place, 0, -2.4, 17), ball(2, 1.2, 1), cinnabar), part(on(place, 0, 24, 0), ring(4, 1.2, 1), metal(gold)),
  part(place, tube([[0, -18, 0], [wave(p.beat) * 2, -27, -p.flow * 6], [wave(p.beat - 0.2) * 4, -36, -p.flow * 14]], (t) => 1.4 + t * 2.4), cinnabar),
];

const woodenBird: Build = (place, p) => {
  const wood = hex("#b27a45");
  const grain = cloth(wood, (x, y, z) => (lines(z + x * 0.3 + wave(y / 20), 6, 0.5) ? leather : undefined));
  return [
    part(place, ball(10, 10, 17, 0.75), grain), part(on(place, 0, 8, 15), ball(8, 7.6, 8.6, 0.8), grain), ...eyes(on(place, 0, 9, 15), jade, 4.6, 1, 7, 2.4),
    part(on(place, 0, 7, 23, turn(94)), blade([[0, 0, 12], [-2.6, 2.6, 2], [-2, 2, 0]], 2), metal(gold)), part(on(place, 0, 16, 13, turn(-40)), blade([[0, 0, 11], [-2, 2, 3], [-1, 1, 0]], 1.4), cinnabar),
    ...pair((side) => [0, 1, 2, 3].map((i) => part(on(place, side * 8, 4, 6 - i * 4, turn(0, side * i * 12), turn(0, 0, -side * (76 + wave(p.beat) * 30))), blade([[-1, 1, 34 - i * 4], [-4, 4, 22], [-3, 3, 0]], 1.1), i % 2 ? metal(bronze) : grain))),
    ...[-1, 0, 1].map((i) => part(on(place, i * 3, 1, -15, turn(-78, i * -20)), blade([[-2, 2, 20], [-3.4, 3.4, 12], [-1.6, 1.6, 0]], 1), grain)),
  ];
};

const dome = surface(20, 8, (u, v) => {
  const [a, down] = [u * Math.PI * 2, v * 1.75];
  return [-Math.cos(a) * Math.sin(down) * 19, Math.cos(down) * 17, Math.sin(a) * Math.sin(down) * 19];
}, { closed: true, thin: true });

const jellyfish: Build = (place, p) => {
  const [pink, blue] = [hex("#ff9fe0"), hex("#7fd8ff")];
  const breath = 1 + wave(p.beat) * 0.08;
  return [
    part(join(place, size(breath, 2 - breath, breath)), dome, { ...glowing(blue, (x, y, z) => (lines(Math.atan2(x, z) * 4, 1.57, 0.1) ? snow : mix(pink, blue, (y + 4) / 20))), gloss: 0.7 }),
    part(on(place, 0, 3, 0), ball(6), glowing(hex("#fff6c8"))),
    ...[0, 1, 2, 3, 4, 5, 6].map((i): Solid => {
      const [x, z] = [Math.sin(i * 0.9) * 12, Math.cos(i * 0.9) * 12];
      const path = [0, 1, 2, 3].map((k): Vec => [x * (1 - k * 0.1) + wave(p.beat - k * 0.2 + i * 0.2) * k * 2, -k * 9, z * (1 - k * 0.1) - p.flow * k * k * 2.4]);
      return part(place, tube(path, (t) => 2.2 * (1.05 - t)), glowing(i % 2 ? pink : blue));
    }),
    ...pair((side) => [part(on(place, side * 6, 2, 18), ball(2.2, 3, 1.4), ink)]),
  ];
};

const armillary: Build = (place, p) => [
  part(place, ball(8.6), glowing(hex("#ffe9a0"), (x, y) => (lines(x + y * 0.6, 6, 0.8) ? lantern : undefined))),
  ...[0, 60, 120].map((tilt, i) => part(join(place, turn(p.beat * 360 * (i % 2 ? 0.5 : -0.5), tilt, 90)), ring(19 + i * 2.6, 1.6), metal(i === 1 ? jade : gold))),
  ...[0, 1, 2, 3].map((i) => part(on(place, wave(p.beat + i / 4) * 25, Math.sin(i * 2) * 9, wave(p.beat + i / 4 + 0.25) * 25), ball(2.6), glowing([cinnabar, jade, snow, hex("#8a9cff")][i] ?? snow))),
];

const dragonPearl: Build = (place, p) => [
  part(place, ball(15), { ...glowing(hex("#ff3d2e"), iris(hex("#ffcf3a"), hex("#ff7a1e"))), gloss: 0.9 }),
  ...[0, 1, 2, 3, 4, 5, 6, 7].map((i): Solid => {
    const a = (i / 8) * Math.PI * 2;
    const lick = 12 + wave(p.beat * 2 + i * 0.3) * 5;
    const path: Vec[] = [[Math.sin(a) * 11, Math.cos(a) * 11, -6], [Math.sin(a + 0.3) * 19, Math.cos(a + 0.3) * 19 + 3, -9], [Math.sin(a + 0.2) * (14 + lick), Math.cos(a + 0.2) * (12 + lick) + 8, -10 - p.flow * 12]];
    return part(place, tube(path, (t) => 6 * (1.03 - t), 0.8), glowing(lantern, (_side, t) => mix(hex("#ffe88a"), cinnabar, t)));
  }),
  ...pair((side) => [part(on(place, side * 7, 13, 2), tube([[0, 0, 0], [side * 5, 8, -2], [side * 4, 17, -6]], (t) => 2.8 * (1.05 - t)), metal(gold))]),
];

export const skyEyes = {
  bronzeEye: floating(bronzeEye),
  lampSpirit: floating(lampSpirit),
  woodenBird: floating(woodenBird),
  jellyfish: floating(jellyfish),
  armillary: floating(armillary),
  dragonPearl: floating(dragonPearl),
} satisfies Readonly<Record<string, () => Figure>>;

const RANKS = [bronze, hex("#8fb4d0"), jade, gold, hex("#9a7bff"), hex("#ff5a3c")] as const;

/** The eye opens wider with the rank, and gets more rings. */
export const rankEye = (rank: number): (() => Figure) => {
  const color = RANKS[rank - 1] ?? bronze;
  return floating((place, p) => [
    part(place, ball(13 + rank * 0.6), { ...gem(bone), glow: rank * 0.06, pattern: iris(color, lantern) }),
    ...[0, 1, 2, 3].slice(0, 1 + Math.floor(rank / 2)).map((i) => part(join(place, turn(90 + (i % 2 ? 1 : -1) * i * 34 + wave(p.beat) * i * 6, i * 20)), ring(17 + i * 3, 1.8 + rank * 0.1), metal(color))),
    ...pair((side) => Array.from({ length: rank }, (_, i) => part(on(place, side * 15, 8 - i * 4, -3, turn(0, side * 20, -side * (40 + i * 19 + wave(p.beat) * 8))), blade([[0, 0, 20 + rank * 2 - i * 2], [-3, 3, 12], [-2, 2, 0]], 1), metal(color)))),
  ]);
};
