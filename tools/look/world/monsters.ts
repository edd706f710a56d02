import { bosses } from "./bosses.js";
import { type Action, beastRun, type Figure, fighter, figure, gallop, hunter, keyed, slash, thrust } from "./motion.js";
import { clamp, smooth, wave } from "./paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, lantern, mix, shade, skin, slate, steel, straw, teal, terracotta, umber, verdigris } from "./palette.js";
import { cloth, eyes, gem, glowing, limb, lines, metal, on, type Pattern, pair, part, trail, trunk, weathered } from "./parts.js";
import { arms, boots, clothes, halberd, hanging, headOf, headShape, plates, tails, torso } from "./people.js";
import { type BeastBuild, type BeastPose, type Build, beastJoints, beastRest, joints, type Pose, person, rest } from "./rig.js";
import { at, ball, blade, horn, join, lathe, move, ring, size, still, surface, tube, turn, type Vec } from "./shapes.js";
import type { Material, Solid } from "./solid.js";

export function soldier(p: Pose): Solid[] {
  const j = joints(p);
  const hair = shade(terracotta, 0.62);
  const clay = weathered(terracotta, shade(terracotta, 0.7), 0.45);
  const armour = plates(mix(terracotta, umber, 0.3), mix(terracotta, bone, 0.4));
  const carved: Pattern = (x, y, z) => {
    const side = Math.abs(x);
    const moustache = side < 9 && Math.abs(y + 9 + side * 0.22) < 1.5;
    const brow = Math.abs(side - 9) < 6 && Math.abs(y - 4 - side * 0.12) < 1.4;
    return z > 8 && (moustache || brow) ? umber : clay(x, y, z);
  };
  return [
    part(j.head, headShape, cloth(terracotta, carved)), ...eyes(j.head, lantern, 8.6, -2.5, 18, 3.4),
    part(on(j.head, 0, 4, -2), ball(23, 18, 20.5), cloth(hair, (x, _y, z) => (lines(Math.atan2(x, z) * 8, 3, 0.5) ? shade(hair, 0.78) : undefined))),
    part(on(j.head, 7, 24, -5), ball(8, 8, 8, 0.9), hair),
    part(on(j.head, 6, 19, -5), ring(7.5, 2), cinnabar),
    part(on(j.chest, 0, 24, 0), lathe([[6, 6], [9.5, 5], [11.5, 0], [8, -4]], 0.9), teal),
    part(join(j.chest, size(1.08)), torso, cloth(terracotta, armour)),
    part(still, tails(j, 0.04, 14, 18.5, 20), cloth(terracotta, hanging(armour, 16, 20))),
    ...pair((side) => [part(on(j.chest, side * 15, 20, 0, turn(0, 0, side * -24)), ball(8.5, 6, 9, 0.8), cloth(terracotta, armour))]),
    ...arms(j, terracotta, shade(terracotta, 0.7), terracotta), ...boots(j, shade(terracotta, 0.85), shade(terracotta, 0.6)),
    ...halberd(j.rArm.end, bronze),
  ];
}

const ape: Build = { ...person, hips: 34, torso: 38, shoulders: 19, stance: 9, arm: 19 };

