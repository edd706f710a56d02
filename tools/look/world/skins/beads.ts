import { noise, wave } from "../paint.js";
import { bronze, cinnabar, gold, hex, jade, lantern, mix, type Rgb, snow } from "../palette.js";
import { gem, glowing, metal, on, type Pattern, part } from "../parts.js";
import type { Worn } from "../role.js";
import { ball, blade, horn, join, ring, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";

type Place = Parameters<Worn>[0];

/** Veins of light that drift inside the stone. */
const veins = (deep: Rgb, bright: Rgb, beat: number, grain = 9): Pattern => (x, y, z) => {
  const drift = Math.abs(noise((x + wave(beat) * 2) / grain, (y + z * 0.6) / grain, 7) - 0.5) * 2;
  return mix(bright, deep, Math.min(1, drift * 2.2 + 0.1));
};

const core = (place: Place, deep: Rgb, bright: Rgb, beat: number, radius = 24): Solid =>
  part(place, ball(radius), { ...gem(deep), glow: 0.42, pattern: veins(deep, bright, beat) });

const orbit = (place: Place, radius: number, count: number, beat: number, build: (at: Place, i: number) => Solid[]): Solid[] =>
  Array.from({ length: count }, (_, i) => build(on(place, wave(beat + i / count) * radius, wave(beat * 2 + i / count) * 5, wave(beat + i / count + 0.25) * radius), i)).flat();

/** Petals of a lotus below the bead. */
const lotus = (place: Place, outer: Rgb, inner: Rgb): Solid[] => [0, 1].flatMap((row) => Array.from({ length: 8 }, (_, i) =>
  part(on(place, 0, -27 - row * 3, 0, turn(0, i * 45 + row * 22), turn(56 + row * 22)), blade([[0, 0, 44], [-11, 11, 27], [-6, 6, 6]], 1.8),
    { ...gem(outer), glow: 0.2, pattern: (_x, y) => mix(inner, outer, Math.max(0, y - 12) / 30) })));

const jadeBead: Worn = (place, p) => [core(place, hex("#1f7a55"), hex("#b9f5cf"), p.beat), ...lotus(place, jade, hex("#e8fff0"))];

const moonBead: Worn = (place, p) => {
  const crescent = Array.from({ length: 11 }, (_, i): Vec => [Math.cos(i * 0.36 + 2.9) * 36, Math.sin(i * 0.36 + 2.9) * 36, 0]);
  return [
    core(place, hex("#8f9fd8"), snow, p.beat), part(place, tube(crescent, (t) => 6 * Math.sin(0.1 + t * 2.94), 0.7, 26, 9), { ...metal(hex("#dfe8ff")), glow: 0.35 }),
    ...orbit(place, 40, 5, p.beat, (at) => [part(at, ball(2.4), glowing(hex("#fff8d8")))]),
  ];
};

const iceBead: Worn = (place, p) => [
  core(place, hex("#2f7fc8"), hex("#e6fdff"), p.beat, 21),
  ...Array.from({ length: 14 }, (_, i) => {
    const long = 30 + (i % 3) * 9 + wave(p.beat + i * 0.3) * 2;
    return part(on(place, 0, 0, -6, turn(0, (i % 2) * 24 - 12), turn(0, 0, i * (360 / 14))), blade([[0, 0, long], [-3.8, 3.8, 24], [-3, 3, 14]], 2.6), { ...gem(hex("#a8e8ff")), glow: 0.3 });
  }),
];

const thunderBead: Worn = (place, p) => {
  const bolt = (i: number): Vec[] => Array.from({ length: 7 }, (_, k): Vec => {
    const a = i * 2.1 + k * 0.42 + p.beat * 6.28;
    const r = 30 + (k % 2) * 8;
    return [Math.sin(a) * r, Math.cos(a) * r, 6 - k];
  });
  return [
    core(place, hex("#5a2fb0"), hex("#f0d8ff"), p.beat), ...[0, 1, 2].map((i) => part(place, tube(bolt(i), (t) => 2.6 * Math.sin(0.2 + t * 2.7), 1, 26, 6), glowing(hex("#d9b8ff")))),
    part(join(place, turn(72, 20)), ring(33, 2), metal(hex("#8f6cff"))),
  ];
};

const dragonBead: Worn = (place, p) => {
  const body = Array.from({ length: 19 }, (_, i): Vec => {
    const a = i * 0.52 - 1.2;
    return [Math.sin(a) * (31 + i * 0.4), i * 2.5 - 24, Math.cos(a) * (31 + i * 0.4)];
  });
  const [x, y, z] = body.at(-1) ?? [0, 0, 0];
  const head = on(place, x, y + 2, z, turn(0, 210));
  return [
    core(place, hex("#c41e1e"), hex("#ffe08a"), p.beat),
    part(place, tube(body, (t) => 2 + 4.4 * Math.sin(0.2 + t * 2.2), 1, 60, 9), metal(gold, (_side, t) => (Math.floor(t * 70) % 2 ? hex("#d8862a") : undefined))),
    part(head, ball(7, 6, 10, 0.8), metal(gold)), part(on(head, 0, -1, 9), ball(5, 3.6, 5, 0.8), metal(gold)),
    ...[-1, 1].flatMap((side) => [
      part(head, horn([[side * 4, 4, -3], [side * 8, 9, -9], [side * 7, 17, -14]], 2.2), metal(bronze)), part(on(head, side * 4.4, 3, 5), ball(1.7), glowing(jade)),
      part(head, horn([[side * 3, -1, 12], [side * 9, 0, 17], [side * 13, 4 + wave(p.beat) * 3, 15]], 1), metal(gold)),
    ]),
    ...Array.from({ length: 8 }, (_, i) => part(place, horn([[Math.sin(i * 0.78) * 16, -16, Math.cos(i * 0.78) * 16], [Math.sin(i * 0.78) * 27, -24 + wave(p.beat + i * 0.2) * 2, Math.cos(i * 0.78) * 27], [Math.sin(i * 0.78) * 24, -8 + wave(p.beat + i * 0.3) * 5, Math.cos(i * 0.78) * 24]], 6), glowing(lantern, (_s, t) => mix(hex("#ffe88a"), cinnabar, t)))),
  ];
};

/** Light and dark chase each other; the elements go around them. */
const heavenBead: Worn = (place, p) => {
  const [light, dark] = [hex("#fffbe8"), hex("#2a2350")];
  const turned: Pattern = (x, y, z) => {
    const a = p.beat * Math.PI * 2;
    const [u, v] = [x * Math.cos(a) + y * Math.sin(a), y * Math.cos(a) - x * Math.sin(a)];
    if (Math.hypot(u, v - 12) < 4) return dark;
    if (Math.hypot(u, v + 12) < 4) return light;
    if (Math.hypot(u, v - 12) < 12) return light;
    if (Math.hypot(u, v + 12) < 12) return dark;
    return (u < 0) === (z > -99) ? light : dark;
  };
  const elements = [cinnabar, jade, gold, hex("#6ab8ff"), snow];
  return [
    part(place, ball(25), { ...gem(light), glow: 0.5, pattern: turned }),
    ...[28, -28].map((tilt, i) => part(join(place, turn(tilt + wave(p.beat) * 6, 20 * i, 14)), ring(38 + i * 5, 2), metal(i ? gold : hex("#b8a8ff")))),
    ...orbit(place, 47, 5, p.beat, (at, i) => [part(at, ball(5), { ...glowing(elements[i] ?? gold), gloss: 0.7 })]),
  ];
};

/** The looks of the heavenly bead. */
export const beads = { jadeBead, moonBead, iceBead, thunderBead, dragonBead, heavenBead } satisfies Readonly<Record<string, Worn>>;
