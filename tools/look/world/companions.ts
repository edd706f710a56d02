import { beastRun, chop, type Figure, fighter, figure, gallop, hunter, slash, thrust, trot } from "./motion.js";
import { wave } from "./paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, lantern, leather, type Rgb, shade, snow, steel, straw, teal, umber } from "./palette.js";
import { cloth, eyes, gem, glowing, lines, metal, on, type Pattern, pair, part, strands, trail, trunk } from "./parts.js";
import { clothes, halberd, headOf, plates, shortHair, torso, whiskers } from "./people.js";
import { type BeastBuild, type BeastPose, beastJoints, type Joints, joints, type Pose, rest } from "./rig.js";
import { cropped, longHair } from "./role.js";
import { at, ball, blade, horn, join, lathe, move, type Place, ring, rod, size, still, surface, tube, turn, type Vec } from "./shapes.js";
import type { Solid } from "./solid.js";

/** Without the bow. */
const mensHair = (head: Place, p: Pose, color: Rgb): Solid[] => longHair(head, p, color).slice(0, -3);

// ---- partners: small, sturdy, and to be told apart by their outlines alone

const knife = (hand: Place, side: number): Solid[] => [
  part(hand, blade([[0, 0, 26], [-2.6, 2.2, 14], [-1.8, 1.8, 4]], 1.2), metal(steel)),
  part(on(hand, 0, 3, 0, turn(0, side * 20)), ball(4.6, 1.4, 2.6, 0.9), metal(gold)),
];

function thief(p: Pose): Solid[] {
  const j = joints(p);
  const night = hex("#3a3550");
  return [
    ...headOf(j, hex("#b8862f"), 1.4), ...longHair(j.head, p, ink),
    ...clothes(j, { coat: night, trim: gold, shirt: hex("#8e2a34"), trousers: hex("#2c2838"), boots: umber, length: 14 }),
    part(on(j.chest, 0, 25.5, 0, turn(10)), lathe([[7, 5.5], [11.5, 5], [13.8, 1.5], [13.4, -2.5], [10, -5]], 0.92), straw),
    part(still, tube(trail(at(j.chest, [7, 25, -9]), 38, p, 5), (t) => 3.2 + t * 2.6, 0.3), straw),
    ...knife(j.rArm.end, -1), ...knife(j.lArm.end, 1),
  ];
}

const mantle = (j: Joints, p: Pose, color: Rgb): Solid => {
  const sheet = surface(12, 8, (u, v) => {
    const ripple = wave(p.beat - v * 0.7 + u) * 3 * v - Math.cos((u - 0.5) * 3) * 3;
    return at(j.chest, [(u - 0.5) * (28 + v * 16), 24 - v * (54 - p.flow * 20), -10 - v * (6 + p.flow * 28) + ripple]);
  }, { thin: true, mark: (u, v) => [u, v, 0] });
  return part(still, sheet, cloth(color, (u, v) => (v > 0.92 || Math.abs(u - 0.5) > 0.46 ? steel : undefined)));
};

function general(p: Pose): Solid[] {
  const j = joints(p);
  const azure = hex("#3a5f9a");
  return [
    ...headOf(j, hex("#3a6ea8")), ...mensHair(j.head, p, ink), ...whiskers(j.head, ink, [1, -9, 20.4], [6, -11, 20.2], [9, -15, 18]),
    ...clothes(j, { coat: azure, trim: steel, shirt: steel, trousers: ink, boots: hex("#27345c"), length: 20 }),
    part(join(j.chest, size(1.12)), torso, metal(azure, plates(azure, steel))), part(on(j.chest, 0, 14, 13.6), ball(5, 5, 2), metal(steel)),
    ...pair((side) => [part(on(j.chest, side * 16, 21, 0, turn(0, 0, side * -24)), ball(9.6, 6.6, 9.6, 0.85), metal(azure))]),
    mantle(j, p, hex("#27345c")), ...halberd(j.rArm.end, steel),
  ];
}