function puppet(p: Pose): Solid[] {
  const j = joints(p, ape);
  const old = mix(bronze, umber, 0.42);
  const body = metal(old, weathered(old, mix(verdigris, old, 0.2), 0.4, 9));
  const mask = metal(gold, (x, y) => (Math.abs(Math.abs(x) - 15) < 1 || Math.abs(y - 14) < 1 ? bronze : undefined));
  const claw = blade([[-2, 2, 0], [-1.8, 1.8, 8], [0, 0, 15]], 1.6);
  return [
    part(on(j.head, 0, 2, -2), ball(19, 21, 16, 0.6), body),
    part(on(j.head, 0, 0, 4), ball(18, 18, 14, 0.42), mask),
    part(on(j.head, 0, -3, 18.5), ball(2.6, 6.4, 3.6, 0.7), mask),
    part(on(j.head, 0, -12.5, 17), ball(7, 1.3, 2.8, 0.5), ink),
    part(on(j.head, 0, 22, 2), blade([[-2, 2, 17], [-7, 7, 12], [-3, 3, 6], [-9, 9, 0], [-9, 9, -4]], 3), mask),
    ...pair((side) => [
      part(on(j.head, side * 8.4, 1, 17.6, turn(0, 0, side * 16)), ball(7, 4.6, 4, 0.75), ink),
      part(on(j.head, side * 8.4, 1, 20.4, turn(0, 0, side * 16)), ball(4.4, 2.6, 2.4, 0.9), glowing(mix(jade, bone, 0.3))),
      part(on(j.head, side * 8.6, 9.5, 17, turn(0, 0, side * 18)), ball(8, 1.9, 3.4, 0.7), body),
      part(on(j.head, side * 24, 4, -2, turn(0, side * -26, side * -20)), blade([[-3, 3, 18], [-6, 6, 10], [-5, 5, -4], [-2, 2, -13]], 2.6), mask),
    ]),
    part(j.chest, lathe([[5, 30], [15, 27], [20, 20], [17, 8], [11, -1], [12, -8], [9, -12]], 0.78), body),
    part(on(j.chest, 0, 15, 13), ball(6, 6, 3.4), metal(gold)), part(on(j.chest, 0, 15, 15.4), ball(3.9, 3.9, 2.6), glowing(jade)),
    ...[j.rArm, j.lArm].flatMap((arm) => [
      limb(arm, (t) => (t > 0.55 ? 7.6 : 4.8), body), part(arm.end, ball(7.6, 6, 7, 0.8), body),
      part(move(...arm.joints[0]), ball(9, 8, 9, 0.9), mask), part(move(...arm.joints[1]), ball(5.6), metal(gold)),
      ...[-5, 0, 5].map((x) => part(on(arm.end, x, 0, 3, turn(96)), claw, metal(gold))),
    ]),
    ...[j.rLeg, j.lLeg].flatMap((leg) => [
      limb(leg, (t) => (t > 0.5 ? 7 : 5), body), part(move(...leg.joints[1]), ball(5.4), metal(gold)),
      part(on(leg.end, 0, -3.5, 3), ball(7.4, 4, 11, 0.6), body),
    ]),
  ];
}

function bandit(p: Pose): Solid[] {
  const j = joints(p);
  const cloak = hex("#5a4a78");
  const weave: Pattern = (x, y, z) => shade(straw, lines(y * 1.7, 4, 0.7) ? 0.78 : 0.95 + 0.1 * wave(Math.atan2(x, z) * 3));
  return [
    ...headOf(j, cinnabar, 0, shade(skin, 0.88)),
    part(on(j.head, 0, -10, 1), lathe([[19, 7], [21.8, 5], [20, -4], [13, -11]], 0.96), cinnabar),
    part(on(j.head, 0, 3, -3.5), ball(23, 17, 20.5), ink),
    part(on(j.head, 0, 9, -2, turn(-10)), lathe([[0, 21], [2, 20], [17, 10], [36, 0], [35, -1.5], [20, 4]]), cloth(straw, weave)),
    ...clothes(j, { coat: cloak, trim: shade(cloak, 0.6), shirt: shade(slate, 0.7), trousers: hex("#3d3a4c"), boots: umber }),
    part(still, tube(trail(at(j.hips, [9, 4, -8]), 24, p, 4), (t) => 2.6 + t * 2, 0.3), cinnabar),
    part(j.rArm.end, blade([[4, 5, 50], [-2.4, 6.4, 42], [-4, 4.4, 24], [-2.6, 2.8, 6]], 1.4), metal(steel)),
    part(on(j.rArm.end, 0, 5, 0), ball(6, 1.6, 6, 0.9), metal(bronze)),
  ];
}

