import { lerp, smooth, wave } from "../paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, lantern, mix, type Rgb, snow, steel, teal } from "../palette.js";
import { cloth, gem, glowing, type Loose, lines, metal, on, pair, part } from "../parts.js";
import type { Worn } from "../role.js";
import { at, ball, blade, join, type Place, size, still, surface, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";

const feather = blade([[-1, 1, 0], [-4.6, 3.4, 14], [-5, 4.6, 30], [-3.4, 4, 40], [0, 1, 47]], 1);
const LENGTHS = [1.2, 1.16, 1.04, 0.9, 0.74, 0.58];

/** Two fans of feathers; the colours run from the upper edge to the lower one, each feather to its tip. */
export const feathers = (upper: Rgb, lower: Rgb, tip: Rgb, span = 1, glow = 0.25) => (chest: Place, p: Loose): Solid[] => {
  const flap = wave(p.beat) * (4 + p.flow * 12);
  return pair((side) => LENGTHS.flatMap((length, i) => {
    const color = mix(upper, lower, i / 5);
    const place = on(chest, side * 4, 17 - i * 1.6, -12 - i * 0.6, turn(-20 - flap * 0.5, side * 24), turn(0, 0, -side * (36 + i * 19 + flap)), size(length * span, length * span, 1));
    return [part(place, feather, { color, glow, gloss: 0.3, pattern: (_x, y) => mix(color, tip, smooth(24, 46, y) * 0.85) })];
  }));
};

/** Falls from the shoulders and flies behind who runs. */
const cape: Worn = (chest, p) => {
  const sheet = surface(12, 9, (u, v) => {
    const side = (u - 0.5) * 2;
    const [x, y, z] = at(chest, [side * 13, 24, -9 + Math.abs(side) * 6]);
    const fall = v * 52;
    return [x + side * v * 15 + wave(p.beat - v) * v * 3, Math.max(4, y - fall * (1 - p.flow * 0.55)), z - v * (7 + p.flow * 40) - Math.cos(side * 9) * v * 2.4];
  }, { thin: true, mark: (u, v) => [u, v, 0] });
  const clouds = cloth(teal, (u, v) => {
    const [x, y] = [(u * 5) % 1 - 0.5, (v * 5) % 1 - 0.5];
    const r = Math.hypot(x, y);
    return v > 0.95 || Math.abs(u - 0.5) > 0.47 ? gold : v > 0.2 && Math.abs(r - 0.3) < 0.05 ? mix(teal, snow, 0.6) : r < 0.12 && v > 0.2 ? gold : undefined;
  });
  return [part(still, sheet, clouds), ...pair((side) => [part(on(chest, side * 10, 24, 3), ball(4.4, 4.4, 3), metal(gold))])];
};

const wingShape = (reach: number, high: number, low: number) =>
  surface(14, 8, (u, v) => {
    const a = lerp(low, high, u);
    const r = reach * v * (0.82 + 0.18 * Math.sin(u * Math.PI) + 0.05 * Math.cos(u * 19));
    return [Math.cos(a) * r, Math.sin(a) * r, Math.sin(v * 3) * 2];
  }, { thin: true, mark: (u, v) => [u, v, 0] });
const [upperWing, lowerWing] = [wingShape(60, 1.25, -0.05), wingShape(42, -0.1, -1.25)];

/** Wings of a butterfly, with an eye on each. */
const butterfly: Worn = (chest, p) => {
  const open = 14 + wave(p.beat) * 16;
  const [blue, violet] = [hex("#5ad0ff"), hex("#7a4be0")];
  const glass = glowing(blue, (u, v) => {
    const eye = Math.hypot((u - 0.55) * 1.3, v - 0.7);
    if (v > 0.95) return ink;
    if (eye < 0.07) return snow;
    if (eye < 0.13) return gold;
    if (eye < 0.17) return ink;
    return lines(u, 0.2, 0.012) ? mix(violet, snow, 0.4) : mix(mix(blue, snow, 0.4), violet, v * v);
  });
  return pair((side) => [upperWing, lowerWing].map((mesh) =>
    part(on(chest, side * 2, 14, -13, turn(0, side * open), size(side, 1, 1)), mesh, { ...glass, gloss: 0.4 })));
};

/** Nine tails of a fox. */
const tails: Worn = (chest, p) => {
  const root = on(chest, 0, -4, -11);
  return [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => {
    const sway = wave(p.beat + i * 0.11) * 5;
    const [aside, up] = [Math.sin(i * 0.36), Math.cos(i * 0.36)];
    const path: Vec[] = [[0, 0, 0], [aside * 22, -6 + up * 16, -14], [aside * 44 + sway, 2 + up * 42, -15 - p.flow * 14], [aside * 46 + sway * 1.6, 12 + up * 58, -8 - p.flow * 22]];
    return part(root, tube(path, (t) => 2 + 9 * Math.sin(0.25 + t * 2.7), 1, 14, 10),
      { color: snow, glow: 0.3, pattern: (_side, t) => (t > 0.72 ? mix(hex("#ff8a3c"), cinnabar, (t - 0.72) * 2) : mix(snow, hex("#ffd9b0"), t)) });
  });
};

/** Seven swords that follow their master. */
const swords: Worn = (chest, p) => [-3, -2, -1, 0, 1, 2, 3].flatMap((i) => {
  const hover = wave(p.beat + i * 0.13) * 2.4;
  const place = on(chest, 0, 8, -17, turn(-8), turn(0, 0, -i * 27), size(1));
  const blue = mix(hex("#7fe3ff"), snow, Math.abs(i) / 5);
  const up = join(place, [1, 0, 0, 0, 0, 1, 0, 24 + hover, 0, 0, 1, 0]);
  return [
    part(up, blade([[0, 0, 46], [-3.4, 3.4, 38], [-3, 3, 8], [-3, 3, 4]], 1.3), { ...glowing(blue), gloss: 0.8 }),
    part(on(up, 0, 4, 0), ball(6, 1.8, 2.2, 0.7), metal(gold)), part(on(up, 0, -3, 0), ball(1.5, 6, 1.5, 0.7), i === 0 ? cinnabar : teal),
  ];
});

const RANKS = [[bronze, hex("#6d4a2a"), bone], [steel, hex("#4a6d88"), snow], [jade, teal, bone], [gold, cinnabar, lantern], [hex("#b59bff"), hex("#5a3fc0"), snow], [hex("#ffe28a"), hex("#ff6a3c"), hex("#ffffff")]] as const;

/** Grows wider and brighter with the rank. */
export const rankWings = (rank: number): Worn => (chest, p) => {
  const [upper, lower, tip] = RANKS[rank - 1] ?? RANKS[0];
  return [...feathers(upper, lower, tip, 0.86 + rank * 0.07, 0.1 + rank * 0.07)(chest, p), part(on(chest, 0, 14, -13), ball(4 + rank * 0.5), gem(upper))];
};

export const backs = {
  golden: feathers(gold, jade, bone),
  cape,
  butterfly,
  phoenix: feathers(hex("#ffd24a"), hex("#e8321e"), hex("#fff0a0"), 1.22, 0.55),
  tails,
  swords,
} satisfies Readonly<Record<string, Worn>>;
