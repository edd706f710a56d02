import { type Figure, figure, stand } from "./motion.js";
import { wave } from "./paint.js";
import { bone, cinnabar, gold, hex, ink, jade, lantern, leather, mix, shade, slate, steel, straw, teal, umber } from "./palette.js";
import { cloth, gem, glowing, lines, metal, on, pair, part, strands } from "./parts.js";
import { clothes, headOf, shortHair, whiskers } from "./people.js";
import { joints, type Pose, rest } from "./rig.js";
import { at, ball, blade, horn, join, lathe, move, rod, size, still, tube, turn } from "./shapes.js";
import type { Solid } from "./solid.js";

function merchant(p: Pose): Solid[] {
  const j = joints(p);
  const silk = hex("#5b3a86");
  const lamp = move(...at(j.chest, [26, 24 + wave(p.beat) * 0.8, -4]));
  const net = cloth(teal, (x, y) => (lines(x + y, 12, 1) || lines(x - y, 12, 1) ? shade(teal, 1.5) : undefined));
  return [
    ...headOf(j, umber), ...shortHair(j.head, ink), ...whiskers(j.head, ink, [1, -8.6, 20], [7, -10, 20.5], [13, -7, 17]),
    part(on(j.head, 0, 8, -2, turn(-8)), lathe([[0, 17], [3, 17], [14, 15], [19, 9], [22.5, 1], [22.5, -2]], 0.98),
      cloth(silk, (_x, y) => (y < 4 ? gold : undefined))),
    part(on(j.head, 0, 25, -4), ball(3.6), cinnabar),
    ...clothes(j, { coat: silk, trim: gold, shirt: bone, trousers: umber, boots: leather, length: 24 }),
    part(on(j.chest, 0, 4, 5), ball(14, 12, 10, 0.95), bone), part(j.rArm.end, ball(7, 2.2, 7), metal(gold)),
    part(on(j.chest, 0, 14, -20), ball(17, 18, 11, 0.7), net), part(on(j.chest, 0, 36, -19), ball(19, 5.4, 7, 0.85), straw),
    part(still, tube([at(j.chest, [12, 30, -16]), at(j.chest, [20, 44, -8]), at(lamp, [0, 6, 0])], () => 1.2), umber),
    part(lamp, ball(6, 7, 6, 0.9), glowing(lantern)),
  ];
}

function scholar(p: Pose): Solid[] {
  const j = joints(p);
  const grey = hex("#d8d4cc");
  const beard = horn([[0, -11, 18], [0, -24, 20], [wave(p.beat) * 1.5, -42, 16]], 9, 0.6);
  const scroll = cloth(straw, (_x, y) => (Math.abs(y) > 9 ? umber : Math.abs(y) < 2 ? cinnabar : undefined));
  return [
    ...headOf(j, slate), ...shortHair(j.head, grey), part(on(j.head, 0, 3, -3), ball(23.4, 20, 21), grey), part(j.head, beard, strands(grey)),
    ...whiskers(j.head, grey, [3, 7, 20], [11, 8, 19.5], [18, 2, 15]),
    part(on(j.head, 0, 16, -5), ball(13, 11, 12, 0.6), ink), part(on(j.head, 0, 20, -5, turn(0, 0, 90)), ball(1.5, 20, 1.5, 0.8), gem(jade)),
    ...clothes(j, { coat: hex("#8fb0a6"), trim: teal, shirt: bone, trousers: grey, boots: ink, length: 40 }),
    part(join(j.lArm.end, turn(0, 0, 90)), ball(3.4, 13, 3.4, 0.6), scroll),
    part(j.rArm.end, tube([[0, -32, 0], [1, 8, 0], [-3, 34, 2], [4, 44, 0]], (t) => 1.9 + t, 1, 12, 8), leather),
  ];
}

function gateKeeper(p: Pose): Solid[] {
  const j = joints(p);
  const iron = mix(slate, steel, 0.25);
  const shield = metal(cinnabar, (_x, y, z) => (Math.hypot(y, z) < 5 || Math.abs(Math.hypot(y, z) - 13) < 1.2 ? gold : undefined));
  return [
    ...headOf(j, umber), ...whiskers(j.head, ink, [1, -8, 20.4], [7, -10, 20], [11, -17, 17]),
    part(on(j.head, 0, 4, -1.5), lathe([[0, 22], [6, 21], [16, 16], [22, 7], [24, -2], [23.5, -4]], 0.97),
      metal(iron, (_x, y) => (y < -0.5 ? gold : undefined))),
    part(on(j.head, 0, -4, -3, turn(8)), lathe([[22, 4], [25, -4], [27, -11], [26, -11]], 0.84), cinnabar),
    part(on(j.head, 0, 27, -1), blade([[0, 0, 14], [-3, 3, 6], [-2, 2, -2]], 3), cinnabar),
    ...clothes(j, { coat: hex("#a8382f"), trim: gold, shirt: iron, trousers: ink, boots: umber, length: 22 }),
    ...pair((side) => [part(on(j.chest, side * 15, 21, 0, turn(0, 0, side * -24)), ball(8.6, 6, 9, 0.85), metal(iron))]),
    part(on(j.chest, 0, 13, 3, size(1.04, 0.7, 1)), ball(12.6, 14, 9.6, 0.8), metal(iron)), part(on(j.chest, 0, 14, 12.6), ball(4.4, 4.4, 1.8), metal(gold)),
    part(j.rArm.end, rod([0, -38, 0], [0, 62, 0], 2), umber),
    part(on(j.rArm.end, 0, 62, 0), blade([[0, 0, 22], [-4.4, 4.4, 9], [-1.8, 1.8, 0]], 1.8), metal(steel)),
    part(on(j.rArm.end, 0, 58, 0), ball(4.4, 6, 4.4), cinnabar), part(on(j.lArm.end, 0, 0, 4), ball(2, 17, 17, 0.8), shield),
  ];
}

const leaning: Pose = { ...rest, rOut: 4, rAcross: -44, rBend: 84, rLift: 6, rWrist: 88 };

export const npcs = {
  merchant: () => figure({ stand: stand({ ...rest, rLift: 30, rBend: 70, rWrist: 0, bow: 10 }) }, merchant),
  scholar: () => figure({ stand: stand({ ...leaning, bow: 14, headNod: -16, lLift: 30, lBend: 80 }) }, scholar),
  gateKeeper: () => figure({ stand: stand({ ...leaning, lLift: 20, lBend: 60, rFootX: -12, lFootX: 12 }) }, gateKeeper),
} satisfies Readonly<Record<string, () => Figure>>;

