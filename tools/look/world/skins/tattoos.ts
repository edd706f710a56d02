import { type Figure, figure } from "../motion.js";
import { wave } from "../paint.js";
import { cinnabar, gold, hex, ink, jade, lantern, mix, type Rgb, snow } from "../palette.js";
import { glowing, lines, on, part } from "../parts.js";
import { ball, blade, join, move, type Place, ring, size, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";

type Build = (place: Place, beat: number) => Solid[];

/** Signs of light that stand upright behind who bears them. */
const sign = (build: Build) => (): Figure =>
  figure({ stand: { frames: 8, perSecond: 6, loop: true, pose: (t) => ({ beat: t }) } }, (p) => build(join(move(0, 60, 0), turn(0, -45)), p.beat));

const circle = (place: Place, radius: number, color: Rgb, thick = 1.6): Solid => part(join(place, turn(90)), ring(radius, thick), glowing(color));

const round = (count: number, make: (angle: number, i: number) => Solid[]): Solid[] => Array.from({ length: count }, (_, i) => make((i / count) * 360, i)).flat();

/** Day and night that turn around each other. */
const taiji: Build = (place, beat) => {
  const halves = (x: number, y: number): Rgb => {
    const [up, down] = [Math.hypot(x, y - 19), Math.hypot(x, y + 19)];
    if (up < 6) return ink;
    if (down < 6) return snow;
    return up < 19 ? snow : down < 19 ? ink : x > 0 ? snow : ink;
  };
  return [
    part(join(place, turn(0, 0, beat * -360)), ball(38, 38, 3), glowing(snow, halves)), circle(place, 41, gold, 2),
    ...round(8, (angle, i) => [0, 1, 2].flatMap((row) => {
      const bar = join(place, turn(0, 0, angle), move(0, 48 + row * 4.6, 0));
      return (i >> row) & 1 ? [part(bar, ball(7, 1.4, 1.2, 0.5), glowing(gold))] : [-1, 1].map((side) => part(on(bar, side * 4, 0, 0), ball(2.8, 1.4, 1.2, 0.5), glowing(gold)));
    })),
  ];
};

const spiral = (turns: number, from: number, to: number): Vec[] =>
  Array.from({ length: 26 }, (_, i) => {
    const t = i / 25;
    const r = from + (to - from) * t;
    return [Math.cos(t * turns * 6.28) * r, Math.sin(t * turns * 6.28) * r, 0];
  });

/** Clouds with thunder in them. */
const thunder: Build = (place, beat) => [
  ...round(6, (angle) => [part(join(place, turn(0, 0, angle + beat * 60), move(0, 33, 0)), tube(spiral(1.6, 2, 14), () => 2, 1, 26, 6), glowing(hex("#6fd6ff")))]),
  circle(place, 52, hex("#4a8cff")),
  part(place, tube([[4, 24, 2], [-8, 4, 2], [5, 2, 2], [-5, -24, 2]], (t) => 4.6 - t * 3), glowing(hex("#fff3a0"))),
];

const lotus: Build = (place, beat) => [
  ...[0, 1, 2].flatMap((row) => round(8, (angle) => [
    part(join(place, turn(0, 0, angle + row * 22 + beat * (row % 2 ? 45 : -45)), move(0, 6, row * 2)), blade([[0, 0, 50 - row * 12], [-11 + row * 2, 11 - row * 2, 30 - row * 8], [-4, 4, 4]], 1),
      glowing(hex("#ffb0d0"), (_x, y) => mix(snow, [hex("#ff5fa0"), hex("#ff9fc8"), hex("#ffd9ea")][row] ?? snow, y / (46 - row * 10)))),
  ])),
  part(on(place, 0, 0, 7), ball(8, 8, 3), glowing(gold)), circle(place, 56, hex("#ff8fbf")),
];

/** The bird of the south with its train. */
const vermilion: Build = (place, beat) => {
  const flame = (t: number): Rgb => mix(hex("#ffe27a"), cinnabar, t);
  return [
    ...[-4, -3, -2, 2, 3, 4].map((i) => part(join(place, turn(0, 0, i * -22 + Math.sign(i) * wave(beat) * 6), move(0, 4, 0)), blade([[0, 0, 62 - Math.abs(i) * 4], [-6, 6, 40], [-3, 3, 4]], 1), glowing(cinnabar, (_x, y) => flame(y / 56)))),
    ...[-1, 0, 1].map((i) => part(place, tube([[0, -6, 1], [i * 9, -26, 1], [i * 17 + wave(beat + i * 0.2) * 4, -52, 1]], (t) => 2 + t * 4, 0.5), glowing(cinnabar, (_side, t) => (t > 0.9 ? gold : flame(t))))),
    part(place, tube([[0, -10, 3], [0, 8, 4], [4, 24, 4], [-1, 34, 4]], (t) => 8 - t * 4.4), glowing(lantern)),
    part(on(place, -3, 36, 4), ball(6, 5.4, 4), glowing(hex("#ffd24a"))), part(on(place, -5, 37, 8), ball(1.4), ink),
    part(on(place, -9, 35, 4, turn(0, 0, 100)), blade([[0, 0, 8], [-2, 2, 0]], 1), glowing(gold)),
    ...[0, 1, 2].map((i) => part(on(place, 0, 41, 4, turn(0, 0, -10 - i * 24)), blade([[0, 0, 13], [-1.8, 1.8, 8], [0, 0, 0]], 1), glowing(cinnabar))), circle(place, 58, hex("#ff7a2e")),
  ];
};

/** A dragon that has coiled into a ring. */
const azureDragon: Build = (place, beat) => {
  const turned = join(place, turn(0, 0, beat * 30 - 15));
  const scales = glowing(hex("#2fd6b0"), (_side, t) => (lines(t * 60, 2, 0.3) ? hex("#0d6a66") : mix(hex("#8affd8"), hex("#1e9ad0"), t)));
  const head = on(turned, 46, 2, 4, turn(0, 0, -8));
  const feet = [60, 150, 235].flatMap((angle) => [-1, 0, 1].map((toe) => part(join(turned, turn(0, 0, angle), move(0, 58, 2), turn(0, 0, toe * 26)), blade([[0, 0, 12], [-1.8, 1.8, 0]], 1), glowing(gold))));
  return [
    part(turned, tube(spiral(-0.92, 46, 44), (t) => 8.4 * (1.04 - t) + 1.4, 1, 30, 10), scales), ...feet,
    part(head, ball(10, 12, 8, 0.85), glowing(hex("#4af0c4"))), part(on(head, -2, 13, 2), ball(6.4, 8, 5, 0.8), glowing(hex("#8affd8"))),
    ...[-1, 1].flatMap((side) => [
      part(on(head, side * 5, 3, 8), ball(2.2), glowing(cinnabar)), part(head, tube([[side * 6, -4, 2], [side * 13, -16, 2], [side * 9, -26, 2]], (t) => 2.6 * (1.1 - t)), glowing(gold)),
      part(head, tube([[side * 4, 18, 3], [side * 15, 21, 3], [side * 21 + wave(beat) * 3, 12, 3]], (t) => 1.3 * (1.2 - t)), glowing(gold)),
    ]),
    part(place, ball(11), { ...glowing(hex("#fff2b0")), gloss: 0.8 }), ...round(5, (angle) => [part(join(place, turn(0, 0, angle + beat * 72), move(0, 10, 0)), blade([[0, 0, 15], [-3.4, 3.4, 4], [0, 0, 0]], 1), glowing(lantern))]),
  ];
};

/** The lodges of the moon, joined by lines. */
const lodges: Build = (place, beat) => {
  const stars = Array.from({ length: 9 }, (_, i): Vec => [Math.sin(i * 2.4) * (16 + i * 4), Math.cos(i * 2.4) * (16 + i * 4), 0]);
  return [
    circle(place, 60, hex("#8a9cff")), circle(place, 36, hex("#5a6cff"), 1),
    ...round(28, (angle, i) => [part(join(place, turn(0, 0, angle + beat * 12.85), move(0, 54, 0)), ball(i % 7 ? 1.7 : 3.6), glowing(i % 7 ? snow : gold))]),
    ...stars.slice(1).map((star, i) => part(place, tube([stars[i] ?? star, star], () => 0.8, 1, 2, 5), glowing(hex("#a8b6ff")))),
    ...stars.map((star, i) => part(join(place, move(...star), size(1 + wave(beat + i * 0.3) * 0.25)), ball(3.6), glowing(i % 3 ? snow : hex("#ffe9a0")))),
  ];
};

export const tattoos = {
  taiji: sign(taiji),
  thunder: sign(thunder),
  lotus: sign(lotus),
  vermilion: sign(vermilion),
  azureDragon: sign(azureDragon),
  lodges: sign(lodges),
} satisfies Readonly<Record<string, () => Figure>>;

const RANKS = [hex("#c9a06a"), hex("#8fd0ff"), jade, gold, hex("#b08aff"), hex("#ff6a3c")] as const;

/** A ring of signs that grows by one ring of petals with each rank. */
export const rankTattoo = (rank: number): (() => Figure) => {
  const color = RANKS[rank - 1] ?? gold;
  return sign((place, beat) => [
    circle(place, 58, color, 2), circle(place, 26, mix(color, snow, 0.4)),
    ...Array.from({ length: rank }, (_, row) => round(5 + row, (angle) => [part(join(place, turn(0, 0, angle + (row % 2 ? -1 : 1) * beat * (360 / (5 + row)) + row * 17), move(0, 14 + row * 6, row)), blade([[0, 0, 17], [-4, 4, 8], [0, 0, 0]], 1), glowing(mix(color, snow, row / 8)))])).flat(),
    part(place, ball(9, 9, 4), glowing(snow)),
  ]);
};
