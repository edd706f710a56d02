import { bone, jade, leather, night, steel } from "../palette.js";
import { cloth, gem, glowing, lines, metal, on, type Pattern, pair, part } from "../parts.js";
import { ball, blade, horn, type Place, rod, size, surface, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";
import { ancient, angleOf, boxy, cinnabar, disc, gold, hex, hoop, ink, mix, oldBronze, shade, shown, snow, type Treasure, tassel, thunder, turned } from "./kit.js";

const bamboo = hex("#d9b36a");
const darkWood = hex("#4a2016");

/** A column of signs written with a brush. */
const written = (x: number, y: number, wide: number, step = 11): boolean => {
  const [row, at] = [Math.floor(y / step), (((y % step) + step) % step) / step];
  const mix3 = Math.sin(row * 12.9 + Math.round(x / wide) * 7) * 43758;
  const kind = mix3 - Math.floor(mix3);
  return Math.abs(x) < wide * (0.5 + kind * 0.4) && (Math.abs(at - 0.25) < 0.07 || Math.abs(at - 0.55) < 0.07 || (Math.abs(x - wide * (kind - 0.5)) < wide * 0.2 && at > 0.15 && at < 0.82));
};

const slips: Treasure = (place) => {
  const ink2 = hex("#2b1a10");
  const SLATS = 17;
  return [
    ...Array.from({ length: SLATS }, (_, i): Solid => {
      const t = i / (SLATS - 1);
      const x = -84 + t * 140;
      const z = Math.sin(t * 5) * 10;
      return part(on(place, x, 92, z, turn(0, Math.cos(t * 5) * -14)), boxy(4.1, 84, 2, 0.2), cloth(i % 3 ? bamboo : shade(bamboo, 0.92), (sx, sy, sz) => (sz > 0 && Math.abs(sy) < 66 && written(sx, sy + i * 31, 2.6) ? ink2 : undefined)));
    }),
    // The rest is still rolled up.
    part(on(place, 76, 92, -4), turned([[4, 84], [23, 84], [24, 82], [24, -82], [23, -84], [4, -84]], 16, 18, 0.16), cloth(shade(bamboo, 0.9))),
    part(on(place, 76, 176.5, -4), turned([[0, 0], [21, 0]], 6), cloth(bamboo, (x, _y, z) => (lines(Math.hypot(x, z) + angleOf(x, z) * 1.1, 7, 1) ? leather : undefined))),
    ...[46, 138].flatMap((y) => [
      part(on(place, 0, y, 3), tube(Array.from({ length: 9 }, (_, i): Vec => [-88 + i * 18, 0, Math.sin((i / 8) * 5) * 10]), () => 2.4, 1, 30, 6), cinnabar),
      part(on(place, 76, y, -4), turned([[25, 3], [27, 0], [25, -3]], 5), cinnabar),
    ]),
    ...tassel(on(place, 104, 134, 6), 46),
  ];
};

const scroll: Treasure = (place) => {
  const hills = (x: number, seed: number): number => Math.sin(x * 0.045 + seed) * 14 + Math.sin(x * 0.11 + seed * 3) * 7 + Math.abs(Math.sin(x * 0.028 + seed * 2)) * 22;
  const paint: Pattern = (u, v) => {
    const [x, y] = [(u - 0.5) * 128, (1 - v) * 176];
    if (u < 0.05 || u > 0.95 || v < 0.07 || v > 0.93) return lines(x + y, 14, 2) ? hex("#c99a3c") : hex("#7c2418");
    if (Math.hypot(x - 34, y - 140) < 11) return hex("#e0402c");
    if (x < -38 && x > -50 && y > 120 && written(x + 44, y, 4, 10)) return ink;
    for (const [base, seed, color] of [[22, 1, "#2f5f58"], [52, 4, "#4f8a7c"], [82, 7, "#8fb8a8"]] as const) {
      const top = base + hills(x, seed);
      if (y < top) return y > top - 2.4 ? shade(hex(color), 0.55) : mix(hex("#e9dcb8"), hex(color), Math.max(0.12, 1 - (top - y) / 40));
    }
    return hex("#efe3c2");
  };
  const sheet = surface(24, 30, (u, v) => [(u - 0.5) * 128, (1 - v) * 176, Math.sin(v * 7) * 3], { thin: true, mark: (u, v) => [u, v, 0] });
  const roller = (y: number): Solid[] => [
    part(on(place, 0, y, 0), rod([-76, 0, 0], [76, 0, 0], 8), metal(darkWood)),
    ...pair((side) => [part(on(place, side * 80, y, 0), ball(9, 10, 10), gem(jade)), part(on(place, side * 72, y, 0, turn(0, 90)), hoop(8, 2), metal(gold))]),
  ];
  return [
    part(on(place, 0, 22, 2), sheet, cloth(hex("#efe3c2"), paint)), ...roller(200), ...roller(20),
    part(place, rod([0, 0, -14], [0, 214, -14], 5), metal(darkWood)),
    part(place, tube([[-60, 206, 0], [0, 232, -8], [60, 206, 0]], () => 2, 1, 14, 6), cinnabar), ...tassel(on(place, 62, 196, 12), 44),
  ];
};

const bell = (place: Place, large: number): Solid[] => [
  part(place, turned([[0, 0], [20, 0], [24, -6], [29, -40], [33, -60], [27, -60]].map(([r = 0, y = 0]) => [r * large, y * large] as const), 24), ancient(oldBronze, hex("#4f9482"), 0.4, (x, y, z) => y < -34 * large && thunder((angleOf(x, z) * 5) / 2, y / (9 * large)))),
  part(on(place, 0, 6 * large, 0, turn(0, 30)), hoop(6 * large, 2 * large), metal(gold)),
  ...[-2, -1, 0, 1, 2].flatMap((i) => [0, 1].map((row) => {
    const a = i * 0.42;
    const r = (26 + row * 2) * large;
    return part(on(place, Math.sin(a) * r, (-14 - row * 12) * large, Math.cos(a) * r), ball(2.8 * large), metal(gold));
  })),
];

const bells: Treasure = (place) => [
  ...pair((side) => [
    part(place, rod([side * 88, 0, 0], [side * 88, 206, 0], 7), metal(darkWood)),
    part(on(place, side * 88, 4, 0), boxy(16, 6, 30, 0.3), metal(gold)),
    part(place, tube([[side * 88, 206, 0], [side * 112, 208, 0], [side * 124, 222, 0], [side * 114, 232, 0]], (t) => 9 - t * 5), metal(gold)),
    part(place, tube([[side * 88, 118, 0], [side * 106, 118, 0], [side * 112, 128, 0]], (t) => 7 - t * 4), metal(gold)),
  ]),
  ...[206, 118].map((y) => part(on(place, 0, y, 0), boxy(92, 8, 8, 0.2), { ...metal(hex("#8a2418"), (x, by) => (lines(x, 23, 8) && Math.abs(by) < 4 ? gold : undefined)) })),
  ...[-60, -20, 20, 60].flatMap((x, i) => bell(on(place, x, 190, 0), 0.54 + i * 0.04)),
  ...[-54, 0, 54].flatMap((x, i) => bell(on(place, x, 102, 0), 0.74 + i * 0.07)),
];

const zither: Treasure = (place) => {
  const lacquer = metal(hex("#3a120c"), (x, y, z) => (z > 0 && y < -74 ? mix(hex("#3a120c"), hex("#d8561e"), Math.min(1, (-74 - y) / 40)) : z > 0 && Math.abs(x) > 25 ? hex("#6a2414") : undefined));
  const board = on(place, 0, 124, 0, turn(-10, 0, -16));
  return [
    ...pair((side) => [part(place, tube([[side * 34, 0, 34], [side * 26, 34, 22], [side * 20, 48, 6]], () => 5), metal(gold))]),
    part(board, blade([[-24, 24, 118], [-31, 31, 108], [-32, 32, 58], [-25, 25, 46], [-27, 27, 34], [-24, 24, -50], [-19, 19, -62], [-21, 21, -72], [-19, 19, -116]], 11), lacquer),
    part(on(board, 0, 96, 11), boxy(28, 3, 3, 0.3), gem(bone)), part(on(board, 0, -106, 9), boxy(17, 3, 3, 0.3), gem(bone)),
    ...[-3, -2, -1, 0, 1, 2, 3].map((i) => part(board, rod([i * 6.6, 96, 15], [i * 4.6, -106, 13], 0.9), { ...glowing(hex("#fff2c8")), glow: 0.5 })),
    ...Array.from({ length: 9 }, (_, i) => part(on(board, 25 - (i > 3 ? 3 : 0), 80 - i * 18, 8.5), ball(2.6, 2.6, 1.4), { ...gem(snow), glow: 0.3 })),
    ...tassel(on(board, -24, 104, 8), 54), ...tassel(on(board, -16, 106, 10), 44),
  ];
};

const coin = (place: Place, r: number, look = metal(gold)): Solid[] => [
  part(place, disc(r, r * 0.12), { ...look, pattern: (x, y) => {
    const inner = Math.max(Math.abs(x), Math.abs(y));
    return inner < r * 0.24 ? ink : inner < r * 0.33 ? shade(look.color, 0.7) : Math.hypot(x, y) > r * 0.84 ? undefined : Math.abs(Math.abs(x) - r * 0.56) < r * 0.1 && Math.abs(y) < r * 0.22 ? shade(look.color, 0.55) : Math.abs(Math.abs(y) - r * 0.56) < r * 0.1 && Math.abs(x) < r * 0.2 ? shade(look.color, 0.55) : undefined;
  } }),
];

const knifeCoin: Treasure = (place) => {
  const knife = (at: Place, look: ReturnType<typeof ancient>): Solid[] => [
    part(at, blade([[12, 30, 104], [-6, 28, 90], [-14, 22, 60], [-16, 18, 20], [-15, 17, -8], [-7, 12, -14], [-6, 7, -70], [-7, 7, -74]], 6), look),
    part(on(at, 0, -86, 0), hoop(15, 5), look),
  ];
  const signs = (x: number, y: number): boolean => (y > 4 && y < 76 && written(x - 2, y, 7, 22)) || (y < -18 && Math.abs(x) < 1.4);
  return [
    ...[-26, 26].flatMap((tilt) => knife(on(place, 0, 52, -14, turn(0, 0, tilt), turn(0)), ancient(hex("#8f7a48"), hex("#4f9482"), 0.6)).map((solid) => ({ ...solid, place: on(solid.place, 0, 62, 0) }))),
    ...knife(on(place, 0, 118, 4), ancient(gold, oldBronze, 0.35, signs)),
    ...[-58, -34, 40, 62].flatMap((x, i) => coin(on(place, x, 6 + (i % 2) * 5, 40 - Math.abs(x) * 0.2, turn(-74, i * 30)), 20, metal(i % 2 ? gold : oldBronze))),
  ];
};

const moneyTree: Treasure = (place, beat) => {
  const green = ancient(hex("#6fae8c"), oldBronze, 0.4);
  const tiers = [[54, 84, 5, 0], [108, 68, 5, 36], [156, 48, 4, 10], [196, 28, 3, 50]] as const;
  return [
    part(place, turned([[3, 226], [5, 120], [7, 40], [26, 14], [46, 0], [0, 0]], 24, 7, 0.12), green),
    ...tiers.flatMap(([high, wide, count, from]) => Array.from({ length: count }, (_, i) => {
      const a = (from + (i * 360) / count) * (Math.PI / 180);
      const [x, z] = [Math.sin(a), Math.cos(a)];
      const sway = Math.sin(beat * 6.3 + i * 2 + high) * 5;
      return [
        part(place, tube([[0, high, 0], [x * wide * 0.5, high + 16, z * wide * 0.5], [x * wide, high + 4, z * wide], [x * wide * 1.08, high - 8, z * wide * 1.08]], (t) => 3.8 - t * 1.6, 1, 14, 8), green),
        ...[0.58, 1.08].flatMap((out, k) => coin(on(place, x * wide * out, high - 8 - (k ? 12 : 2), z * wide * out + 3, turn(0, a * 30 - 10, sway)), k ? 14 : 11)),
      ];
    }).flat()),
    // A phoenix rests on its top.
    part(on(place, 0, 232, 0), ball(8, 8, 13), metal(gold)), part(on(place, 0, 244, 11), ball(5), metal(gold)), part(on(place, 0, 243, 17), horn([[0, 0, 0], [0, -1, 7]], 2), cinnabar),
    ...[-1, 0, 1].map((i) => part(on(place, i * 3, 236, -10, turn(-50, i * 24)), blade([[-3, 3, 34], [-4.5, 4.5, 24], [-1.6, 1.6, 0]], 1), metal(hex("#ff7a3c")))),
  ];
};

const tigerTally: Treasure = (place) => {
  const stripes: Pattern = (side, t) => (lines(t * 9 + Math.abs(side) * 0.35, 1, 0.16) ? gold : undefined);
  const dark = metal(hex("#3c4a4c"), stripes);
  const plain = metal(hex("#3c4a4c"));
  const head = on(place, 0, 108, 70);
  return [
    part(place, tube([[0, 58, -78], [0, 72, -46], [0, 66, 0], [0, 76, 40], [0, 94, 62]], (t) => 30 + Math.sin(t * 7) * 4, 1, 26, 20), dark),
    part(head, ball(32, 29, 28, 0.85), metal(hex("#3c4a4c"), (x, y) => (Math.abs(x) < 13 && (Math.abs(y - 15) < 2 || Math.abs(y - 21) < 2 || (Math.abs(x) < 2 && y > 10)) ? gold : undefined))),
    part(on(head, 0, -9, 22), ball(17, 12, 13, 0.8), plain), part(on(head, 0, -4, 35), ball(6, 4, 4), metal(gold)), part(on(head, 0, -15, 31), ball(12, 2, 5), cinnabar),
    ...pair((side) => [
      part(on(head, side * 24, 26, -4), ball(9, 10, 5), metal(gold)), part(on(head, side * 13, 5, 25), ball(6, 5, 4), { ...glowing(hex("#ffd23c")), glow: 0.6 }), part(on(head, side * 13, 5, 29), ball(2, 3.4, 1.6), ink),
      part(on(head, side * 7, -18, 33), horn([[0, 0, 0], [0, -8, 1]], 3), snow),
      part(place, tube([[side * 22, 60, 40], [side * 32, 30, 42], [side * 30, 12, 66]], (t) => 15 - t * 4, 1, 12, 12), dark), part(on(place, side * 30, 9, 76), ball(12, 9, 15, 0.8), metal(gold)),
      part(place, tube([[side * 20, 56, -48], [side * 40, 44, -34], [side * 36, 12, -30]], (t) => 20 - t * 8, 1, 12, 12), dark), part(on(place, side * 36, 9, -18), ball(12, 9, 16, 0.8), metal(gold)),
    ]),
    part(place, tube([[0, 70, -92], [10, 100, -112], [4, 136, -96], [-6, 142, -72], [2, 128, -66]], (t) => 9 - t * 3, 1, 24, 12), dark),
    part(on(place, 0, 98, -8), boxy(2, 5, 60, 0.4), metal(gold)),
  ];
};

const seal: Treasure = (place) => {
  const white = { ...gem(hex("#d6f2dc")), gloss: 0.9 };
  const coil = Array.from({ length: 19 }, (_, i): Vec => {
    const a = i * 0.62;
    const r = 46 - i * 1.3;
    return [Math.sin(a) * r, 112 + i * 3.2, Math.cos(a) * r];
  });
  const head = on(place, 6, 186, 30, turn(8));
  return [
    part(on(place, 0, 50, 0), boxy(76, 44, 76, 0.1), { ...white, pattern: (x, y) => (x > 40 && y < -8 && x - y > 78 ? gold : y < -36 ? hex("#d23a26") : Math.abs(y - 30) < 2 ? hex("#7fc29a") : undefined) }),
    part(on(place, 0, 98, 0), turned([[50, 6], [58, 0], [60, -6]], 8, 12), white),
    part(place, tube(coil, (t) => 17 - t * 5, 1, 60, 16), { ...gem(hex("#8fdcae")), pattern: (side, t) => (lines(t * 42, 1, 0.12) ? hex("#4fa27a") : side > 0.8 ? hex("#d6f2dc") : undefined) }),
    part(head, ball(17, 15, 21, 0.8), gem(hex("#8fdcae"))), part(on(head, 0, -4, 20), ball(13, 9, 12, 0.75), gem(hex("#b8efce"))),
    ...pair((side) => [
      part(on(head, side * 11, 7, 14), ball(5), { ...glowing(cinnabar), glow: 0.5 }),
      part(on(head, side * 8, 13, 0), tube([[0, 0, 0], [side * 8, 16, -8], [side * 6, 30, -20]], (t) => 4.6 * (1.06 - t)), metal(gold)),
      part(on(head, side * 9, -4, 26), tube([[0, 0, 0], [side * 16, 4, 8], [side * 26, -6, 4]], (t) => 2 * (1.1 - t)), metal(gold)),
    ]),
    ...[0, 1, 2, 3].map((i) => part(on(head, 0, 12 - i * 2, -10 - i * 7, turn(-50)), horn([[0, 0, 0], [0, 18, 0]], 6), hex("#ff7a3c"))),
  ];
};

const crane: Treasure = (place, beat) => {
  const body = ancient(hex("#a8bfae"), hex("#4f8a78"), 0.35);
  return [
    ...[[-40, 8, 20, 22], [0, 10, 34, 28], [42, 8, 18, 22], [-18, 8, -26, 26], [28, 8, -22, 24]].map(([x = 0, y = 0, z = 0, r = 0]) => part(on(place, x, y, z), ball(r, r * 0.55, r * 0.8), gem(hex("#e9f2f0")))),
    ...pair((side) => [part(place, tube([[side * 9, 16, 6], [side * 9, 54, 0], [side * 8, 86, -6]], () => 3.2), metal(gold))]),
    part(place, tube([[0, 88, -46], [0, 98, -10], [0, 112, 24]], (t) => 12 + Math.sin(t * 3) * 16, 1, 16, 16), body),
    part(place, tube([[0, 112, 24], [0, 142, 44], [0, 172, 28], [0, 200, 34], [0, 212, 46]], (t) => 9 - t * 3.4, 1, 26, 12), body),
    part(on(place, 0, 215, 52), ball(9, 9, 11), body), part(on(place, 0, 223, 50), ball(6, 4, 7), cinnabar), part(on(place, 0, 213, 60), horn([[0, 0, 0], [0, -2, 30]], 4), metal(gold)),
    ...pair((side) => [
      part(on(place, side * 7, 217, 57), ball(1.8), ink),
      ...[0, 1, 2, 3, 4, 5].map((i) => part(on(place, side * 16, 108, 6 - i * 7, turn(-6, side * (8 + i * 9), -side * (52 + i * 9 + Math.sin(beat * 6.3) * 3))), blade([[-3, 3, 104 - i * 8], [-8, 8, 84 - i * 7], [-8, 8, 34], [-3, 3, 0]], 2.4), metal(hex("#a8bfae"), (_x, y) => (y > 74 - i * 7 ? hex("#2c3a3c") : lines(y, 14, 0.8) ? gold : undefined)))),
    ]),
    ...[-1, 0, 1].map((i) => part(on(place, i * 7, 92, -48, turn(-70, i * 16)), blade([[-4, 4, 46], [-8, 8, 30], [-5, 5, 0]], 2), ink)),
    part(on(place, 0, 204, 92), ball(9, 5, 9), { ...glowing(hex("#ff6a4a")), glow: 0.3 }),
  ];
};

const toad: Treasure = (place, beat) => {
  const skin = { ...metal(gold, (x, y, z) => (Math.hypot(((x + 300) % 20) - 10, ((z + 300) % 20) - 10) < 3.6 && y > -10 ? hex("#ffe9a0") : undefined)), gloss: 0.8 };
  return [
    ...Array.from({ length: 16 }, (_, i) => coin(on(place, Math.sin(i * 2.4) * (26 + i * 3.4), 4 + (i % 3) * 4, Math.cos(i * 2.4) * (26 + i * 3.4), turn(-84, i * 40, (i % 5) * 4)), 17, metal(i % 3 ? gold : hex("#d89a3c")))).flat(),
    part(on(place, 0, 74, -8, turn(-18)), ball(62, 48, 60, 0.92), skin),
    part(on(place, 0, 96, 34), ball(54, 36, 38, 0.85), skin), part(on(place, 0, 80, 46), ball(48, 15, 30, 0.8), metal(hex("#ffe9a0"))),
    part(on(place, 0, 88, 40), ball(50, 3.4, 36, 0.8), hex("#7c3a10")),
    ...pair((side) => [
      part(on(place, side * 30, 130, 34), ball(17), skin), part(on(place, side * 34, 133, 45), ball(11.5), { ...glowing(hex("#ff3a26")), glow: 0.55 }), part(on(place, side * 35, 134, 54), ball(3, 7, 3), ink),
      part(on(place, side * 7, 106, 71), ball(2.2), ink),
      part(place, tube([[side * 46, 70, 22], [side * 70, 44, 34], [side * 58, 16, 54]], (t) => 17 - t * 6, 1, 14, 12), skin),
      ...[-1, 0, 1].map((i) => part(on(place, side * 58 + i * 10, 12, 66 - Math.abs(i) * 5), ball(6, 4, 10), metal(hex("#d89a3c")))),
    ]),
    part(place, tube([[0, 46, -56], [0, 24, -80], [0, 12, -64]], (t) => 18 - t * 7), skin),
    ...coin(on(place, 0, 84 + Math.sin(beat * 6.3), 84, turn(-24)), 25, metal(hex("#ffdf7a"))),
  ];
};

const compass: Treasure = (place) => {
  const plate: Pattern = (x, y, z) => {
    if (y < 3) return undefined;
    const [r, a] = [Math.hypot(x, z), angleOf(x, z)];
    if (r < 47) return r > 44 ? gold : hex("#caa24e");
    if (r < 92) return Math.abs(r - 68) < 1.2 || Math.abs(r - 90) < 1.4 ? gold : lines(a * 12, Math.PI, 0.14) ? gold : written((((a * 12) / Math.PI) % 1) * 8, r, 3, 20) ? hex("#e8cf8a") : undefined;
    return Math.max(Math.abs(x), Math.abs(z)) > 92 ? gold : lines(x + z, 30, 2) ? hex("#7a6a34") : undefined;
  };
  const spoon = { ...gem(hex("#2b2f3a")), gloss: 1 };
  const tip = on(place, 0, 52, 0, turn(0, 46), size(1.2));
  return [
    part(on(place, 0, 14, 0), boxy(98, 12, 98, 0.08), ancient(hex("#5f6a3a"), hex("#4f9482"), 0.3)), part(on(place, 0, 26, 0), boxy(97, 4, 97, 0.08), metal(hex("#56602f"), plate)),
    ...pair((side) => pair((end) => [part(on(place, side * 84, 34, end * 84), ball(6, 4, 6), gem(cinnabar))])),
    part(tip, turned([[34, 8], [38, 4], [30, -12], [10, -19], [0, -20]], 18), spoon), part(on(tip, 0, 7, 0), turned([[0, -14], [14, -11], [28, 0], [35, 3]].reverse() as [number, number][], 12, 0, 0, true), gem(hex("#4a5060"))),
    part(tip, tube([[0, 2, 32], [0, 10, 58], [0, 26, 92]], (t) => 8 - t * 2.5, 0.7, 14, 12), spoon), part(on(tip, 0, 28, 97), ball(8), { ...glowing(cinnabar), glow: 0.5 }),
  ];
};

const seismoscope: Treasure = (place, beat) => {
  const skin = ancient(oldBronze, hex("#4f9482"), 0.45, (x, y, z) => (y > 96 && y < 118 && thunder(angleOf(x, z) * 5, y / 11)) || (y > 30 && y < 44 && thunder(angleOf(x, z) * 5, y / 7)));
  return [
    part(place, turned([[0, 208], [10, 204], [16, 190], [40, 178], [30, 168], [32, 160], [58, 130], [66, 96], [56, 58], [36, 36], [44, 20], [0, 18]], 60), skin),
    part(on(place, 0, 212, 0), ball(9), metal(gold)), part(on(place, 0, 168, 0), turned([[32, 4], [36, 0], [32, -4]], 5), metal(gold)), part(on(place, 0, 86, 0), turned([[66, 3], [69, 0], [66, -3]], 5), metal(gold)),
    ...[0, 1, 2, 3, 4, 5, 6, 7].flatMap((i) => {
      const d = on(place, 0, 0, 0, turn(0, i * 45 + 10));
      const falls = i === 0 ? Math.min(1, beat * 1.6) * 46 : 0;
      return [
        part(d, tube([[0, 152, 46], [0, 138, 66], [0, 112, 72], [0, 100, 84]], (t) => 7.5 - t * 1.4, 1, 16, 10), metal(gold)),
        part(on(d, 0, 99, 88), ball(8, 7, 10), metal(gold)), ...pair((side) => [part(on(d, side * 5, 106, 85), horn([[0, 0, 0], [side * 3, 10, -8]], 2.6), metal(gold))]),
        part(on(d, 0, 90 - falls, 97), ball(5), { ...glowing(hex("#ff4a2e")), glow: 0.4 }),
        // A toad waits below each of them.
        part(on(d, 0, 12, 90), ball(11, 9, 11), hex("#5f9c86")), part(on(d, 0, 20, 92), ball(7, 3, 7), ink), ...pair((side) => [part(on(d, side * 7, 19, 96), ball(2.6), gold)]),
      ];
    }),
  ];
};

export const finds = {
  slips: shown(slips, { yaw: -10, r: 92 }),
  scroll: shown(scroll, { yaw: 10, r: 72, shine: bone }),
  bells: shown(bells, { yaw: 14, r: 104 }),
  zither: shown(zither, { r: 70, shine: cinnabar }),
  knifeCoin: shown(knifeCoin, { yaw: 8, r: 82 }),
  moneyTree: shown(moneyTree, { r: 78 }),
  tigerTally: shown(tigerTally, { yaw: 50, r: 98, grown: 1.06 }),
  seal: shown(seal, { yaw: 28, r: 100, shine: jade }),
  crane: shown(crane, { yaw: 38, r: 80, shine: steel }),
  toad: shown(toad, { yaw: 18, r: 98 }),
  compass: shown(compass, { yaw: 20, r: 110, shine: night, grown: 1.05 }),
  seismoscope: shown(seismoscope, { r: 112, shine: cinnabar }),
};
