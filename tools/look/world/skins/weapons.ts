import { wave } from "../paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, lantern, leather, mix, shade, snow, steel, teal, umber } from "../palette.js";
import { cloth, gem, glowing, metal, on, pair, part } from "../parts.js";
import type { Worn } from "../role.js";
import { at, ball, blade, ring, rod, still, tube, turn, type Vec } from "../shapes.js";

/** A broad blade that breaks waves. */
const saber: Worn = (hand, p) => {
  const edge = mix(teal, snow, 0.55);
  const knot = at(hand, [0, -9, 0]);
  return [
    part(on(hand, 0, 4, 0), blade([[-11, -9, 70], [-10, 2, 60], [-10.5, 4.4, 44], [-8, 5, 26], [-4.4, 4.4, 8], [-3.4, 3.4, 2]], 1.8),
      metal(steel, (x, y) => (x < -6.4 + y * -0.03 ? edge : Math.abs(x - 1) < 0.8 && y > 14 && y < 52 ? teal : undefined))),
    part(on(hand, 0, 5, 0), ball(8, 2.4, 6, 0.7), metal(bronze)), part(on(hand, 0, -2, 0), ball(2.3, 8, 2.3, 0.7), cinnabar),
    part(on(hand, 0, -11, 0, turn(0, 0, 90)), ring(3.6, 1.4), metal(bronze)),
    part(still, tube([knot, [knot[0] + wave(p.beat) * 2, knot[1] - 8, knot[2] - 2], [knot[0] + wave(p.beat - 0.2) * 4, knot[1] - 18, knot[2] - 4 - p.flow * 8]], (t) => 1.6 + t * 1.6), cinnabar),
  ];
};

/** A crescent blade on a long pole, breathed out by a jade dragon. */
const glaive: Worn = (hand) => {
  const moon = on(hand, 0, 34, 0);
  return [
    part(hand, rod([0, -40, 0], [0, 36, 0], 2.1), cloth(ink, (_side, t) => (t < 0.05 || Math.abs(t - 0.9) < 0.04 ? gold : undefined))),
    part(moon, blade([[-13, -11, 46], [-15, -1, 38], [-14, 5, 24], [-9, 4.4, 8], [-3, 3, 0]], 1.8), metal(steel, (x, y) => (x < -7.6 + Math.abs(y - 24) * 0.16 ? mix(jade, snow, 0.5) : undefined))),
    part(on(moon, 3.4, 17, 0, turn(0, 0, -58)), blade([[0, 1, 13], [-2, 2, 3], [-2, 2, 0]], 1.4), metal(gold)),
    part(on(moon, 0, 1, 0), ball(5.6, 5, 5.6, 0.9), gem(jade)), part(on(moon, -4, 5, 0), ball(5, 3, 3.4), gem(shade(jade, 1.25))),
    ...pair((side) => [part(on(moon, 2, 4, side * 3, turn(side * 24, 0, -50)), blade([[0, 0, 9], [-1.4, 1.4, 0]], 1), metal(gold))]),
    part(on(moon, 0, -6, 0), ball(4, 4.6, 4), cinnabar), part(on(hand, 0, -40, 0), ball(3, 4, 3), metal(gold)),
  ];
};

/** A spear of fire between two crescents. */
const flameHalberd: Worn = (hand, p) => {
  const top = on(hand, 0, 40, 0);
  const flames = [-1, 0, 1].map((i): Vec[] => [[i * 3, 0, 0], [i * 8 + wave(p.beat + i * 0.3) * 2, 14, 0], [i * 4, 27 - Math.abs(i) * 8 + wave(p.beat + i * 0.2) * 3, 0]]);
  return [
    part(hand, rod([0, -40, 0], [0, 42, 0], 2.1), cloth(shade(cinnabar, 0.6), (_side, t) => (Math.floor(t * 18) % 6 === 0 ? gold : undefined))),
    ...flames.map((path) => part(top, tube(path, (t) => 5.4 * (1 - t) ** 0.7, 0.5, 9, 10), glowing(lantern, (_side, t) => mix(hex("#fff2b0"), cinnabar, t)))),
    ...pair((side) => [part(on(top, side * 4, -1, 0, turn(0, 0, side * -66)), blade([[side * -8, side * -7, 20], [-3 - side * 3, 3 - side * 3, 13], [-3.4, 3.4, 4], [-2, 2, 0]], 1.5), metal(gold))]),
    part(top, ball(4.6, 4.6, 4.6), gem(cinnabar)), part(on(hand, 0, -40, 0), ball(2.8, 5, 2.8, 0.7), metal(gold)),
  ];
};

