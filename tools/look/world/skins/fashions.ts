import { wave } from "../paint.js";
import { bone, cinnabar, gold, hex, ink, jade, leather, mix, shade, slate, snow, steel, umber } from "../palette.js";
import { cloth, gem, glowing, lines, metal, on, pair, part } from "../parts.js";
import { clothes, hanging, plates } from "../people.js";
import type { Dress } from "../role.js";
import { ball, blade, lathe, ring, size, still, tube, turn } from "../shapes.js";
import { bun, headWith, ribbons } from "./outfits.js";

const night = hex("#262438");

/** Green as the first leaves, with blossoms in the hair. */
const springWalk: Dress = (j, p, sex) => {
  const blossom = (x: number, y: number, z: number) => [0, 72, 144, 216, 288].map((a) =>
    part(on(j.head, x, y, z, turn(-20, x * 2), turn(0, 0, a)), blade([[-1, 1, 8], [-3, 3, 5], [-1.4, 1.4, 0]], 1.2), hex("#ffb3c8"))).concat(part(on(j.head, x, y + 0.6, z + 2), ball(1.8), gold));
  return [
    ...headWith(j, p, sex), ...bun(sex, j.head, jade), ...blossom(14, 18, 12), ...blossom(21, 11, 7), ...(sex === "female" ? blossom(-15, 18, 11) : []),
    ...clothes(j, { coat: hex("#8cc98a"), trim: bone, shirt: snow, trousers: hex("#dfe9c8"), boots: hex("#7a9a5a"), length: 30 }),
    part(on(j.hips, 0, 6, 0), ring(14.4, 2.6, 0.84), hex("#ff9fb8")), ...ribbons(j, p, hex("#ffc8d6"), 40),
  ];
};

/** Black from head to foot; only the eyes can be seen. */
const nightWalk: Dress = (j, p, sex) => [
  ...headWith(j, p, sex, ink, hex("#ff5a4a")),
  part(on(j.head, 0, -10, 1.4), ball(21.6, 8.6, 20.4, 0.85), night), part(on(j.head, 0, 10, 0, turn(-6)), ring(23.4, 3, 0.94), cinnabar),
  part(still, tube([[0, 0, 0], [6, -4, -9], [13 + wave(p.beat) * 3, -9, -20 - p.flow * 14]].map(([x = 0, y = 0, z = 0]) => {
    const [a, b, c] = [j.head[3] + x, j.head[7] + 9 + y, j.head[11] - 22 + z];
    return [a, b, c] as const;
  }), (t) => 2.6 + t * 1.6, 0.3), cinnabar),
  ...clothes(j, { coat: night, trim: slate, shirt: ink, trousers: ink, boots: ink, length: 14 }),
  part(on(j.chest, 0, 13, 0, turn(0, 0, 42)), ring(17, 1.8, 0.7), leather), ...[-1, 0, 1].map((i) => part(on(j.chest, i * 6, 13 - i * 6, 12), blade([[0, 0, 7], [-1.6, 1.6, 2], [-1, 1, 0]], 1), metal(steel))),
  part(on(j.hips, 0, 5, 0), ring(14.4, 2.8, 0.84), cinnabar),
];

/** Clouds on pale silk, and the cap of somebody who has passed every examination. */
const cloudRobe: Dress = (j, p, sex) => {
  const silk = hex("#a9c8ee");
  const clouds = cloth(silk, (x, y, z) => (z > 0 && lines(Math.hypot(x - 5, (y - 9) * 1.5), 6, 0.6) && x > -2 ? snow : Math.abs(x) < 1.4 && z > 0 ? hex("#3f5f9a") : undefined));
  return [
    ...headWith(j, p, sex), part(on(j.head, 0, 18, -3), lathe([[0, 13], [12, 12], [14.6, 3], [16, -5]], 0.96), cloth(hex("#2f4470"), (_x, y) => (y < -1 ? gold : undefined))),
    ...pair((side) => [part(on(j.head, side * 15, 20, -6, turn(0, 0, side * (-96 + wave(p.beat) * 3))), blade([[-2, 2, 26], [-4, 4, 18], [-1.4, 1.4, 0]], 1), hex("#2f4470"))]),
    ...clothes(j, { coat: silk, trim: hex("#3f5f9a"), shirt: snow, trousers: snow, boots: hex("#2f4470"), length: 44 }),
    part(on(j.chest, 0, 13, 0.4), ball(12.9, 14.4, 10.4, 0.82), clouds), part(on(j.hips, 0, 6, 0), ring(14.6, 3, 0.84), hex("#3f5f9a")), part(on(j.hips, -8, -6, 12), ball(3.2, 4.4, 1.4), gem(jade)),
  ];
};

