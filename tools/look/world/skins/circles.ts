import { type Figure, figure, stand } from "../motion.js";
import { wave } from "../paint.js";
import { bronze, cinnabar, gold, hex, jade, lantern, mix, type Rgb, snow, steel } from "../palette.js";
import { gem, glowing, metal, on, type Pattern, part } from "../parts.js";
import type { Pose } from "../rig.js";
import { ball, blade, horn, join, lathe, move, type Place, size, surface, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";

/** Magic circles that lie on the ground and turn, with what floats above them. */
type Circle = (place: Place, p: Pose) => Solid[];

const RADIUS = 62;
const disc = surface(48, 12, (u, v) => [Math.sin(u * Math.PI * 2) * v * RADIUS, 0, Math.cos(u * Math.PI * 2) * v * RADIUS], { closed: true, thin: true });

/** Draws on the disc by distance from the middle, 0 to 1, and by the part of a full turn. */
const drawn = (ground: Rgb, sign: Rgb, isLine: (r: number, turned: number) => boolean): Pattern => (x, _y, z) => {
  const r = Math.hypot(x, z) / RADIUS;
  const turned = (Math.atan2(x, z) / (Math.PI * 2) + 1) % 1;
  const rims = [0.99, 0.94, 0.66, 0.36].some((rim) => Math.abs(r - rim) < 0.018);
  return rims || isLine(r, turned) ? sign : mix(mix(ground, sign, 0.35), ground, Math.min(1, r * 1.2));
};

const base = (place: Place, p: Pose, ground: Rgb, sign: Rgb, isLine: (r: number, turned: number) => boolean): Solid[] => [
  part(join(place, turn(0, p.beat * 45)), disc, { ...glowing(ground, drawn(ground, sign, isLine)), glow: 0.95 }),
];

const around = (place: Place, count: number, radius: number, from: number, build: (at: Place, i: number) => Solid[]): Solid[] =>
  Array.from({ length: count }, (_, i) => {
    const a = ((from + i / count) % 1) * 360;
    return build(join(place, turn(0, a), move(0, 0, radius)), i);
  }).flat();

/** Three lines each, whole or broken. */
const TRIGRAMS = [0b111, 0b110, 0b101, 0b100, 0b011, 0b010, 0b001, 0b000];
const bagua: Circle = (place, p) => [
  ...base(place, p, hex("#123a3c"), hex("#9bffe0"), (r, turned) => {
    const [sign, off] = [TRIGRAMS[Math.floor(turned * 8)] ?? 0, Math.abs(((turned * 8) % 1) - 0.5)];
    const line = [0.72, 0.8, 0.88].findIndex((at) => Math.abs(r - at) < 0.022);
    if (line >= 0) return off < 0.3 && (((sign >> line) & 1) === 1 || off > 0.06);
    return r < 0.34 && (turned < 0.5) === (Math.abs(r - 0.17) < 0.09);
  }),
  ...around(place, 8, 60, p.beat / 8, (at, i) => [part(on(at, 0, 12 + wave(p.beat + i / 8) * 3, 0), ball(4), { ...gem(i % 2 ? jade : snow), glow: 0.6 })]),
];

const lotus: Circle = (place, p) => [
  ...base(place, p, hex("#0f4a3a"), hex("#d8ffe8"), (r, turned) => Math.abs(r - 0.5 - Math.abs(Math.sin(turned * Math.PI * 8)) * 0.4) < 0.022),
  ...[0, 1, 2].flatMap((row) => around(place, 8, 36 - row * 10, (row % 2) / 16, (at) => [
    part(join(at, move(0, 3 + row * 3, 0), turn(62 - row * 22 + wave(p.beat) * 3)), blade([[0, 0, 33 - row * 4], [-10 + row * 2, 10 - row * 2, 20 - row * 3], [-5, 5, 3]], 1.8),
      { ...gem(jade), glow: 0.4, pattern: (_x, y) => mix(hex("#eafff2"), hex("#3fc08a"), Math.max(0, y - 8) / 24) }),
  ])),
  part(on(place, 0, 14, 0), ball(8, 5, 8), glowing(hex("#fff2a8"))),
];

const PLOUGH: readonly Vec[] = [[-44, 8, -20], [-26, 12, -8], [-10, 16, -14], [4, 20, 0], [8, 24, 22], [32, 28, 26], [38, 32, 4]];
const stars: Circle = (place, p) => [
  ...base(place, p, hex("#101c4a"), hex("#a8d8ff"), (r, turned) => r > 0.68 && r < 0.93 && Math.abs(((turned * 28) % 1) - 0.5) < 0.07),
  part(join(place, turn(0, p.beat * 20)), tube(PLOUGH, () => 0.9, 1, 30, 6), glowing(hex("#8fc8ff"))),
  ...PLOUGH.map(([x, y, z], i) => part(join(place, turn(0, p.beat * 20), move(x, y, z)), ball(i === 6 ? 6.4 : 4.6 + wave(p.beat + i * 0.3)), { ...glowing(i % 2 ? snow : hex("#c0e4ff")), gloss: 0.8 })),
];

const thunder: Circle = (place, p) => [
  ...base(place, p, hex("#2a1450"), hex("#e0b8ff"), (r, turned) => {
    const [u, v] = [(turned * 16) % 1, (r - 0.68) / 0.25];
    return v > 0 && v < 1 && (Math.abs(u - 0.15) < 0.06 || (Math.abs(v - 0.2) < 0.1 && u < 0.8) || (Math.abs(u - 0.75) < 0.06 && v < 0.75) || (Math.abs(v - 0.7) < 0.1 && u > 0.4 && u < 0.8));
  }),
  ...around(place, 6, 50, 0, (at, i) => {
    const high = 30 + ((i * 7 + Math.floor(p.beat * 4) * 5) % 3) * 11;
    return [part(at, tube([0, 1, 2, 3, 4].map((k): Vec => [(k % 2 ? 4 : -4) * (k < 4 ? 1 : 0), (k / 4) * high, 0]), (t) => 2.6 * (1.06 - t), 1, 16, 6), glowing(hex("#d8a8ff")))];
  }),
  part(on(place, 0, 20 + wave(p.beat) * 3, 0), ball(9), { ...gem(hex("#7a3ae0")), glow: 0.6 }),
];

const swords: Circle = (place, p) => [
  ...base(place, p, hex("#4a0f14"), hex("#ffb070"), (r, turned) => r > 0.38 && r < 0.64 && Math.abs(((turned * 8) % 1) - 0.5) < (0.66 - r) * 0.9 && Math.abs(((turned * 8) % 1) - 0.5) > (0.6 - r) * 0.9),
  ...around(place, 9, 50, p.beat / 9, (at, i) => {
    const sword = join(at, move(0, 14 + wave(p.beat + i / 3) * 3, 0), turn(0, 90));
    return [
      part(sword, blade([[0, 0, 46], [-3, 3, 40], [-3.4, 3.4, 10], [-3, 3, 4]], 1.4), { ...metal(steel), glow: 0.35, pattern: (x) => (Math.abs(x) < 0.7 ? hex("#ff8a5a") : undefined) }),
      part(on(sword, 0, 4, 0), ball(7, 1.7, 2.4, 0.7), metal(gold)), part(sword, tube([[0, 3, 0], [0, -7, 0]], () => 1.6, 1, 4, 7), cinnabar), part(on(sword, 0, -8, 0), ball(2.3), metal(gold)),
    ];
  }),
];

const sun: Circle = (place, p) => [
  ...base(place, p, hex("#6a2c08"), hex("#ffe79a"), (r, turned) => r > 0.4 && r < 0.64 && Math.abs(((turned * 12) % 1) - 0.5) < 0.12),
  ...around(place, 12, 56, p.beat / 12, (at, i) => [
    part(at, horn([[0, 0, 0], [wave(p.beat + i * 0.2) * 3, 13, 3], [wave(p.beat + i * 0.3) * 6, 27 + (i % 2) * 10, -2]], 6.6), glowing(lantern, (_side, t) => mix(hex("#fff0a0"), cinnabar, t))),
  ]),
  part(on(place, 0, 30 + wave(p.beat) * 2, 0), ball(13), glowing(hex("#ffd84a"), (x, y) => mix(snow, hex("#ffc02e"), Math.min(1, Math.hypot(x + 3, y - 4) / 11)))),
  ...[30, -30].map((tilt) => part(join(place, move(0, 30, 0), turn(tilt, 0, 12)), lathe([[21, 1], [23, 0], [21, -1]]), metal(tilt > 0 ? gold : bronze))),
];

/** By the ids of their appearances. */
const circles: Readonly<Record<string, Circle>> = { 2201: bagua, 2202: lotus, 2203: stars, 2204: thunder, 2205: swords, 2206: sun };

export function circle(path: string): Figure {
  const build = circles[/\d+$/.exec(path)?.[0] ?? ""];
  if (!build) throw new Error(`${path} is no circle`);
  return figure({ stand: stand() }, (p) => build(join(size(1), move(0, 4, 0)), p), 1);
}