/** Glowing paper with a face cut into it. */
const lanternFace: Pattern = (x, y, z) => {
  const side = Math.abs(x);
  const heat = mix(cinnabar, lantern, clamp(0.85 - (x * x + (y + 4) ** 2) / 900));
  const eye = ((side - 9.5) / 5.6) ** 2 + ((y - 7 + side * 0.3) / 5.4) ** 2 < 1 && y < 9 - (9.5 - side) * 0.5;
  const grin = side < 14 && Math.abs(y + 7.5 - x * x * 0.04 + Math.abs(((x + 24) % 6) - 3) * 1.1) < 2.3;
  if (z > 0 && (eye || grin)) return shade(ink, 0.8);
  return lines(y, 7, 0.6) ? shade(heat, 0.72) : heat;
};

function ghost(p: Pose): Solid[] {
  const body = join(move(p.x, 52 + p.y, p.z), turn(p.nod - 14, p.yaw, p.tilt));
  const wisp = [0, 1, 2, 3].map((i): Vec => at(body, [wave(p.beat - i * 0.2) * i * 3, -28 - i * 8, -i * (2 + p.flow * 12)]));
  const charm = surface(2, 4, (u, v) => [-4.5 + u * 9, 5 - v * 15, Math.sin(v * 2) * 2], { thin: true });
  const writing: Pattern = (x, y) => (Math.abs(x) < 0.9 || (lines(y, 5, 0.6) && Math.abs(x) < 3.4) ? cinnabar : undefined);
  return [
    part(body, lathe([[12, 25], [19, 22], [25, 13], [27, 2], [25, -9], [19, -19], [12, -23]]), { color: cinnabar, glow: 0.45, pattern: lanternFace }),
    part(on(body, 0, 26, 0), lathe([[0, 9], [2, 8], [3, 4], [9, 3], [12.5, 1], [12.5, -2]]), metal(bronze)),
    part(on(body, 0, -24, 0), lathe([[13, 2], [13, -2], [9, -3], [0, -3]]), metal(bronze)),
    part(on(body, 0, 22, 17.5, turn(wave(p.beat) * 5 - 38)), charm, { color: hex("#f2d46b"), glow: 0.3, pattern: writing }),
    part(still, tube(wisp, (t) => 8 * (1 - t * 0.9)), { color: hex("#58d6c4"), glow: 0.9, alpha: 0.75 }),
    ...pair((side) => {
      const hand = move(...at(body, [side * 34, -4 + wave(p.beat + side * 0.2) * 4 + p.rLift * 0.12, 8 + p.rLift * 0.2]));
      const claws = [-4, 0, 4].map((x) => part(on(hand, x, -3, 3, turn(140)), blade([[-1.3, 1.3, 0], [0, 0, 9]], 1), ink));
      return [part(hand, ball(6, 5, 6, 0.9), { color: bone, glow: 0.3 }), ...claws];
    }),
  ];
}

const ratBuild: BeastBuild = { height: 15, length: 26, stance: 8, neck: [9, 20] };

function rat(p: BeastPose): Solid[] {
  const j = beastJoints(p, ratBuild);
  const [fur, flesh] = [hex("#7d6a6e"), hex("#dd9a94")];
  const coat = cloth(fur, (side, t, front) => mix(fur, shade(fur, 0.7), smooth(0, 0.9, front * 0.6 + 0.2 + wave(t * 6 + side) * 0.1)));
  const snout = surface(16, 8, (u, v) => {
    const [a, r] = [u * Math.PI * 2, Math.sin(Math.min(1, v * 1.05) * Math.PI) ** 0.8 * (14 - v * 6.5)];
    return [-Math.cos(a) * r, Math.sin(a) * r * 0.9 - v * 3, -10 + v * 34];
  }, { closed: true });
  const [x, y, z] = at(j.body, [0, 2, -18]);
  const tail = [0, 1, 2, 3, 4].map((i): Vec =>
    [x + wave(p.beat + i * 0.22) * i * 2.6, Math.max(3, y + wave(i * 0.16) * (4 + p.tail * 0.2) - i * 2), z - i * 9]);
  return [
    ...trunk(j, ratBuild, [6, 13, 14, 12, 8], 3.4, coat, flesh),
    part(on(j.head, 0, 2, 4), snout, fur), part(on(j.head, 0, -1, 27.5), ball(3, 2.6, 2.6), flesh), ...eyes(j.head, hex("#ff5a3c"), 7.6, 6, 14, 2.6),
    ...pair((side) => [
      part(on(j.head, side * 12, 14, -2, turn(-10, side * 24, side * -24)), ball(8, 9, 2.4), fur),
      part(on(j.head, side * 12, 14, 0, turn(-10, side * 24, side * -24)), ball(5.6, 6.6, 1.6), flesh),
      part(on(j.head, side * 1.6, -4.6, 23, turn(180)), blade([[-1.5, 1.5, 0], [-1.1, 1.1, 5.5]], 0.8), bone),
    ]),
    part(on(j.head, 0, -4, -8, turn(70)), ring(11.5, 1.6), metal(gold)),
    part(still, tube(tail, (t) => 2.6 - t * 1.7, 1, 12, 7), flesh),
  ];
}

