import { type Figure, figure } from "./motion.js";
import { noise, wave } from "./paint.js";
import { cinnabar, gold, hex, ink, jade, lantern, mix, type Rgb, shade, snow } from "./palette.js";
import { gem, glowing, metal, on, type Pattern, pair, part } from "./parts.js";
import { ball, blade, horn, join, move, type Place, ring, rod, tube, turn, type Vec } from "./shapes.js";
import type { Solid } from "./solid.js";
import { ancient, angleOf, disc, hoop, orb, type Treasure, tassel, thunder, turned } from "./treasures/kit.js";

const bright = (color: Rgb, glow = 0.5): Solid["material"] => ({ color, glow, gloss: 0.7 });

// ---- the bell that holds the sea down

const [foam, tide] = [hex("#bdf4ff"), hex("#1f6fc0")];
const bell: Treasure = (place, beat) => {
  const skin: Pattern = (x, y, z) => {
    const a = angleOf(x, z) * 9;
    if (y < 46) return y < 10 + Math.sin(a * 0.9 + beat * 6.28) * 5 ? foam : y < 17 + Math.sin(a * 0.9 + beat * 6.28) * 5 ? tide : thunder(a / 3, y / 14) ? foam : tide;
    if (Math.abs(y - 50) < 2.6 || Math.abs(y - 126) < 2.6 || Math.abs(y - 88) < 1.6) return gold;
    return Math.abs(((a / 4 + 40) % 1) - 0.5) < 0.03 ? gold : undefined;
  };
  const studs = [62, 76, 100, 114].flatMap((y) => Array.from({ length: 16 }, (_, i): Solid => {
    const a = ((i + 0.5) / 16) * Math.PI * 2;
    const r = 53 - (y - 60) * 0.13;
    return part(on(place, Math.sin(a) * r, y, Math.cos(a) * r), ball(4.6), metal(gold));
  }));
  return [
    part(place, turned([[0, 152], [22, 152], [40, 146], [47, 130], [51, 100], [55, 60], [60, 26], [68, 2], [62, 0], [50, 6]], 40), { ...metal(hex("#3f8fb8"), skin), glow: 0.2 }),
    part(on(place, 0, 5, 0), disc(1, 1), ink), ...studs,
    // The beast whose roar it carries.
    part(place, tube([[-24, 150, 0], [-22, 176, 0], [0, 190, 0], [22, 176, 0], [24, 150, 0]], () => 8, 1, 22, 12), metal(gold)),
    ...pair((side) => [part(on(place, side * 27, 156, 0), ball(11, 9, 10), metal(gold)), part(on(place, side * 33, 160, 7), ball(3), glowing(cinnabar)), part(on(place, side * 22, 168, 0, turn(0, 0, side * -40)), horn([[0, 0, 0], [0, 10, 0], [side * 4, 18, 0]], 3.6), metal(gold))]),
    part(on(place, 0, 74, 54), orb(10), bright(foam, 0.8)), part(on(place, 0, 74, 52), hoop(14, 2.6), metal(gold)),
    part(on(place, wave(beat) * 4, -12, 0), ball(8, 12, 8), metal(gold)), part(on(place, wave(beat) * 4, 4, 0), rod([0, 0, 0], [0, 20, 0], 2), metal(gold)),
  ];
};

// ---- the mirror that shows a thousand faces

const [moon, dream] = [hex("#fff6dc"), hex("#b88aff")];
const mirror: Treasure = (place, beat) => {
  const centre = on(place, 0, 118, 0);
  const face: Pattern = (x, y) => {
    const clouds = noise(x / 17 + beat * 3, y / 9, 3);
    return Math.hypot(x, y) > 50 ? gold : Math.hypot(x - 16, y - 12) < 20 ? moon : clouds > 0.6 ? mix(dream, snow, 0.55) : mix(hex("#3a2a7a"), dream, clouds);
  };
  return [
    part(on(centre, 0, 0, 2), disc(53, 4), { ...glowing(dream, face), gloss: 0.9 }),
    part(centre, hoop(60, 7.4), metal(mix(gold, snow, 0.25), (x, y) => (Math.abs(((Math.atan2(x, y) * 12 + 60) % 1) - 0.5) < 0.12 ? shade(gold, 0.5) : undefined))),
    // Nine tails of silver fire around it.
    ...Array.from({ length: 9 }, (_, i): Solid => {
      const a = (i - 4) * 27;
      const sway = wave(beat + i * 0.11) * 5;
      return part(on(centre, 0, 0, -4, turn(0, 0, -a)), tube([[0, 62, 0], [sway * 0.4 + 5, 82, 0], [sway, 106 - Math.abs(i - 4) * 3, 2]], (t) => 11.5 * Math.sin(Math.min(1, 0.24 + t * 0.84) * Math.PI) + 0.4, 0.55, 14, 12), glowing(dream, (_s, t) => mix(snow, dream, Math.min(1, t * 1.2))));
    }),
    ...[0, 1, 2, 3, 4, 5].map((i) => part(on(centre, Math.sin(i * 1.05) * 60, Math.cos(i * 1.05) * 60, 7), ball(5.4), gem(i % 2 ? cinnabar : jade))),
    part(on(place, 0, 34, 0), turned([[0, 26], [8, 25], [6, 14], [9, 0], [7, -20], [10, -27], [0, -30]], 24), metal(gold)), part(on(place, 0, 58, 3), ball(11, 8, 7), metal(gold)), part(on(place, 0, 58, 9), ball(4.4), gem(cinnabar)),
    ...pair((side) => [part(on(place, side * 7, 6, 0, turn(0, 0, side * 8)), rod([0, 0, 0], [0, -6, 0], 1), metal(gold)), ...tassel(on(place, side * 9, -2, 0, turn(0, 0, wave(beat) * 5)), 30)]),
  ];
};

