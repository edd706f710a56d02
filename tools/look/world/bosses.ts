import { beastRun, chop, type Figure, fighter, figure, hunter, trot } from "./motion.js";
import { smooth, wave } from "./paint.js";
import { bone, bronze, cinnabar, gold, ink, jade, lantern, leather, mix, night, type Rgb, shade, steel, teal, umber, verdigris } from "./palette.js";
import { cloth, eyes, glowing, limb, lines, metal, on, type Pattern, pair, part, strands, trail, trunk, weathered } from "./parts.js";
import { halberd, hanging, plates, tails, torso } from "./people.js";
import { type BeastBuild, type BeastPose, type Build, beastJoints, joints, type Pose, rest } from "./rig.js";
import { at, ball, blade, horn, join, lathe, type Place, ring, size, still, surface, tube, turn, type Vec } from "./shapes.js";
import type { Material, Solid } from "./solid.js";

export const giant: Build = { hips: 44, torso: 42, shoulders: 21, stance: 10, arm: 18, head: 17 };

/** The long feathers of a warlord's helmet. */
function plume(head: Place, side: number, p: Pose): Solid {
  const [x, y, z] = at(head, [side * 9, 17, -6]);
  const path = [0, 0.25, 0.5, 0.75, 1].map((t): Vec =>
    [x + side * (24 * Math.sin(t * 2.2) + wave(p.beat - t * 0.5) * 3 * t), y + 40 * Math.sin(t * 2.7) + 6 * t, z - t * (34 + p.flow * 16)]);
  const bands = cloth(umber, (_side, t) => (t > 0.86 ? jade : Math.floor(t * 18) & 1 ? gold : umber));
  return part(still, tube(path, (t) => 1.4 + 3 * Math.sin(t * 2.9), 0.4, 20, 8), bands);
}

function cape(chest: Place, p: Pose, color: Rgb): Solid {
  const sheet = surface(14, 8, (u, v) => {
    const ripple = wave(p.beat - v * 0.7 + u) * 3.4 * v - Math.cos((u - 0.5) * 3) * 4;
    return at(chest, [(u - 0.5) * (34 + v * 26), 24 - v * (62 - p.flow * 22), -13 - v * (8 + p.flow * 34) + ripple]);
  }, { thin: true, mark: (u, v) => [u, v, 0] });
  return part(still, sheet, cloth(shade(color, 0.85), (u, v) => (v > 0.93 || Math.abs(u - 0.5) > 0.47 ? gold : undefined)));
}

const sabaton = ball(9, 5.4, 13, 0.75);

interface Armour {
  readonly plate: Rgb;
  readonly mail: Rgb;
  readonly worn: Rgb;
  readonly trim: Rgb;
  readonly cape: Rgb;
  readonly heart: Rgb;
  readonly eyes: Rgb;
}

/** A warlord in heavy armour, with a heart of jade. */
export const warlord = ({ plate: iron, mail, worn, trim, cape: red, heart, eyes: look }: Armour) => (p: Pose): Solid[] => {
  const j = joints(p, giant);
  const head = join(j.head, size(0.84));
  const armour = plates(mail, mix(iron, trim, 0.7), 1.5);
  const plate = metal(iron, weathered(iron, worn, 0.42));
  const greave = (inner: Rgb, from: number): Material => metal(iron, (_side, t) => (t < from ? inner : t < from + 0.06 ? trim : undefined));
  return [
    part(head, ball(20, 20, 19, 0.85), ink), ...eyes(head, look, 8, -1, 17.5, 4), part(on(head, 0, -11, 3), ball(17, 9, 17, 0.7), metal(trim)),
    part(on(head, 0, 8, -1), lathe([[0, 18], [8, 17], [17, 11], [22, 2], [23, -4], [20.5, -4]], 0.98), plate),
    part(on(head, 0, 7, 19, turn(-12)), blade([[-1, 1, 17], [-8, 8, 9], [-6, 6, 0], [0, 0, -7]], 3), metal(trim)),
    part(on(head, 0, 25, -2), lathe([[0, 10], [3.6, 7], [3, 0]]), metal(trim)),
    part(still, tube(trail(at(head, [0, 33, -3]), 34, p, 5), (t) => 4 + t * 4 - t * t * 5, 0.8), strands(red)),
    ...pair((side) => [
      plume(head, side, p),
      part(on(head, side * 20, 4, 0, turn(0, side * 50, side * -20)), blade([[-5, 5, -6], [-6, 7, 6], [-3, 7, 14], [3, 5, 22]], 2.4), metal(trim)),
      part(on(j.chest, side * 23, 27, 0, turn(0, 0, side * -20)), ball(13.5, 9.5, 13, 0.8), plate),
      part(on(j.chest, side * 24, 29, 9, turn(0, 0, side * -20)), ball(5.4, 5, 6, 0.9), metal(trim)),
      part(on(j.chest, side * 29, 36, 0, turn(0, 0, side * -36)), blade([[-3, 3, 0], [0, 0, 15]], 3), metal(trim)),
    ]),
    part(join(j.chest, size(1.42, 1.2, 1.35)), torso, metal(iron, armour)),
    part(on(j.chest, 0, 19, 15), ball(7.5, 7.5, 4, 0.9), metal(trim)), part(on(j.chest, 0, 19, 17.6), ball(5, 5, 3), glowing(heart)),
    part(still, tails(j, 0.05, 18, 25, 29), metal(iron, hanging(armour, 24, 28))), cape(j.chest, p, red),
    part(on(j.hips, 0, 6, 0), ring(20, 3.4, 0.84), leather), part(on(j.hips, 0, 6, 16), ball(7, 6, 3, 0.7), metal(trim)),
    ...[j.rArm, j.lArm].flatMap((arm) => [limb(arm, (t) => (t > 0.6 ? 8.6 : 7.4), greave(umber, 0.6)), part(arm.end, ball(7, 7.4, 7, 0.9), umber)]),
    ...[j.rLeg, j.lLeg].flatMap((leg) => [limb(leg, (t) => (t > 0.5 ? 9 : 9.8), greave(umber, 0.5)), part(on(leg.end, 0, -3, 4), sabaton, plate)]),
    ...halberd(join(j.rArm.end, size(1.25)), mix(heart, steel, 0.4)),
  ];
};