const lionBuild: BeastBuild = { height: 29, length: 34, stance: 12, neck: [14, 46] };

export function stoneLion(p: BeastPose): Solid[] {
  const j = beastJoints(p, lionBuild);
  const stone = hex("#b4ac9a");
  const curl = mix(stone, teal, 0.42);
  const mossy = cloth(stone, weathered(stone, hex("#6f8a52"), 0.33, 9));
  const mane = Array.from({ length: 27 }, (_, i) => {
    const layer = Math.floor(i / 9);
    const [a, r] = [(i / 9) * Math.PI * 2 + layer * 0.35, 21 - layer * 2];
    return part(on(j.head, Math.sin(a) * r, Math.cos(a) * r + 1, -1 - layer * 9), ball(7.4 - layer * 0.5, 7.4, 7), curl);
  });
  const [x, y, z] = at(j.body, [0, 10, -22]);
  const tail = [-1, 0, 1].map((side) =>
    horn([[x, y, z], [x + side * 5, y + 12, z - 8], [x + side * 12 + wave(p.beat) * 3, y + 22 - Math.abs(side) * 5, z - 5]], 6));
  return [
    ...trunk(j, lionBuild, [13, 17, 16, 19, 17], 7, mossy, shade(stone, 0.86)),
    part(j.head, ball(21, 19, 19, 0.85), mossy), ...mane, ...tail.map((tuft) => part(still, tuft, curl)), ...eyes(j.head, jade, 8.6, 5.5, 18.4, 3.4),
    part(on(j.head, 0, -4, 15), ball(12.5, 7, 9, 0.75), stone), part(on(j.head, 0, 1, 23), ball(5, 3.4, 3, 0.9), shade(stone, 0.55)),
    part(on(j.head, 0, -11 - p.jaw * 0.14, 13, turn(p.jaw * 0.7)), ball(11, 3.2, 9, 0.7), shade(stone, 0.9)),
    part(on(j.head, 0, -7.6, 14), ball(10, 3, 8.6, 0.7), shade(cinnabar, 0.7)),
    ...pair((side) => [
      part(on(j.head, side * 6.5, -8.5, 21, turn(180)), blade([[-1.6, 1.6, 0], [0, 0, 6]], 1.2), bone),
      part(on(j.head, side * 9, 11, 16, turn(0, 0, side * 22)), ball(7.6, 3, 5, 0.9), curl),
    ]),
    part(on(j.body, 0, 3, 13, turn(78)), ring(21.5, 2.5), cinnabar), part(on(j.body, 0, -12, 29), ball(5.4), metal(gold)),
  ];
}