/** Silver from the mountains: horns, bells and a collar like a moon. */
const silverMiao: Dress = (j, p, sex) => {
  const silver = hex("#e6eef6");
  const indigo = hex("#2a2f6e");
  const stitched = cloth(indigo, (u, v) => (v > 0.62 && v < 0.9 ? (lines(u * 60, 4, 1) ? cinnabar : mix(indigo, gold, 0.5)) : v >= 0.9 ? silver : undefined));
  const [coat, tail, ...rest] = clothes(j, { coat: indigo, trim: cinnabar, shirt: cinnabar, trousers: night, boots: umber, length: 30 });
  return [
    ...headWith(j, p, sex), part(on(j.head, 0, 10, 0, turn(-8)), ring(23.2, 5, 0.95), metal(silver)),
    ...pair((side) => [part(on(j.head, side * 7, 15, 14), tube([[0, 0, 0], [side * 16, 12, -2], [side * 21, 30, -4], [side * 12, 42, -5]], (t) => 3.4 - t * 2.4, 0.5, 16, 8), metal(silver))]),
    ...[-3, -2, -1, 0, 1, 2, 3].map((i) => part(on(j.head, i * 5.4, 4 + wave(p.beat + i * 0.15) * 0.6, 21 - Math.abs(i) * 1.7), ball(1.5, 2.6, 1.2), metal(silver))),
    part(on(j.head, 0, 17, 19), ball(4.4, 4.4, 2), gem(cinnabar)), ...(coat ? [coat] : []), ...(tail ? [{ ...tail, material: stitched }] : []), ...rest,
    ...[0, 1, 2].map((i) => part(on(j.chest, 0, 21 - i * 4.4, 1 + i * 1.4, turn(24)), ring(10 + i * 2.6, 1.5, 0.86), metal(silver))), part(on(j.chest, 0, 8, 13), blade([[0, 0, -9], [-7, 7, -2], [-4, 4, 3]], 1.6), metal(silver)),
  ];
};

/** Black iron with cold fire between the plates. */
const darkArmour: Dress = (j, p, sex) => {
  const [iron, fire] = [hex("#3b4256"), hex("#5fe0ff")];
  const armour = metal(iron, plates(iron, fire));
  return [
    ...headWith(j, p, sex, ink, fire), part(on(j.head, 0, 6, -1.5), lathe([[0, 22], [7, 21], [17, 16], [23, 7], [24.6, -1], [24, -3]], 0.97), metal(iron, (_x, y) => (y < 0 ? gold : undefined))),
    ...pair((side) => [part(on(j.head, side * 15, 17, 6, turn(-20, 0, side * -38)), blade([[side * 6, side * 7, 30], [-1.5, 4, 17], [-4, 4, 0]], 2), metal(gold))]),
    part(on(j.head, 0, 25, -4), tube([[0, 0, 0], [0, 14, -7], [wave(p.beat) * 3, 12, -24 - p.flow * 12]], (t) => 5 * (1.05 - t), 0.6, 12, 9), glowing(fire, (_s, t) => mix(snow, fire, t))),
    ...clothes(j, { coat: shade(iron, 0.7), trim: gold, shirt: iron, trousers: ink, boots: iron, length: 26 }),
    part(on(j.chest, 0, 13, 0, size(1.06, 0.8, 1.1)), ball(13.4, 15, 11.4, 0.8), armour), part(on(j.chest, 0, 14, 12.8), ball(4.6, 4.6, 2), glowing(fire)),
    ...pair((side) => [0, 1].map((i) => part(on(j.chest, side * (15 + i * 3), 23 - i * 4, 0, turn(0, 0, side * (-20 - i * 16))), ball(10 - i, 5, 10 - i, 0.8), metal(i ? iron : gold)))),
    ...pair((side) => [part(on(j.hips, side * 11, -6, 3, turn(8, 0, side * 8)), ball(8, 12, 6, 0.6), metal(iron, hanging(plates(iron, fire), 9, 20)))]),
  ];
};

/** White and gold, with the eyes of a peacock behind the shoulders. */
const peacockRobe: Dress = (j, p, sex) => {
  const eye = (_x: number, y: number) => (y > 34 ? (y > 42 ? gold : hex("#2a4fd0")) : y > 28 ? jade : mix(jade, gold, y / 40));
  return [
    ...headWith(j, p, sex), ...bun(sex, j.head, gold), ...[-2, -1, 0, 1, 2].map((i) => part(on(j.head, i * 5, 20, 10 - Math.abs(i) * 3, turn(-12, 0, -i * 22)), blade([[-1, 1, 20 - Math.abs(i) * 3], [-3.4, 3.4, 13], [-1.6, 1.6, 0]], 1), metal(gold))),
    part(on(j.head, 0, 18, 20), ball(3.2), gem(hex("#2a4fd0"))),
    ...[-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => part(on(j.chest, i * 2.4, 12, -15 - Math.abs(i) * 0.2, turn(-10 - wave(p.beat) * 2, 0, 0), turn(0, 0, -i * 19)), blade([[-1, 1, 52], [-5.4, 5.4, 42], [-2.4, 2.4, 20], [-1, 1, 0]], 1), glowing(jade, eye))),
    ...clothes(j, { coat: snow, trim: gold, shirt: hex("#1f7a78"), trousers: bone, boots: gold, length: 44 }),
    part(on(j.hips, 0, 6, 0), ring(14.8, 3.4, 0.84), metal(gold)), part(on(j.hips, 0, 6, 12.4), ball(3.8, 3.8, 1.6), gem(hex("#1f7a78"))),
    ...pair((side) => [part(on(j.chest, side * 15, 22, 0, turn(0, 0, side * -20)), ball(8, 4.4, 8.8, 0.9), metal(gold))]),
  ];
};

/** The looks of the fashion line. */
export const fashions = { springWalk, nightWalk, cloudRobe, silverMiao, darkArmour, peacockRobe } satisfies Readonly<Record<string, Dress>>;