const guardianBuild: BeastBuild = { height: 33, length: 44, stance: 13, neck: [19, 52] };

const antler = (head: Place, side: number): Solid[] => ([
  [4.2, [9, 13, 0], [18, 30, -6], [15, 50, -2]], [3.2, [16, 26, -4], [29, 32, 0], [33, 43, 3]], [2.8, [17, 37, -5], [26, 44, -11], [27, 54, -11]],
] as [number, ...Vec[]][]).map(([thick, ...path]) => {
  const root = cloth(bone, (_side, t) => (thick > 4 ? mix(bronze, bone, smooth(0, 0.6, t)) : undefined));
  return part(head, horn(path.map(([x, y, z]): Vec => [side * x, y, z]), thick), root);
});

/** The beast that was set before the coffin to keep thieves away. */
function guardian(p: BeastPose): Solid[] {
  const j = beastJoints(p, guardianBuild);
  const hide = mix(night, teal, 0.45);
  const scales: Pattern = (side, t, below) =>
    below > 0.55 ? mix(bronze, bone, 0.3) : lines(t * 16 + Math.abs(side) * 3, 1, 0.12) ? shade(hide, 1.7) : undefined;
  const fang = (x: number): Solid =>
    part(on(j.head, x, -7, 27 - Math.abs(x) * 0.35, turn(178)), blade([[-1.8, 1.8, 0], [0, 0, Math.abs(x) > 10 ? 11 : 5]], 1.4), bone);
  const flame = (place: Place, root: Vec, up: number, back: number, phase: number): Solid => {
    const [x, y, z] = at(place, root);
    const sway = wave(p.beat + phase) * 4;
    const tongue = horn([[x, y, z], [x + sway / 2, y + up * 0.35, z - back * 0.7], [x + sway, y + up, z - back]], 7, 0.7);
    return part(still, tongue, glowing(jade, (_side, t) => mix(jade, bone, t * 0.75)));
  };
  const mane = Array.from({ length: 11 }, (_, i) => {
    const a = (i / 10 - 0.5) * 4.4;
    return flame(j.head, [Math.sin(a) * 17, Math.cos(a) * 15, -10], 14 + Math.cos(a) * 9, 18, i * 0.23);
  });
  return [
    ...trunk(j, guardianBuild, [13, 18, 16, 20, 17], 7.4, { color: hide, gloss: 0.25, pattern: scales }, metal(bronze)),
    part(j.head, ball(19, 17, 20, 0.82), hide), ...mane, ...eyes(j.head, lantern, 10.5, 5.6, 17, 4),
    part(on(j.head, 0, -2, 17), ball(13.5, 8.5, 13, 0.62), mix(hide, bronze, 0.25)), part(on(j.head, 0, 3.5, 27), ball(6.4, 3.6, 3.6, 0.7), metal(gold)),
    part(on(j.head, 0, -13 - p.jaw * 0.16, 15, turn(p.jaw * 0.8 + 6)), ball(12, 3.4, 13, 0.6), metal(bronze)),
    part(on(j.head, 0, -9, 16), ball(11, 3.6, 12, 0.7), shade(cinnabar, 0.6)), ...[-11, -6, 0, 6, 11].map(fang),
    part(on(j.head, 0, 13, 15, turn(-40)), blade([[-1, 1, 13], [-5, 5, 5], [-3, 3, -6]], 3), metal(gold)),
    ...pair((side) => [
      part(on(j.head, side * 10.5, 10, 15.5, turn(0, side * 16, side * 30)), ball(9, 3.4, 6, 0.7), metal(gold)),
      part(on(j.head, side * 18, 9, -2, turn(0, side * 30, side * -62)), blade([[0, 0, 17], [-4, 4, 7], [-3, 3, -2]], 2.4), hide),
      ...antler(j.head, side), flame(j.body, [side * 12, 12, 12], 20, 22, side * 0.3),
    ]),
    ...[0, 1, 2].map((i) => flame(j.body, [0, 15, 6 - i * 12], 12, 10, i * 0.3)),
    ...[-1, 0, 1].map((side) => flame(j.body, [side * 3, 10, -25], 30 - Math.abs(side) * 8, 18 + p.tail * 0.2, side * 0.33)),
    part(on(j.body, 0, 3, 26, turn(58)), ring(20.5, 2.8), metal(gold)),
  ];
}

const tombLord: Armour = { plate: bronze, mail: mix(bronze, umber, 0.45), worn: verdigris, trim: gold, cape: cinnabar, heart: jade, eyes: lantern };

export const wideStance: Pose = { ...rest, rFootX: -15, lFootX: 15, rFootYaw: -24, lFootYaw: 24, rOut: 4, rAcross: -54, lOut: 28, bow: 6, rLift: 10, rBend: 74, rWrist: 92 };

/** Twice as large as everybody else. */
export const bosses = {
  bronzeGeneral: () => figure(fighter(chop(wideStance), wideStance), warlord(tombLord), 1.75),
  tombGuardian: () => figure(hunter(beastRun(trot, { step: 30, planted: 0.45, lift: 14 }, 4), 26, 26), guardian, 1.85),
} satisfies Readonly<Record<string, () => Figure>>;