function digger(p: Pose): Solid[] {
  const j = joints(p);
  const hand = j.rArm.end;
  return [
    ...headOf(j, umber, 0, hex("#e6b488")), ...shortHair(j.head, hex("#5a3424")),
    part(on(j.head, 0, 6, -2, turn(-6)), lathe([[0, 18], [8, 17], [17, 11], [23, 2], [24, -3], [22, -4]], 0.97), cinnabar),
    part(on(j.head, 20, 4, -14), ball(5, 4, 4), cinnabar),
    ...clothes(j, { coat: hex("#7a5236"), trim: straw, shirt: bone, trousers: hex("#5a4a34"), boots: ink, length: 16 }),
    part(join(j.chest, size(1.2, 1, 1.16)), torso, cloth(hex("#7a5236"), (x, _y, z) => (z > 0 && Math.abs(x) < 4 ? bone : undefined))),
    part(on(j.chest, 0, 12, -19), ball(17, 17, 10, 0.6), leather), part(on(j.chest, 0, 31, -18, turn(0, 0, 90)), ball(5.4, 18, 5.4, 0.7), straw),
    part(hand, rod([0, -38, 0], [0, 40, 0], 2.2), umber),
    part(on(hand, 0, 40, 0), blade([[0, 0, 30], [-7, 7, 20], [-8, 8, 6], [-5, 5, 0]], 2), metal(steel)),
    part(on(hand, 0, 38, 0), ball(3.6, 4.6, 3.6), metal(bronze)),
  ];
}

function jadePrincess(p: Pose): Solid[] {
  const j = joints(p);
  const robe = hex("#3f9a78");
  const pale = hex("#e2ecdc");
  const orb = move(...at(j.lArm.end, [0, 12 + wave(p.beat) * 2, 4]));
  const sewn: Pattern = (x, y, z) => (lines(y, 6, 0.6) || lines(Math.atan2(x, Math.abs(z) + 4) * 12, 5, 0.5) ? gold : undefined);
  return [
    ...headOf(j, jade, 1.2, pale), ...longHair(j.head, p, ink),
    ...[-2, -1, 0, 1, 2].map((i) => part(on(j.head, i * 7, 21 - Math.abs(i) * 2.4, 8, turn(-8, 0, i * -16)), blade([[0, 0, 19 - Math.abs(i) * 3], [-4, 4, 8], [-3, 3, 0]], 2.4), metal(gold))),
    part(on(j.head, 0, 25, 12), ball(3, 3, 2.4), glowing(cinnabar)),
    ...clothes(j, { coat: robe, trim: gold, shirt: snow, trousers: snow, boots: gold, length: 42 }),
    part(join(j.chest, size(1.06)), torso, metal(robe, sewn)),
    ...pair((side) => [part(on(j.chest, side * 15, 21, 0, turn(0, 0, side * -24)), ball(9, 6, 9, 0.85), gem(robe))]),
    part(orb, ball(6.4), glowing(jade)), part(orb, ring(10, 0.9), metal(gold)),
  ];
}

function healer(p: Pose): Solid[] {
  const j = joints(p);
  const hair = hex("#7a4a2c");
  const pink = hex("#e79aa6");
  const gourd = on(j.rArm.end, 0, -8, 3);
  return [
    ...headOf(j, hex("#3f8a62"), 1.2), ...cropped(j.head, hair),
    ...pair((side) => [0, 1, 2, 3].map((i) =>
      part(on(j.head, side * (21 + i * 0.6), -10 - i * 8.4, 5 + wave(p.beat - i * 0.1) * i * 0.5), ball(5 - i * 0.5, 5.4, 5 - i * 0.5), strands(hair)))),
    ...[[-15, 19, 8], [-20, 13, 6], [-10, 24, 5]].map(([x = 0, y = 0, z = 0]) => part(on(j.head, x, y, z), ball(5, 5, 3.4), hex("#f7a8bc"))),
    ...clothes(j, { coat: pink, trim: hex("#b8455e"), shirt: snow, trousers: hex("#cfe3d0"), boots: hex("#b8455e"), length: 38 }),
    part(on(j.chest, 0, 12, -17), lathe([[17, 14], [8, 13], [-12, 10], [-13, 0]], 0.8), cloth(straw, (x, y) => (lines(x + y, 6, 0.8) || lines(x - y, 6, 0.8) ? leather : undefined))),
    ...[-6, 2, 8].map((x) => part(on(j.chest, x, 28, -17, turn(0, 0, x * 3)), blade([[0, 0, 16], [-3, 3, 8], [-1, 1, 0]], 1), hex("#55a06a"))),
    part(gourd, ball(6, 6.4, 6), hex("#c8743a")), part(on(gourd, 0, 8, 0), ball(3.6, 3.8, 3.6), hex("#c8743a")), part(on(gourd, 0, 4.4, 0), ring(3.4, 1), cinnabar),
  ];
}

