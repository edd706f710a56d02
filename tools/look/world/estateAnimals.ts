import { beastRun, type Figure, figure, gallop, hunter, trot } from "./motion.js";
import { wave } from "./paint.js";
import { bone, cinnabar, gold, hex, ink, jade, type Rgb, shade, snow } from "./palette.js";
import { cloth, eyes, gem, lines, metal, on, type Pattern, pair, part, trunk } from "./parts.js";
import { type BeastBuild, type BeastPose, beastJoints } from "./rig.js";
import { at, ball, blade, horn, lathe, move, ring, rod, still, tube, turn, type Vec } from "./shapes.js";
import type { Solid } from "./solid.js";

/** The spirit animals of the estate, small, round and never in a hurry. */

const ear = (head: Parameters<typeof on>[0], side: number, wide: number, high: number, color: Rgb): Solid =>
  part(on(head, side * wide, high, -2), ball(5.4, 5.4, 3), color);

const pandaBuild: BeastBuild = { height: 19, length: 25, stance: 9, neck: [11, 34] };

/** With a shoot of bamboo that it never finishes. */
function panda(p: BeastPose): Solid[] {
  const j = beastJoints(p, pandaBuild);
  const [white, black] = [hex("#f6f2ea"), hex("#34303c")];
  const saddle = cloth(white, (_side, t) => (t > 0.62 && t < 0.86 ? black : undefined));
  const mouth = on(j.head, 6, -8, 15, turn(0, 20, -74));
  return [
    ...trunk(j, pandaBuild, [11, 16, 17.5, 16, 11], 6, saddle, black),
    part(j.head, ball(18, 15.5, 14.5, 0.95), white), part(on(j.head, 0, -5, 13), ball(7, 5.4, 4.6, 0.95), white), part(on(j.head, 0, -3, 17.4), ball(2.6, 1.8, 1.6), ink),
    ...pair((side) => [ear(j.head, side, 13, 12.5, black), part(on(j.head, side * 7.2, 0.6, 11.8, turn(0, side * 18, side * 24)), ball(4, 5.2, 2.6), black)]), ...eyes(j.head, snow, 6.6, 1.4, 14, 1.5),
    part(mouth, rod([0, -12, 0], [0, 16, 0], 1.7), hex("#8fb84a")), ...[10, 14].map((y, i) => part(on(mouth, 0, y, 0, turn(0, 0, i ? 50 : -50)), blade([[0, 0, 13], [-2.4, 2.4, 5], [-0.6, 0.6, 0]], 1), hex("#5f9a3c"))),
    part(on(j.body, 0, 8, 12, turn(66)), ring(15, 2), cinnabar), part(on(j.body, 0, -3, 20), ball(3.6), metal(gold)),
  ];
}

const rabbitBuild: BeastBuild = { height: 13, length: 18, stance: 6, neck: [9, 50] };

/** It carries the herbs that it has found. */
function rabbit(p: BeastPose): Solid[] {
  const j = beastJoints(p, rabbitBuild);
  const fur = hex("#eef0f2");
  const [x, y, z] = at(j.body, [0, 4, -13]);
  const basket = on(j.body, 0, 14, -5);
  const woven: Pattern = (_x, up) => (lines(up, 4, 0.8) ? hex("#8a5a2c") : undefined);
  return [
    ...trunk(j, rabbitBuild, [8, 11, 12, 12.6, 9], 3.4, cloth(fur), hex("#d8dce2")), part(move(x, y, z), ball(5.4), snow),
    part(j.head, ball(13, 12, 12, 0.95), fur), part(on(j.head, 0, -3.4, 11), ball(4.4, 3.4, 3.6), snow), part(on(j.head, 0, -1.6, 14), ball(1.7, 1.2, 1), hex("#e88a9a")), ...eyes(j.head, hex("#d8485a"), 5.8, 2, 10, 2.2),
    ...pair((side) => [
      part(j.head, tube([[side * 5, 9, -2], [side * 7, 21, -4 - p.flow * 6], [side * (10 + wave(p.beat) * 1.5), 32, -8 - p.flow * 14]], (t) => 3 + 2.6 * Math.sin(t * 2.8), 0.5), fur),
      part(j.head, tube([[side * 5.2, 13, -0.6], [side * 7.4, 25, -3.4 - p.flow * 8]], () => 1.9, 0.4), hex("#f0a8b4")),
    ]),
    part(basket, lathe([[8, 10], [9, 9], [7, -3], [0, -4]]), cloth(hex("#c8964c"), woven)),
    ...[-40, -10, 24, 52].map((lean, i) => part(on(basket, 0, 9, (i % 2) * 3 - 1, turn(0, 0, lean)), blade([[0, 0, 15], [-3, 3, 7], [-0.8, 0.8, 0]], 1.2), i % 2 ? hex("#5fa84a") : hex("#8fcf62"))), part(on(basket, 1, 13, 3), ball(3, 2.8, 3), gem(cinnabar)),
    part(on(j.body, 0, 4, 9, turn(62)), ring(9.4, 1.4), jade),
  ];
}

const goatBuild: BeastBuild = { height: 25, length: 26, stance: 7, neck: [15, 56] };