function scarab(p: BeastPose): Solid[] {
  const body = join(move(p.x, 21 + p.y, p.z), turn(p.nod, p.yaw, p.tilt));
  const shell: Pattern = (x, y, z) => (Math.abs(x) < 1.5 || Math.abs(z - 10 + x * x * 0.012) < 1.6 ? gold : mix(jade, teal, smooth(6, -14, y + z * 0.25)));
  // Three feet stand while the other three step: the middle one goes with the outer ones of the other side.
  const legs = pair((side) => [0, 1, 2].map((i) => {
    const [lift, step] = (side < 0) === (i !== 1) ? [p.frY, p.frZ] : [p.flY, p.flZ];
    const hip = at(body, [side * 14, -4, 14 - i * 13]);
    const foot: Vec = p.tilt > 60 ? at(body, [side * 24, -22, 16 - i * 15]) : [p.x + side * 33, 2 + lift * 0.7, p.z + 22 - i * 20 + step * 0.6];
    const knee: Vec = [(hip[0] + foot[0]) / 2 + side * 4, Math.max(hip[1], foot[1]) + 5, (hip[2] + foot[2]) / 2];
    return part(still, tube([hip, knee, foot], (t) => 3 - t * 1.8), metal(umber));
  }));
  return [
    part(body, ball(22, 17, 26, 0.95), { ...gem(jade), pattern: shell }), part(on(body, 0, -3, 25), ball(15, 10, 11, 0.9), gem(teal)), ...legs,
    part(on(body, 0, 2, 31, turn(28 - p.jaw)), blade([[-4, 4, 0], [-3, 3, 14], [-7, 7, 20], [-7, 7, 23], [-5, 5, 22]], 3), metal(gold)),
    ...pair((side) => {
      const pincer = horn([[0, 0, 0], [-side, 9, 0], [side * -5, 15, 0]], 2.6);
      return [part(on(body, side * 7, -6, 34, turn(90, side * (8 + p.jaw))), pincer, metal(gold))];
    }),
    ...eyes(body, lantern, 10, -1, 33, 2.8),
  ];
}

function snake(p: BeastPose): Solid[] {
  const green = hex("#3f8f6b");
  const rise = 1 - clamp(p.tilt / 90);
  const coil = Array.from({ length: 8 }, (_, i): Vec => [Math.sin(i * 1.25 - p.beat * Math.PI * 2) * (20 - i), 7 - rise, -48 + i * 9.5]);
  const head: Vec = [p.x + wave(p.beat) * 3 * rise, 8 + (42 + p.y) * rise, 22 + p.z];
  const path: Vec[] = [...coil, [0, 8 + 12 * rise, 28], [0, 8 + 30 * rise, 18 + p.z * 0.4], head];
  const hood = join(move(...head), turn(p.headNod + 10 * rise, p.headYaw, p.tilt));
  const scales: Pattern = (side, t, below) =>
    below > 0.45 ? mix(straw, bone, 0.4) : lines(t, 1 / 15, 0.009) ? gold : shade(green, 1 - Math.abs(side) * 0.2);
  const sign: Pattern = (x, y, z) => (z > 0 ? (lines(y, 6, 0.8) ? shade(straw, 0.7) : straw) : (Math.abs(x) - 6) ** 2 + y * y < 14 ? gold : green);
  const skinOf: Material = { color: green, gloss: 0.35 };
  return [
    part(still, tube(path, (t) => 2 + 7 * smooth(0, 0.35, t) - smooth(0.85, 1, t) * 2, 0.95, 44, 12), { ...skinOf, pattern: scales }),
    part(on(hood, 0, -9, -3), ball(17, 16, 4), cloth(green, sign)), part(on(hood, 0, 2, 6, turn(6)), ball(10, 7, 13, 0.9), skinOf),
    part(on(hood, 0, -4 - p.jaw * 0.14, 7, turn(p.jaw)), ball(8, 2.4, 11, 0.8), straw),
    part(on(hood, 0, -3, 19 + wave(p.beat * 2) * 2, turn(90 + p.jaw * 0.5)), blade([[-0.8, 0.8, 0], [-0.8, 0.8, 8], [-2.4, 2.4, 12]], 0.6), glowing(cinnabar)),
    ...pair((side) => [part(on(hood, side * 4, -2, 16, turn(180)), blade([[-1, 1, 0], [0, 0, 4 + p.jaw * 0.14]], 0.8), bone)]),
    ...eyes(hood, lantern, 6.8, 5.4, 12, 2.5),
  ];
}