function seer(p: Pose): Solid[] {
  const j = joints(p);
  const robe = hex("#27406c");
  const mirror = move(...at(j.lArm.end, [0, 14 + wave(p.beat) * 2, 6]));
  const sky: Pattern = (u, v) => (lines(u * 40 + v * 7, 5, 0.4) && lines(v * 30, 6, 0.6) ? snow : undefined);
  return [
    ...headOf(j, ink), ...mensHair(j.head, p, hex("#d8dce4")),
    part(on(j.head, 0, -4, 0), ring(21.6, 4.4, 0.94), snow),
    part(on(j.head, 0, 22, -4), lathe([[7, 5], [3, 7], [0, 6]], 0.9), metal(gold)),
    ...clothes(j, { coat: robe, trim: steel, shirt: hex("#7fb6d8"), trousers: hex("#27345c"), boots: ink, length: 42 }),
    part(join(j.chest, size(1.02)), torso, cloth(robe, sky)),
    part(join(mirror, turn(78)), ring(8.4, 1.8), metal(gold)), part(mirror, ball(7.4, 7.4, 1.6), glowing(hex("#9fd8ff"))),
  ];
}

const lifted: Pose = { ...rest, lLift: 52, lBend: 78, lOut: 8 };
const planted: Pose = { ...rest, rOut: 6, rAcross: -40, rBend: 84, rLift: 6, rWrist: 88 };

export const partners = {
  thief: () => figure(fighter(slash()), thief),
  general: () => figure(fighter(chop(planted), planted), general, 1.12),
  digger: () => figure(fighter(chop(planted), planted), digger, 1.12),
  jadePrincess: () => figure(fighter(thrust(lifted), lifted), jadePrincess),
  healer: () => figure(fighter(thrust({ ...rest, rLift: 30 }), { ...rest, rLift: 30 }), healer, 1),
  seer: () => figure(fighter(thrust(lifted), lifted), seer),
} satisfies Readonly<Record<string, () => Figure>>;

// ---- pets

const foxBuild: BeastBuild = { height: 21, length: 26, stance: 7, neck: [12, 48] };

interface Coat {
  readonly fur: Rgb;
  readonly belly: Rgb;
  readonly collar: Rgb;
  readonly eyes: Rgb;
}

/** Foxes and wolves. */
const canine = ({ fur, belly, collar, eyes: gaze }: Coat, tails: readonly number[], tip: (place: Place, p: BeastPose) => Solid[]) => (p: BeastPose): Solid[] => {
  const j = beastJoints(p, foxBuild);
  const coat = cloth(fur, (_side, _t, below) => (below > 0.5 ? belly : undefined));
  const root = at(j.body, [0, 5, -16]);
  const brushes = tails.flatMap((side) => {
    const path = [0, 0.3, 0.6, 1].map((t): Vec => [
      root[0] + side * 17 * t + wave(p.beat - t * 0.4) * 4 * t, root[1] + 30 * Math.sin(t * 2) + p.tail * 0.1, root[2] - t * 13 - p.flow * 10 * t]);
    const end = path[3] ?? root;
    return [part(still, tube(path, (t) => 3 + 6 * Math.sin(t * 2.7), 1, 12, 10), cloth(fur, (_side, t) => (t > 0.7 ? belly : undefined))), ...tip(move(...end), p)];
  });
  return [
    ...trunk(j, foxBuild, [8, 10.5, 10, 10.5, 9], 3.4, coat, shade(fur, 0.5)), ...brushes,
    part(j.head, ball(15, 13.4, 13.4, 0.9), cloth(fur, (x, y, z) => (z > 4 && y < -1 - Math.abs(Math.abs(x) - 6) * 0.3 ? belly : undefined))),
    part(on(j.head, 0, -4, 13), ball(5.6, 4.6, 7, 0.9), belly), part(on(j.head, 0, -2, 19.6), ball(2.2, 1.8, 1.6), ink), ...eyes(j.head, gaze, 6.6, 1.6, 12, 2.4),
    ...pair((side) => [part(on(j.head, side * 9.4, 12, -1, turn(-8, side * 14, side * -16)), blade([[0, 0, 15], [-4.4, 4.4, 5], [-5, 5, -3]], 2.6), fur)]),
    part(on(j.body, 0, 8, 13, turn(66)), ring(10.6, 1.8), collar), part(on(j.body, 0, 0, 21), ball(3.2), metal(gold)),
  ];
};

const flame = (place: Place, p: BeastPose): Solid[] => [
  part(on(place, 0, 5 + wave(p.beat) * 1.5, 0), horn([[0, -3, 0], [1, 6, 0], [wave(p.beat * 2) * 2, 17, 0]], 5.4), glowing(hex("#ff8a2e"))),
  part(on(place, 0, 4, 0), ball(3, 4.4, 3), glowing(hex("#fff3b4"))),
];

const pangolinBuild: BeastBuild = { height: 16, length: 28, stance: 8, neck: [9, 16] };