/** Wool like a cloud, and horns of silver. */
function goat(p: BeastPose): Solid[] {
  const j = beastJoints(p, goatBuild);
  const wool = hex("#f4eee2");
  const curls = Array.from({ length: 26 }, (_, i): Vec => [Math.sin(i * 2.4) * 10.5, 3 + Math.cos(i * 2.4) * 8 + (i % 3), (i / 25 - 0.5) * 30]);
  return [
    ...trunk(j, goatBuild, [8, 12, 13, 12, 9], 3, cloth(wool), hex("#6a5648")), ...curls.map((place) => part(on(j.body, ...place), ball(6.4, 5.8, 6.4), shade(wool, 0.94 + (place[1] > 6 ? 0.06 : 0)))),
    part(on(j.head, 0, 0, 4), tube([[0, 2, -7], [0, 1, 3], [0, -4, 14]], (t) => 9 - t * 4, 1, 10, 12), hex("#d8c8b4")), part(on(j.head, 0, 8, -1), ball(9, 6, 7), wool), part(on(j.head, 0, -4, 18), ball(2.6, 2, 1.6), hex("#8a5a52")), ...eyes(j.head, hex("#e0b25c"), 6.6, 2, 7, 2),
    ...pair((side) => [
      part(j.head, horn([[side * 5, 10, -2], [side * 16, 21, -8], [side * 22, 8, -4]], 5), metal(hex("#dfe8f2"), (_s, t) => (lines(t, 0.14, 0.02) ? hex("#9fb0c4") : undefined))),
      part(on(j.head, side * 11, 3, 0, turn(0, 0, side * -96)), blade([[0, 0, 11], [-3, 3, 5], [-1.4, 1.4, 0]], 1.8), hex("#d8c8b4")),
    ]),
    part(on(j.body, 0, 9, 15, turn(60)), ring(10.6, 1.6), hex("#3f6fa8")), part(on(j.body, 0, 0, 21), ball(3.4), metal(gold)),
  ];
}

const cubBuild: BeastBuild = { height: 18, length: 25, stance: 7.6, neck: [11, 42] };

/** It thinks that it is a tiger already. */
function cub(p: BeastPose): Solid[] {
  const j = beastJoints(p, cubBuild);
  const fur = hex("#f0a64a");
  const striped: Pattern = (side, t, below) => (below > 0.5 ? snow : lines(t + Math.abs(side) * 0.04, 0.13, 0.02) && Math.abs(side) < 0.9 ? hex("#5a3020") : undefined);
  const root = at(j.body, [0, 5, -14]);
  const tail = [0, 0.35, 0.7, 1].map((t): Vec => [root[0] + wave(p.beat - t * 0.4) * 7 * t, root[1] + 24 * Math.sin(t * 1.8), root[2] - t * 14]);
  return [
    ...trunk(j, cubBuild, [9, 12, 12, 12, 9], 4.4, cloth(fur, striped), snow), part(still, tube(tail, () => 3.2, 1, 14, 9), cloth(fur, (_side, t) => (lines(t, 0.24, 0.05) ? hex("#5a3020") : undefined))),
    part(j.head, ball(16.5, 14, 13, 0.95), cloth(fur, (x, y, z) => (z > 5 && y < -2 ? snow : Math.abs(x) > 11 && lines(y, 5, 0.9) ? hex("#5a3020") : undefined))),
    ...[0, 4, 8].map((y, i) => part(on(j.head, 0, 5 + y * 0.8, 11.6 - i * 1.8), ball(4.6 - i * 0.6, 0.9, 1), hex("#5a3020"))), part(on(j.head, 0, 7, 11.4), ball(0.9, 4, 1), hex("#5a3020")),
    part(on(j.head, 0, -5, 11.6), ball(6.4, 4.4, 4), snow), part(on(j.head, 0, -2.8, 15.4), ball(2.2, 1.6, 1.4), hex("#d86a6a")), ...eyes(j.head, hex("#2f6a4a"), 6.4, 1.6, 11.4, 2.5),
    ...pair((side) => [ear(j.head, side, 11.4, 11.4, fur), part(on(j.head, side * 11.4, 11, 0.8), ball(3, 3, 1.6), snow), part(on(j.head, side * 3, -8.6, 14), horn([[0, 2, 0], [0, -1, 0], [0, -3, 0]], 1.2), bone)]),
    part(on(j.body, 0, 6, 13, turn(64)), ring(11.4, 1.9), hex("#2f8a7a")), part(on(j.body, 0, -2, 19), ball(3.4), metal(gold)),
  ];
}

const strolls = (step: number, lift: number) => hunter(beastRun(trot, { step, planted: 0.55, lift }, 2), 12, 8);

export const estateAnimals = {
  panda: () => figure(strolls(13, 5), panda, 1.15),
  rabbit: () => figure(hunter(beastRun(gallop, { step: 17, planted: 0.4, lift: 12 }, 7), 14, 9), rabbit, 1.15),
  goat: () => figure(strolls(15, 6), goat, 1.1),
  cub: () => figure(strolls(15, 6), cub, 1.1),
} satisfies Readonly<Record<string, () => Figure>>;