// ---- the sword that a phoenix left

const sword: Treasure = (place, beat) => {
  const [core, hot] = [hex("#fff4b8"), hex("#ff5a1e")];
  const hilt = on(place, 0, 52, 0);
  const edge: Pattern = (x, y) => (Math.abs(x) < 2.2 ? core : Math.abs(x) > 8.6 ? gold : mix(hot, core, Math.max(0, Math.sin(y * 0.16 - beat * 12.6) * 0.5 + 0.2)));
  return [
    part(hilt, blade([[-0.6, 0.6, 182], [-12, 12, 146], [-9, 9, 92], [-14, 14, 42], [-10, 10, 10]], 4), { ...glowing(hot, edge), glow: 0.66, gloss: 0.8 }),
    // Wings for a guard, a beak where the blade begins.
    ...pair((side) => Array.from({ length: 7 }, (_, i): Solid =>
      part(on(hilt, side * (8 + i * 1.6), 12 - i * 2.2, 0, turn(0, 0, -side * (26 + i * 15 + wave(beat) * 3))), blade([[-0.6, 0.6, 66 - i * 5], [-4.6, 4.6, 48 - i * 4], [-5, 5, 22], [-2, 2, 0]], 2), { ...metal(i % 2 ? gold : hex("#ff8a2c"), (x) => (Math.abs(x) < 0.8 ? core : undefined)), glow: 0.3 }))),
    ...pair((side) => [0, 1, 2, 3].map((i): Solid => {
      const lick = 13 + wave(beat + i * 0.27 + side * 0.2) * 5;
      return part(hilt, horn([[side * 8, 44 + i * 29, 0], [side * (8 + lick * 0.6), 56 + i * 29, 0], [side * (6 + lick * 0.8), 74 + i * 29, 0]], 5.4, 0.5), glowing(lantern, (_s, t) => mix(hex("#ffd45e"), cinnabar, t)));
    })),
    part(on(hilt, 0, 11, 3), ball(12, 13, 9), metal(gold)), part(on(hilt, 0, 12, 10), ball(6.4, 7.4, 5), { ...gem(cinnabar), glow: 0.4 }),
    ...[-1, 0, 1].map((i) => part(on(hilt, i * 4, 22, 6, turn(0, 0, -i * 18)), blade([[0, 0, 20], [-2.4, 2.4, 8], [-1, 1, 0]], 1.2), metal(hex("#ffe27a")))),
    part(on(hilt, 0, -22, 0), turned([[0, 24], [6, 24], [7, 12], [5.4, 4], [7, -6], [5.4, -14], [6.4, -24], [0, -25]], 24), metal(cinnabar, (_x, y) => (Math.abs(((y + 60) % 8) - 4) < 1 ? gold : undefined))),
    part(on(hilt, 0, -52, 0), orb(8.6), bright(lantern, 0.7)), part(on(hilt, 0, -46, 0), ring(8, 2), metal(gold)),
    part(place, tube([[0, -6, 0], [8 + wave(beat) * 3, -20, 0], [4 + wave(beat - 0.2) * 6, -42, 0]], (t) => 4.6 * (1.1 - t), 0.5, 12, 10), glowing(lantern, (_s, t) => mix(hex("#ffe27a"), cinnabar, t))),
  ];
};

// ---- the cauldron where day and night are brewed