const stiff: Pose = { ...rest, rOut: 2, rAcross: -46, lOut: 12, bow: 0, rWrist: 88, rBend: 84, rLift: 4 };
const hunched: Pose = { ...rest, bow: 18, headNod: -22, lBend: 40, rBend: 40, rOut: 24, lOut: 24, rWrist: 10, lWrist: 10, rFootX: -13, lFootX: 13 };

const floating = { ...rest, rLift: 0 };
const drift = (base: Partial<Pose>): Action<Pose> =>
  ({ frames: 8, perSecond: 9, loop: true, pose: (t) => ({ ...floating, beat: t, ...base, y: wave(t) * 4, tilt: wave(t + 0.25) * 4 }) });
const ghostMoves = {
  stand: drift({}),
  run: drift({ nod: 16, flow: 0.8, rLift: 30 }),
  strike: keyed(floating, 8, 14, [
    [0, { nod: -8, y: 4 }], [2, { nod: -22, y: 12, z: -10, rLift: 60 }], [4, { nod: 30, y: -6, z: 24, rLift: 130, flow: 0.7 }], [5, { z: 22 }], [7, floating],
  ]),
  die: keyed(floating, 8, 11, [
    [0, { tilt: -12, y: 4 }], [2, { tilt: 18, y: 8, flow: 0.4 }], [4, { tilt: 50, y: -14 }],
    [5, { tilt: 80, y: -21 }], [6, { tilt: 74, y: -17 }], [7, { tilt: 84, y: -21 }],
  ]),
};

const sway = (t: number): BeastPose => ({ ...beastRest, beat: 0.1 + wave(t) * 0.05, y: wave(t) * 3, headNod: wave(t + 0.2) * 4 });
const snakeMoves = {
  stand: { frames: 8, perSecond: 6, loop: true, pose: sway },
  run: { frames: 8, perSecond: 12, loop: true, pose: (t: number) => ({ ...beastRest, beat: t, y: -8 + wave(t) * 2, z: 6 }) },
  strike: keyed(beastRest, 8, 15, [
    [0, { z: -6, y: 4 }], [2, { z: -16, y: 12, headNod: -16, jaw: 12 }], [3, { z: 26, y: -8, headNod: 12, jaw: 44 }],
    [4, { z: 38, y: -16, headNod: 20, jaw: 8 }], [5, { z: 34 }], [7, beastRest],
  ]),
  die: keyed(beastRest, 8, 11, [
    [0, { z: -12, y: 10, jaw: 34, headNod: -24 }], [2, { z: -4, y: 4, tilt: 20 }], [4, { tilt: 76, z: 16, headNod: 0 }],
    [5, { tilt: 94 }], [6, { tilt: 84 }], [7, { tilt: 90, jaw: 20 }],
  ]),
};

const onItsBack = keyed(beastRest, 8, 12, [
  [0, { y: 6, nod: -14 }], [3, { y: 22, tilt: 90, z: -6 }], [5, { y: -3, tilt: 184 }], [6, { y: 2, tilt: 172 }], [7, { y: -3, tilt: 180 }],
]);

export const monsters = {
  terracottaSoldier: () => figure(fighter(thrust(stiff), stiff), soldier),
  bronzePuppet: () => figure(fighter(slash(hunched), hunched), puppet),
  bandit: () => figure(fighter(slash()), bandit),
  lanternGhost: () => figure(ghostMoves, ghost),
  tombRat: () => figure(hunter(beastRun(gallop, { step: 20, planted: 0.42, lift: 9 }, 6), 22, 14), rat, 1.2),
  stoneLion: () => figure(hunter(beastRun(gallop, { step: 26, planted: 0.42, lift: 12 }, 6), 26, 22), stoneLion, 1.15),
  jadeScarab: () => figure({ ...hunter(beastRun([0, 0.5, 0, 0.5], { step: 18, planted: 0.5, lift: 8 }, 1.5), 14, 14), die: onItsBack }, scarab, 1.15),
  snake: () => figure(snakeMoves, snake, 1.15),
  ...bosses,
} satisfies Readonly<Record<string, () => Figure>>;
