import { beastRun, beastStand, type Figure, gallop } from "../motion.js";
import { ahead, type HorseLook, horses, mounts as plain, ridden, saddle } from "../mounts.js";
import { noise, wave } from "../paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, lantern, mix, type Rgb, shade, snow, teal } from "../palette.js";
import { cloth, eyes, gem, glowing, lines, metal, on, pair, part, trunk } from "../parts.js";
import { type BeastBuild, type BeastPose, beastJoints } from "../rig.js";
import { at, ball, blade, horn, type Place, still, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";

const antlers = (color: Rgb) => (head: Place): Solid[] => pair((side) => {
  const main: Vec[] = [[side * 4, 12, -4], [side * 14, 26, -8], [side * 17, 42, -2], [side * 12, 54, 4]];
  const twig = (from: Vec, to: Vec): Solid => part(head, horn([from, [(from[0] + to[0]) / 2 + side, (from[1] + to[1]) / 2, (from[2] + to[2]) / 2], to], 2), glowing(color));
  return [
    part(head, tube(main, (t) => 3 - t * 2), glowing(color)), twig([side * 13, 25, -8], [side * 26, 32, 0]), twig([side * 17, 38, -3], [side * 28, 48, 3]),
    part(on(head, side * 27, 33, 0), ball(2.8), glowing(hex("#ff9fc8"))), part(on(head, side * 12, 55, 4), ball(2.8), glowing(hex("#fff2b0"))),
  ];
});

/** Nine colours run over its hide like light over a shell. */
const deer: HorseLook = {
  coat: hex("#fff1da"), dark: hex("#ffd27a"), marks: hex("#ffc6a0"), blanket: hex("#8a4ba8"), shines: true, crown: antlers(gold),
  hide: (x, y, z) => {
    const spot = noise(x / 5 + 20, (y * 3 + z * 9) / 5, 4);
    return spot > 0.72 ? [hex("#ff9fb8"), hex("#8ad8ff"), hex("#9be8a8"), hex("#ffd26a")][Math.floor(Math.abs(z * 3 + x) / 6) % 4] : undefined;
  },
};

const raven: HorseLook = { coat: hex("#2c2a3a"), dark: hex("#cfe6ff"), marks: snow, blanket: cinnabar, shines: true };

const flames = (head: Place, p: BeastPose): Solid[] => [
  ...[-1, 0, 1].map((i) => part(on(head, i * 5, 12, -4), tube([[0, 0, 0], [i * 4, 12, -5 - p.flow * 4], [i * 3 + wave(p.beat + i * 0.3) * 3, 26 - Math.abs(i) * 6, -10 - p.flow * 12]], (t) => 5.4 * (1.04 - t)), glowing(lantern, (_side, t) => mix(hex("#ffe88a"), cinnabar, t)))),
  ...pair((side) => [
    part(head, horn([[side * 5, 12, 4], [side * 8, 26, 3], [side * 6, 38, -6]], 3.6), metal(gold)),
    part(head, tube([[side * 4, -6, 26], [side * 15, -3, 30], [side * 20 + wave(p.beat) * 2, -12, 24 - p.flow * 10]], (t) => 1.3 * (1.3 - t)), glowing(gold)),
  ]),
];

/** Scales of jade, a mane of fire. */
const qilin: HorseLook = {
  coat: hex("#1f8f7a"), dark: hex("#ff7a2e"), marks: hex("#ffb347"), blanket: cinnabar, shines: true, crown: flames,
  hide: (side, t, below) => {
    const [u, v] = [(Math.atan2(side, below) * 5 + 40) % 1, (t * 16) % 1];
    return Math.hypot(u - 0.5, v - 0.9) < 0.42 ? hex("#2fc4a0") : Math.hypot(u - 0.5, v - 0.9) < 0.52 ? gold : undefined;
  },
};

const tigerBuild: BeastBuild = { height: 40, length: 46, stance: 10, neck: [17, 34] };

function tiger(p: BeastPose): Solid[] {
  const j = beastJoints(p, tigerBuild);
  const [white, stripe] = [hex("#f4f6ff"), hex("#3b4470")];
  const fur = cloth(white, (side, t, below) => (below > 0.75 ? snow : lines(t * 15 + noise(side * 3, t * 20, 3) * 1.6 + Math.abs(side) * 0.6, 1.5, 0.24) ? stripe : undefined));
  const [x, y, z] = at(j.body, [0, 9, -27]);
  const tail: Vec[] = [[x, y, z], [x + wave(p.beat) * 5, y - 4, z - 16], [x + wave(p.beat - 0.2) * 9, y + 12, z - 27 - p.flow * 8], [x + wave(p.beat - 0.3) * 12, y + 27, z - 24 - p.flow * 12]];
  const head = [
    part(j.head, ball(17, 15.5, 15, 0.9), cloth(white, (hx, hy) => (hy > 5 && (Math.abs(hx) < 1.1 || lines(hy + Math.abs(hx) * 0.5, 4.6, 0.8)) && Math.abs(hx) < 9 ? stripe : undefined))),
    part(on(j.head, 0, -5, 11), ball(9.6, 6.6, 7.4, 0.85), snow), part(on(j.head, 0, -1.6, 18), ball(3.4, 2.4, 2.2), hex("#ff8f9c")), ...eyes(j.head, hex("#59d8ff"), 7.4, 2.6, 13.4, 2.9),
    part(on(j.head, 0, -10, 12), ball(6.4, 2.6, 5), shade(cinnabar, 0.7)),
    ...pair((side) => [
      part(on(j.head, side * 12, 13, -2), ball(5.4, 6, 3, 0.9), cloth(white, (_x, _y, ez) => (ez > 1 ? hex("#ffb6c4") : undefined))),
      ...[0, 1, 2].map((i) => part(on(j.head, side * 14, -3 - i * 4, 3, turn(0, 0, -side * (96 + i * 16))), blade([[0, 0, 10], [-3, 3, 2], [-2, 2, 0]], 2), white)),
      part(on(j.head, side * 4, -8.6, 17, turn(180)), blade([[-1.2, 1.2, 0], [0, 0, 5]], 1), bone),
    ]),
    part(on(j.head, 0, 11, 12), ball(2.6, 3.6, 1.6), glowing(hex("#8fe6ff"))),
  ];
  return [
    ...trunk(j, tigerBuild, [12.5, 15, 14.5, 17.5, 15], 6.2, fur, snow), ...saddle(j.body, 18, hex("#3f56b0")), ...ahead(head),
    part(still, tube(tail, (t) => 4 - t * 0.8, 1, 14, 10), cloth(white, (_side, t) => (lines(t * 16, 2, 0.4) || t > 0.92 ? stripe : undefined))),
    part(on(j.body, 0, 2, 22, turn(72)), ball(19, 2.2, 18, 0.9), metal(gold)), part(on(j.body, 0, -13, 33), ball(4.6), gem(jade)),
  ];
}

const RANKS: readonly HorseLook[] = [
  { coat: hex("#8a6a4a"), dark: hex("#4a3428"), marks: bone, blanket: teal },
  { coat: hex("#8d98a6"), dark: hex("#3a4250"), marks: snow, blanket: hex("#3f6fa8") },
  { coat: hex("#3f8f78"), dark: jade, marks: hex("#c9ffe6"), blanket: hex("#1d4f4a"), shines: true },
  { coat: hex("#e0b04a"), dark: hex("#fff0a8"), marks: snow, blanket: cinnabar, shines: true, crown: (head) => [part(head, horn([[0, 13, 8], [0, 27, 12], [0, 42, 14]], 3.4), metal(gold))] },
  { coat: hex("#6a4fb8"), dark: hex("#d6b8ff"), marks: hex("#e8d8ff"), blanket: ink, shines: true, crown: antlers(hex("#c9a8ff")) },
  { coat: hex("#b8321f"), dark: hex("#ffb12e"), marks: gold, blanket: bronze, shines: true, crown: flames },
];

/** Each rank is of a nobler breed. */
export const rankMount = (rank: number): (() => Figure) => horses(RANKS[rank - 1]);

export const mounts = {
  ...plain,
  raven: horses(raven),
  deer: horses(deer),
  qilin: horses(qilin),
  tiger: () => ridden({ stand: beastStand(), run: beastRun(gallop, { step: 36, planted: 0.38, lift: 15 }, 6) }, tiger, 60, 1.25),
} satisfies Readonly<Record<string, () => Figure>>;