const cauldron: Treasure = (place, beat) => {
  const [day, night] = [hex("#e8b04a"), hex("#2a3a78")];
  const skin = ancient(day, jade, 0.2);
  const belly: Pattern = (x, y, z) => {
    const half = x + Math.sin(y / 9) * 7;
    const [ground, groove] = half > 0 ? [day, hex("#9a5a18")] : [night, hex("#8fb4ff")];
    if (Math.abs(half) < 2) return snow;
    return Math.abs(y) < 27 && thunder(angleOf(x, z) * 4.2, y / 18) ? groove : ground;
  };
  const feet = [0, 1, 2].map((i) => i * 120 + 60);
  return [
    part(on(place, 0, 92, 0), turned([[52, 46], [70, 46], [74, 42], [66, 36], [72, 18], [75, 0], [66, -24], [42, -40], [0, -44]], 40), { ...metal(day, belly), glow: 0.12 }),
    part(on(place, 0, 134, 0), hoop(0, 0), skin), part(on(place, 0, 133, 0), turned([[0, 2], [64, 2], [66, 0]], 4), glowing(hex("#ffdf8a"), (x, _y, z) => (noise(x / 12 + beat * 4, z / 12, 4) > 0.55 ? hex("#fff6d0") : x > 0 ? lantern : hex("#7f9cff")))),
    ...feet.flatMap((yaw) => {
      const leg = on(place, 0, 0, 0, turn(0, yaw));
      return [
        part(leg, tube([[0, 72, 54], [0, 50, 66], [0, 22, 56], [0, 2, 62]], (t) => 13 - 6 * Math.sin(t * 2.4) + t * 1.5, 1, 16, 14), metal(gold)),
        // A dragon bites into each leg.
        part(on(leg, 0, 70, 69), ball(14, 12, 11, 0.8), metal(gold)), part(on(leg, 0, 64, 80), ball(9, 6, 8, 0.8), metal(gold)),
        ...pair((side) => [part(on(leg, side * 7, 76, 77), ball(3.4), glowing(cinnabar)), part(on(leg, side * 7, 80, 66), horn([[0, 0, 0], [side * 4, 12, -2], [side * 3, 22, 4]], 3.6), metal(hex("#fff0b8")))]),
      ];
    }),
    ...pair((side) => [part(place, tube([[side * 64, 134, -17], [side * 74, 172, -16], [side * 75, 182, 0], [side * 74, 172, 16], [side * 64, 134, 17]], () => 7, 1, 22, 12), metal(gold, (_s, t) => (Math.abs(((t * 12) % 1) - 0.5) < 0.16 ? shade(gold, 0.5) : undefined)))]),
    // The sun rises as the moon sets.
    part(on(place, Math.sin(0.7) * 50, 182 + wave(beat) * 7, 0), orb(16), glowing(hex("#ffd45e"), (x, y) => (noise(x / 7, y / 7 + beat * 3, 2) > 0.6 ? hex("#fff6c8") : undefined))),
    part(on(place, -Math.sin(0.7) * 50, 182 - wave(beat) * 7, 0), orb(14), glowing(hex("#cfe0ff"), (x, y) => (Math.hypot(x - 6, y - 4) < 10 ? hex("#4a62b8") : undefined))),
    ...[-34, -14, 8, 30].map((x, i) => part(on(place, x, 130, (i % 2) * 16 - 8), horn([[0, 0, 0], [wave(beat + i * 0.3) * 5, 18, 0], [wave(beat + i * 0.3 + 0.2) * 9, 40 + (i % 2) * 14, 0]], 13, 0.7), glowing(lantern, (_s, t) => (x > 0 ? mix(snow, lantern, Math.min(1, t * 1.6)) : mix(snow, hex("#6f8cff"), Math.min(1, t * 1.6)))))),
  ];
};

// ---- the tower that nothing leaves

