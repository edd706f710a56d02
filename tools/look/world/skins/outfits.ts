import { noise, wave } from "../paint.js";
import { bone, cinnabar, gold, hex, jade, leather, mix, type Rgb, shade, snow, steel, straw, teal, umber } from "../palette.js";
import { cloth, gem, glowing, lines, metal, on, pair, part, strands, trail } from "../parts.js";
import { clothes, hanging, headOf, plates, shortHair } from "../people.js";
import type { Joints, Pose } from "../rig.js";
import { cropped, type Dress, longHair, type Sex } from "../role.js";
import { at, ball, blade, lathe, ring, size, still, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";

const black = hex("#2b2430");

/** A face with hair below whatever is worn on it. */
export const headWith = (j: Joints, p: Pose, sex: Sex, hair: Rgb = black, gaze: Rgb = teal): Solid[] => [
  ...headOf(j, gaze, sex === "female" ? 0.8 : 0), ...(sex === "female" ? longHair(j.head, p, hair) : cropped(j.head, hair)),
];

export const bun = (head: Sex | null, place: Joints["head"], pin: Rgb, hair: Rgb = black): Solid[] => [
  part(on(place, 0, 24, -5), ball(head === "female" ? 8 : 7, 7, 7), strands(hair)), part(on(place, 0, 24, -5, turn(0, 0, 82)), ball(1.4, 16, 1.4, 0.8), gem(pin)),
];

/** Ribbons that float behind the shoulders. */
export const ribbons = (j: Joints, p: Pose, color: Rgb, length = 58): Solid[] => pair((side) => [
  part(still, tube(trail(at(j.chest, [side * 12, 22, -8]), length, { flow: 0.35 + p.flow * 0.6, beat: p.beat + side * 0.2 }, 9).map(([x, y, z], i): Vec => [x + side * i * 5, y + i * 3, z]), (t) => 1.6 + t * 4, 0.22, 12, 8), glowing(color)),
]);



const hermit: Dress = (j, p, sex) => [
  ...headWith(j, p, sex), ...bun(sex, j.head, jade), ...clothes(j, { coat: hex("#5f9f9a"), trim: bone, shirt: snow, trousers: bone, boots: umber, length: 40 }),
  part(on(j.hips, 0, 6, 0), ring(14.4, 3, 0.84), snow), part(on(j.hips, 9, -5, 11), ball(3, 4.6, 1.4), gem(jade)), part(on(j.hips, 9, -14, 11), ball(1.2, 6, 1.2), cinnabar),
];

/** Wide straw hat, dark coat, red scarf: somebody to hire for a dangerous road. */
const escort: Dress = (j, p, sex) => {
  const weave = cloth(straw, (x, y, z) => (lines(Math.atan2(x, z) * 7, 0.8, 0.07) || lines(y, 3.4, 0.3) ? leather : undefined));
  return [
    ...headOf(j, teal, sex === "female" ? 0.8 : 0), ...shortHair(j.head, black), part(on(j.head, 0, 8, -2, turn(-6)), lathe([[0, 23], [3, 22], [14, 13], [27, 4], [38, -3], [37, -4.4]], 1), weave), part(on(j.head, 0, 30, -3), ball(2.6), cinnabar),
    ...clothes(j, { coat: hex("#2d3d5e"), trim: hex("#8fa6c8"), shirt: bone, trousers: black, boots: leather, length: 22 }),
    part(on(j.chest, 0, 25, 0, turn(10)), lathe([[7, 5.5], [11.5, 5], [13.8, 1.5], [13.4, -2.5], [10, -5]], 0.92), cinnabar),
    part(still, tube(trail(at(j.chest, [-7, 25, -9]), 46, p, 6), (t) => 3.4 + t * 3, 0.3), cinnabar),
  ];
};

/** Red scales, golden shoulders, and the long feathers of a pheasant. */
const general: Dress = (j, p, sex) => {
  const armour = metal(cinnabar, plates(cinnabar, gold));
  const plumes = pair((side) => {
    const path: Vec[] = [[side * 9, 21, 4], [side * 19, 46, -2], [side * 36, 60 + wave(p.beat) * 2, -14 - p.flow * 8], [side * 50, 50 + wave(p.beat) * 4, -28 - p.flow * 20]];
    return [part(j.head, tube(path, (t) => 2.8 - t * 1.6, 1, 16, 7), cloth(umber, (_side, t) => (lines(t * 22, 2, 0.4) ? hex("#e8a860") : undefined)))];
  });
  return [
    ...headWith(j, p, sex), part(on(j.head, 0, 8, 1, turn(-10)), ring(22.6, 4.6, 0.94), metal(gold)), ...plumes,
    ...[-2, -1, 0, 1, 2].map((i) => part(on(j.head, i * 7, 13, 19 - Math.abs(i) * 3.4, turn(-6, i * 18)), blade([[0, 0, 15 - Math.abs(i) * 3], [-4, 4, 4], [-3, 3, 0]], 1.6), metal(gold))), part(on(j.head, 0, 14, 22), ball(3.6), gem(cinnabar)),
    ...clothes(j, { coat: shade(cinnabar, 0.75), trim: gold, shirt: cinnabar, trousers: black, boots: umber, length: 26 }),
    part(on(j.chest, 0, 13, 0, size(1.06, 0.8, 1.1)), ball(13.4, 15, 11.4, 0.8), armour), part(on(j.chest, 0, 14, 12.6), ball(5, 5, 2), gem(hex("#ff8a5a"))),
    ...pair((side) => [part(on(j.chest, side * 16, 21, 0, turn(0, 0, side * -24)), ball(10, 6.6, 10.4, 0.85), metal(gold)), part(on(j.chest, side * 19, 25, 0), ball(3), gem(cinnabar))]),
    ...pair((side) => [part(on(j.hips, side * 11, -6, 3, turn(8, 0, side * 8)), ball(8, 12, 6, 0.6), metal(cinnabar, hanging(plates(cinnabar, gold), 9, 20)))]),
  ];
};

const moon: Dress = (j, p, sex) => [
  ...headWith(j, p, sex, sex === "female" ? hex("#4a4a74") : black, hex("#5f7fd8")), ...bun(sex, j.head, snow, sex === "female" ? hex("#4a4a74") : black),
  part(on(j.head, 0, 24, 3, turn(-14)), blade([[-12, -10, 12], [-8, -3, 5], [-5, 5, 1], [-2, 2, 0]], 1), metal(steel)), part(on(j.head, 0, 22, 14), ball(2.8), glowing(hex("#bfe0ff"))),
  ...clothes(j, { coat: hex("#dfeaff"), trim: hex("#7fa0e8"), shirt: snow, trousers: snow, boots: hex("#8fa6d8"), length: 44 }),
  part(on(j.hips, 0, 6, 0), ring(14.4, 3, 0.84), hex("#5f7fd8")), ...ribbons(j, p, hex("#cfe2ff"), 64),
];

/** Black silk with a golden dragon, below a crown of beads. */
const emperor: Dress = (j, p, sex) => {
  const silk = hex("#2a2030");
  const dragon = (x: number, y: number, z: number) => (z > 0 && Math.abs(Math.hypot(x, y - 12) - 7 - noise(x, y, 2) * 1.6) < 1.4 ? gold : z > 0 && Math.abs(x) < 1.2 ? cinnabar : undefined);
  return [
    ...headWith(j, p, sex), part(on(j.head, 0, 18, -3), lathe([[0, 9], [13, 9], [14, 0], [15, -6]], 1), cloth(silk, (_x, y) => (y < 0 ? gold : undefined))),
    part(on(j.head, 0, 28.5, -2, turn(6)), ball(15, 1.6, 24, 0.4), cloth(silk, (_x, _y, z) => (Math.abs(z) > 21 ? gold : undefined))),
    ...[-2, -1, 0, 1, 2].flatMap((i) => [0, 1, 2, 3].map((k) => part(on(j.head, i * 6, 24.6 - k * 4, 21 + wave(p.beat) * k * 0.3), ball(1.5), gem([cinnabar, gold, jade, snow][k] ?? gold)))),
    ...clothes(j, { coat: silk, trim: gold, shirt: cinnabar, trousers: black, boots: gold, length: 42 }),
    part(on(j.chest, 0, 13, 0.6), ball(13, 14.6, 10.6, 0.82), cloth(silk, dragon)), part(on(j.hips, 0, 6, 0), ring(14.6, 3.4, 0.84), metal(gold)), part(on(j.hips, 0, 6, 12.4), ball(4, 4, 1.6, 0.6), gem(jade)),
    ...pair((side) => [part(on(j.chest, side * 15, 22, 0, turn(0, 0, side * -20)), ball(8.4, 4.6, 9, 0.9), metal(gold))]),
  ];
};

/** Feathers that glow from red to gold. */
const phoenix: Dress = (j, p, sex) => {
  const fire = (t: number): Rgb => mix(hex("#ffd24a"), hex("#e8321e"), t);
  return [
    ...headWith(j, p, sex, hex("#4a1f24"), hex("#c8402f")),
    ...[-2, -1, 0, 1, 2].map((i) => part(on(j.head, i * 6, 18, 8 - Math.abs(i) * 3, turn(-14, 0, -i * 20)), blade([[0, 0, 27 - Math.abs(i) * 5], [-4, 4, 17], [-2, 2, 0]], 1), glowing(gold, (_x, y) => fire(1 - y / 27)))), part(on(j.head, 0, 17, 20), ball(3.4), gem(cinnabar)),
    ...clothes(j, { coat: hex("#d8321f"), trim: gold, shirt: hex("#ffe6b0"), trousers: hex("#8a1f1a"), boots: gold, length: 40 }),
    ...Array.from({ length: 9 }, (_, i) => part(on(j.chest, 0, 22, 0, turn(0, i * 40), turn(112)), blade([[0, 0, 19], [-5, 5, 12], [-3, 3, 3]], 1), glowing(gold, (_x, y) => fire(y / 19)))),
    part(on(j.hips, 0, 6, 0), ring(14.6, 3.2, 0.84), metal(gold)), ...ribbons(j, p, hex("#ffb03a"), 56),
  ];
};

const RANKS: readonly (readonly [coat: Rgb, trim: Rgb])[] = [[hex("#8a7358"), bone], [hex("#5f7890"), snow], [hex("#2f7f66"), gold], [hex("#b88a2e"), cinnabar], [hex("#5a3fa0"), hex("#d8c0ff")], [hex("#a82a1c"), gold]];

/** The longer the robe and the richer its hem, the higher the rank. */
export const rankRobe = (rank: number): Dress => (j, p, sex) => {
  const [coat, trim] = RANKS[rank - 1] ?? [umber, bone];
  return [
    ...headWith(j, p, sex), ...bun(sex, j.head, trim), ...clothes(j, { coat, trim, shirt: snow, trousers: shade(coat, 0.6), boots: umber, length: 20 + rank * 4 }),
    ...(rank > 2 ? pair((side) => [part(on(j.chest, side * 15, 21, 0, turn(0, 0, side * -24)), ball(7 + rank * 0.6, 4.6, 8.4, 0.85), metal(gold))]) : []), ...(rank > 4 ? ribbons(j, p, trim) : []),
  ];
};

export const outfits = { hermit, escort, general, moon, emperor, phoenix } satisfies Readonly<Record<string, Dress>>;