function pangolin(p: BeastPose): Solid[] {
  const j = beastJoints(p, pangolinBuild);
  const iron = hex("#8f98a8");
  const scales: Pattern = (side, t) => (lines(t, 1 / 12, 0.012) || lines(side + Math.floor(t * 12) * 0.3, 0.6, 0.05) ? shade(iron, 0.5) : shade(iron, 0.9 + side * 0.12));
  const [x, y, z] = at(j.body, [0, 2, -16]);
  const tail = [0, 1, 2, 3].map((i): Vec => [x + wave(p.beat + i * 0.2) * i * 2.4, Math.max(3, y - i * 3), z - i * 10]);
  return [
    ...trunk(j, pangolinBuild, [10, 15, 16, 14, 9], 3.6, metal(iron, scales), hex("#e8dccb")), part(still, tube(tail, (t) => 9 - t * 7, 0.8, 14, 10), metal(iron, scales)),
    part(on(j.head, 0, 0, 4), tube([[0, 1, -9], [0, 1, 2], [0, -3, 17]], (t) => 9.6 - t * 6, 1, 10, 12), hex("#e8dccb")),
    part(on(j.head, 0, 5, -2), ball(10.6, 7, 10, 0.8), metal(iron)), part(on(j.head, 0, -3.4, 21.4), ball(2, 1.8, 1.6), hex("#dd9a94")), ...eyes(j.head, teal, 6, 2, 9, 1.9),
    part(on(j.body, 0, 2, 15, turn(80)), ring(10.6, 1.7), cinnabar),
  ];
}

const tortoiseBuild: BeastBuild = { height: 17, length: 32, stance: 15, neck: [15, 26] };

function tortoise(p: BeastPose): Solid[] {
  const j = beastJoints(p, tortoiseBuild);
  const [skinOf, shell] = [hex("#7aa06a"), hex("#3f7f66")];
  const plate: Pattern = (x, _y, z) => (lines(Math.hypot(x, z), 11, 0.8) || lines(Math.atan2(x, z) * 9, 9.4, 0.7) ? gold : undefined);
  const roof = on(j.body, 0, 30, -3);
  return [
    ...trunk(j, tortoiseBuild, [9, 12, 13, 12, 8], 5.4, cloth(skinOf), shade(skinOf, 0.7)),
    part(on(j.body, 0, 5, -2), lathe([[0, 22], [9, 20], [18, 13], [24, 3], [25, -3], [20, -6]], 1.12), gem(shell), "body"), part(on(j.body, 0, 6, -2), lathe([[0, 21.6], [9, 19.6], [18, 12.6], [24.2, 2.6]], 1.12), metal(shell, plate)),
    part(j.head, ball(10.4, 9.4, 11, 0.9), skinOf), part(on(j.head, 0, 8, 3), ball(2.4, 3, 1.8), gem(jade)), ...eyes(j.head, lantern, 5.6, 2, 8.6, 2),
    part(on(roof, 0, 2, 0), lathe([[0, 7], [9, 7], [9, 0]]), glowing(hex("#ffdf9a"))), ...[-6, 6].flatMap((x) => [-5, 5].map((z) => part(on(roof, x, 2, z), rod([0, 0, 0], [0, 11, 0], 1.1), cinnabar))),
    part(on(roof, 0, 13, 0), lathe([[0, 10], [3, 6], [9, 2], [13, 1], [12, -1]]), teal), part(on(roof, 0, 24, 0), ball(1.8), metal(gold)),
  ];
}

/** It never walks: its feet hang in the air. */
function owl(p: BeastPose): Solid[] {
  const body = join(move(p.x, 46 + p.y + wave(p.beat) * 3, p.z), turn(p.nod - 8, p.yaw, p.tilt));
  const [plume, breast] = [hex("#5f6a9a"), hex("#e6e6f2")];
  const beat = wave(p.beat) * 26;
  const head = on(body, 0, 17, 4, turn(p.headNod, p.headYaw));
  const down: Pattern = (x, y, z) => (z < 2 ? undefined : lines(y, 5, 0.9) && lines(x + Math.floor(y / 5) * 2, 5, 1.4) ? plume : breast);
  return [
    part(body, ball(14, 17, 12.6, 0.95), cloth(plume, down)),
    part(head, ball(14.6, 12.4, 12.6, 0.9), plume), part(on(head, 0, -4, 12.4, turn(70)), horn([[0, 0, 0], [0, 4, 0], [0, 8, -2]], 2.6), metal(gold)),
    ...pair((side) => [
      part(on(head, side * 5.6, 1, 9.4), ball(5.8, 5.8, 3), breast), part(on(head, side * 5.6, 1, 11.6), ball(3.6, 3.6, 1.8), glowing(lantern)), part(on(head, side * 5.6, 1, 13.2), ball(1.9, 1.9, 0.8), ink),
      part(on(head, side * 10, 10, 0, turn(0, 0, side * -20)), blade([[0, 0, 11], [-3, 3, 3], [-3, 3, -2]], 2), plume),
      ...[0, 1, 2, 3].map((i) => part(on(body, side * 11, 8 - i * 2, -3, turn(0, 0, side * (-64 + i * 17 + beat))), blade([[0, 0, 34 - i * 3], [-4.6, 4.6, 20], [-3.4, 3.4, 4]], 1.4), shade(plume, 1 - i * 0.09))),
      part(on(body, side * 5, -17, 3), ball(2.6, 3.2, 3.4), metal(gold)),
    ]),
    part(on(body, 0, 9, 3, turn(8)), ring(11.4, 1.5), metal(gold)),
  ];
}