const tower: Treasure = (place, beat) => {
  const [wall, roof] = [hex("#f6e4b4"), hex("#1f8f84")];
  const SIDES = 6;
  /** Six edges instead of a round. */
  const eaves = (r: number): Solid["mesh"] => turned([[r * 0.5, 13], [r * 0.68, 6], [r, 0], [r * 1.03, -3], [r * 0.6, -3]], 14, SIDES, 0.16);
  const floors = Array.from({ length: 5 }, (_, i) => {
    const r = 58 - i * 7.4;
    const y = 24 + i * 36 - i * i;
    const lit: Pattern = (x, height, z) => {
      const a = ((angleOf(x, z) * SIDES) / (Math.PI * 2) + 60) % 1;
      return Math.abs(a - 0.5) < 0.2 && height > -9 && height < 8 ? hex("#fff3b0") : Math.abs(a - 0.5) > 0.44 ? cinnabar : undefined;
    };
    return [
      part(on(place, 0, y, 0), turned([[r * 0.62, 14], [r * 0.64, -15], [0, -15]], 6, SIDES, 0.1), { ...metal(wall, lit), glow: 0.3 }),
      part(on(place, 0, y + 15, 0), eaves(r), metal(roof, (x, height, z) => (height < 1.6 ? gold : Math.abs(((angleOf(x, z) * 7 + 60) % 1) - 0.5) < 0.13 ? shade(roof, 0.6) : undefined))),
      ...Array.from({ length: SIDES }, (_, corner) => {
        const a = (corner / SIDES) * Math.PI * 2;
        const tip: Vec = [Math.sin(a) * r * 1.02, y + 15, Math.cos(a) * r * 1.02];
        return [part(on(place, ...tip), horn([[0, -1, 0], [Math.sin(a) * 5, 3, Math.cos(a) * 5], [Math.sin(a) * 8, 9, Math.cos(a) * 8]], 2.6), metal(gold)), part(on(place, tip[0], tip[1] - 7 + wave(beat + corner / 6), tip[2]), ball(2.2, 3, 2.2), metal(gold))];
      }).flat(),
    ];
  }).flat();
  return [
    part(on(place, 0, 0, 0), turned([[0, 9], [60, 9], [70, 7], [72, -2], [62, -8], [0, -9]], 24, SIDES, 0.1), metal(gold, (x, _y, z) => (Math.abs(((angleOf(x, z) * 5 + 60) % 1) - 0.5) < 0.1 ? cinnabar : undefined))),
    ...floors, part(on(place, 0, 190, 0), turned([[0, 46], [2, 40], [5, 34], [3, 30], [8, 24], [4, 18], [10, 10], [5, 4], [12, 0]], 30), metal(gold)), part(on(place, 0, 238, 0), orb(7.4), glowing(hex("#ffef9a"))),
    // Chains of light hold what is inside.
    ...[0, 1].map((i): Solid => part(on(place, 0, 60 + i * 62 + wave(beat + i / 2) * 5, 0, turn(i ? -14 : 12, 0, i ? 10 : -9)), ring(74 - i * 18, 1.6), glowing(i ? hex("#8fe8ff") : hex("#ffd45e")))),
  ];
};

const artefacts: Readonly<Record<string, readonly [build: Treasure, light: Rgb, grown: number, low: number]>> = {
  6101: [bell, foam, 1, 30],
  6102: [mirror, dream, 1, 44],
  6103: [sword, lantern, 0.94, 52],
  6104: [cauldron, hex("#ffd45e"), 0.96, 22],
  6105: [tower, hex("#8fe8ff"), 0.94, 26],
};

/** Light rises below it, in circles that only the initiated can read. */
const aura = (place: Place, beat: number, light: Rgb): Solid[] => [
  ...[88, 66, 44].map((r, i) => part(on(place, 0, i * 3 + wave(beat + i * 0.2), 0), ring(r, 1.5), glowing(mix(light, snow, i * 0.25)))),
  ...Array.from({ length: 12 }, (_, i): Solid => part(on(place, 0, 2, 0, turn(0, i * 30 + beat * 30)), ball(1, 1, 1), glowing(light))),
  ...Array.from({ length: 10 }, (_, i): Solid => {
    const t = (beat + i / 10) % 1;
    const a = i * 2.4;
    return part(on(place, Math.sin(a) * 96, 8 + t * 190, Math.cos(a) * 70), ball(1.6 + 2 * Math.sin(t * Math.PI), 1 + 6 * Math.sin(t * Math.PI), 1.6), glowing(mix(light, snow, 0.5)));
  }),
];

/** Windows show figures larger than the world does. */
const LARGE = 0.46;

/** What windows show of an artefact: it hovers, and everything about it is alive. */
export function artefact(path: string): Figure {
  const found = artefacts[/\d+$/.exec(path)?.[0] ?? ""];
  if (!found) throw new Error(`${path} is no artefact`);
  const [build, light, grown, low] = found;
  // Windows look from the side: this turns the front to the viewer.
  const floor = join(move(0, 8, 0), turn(0, -45));
  return figure({ stand: { frames: 8, perSecond: 6, loop: true, pose: (t) => ({ t }) } }, ({ t }) => [
    ...aura(floor, t, light),
    ...build(join(floor, move(0, low + wave(t) * 4, 0), turn(0, wave(t) * 5)), t),
  ], LARGE * grown);
}