/** A sword cut out of the night sky. Its stars circle it. */
const starSword: Worn = (hand, p) => {
  const [deep, bright] = [hex("#3a3f9e"), hex("#b9c7ff")];
  const sky = (x: number, y: number) => ((Math.abs(Math.sin(y * 3.1 + x * 7)) > 0.94 ? hex("#ffffff") : mix(bright, deep, Math.min(1, Math.abs(x) / 3.4 + y / 160))));
  const stars = [0, 1, 2, 3].map((i) => {
    const turns = p.beat + i / 4;
    return part(on(hand, wave(turns) * 12, 20 + i * 13, wave(turns + 0.25) * 12), ball(1.9), glowing(hex("#fff6c8")));
  });
  return [
    part(hand, blade([[-0.5, 0.5, 78], [-4, 4, 68], [-3, 3, 46], [-5, 5, 18], [-4, 4, 6]], 1.8), { ...glowing(deep, sky), gloss: 0.8 }),
    ...pair((side) => [part(on(hand, side * 3, 6, 0, turn(0, 0, side * -58)), blade([[0, 0, 17], [-2.6, 2.6, 9], [-2.6, 2.6, 0]], 1.8), metal(gold))]),
    part(on(hand, 0, 7, 0), ball(3.6, 3.6, 4), gem(hex("#8a6cff"))), part(on(hand, 0, -4, 0), ball(1.9, 8, 1.9, 0.7), hex("#2b2f66")),
    part(on(hand, 0, -13, 0), ball(3), metal(gold)), ...stars,
  ];
};

/** A lotus of cold jade that holds a light. */
const lotusStaff: Worn = (hand, p) => {
  const cup = on(hand, 0, 48, 0);
  const petals = [0, 1].flatMap((row) => [0, 1, 2, 3, 4, 5].map((i) =>
    part(on(cup, 0, row * 1.5, 0, turn(0, i * 60 + row * 30), turn(52 - row * 24)), blade([[0, 0, 19 - row * 2], [-5.4, 5.4, 10], [-3, 3, 2]], 1.2),
      { ...gem(mix(jade, snow, 0.55)), glow: 0.25, pattern: (_x, y) => mix(mix(jade, snow, 0.5), hex("#ff9fc0"), Math.max(0, (y - 8) / 11)) })));
  return [
    part(hand, rod([0, -38, 0], [0, 48, 0], 2), cloth(bone, (_side, t) => (Math.floor(t * 20) % 5 === 0 ? jade : undefined))),
    ...petals, part(on(cup, 0, 12 + wave(p.beat) * 1.5, 0), ball(5.4), glowing(hex("#fffbe0"))),
    part(on(hand, 0, 44, 0), ball(3.4, 2.4, 3.4), metal(gold)), part(on(hand, 0, -38, 0), ball(2.8, 4, 2.8), metal(gold)),
  ];
};

/** What a plain staff and a plain sword are made of, for the ranks of the magic weapon: each rank is richer. */
const RANKS = [[bronze, leather], [steel, teal], [jade, umber], [gold, cinnabar], [hex("#8a6cff"), gold], [hex("#ff7a3c"), gold]] as const;

export const rankSword = (rank: number): Worn => (hand, p) => {
  const [metalColor, dress] = RANKS[rank - 1] ?? RANKS[0];
  const teeth = [14, 26, 38, 50].slice(0, Math.max(0, rank - 1)).flatMap((y) => pair((side) =>
    [part(on(hand, side * 3.6, y, 0, turn(0, 0, side * -40)), blade([[0, 0, 8], [-1.8, 1.8, 0]], 1.2), metal(dress))]));
  return [
    part(hand, blade([[-0.5, 0.5, 70], [-4, 4, 60], [-4.6, 4.6, 12], [-4, 4, 6]], 1.8), { ...metal(metalColor), glow: rank * 0.08 }), ...teeth,
    part(on(hand, 0, 6, 0), ball(8 + rank, 2.8, 3.6, 0.7), metal(rank > 3 ? gold : bronze)), part(on(hand, 0, 7, 0), ball(3, 3, 4.4), gem(rank > 2 ? cinnabar : jade)),
    part(on(hand, 0, -4, 0), ball(2, 8, 2, 0.7), dress), part(on(hand, 0, -12, 0), ball(2.8), metal(gold)),
    ...(rank > 4 ? [0, 1, 2].map((i) => part(on(hand, wave(p.beat + i / 3) * 13, 34, wave(p.beat + i / 3 + 0.25) * 13), ball(2.2), glowing(metalColor))) : []),
  ];
};

const plainStaff: Worn = (hand) => {
  const crescent = [0, 1, 2, 3, 4, 5, 6, 7].map((i): Vec => [Math.sin(i * 0.75 + 0.5) * 10, -Math.cos(i * 0.75 + 0.5) * 10, 0]);
  return [
    part(hand, rod([0, -34, 0], [0, 48, 0], 2.2), cloth(umber, (_side, t) => (t > 0.88 || t < 0.06 ? gold : undefined))),
    part(on(hand, 0, 58, 0), tube(crescent, (t) => 2.4 * Math.sin(0.3 + t * 2.5), 1, 16, 8), metal(gold)),
    part(on(hand, 0, 58, 0), ball(5.2), { color: mix(jade, bone, 0.25), gloss: 0.9, glow: 0.5 }),
  ];
};

export const weapons = { plainStaff, saber, glaive, flameHalberd, starSword, lotusStaff } satisfies Readonly<Record<string, Worn>>;
