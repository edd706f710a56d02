import { wave } from "../paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, leather, mix, shade, snow, steel, teal } from "../palette.js";
import { cloth, gem, glowing, metal, on, pair, part } from "../parts.js";
import type { Worn } from "../role.js";
import { at, ball, blade, horn, ring, rod, still, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";

const hilt = (hand: Parameters<Worn>[0], guard: Solid["material"], grip: Parameters<typeof cloth>[0]): Solid[] => [
  { ...part(on(hand, 0, 5, 0), ball(10, 3, 4, 0.7), gold), material: guard },
  part(on(hand, 0, -4, 0), ball(2.2, 9, 2.2, 0.7), grip),
  part(on(hand, 0, -14, 0), ball(3.2), gem(jade)),
];

const tassel = (hand: Parameters<Worn>[0], p: Parameters<Worn>[1], color: Parameters<typeof cloth>[0]): Solid => {
  const [x, y, z] = at(hand, [0, -16, 0]);
  const path: Vec[] = [[x, y, z], [x + wave(p.beat) * 2, y - 9, z - 2], [x + wave(p.beat - 0.2) * 4, y - 20, z - 4 - p.flow * 8]];
  return part(still, tube(path, (t) => 1.4 + t * 2), color);
};

/** Rime grows out of the back of a narrow blade. */
const frostSword: Worn = (hand, p) => {
  const ice = hex("#9fe6f5");
  const thorns = [14, 25, 37, 50].map((y, i) =>
    part(on(hand, 3.4, y, 0, turn(0, 0, -34)), blade([[0, 0, 13 - i * 1.6], [-2.4, 2.4, 3], [-2, 2, 0]], 1.5), { ...gem(ice), glow: 0.4 }));
  return [
    part(hand, blade([[-0.4, 0.4, 80], [-4, 3.6, 68], [-4.4, 4.4, 12], [-4, 4, 6]], 1.9), metal(steel, (x, y) => (Math.abs(x) < 0.9 ? teal : mix(steel, ice, y / 70)))),
    ...thorns, ...hilt(hand, metal(steel), teal), tassel(hand, p, ice),
  ];
};

/** A broad blade with nine rings on its back. */
const warSaber: Worn = (hand, p) => [
  part(on(hand, 0, 4, 0), blade([[-14, -10, 72], [-14, 3, 62], [-12, 6, 44], [-8, 6, 22], [-4.4, 4.6, 6], [-3.4, 3.4, 2]], 2),
    metal(shade(steel, 0.8), (x, y) => (x < -8.6 + Math.abs(y - 40) * 0.09 ? snow : Math.abs(x + 1) < 1.2 && y > 12 && y < 56 ? cinnabar : undefined))),
  ...[20, 32, 44, 56].map((y, i) => part(on(hand, 7, y + 4 + wave(p.beat + i * 0.2) * 0.6, 0, turn(90)), ring(4, 1.2), metal(gold))),
  ...hilt(hand, metal(bronze), cinnabar), tassel(hand, p, cinnabar),
];

/** An open fan of silk and steel. */
const cloudFan: Worn = (hand, p) => {
  const open = 13 + wave(p.beat) * 1.2;
  const silk = hex("#dff3ee");
  const ribs = [-4, -3, -2, -1, 0, 1, 2, 3, 4].flatMap((i) => {
    const rib = on(hand, 0, 0, i * 0.25, turn(0, 0, i * open));
    return [
      part(rib, blade([[-3, 3, 58], [-7.6, 7.6, 52], [-3.4, 3.4, 22], [-1.2, 1.2, 6]], 0.8),
        cloth(silk, (x, y) => (y > 51 ? gold : Math.abs(y - 40 - Math.sin(x + i * 2) * 4) < 1.6 || Math.abs(y - 32 - Math.cos(x + i * 2) * 3) < 1.2 ? teal : undefined))),
      part(on(rib, 0, 0, 1), rod([0, -4, 0], [0, 52, 0], 1), metal(i % 2 ? gold : jade)),
    ];
  });
  return [...ribs, part(on(hand, 0, -7, 0), ball(3, 11, 3, 0.7), metal(gold)), part(on(hand, 0, 1, 3), ball(4.4, 4.4, 2.6), gem(cinnabar)), tassel(hand, p, jade)];
};

/** A dragon winds around the pole and spits out the blade. */
const dragonHalberd: Worn = (hand, p) => {
  const coil = Array.from({ length: 15 }, (_, i): Vec => [Math.sin(i * 0.95) * (4.6 + i * 0.16), i * 5 - 30, Math.cos(i * 0.95) * (4.6 + i * 0.16)]);
  const top = on(hand, 0, 44, 0);
  return [
    part(hand, rod([0, -42, 0], [0, 46, 0], 2.2), cloth(ink, (_side, t) => (t < 0.05 || t > 0.95 ? gold : undefined))),
    part(hand, tube(coil, (t) => 1 + t * 2.6, 1, 44, 8), metal(gold, (_side, t) => (Math.floor(t * 60) % 2 ? mix(gold, cinnabar, 0.4) : undefined))),
    part(on(top, 0, 0, 0), ball(6.4, 6, 7), metal(gold)), ...pair((side) => [
      part(on(top, side * 4, 4, -2), horn([[0, 0, 0], [side * 6, 4, -2], [side * 8, 12, -3]], 2), metal(bone)),
      part(on(top, side * 3.4, 2, 5.4), ball(1.6), glowing(cinnabar)),
      part(on(top, side * 5, 8, 0, turn(0, 0, side * -52)), blade([[side * -9 - 0.5, side * -9 + 0.5, 22], [-4, 4, 12], [-3, 3, 0]], 1.6), metal(steel)),
    ]),
    part(on(top, 0, 6, 0), blade([[-0.5, 0.5, 36], [-5.4, 5.4, 20], [-3, 3, 2]], 1.8), { ...metal(steel, (x) => (Math.abs(x) < 1 ? cinnabar : undefined)), glow: 0.2 }),
    tassel(on(hand, 0, -26, 0), p, cinnabar),
  ];
};

/** A sword that never cooled since it was forged. */
const emberSword: Worn = (hand, p) => {
  const [core, hot] = [hex("#fff3a8"), hex("#ff5a24")];
  const flames = [10, 22, 34, 46, 58].flatMap((y, i) => pair((side): Solid[] => {
    const lick = 9 + wave(p.beat + i * 0.27 + side * 0.2) * 4 - i;
    return [part(hand, horn([[side * 4, y, 0], [side * (6 + lick * 0.5), y + 7, 0], [side * (3 + lick * 0.7), y + 17, 0]], 3.2, 0.6), glowing(hot, (_s, t) => mix(hex("#ffb03a"), cinnabar, t)))];
  }));
  return [
    part(hand, blade([[-0.5, 0.5, 86], [-5, 5, 72], [-4, 4, 44], [-6, 6, 16], [-4.6, 4.6, 6]], 2), { ...glowing(hot, (x, y) => mix(core, hot, Math.min(1, Math.abs(x) / 4 + Math.sin(y * 0.3) * 0.12))), gloss: 0.6 }),
    ...flames, ...pair((side) => [part(on(hand, side * 3, 6, 0, turn(0, 0, side * -64)), blade([[0, 0, 20], [-3.2, 3.2, 10], [-3, 3, 0]], 2), metal(gold))]),
    part(on(hand, 0, 7, 0), ball(4.4, 4.4, 5), gem(cinnabar)), part(on(hand, 0, -5, 0), ball(2.2, 9, 2.2, 0.7), leather), part(on(hand, 0, -15, 0), ball(3.6), metal(gold)), tassel(hand, p, gold),
  ];
};

/** The wheel of the sun holds that of the moon. */
const sunMoonWheels: Worn = (hand, p) => {
  const centre = on(hand, 0, 40, 0);
  const rays = Array.from({ length: 12 }, (_, i) =>
    part(on(centre, 0, 0, 0, turn(0, 0, i * 30 + p.beat * 30)), blade([[0, 0, 41 - (i % 2) * 6], [-3.6, 3.6, 29], [-3.2, 3.2, 26]], 1.6), metal(i % 2 ? gold : hex("#ff8a2c"))));
  const moon = Array.from({ length: 9 }, (_, i): Vec => [Math.sin(i * 0.56 + 0.9 - p.beat * 0.5) * 17, Math.cos(i * 0.56 + 0.9 - p.beat * 0.5) * 17, 3]);
  return [
    part(on(centre, 0, 0, 0, turn(90)), ring(28, 2.4), metal(gold)), ...rays,
    part(centre, tube(moon, (t) => 5.6 * Math.sin(0.15 + t * 2.85), 0.7, 24, 9), { ...glowing(hex("#bcd4ff")), gloss: 0.8 }),
    part(on(centre, 0, 0, 2), ball(6), glowing(hex("#fff0b0"))),
    part(on(hand, 0, 2, 0), ball(3, 12, 3, 0.7), leather), part(on(hand, 0, -10, 0), ball(3.4), metal(gold)), tassel(hand, p, hex("#bcd4ff")),
  ];
};

/** The looks of the divine weapon. */
export const lineWeapons = { frostSword, warSaber, cloudFan, dragonHalberd, emberSword, sunMoonWheels } satisfies Readonly<Record<string, Worn>>;