const deerBuild: BeastBuild = { height: 33, length: 30, stance: 7, neck: [20, 62] };

function deer(p: BeastPose): Solid[] {
  const j = beastJoints(p, deerBuild);
  const fur = hex("#e6eaee");
  const spots: Pattern = (side, t, below) => (below > 0.4 ? snow : lines(t, 0.14, 0.02) && lines(side, 0.5, 0.1) ? hex("#c4ccd6") : undefined);
  const blossom = (place: Place): Solid[] => [part(place, ball(3, 3, 2.6), hex("#f7a8bc")), part(on(place, 0, 0, 2), ball(1.2), glowing(hex("#fff3b4")))];
  return [
    ...trunk(j, deerBuild, [8, 11, 10.6, 11.4, 9], 2.9, cloth(fur, spots), hex("#5a4a44")),
    part(on(j.head, 0, 0, 4), tube([[0, 2, -7], [0, 1, 2], [0, -4, 14]], (t) => 8.4 - t * 4, 1, 10, 12), fur), part(on(j.head, 0, -4, 18.6), ball(2.4, 2, 1.8), ink), ...eyes(j.head, jade, 6, 2, 6.4, 2),
    ...pair((side) => {
      const tine = (a: Vec, b: Vec, c: Vec): Solid => part(j.head, horn([a, b, c].map(([x, y, z]): Vec => [x * side, y, z]) as [Vec, Vec, Vec], 2), hex("#cbb48c"));
      return [
        part(on(j.head, side * 10, 5, -3, turn(0, 0, side * -70)), blade([[0, 0, 12], [-3.4, 3.4, 4], [-1.6, 1.6, -2]], 2), fur),
        tine([4, 8, 0], [11, 20, -3], [9, 37, -2]), tine([9, 18, -2], [17, 23, 0], [19, 32, 2]),
        ...[[9, 37, -2], [19, 32, 2], [11, 22, 0]].flatMap(([x = 0, y = 0, z = 0]) => blossom(on(j.head, x * side, y, z))),
      ];
    }),
    part(on(j.body, 0, 10, 15, turn(58)), ring(9.6, 1.6), hex("#f0a0b0")),
  ];
}

const light: readonly [number, number] = [20, 13];

export const pets = {
  fox: () => figure(hunter(beastRun(gallop, { step: 21, planted: 0.42, lift: 10 }, 6), ...light), canine({ fur: hex("#e8843a"), belly: hex("#fff4e4"), collar: cinnabar, eyes: hex("#e0a52a") }, [-1, 1], flame), 1.1),
  wolf: () => figure(hunter(beastRun(gallop, { step: 24, planted: 0.42, lift: 11 }, 6), ...light), canine({ fur: hex("#7f8ea6"), belly: hex("#eef2f6"), collar: hex("#3f6fa8"), eyes: hex("#6fc8f0") }, [0], () => []), 1.35),
  pangolin: () => figure(hunter(beastRun(trot, { step: 16, planted: 0.5, lift: 6 }, 2), 18, 10), pangolin, 1.15),
  tortoise: () => figure(hunter(beastRun(trot, { step: 12, planted: 0.6, lift: 5 }, 1.5), 14, 8), tortoise, 1.2),
  owl: () => figure(hunter(beastRun(trot, { step: 10, planted: 0.5, lift: 4 }, 3), 22, 12), owl, 1.05),
  deer: () => figure(hunter(beastRun(gallop, { step: 26, planted: 0.4, lift: 13 }, 6), ...light), deer, 1.15),
} satisfies Readonly<Record<string, () => Figure>>;
