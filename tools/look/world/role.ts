import { chop, die, type Figure, figure, run, shoot, sit, slash, stand, thrust } from "./motion.js";
import { clamp, lerp, smooth, wave } from "./paint.js";
import { bone, bronze, cinnabar, gold, hex, jade, lantern, leather, mix, type Rgb, shade, steel, teal, umber } from "./palette.js";
import { cloth, gem, glowing, lines, metal, on, pair, part, strand, strands, trail } from "./parts.js";
import { clothes, headOf, shortHair } from "./people.js";
import { type Joints, joints, type Pose, rest } from "./rig.js";
import { at, ball, blade, lathe, type Mesh, move, type Place, ring, rod, size, still, surface, tube, turn, type Vec } from "./shapes.js";
import { type Material, mask, type Solid } from "./solid.js";

const scarf = (j: Joints, p: Pose, color: Rgb): Solid[] => [
  part(on(j.chest, 0, 25.5, 0, turn(10)), lathe([[7, 5.5], [11.5, 5], [13.8, 1.5], [13.4, -2.5], [10, -5]], 0.92),
    cloth(color, (x, y) => (lines(x * 0.5 + y, 7, 0.7) ? shade(color, 0.8) : undefined))),
  part(still, tube(trail(at(j.chest, [-7, 25, -9]), 32, p, 4), (t) => 3.4 + t * 2.4, 0.3),
    cloth(color, (_side, t) => (t > 0.86 ? shade(color, 0.7) : undefined))),
];

const satchel = (j: Joints): Solid[] => [
  part(on(j.chest, 0, 11, 0, turn(0, 0, -46)), ring(18.6, 1.7, 0.64), leather),
  part(on(j.hips, 15, -3, -1, turn(0, 84)), ball(9, 7.5, 4.4, 0.55),
    cloth(leather, (x, y, z) => (y > 1 - Math.abs(x) * 0.15 && z > 0 ? shade(leather, 1.22) : undefined))),
  part(on(j.hips, 19.6, -3.5, -1), ball(1.4, 2, 1.8, 0.6), metal(gold)),
];

const brim = surface(28, 5, (u, v) => {
  const a = u * Math.PI * 2;
  const r = 20 + v * (11.5 - 2.5 * Math.sin(a));
  return [-Math.cos(a) * r, 1.5 + v * v * (7 * Math.cos(a) ** 2 - 2), Math.sin(a) * r * 0.98];
}, { closed: true, thin: true });

function hat(head: Place): Solid[] {
  const felt = hex("#7c4a2c");
  const place = on(head, 0, 7, -1.5, turn(-9));
  const crown = lathe([[0, 19], [7, 19.6], [13, 18.6], [17.5, 15], [20.5, 9], [23, 2], [23, 0]], 0.98);
  return [
    part(place, crown, cloth(felt, (_x, y) => (y < 7 ? cinnabar : undefined))),
    part(place, brim, felt),
    part(on(place, 0, 7.5, 21.5, turn(4)), ball(5, 5, 3, 0.9), metal(bronze)),
    part(on(place, 0, 7.5, 23.6, turn(4)), ball(3.3, 3.3, 1.8), glowing(lantern)),
  ];
}

/** Covers the head down to the brow. */
export function cropped(head: Place, color: Rgb): Solid[] {
  const shine = cloth(color, (_x, y) => mix(color, shade(color, 1.8), smooth(6, 11, y) * smooth(17, 12, y) * 0.5));
  const fringe = ([[-13, 4, 14], [-5, 6, 18], [4, 5.5, 18], [12, 4, 15]] as const).map(([x, low, ahead]) =>
    strand([x * 0.5 + 1, 19, 11], [x * 1.08, 10, ahead + 2], [x * 1.16 + 2.5, low - 2, ahead + 3], 6));
  return [part(on(head, 0, 3, -2.8), ball(24, 21.5, 21.6), shine), ...fringe.map((mesh) => part(head, mesh, strands(color)))];
}

export function longHair(head: Place, p: Pose, color: Rgb): Solid[] {
  const locks = pair((side) => [strand([side * 10, 19, 11], [side * 21, 10, 9], [side * 22.6, -21, 10], 6)]);
  const lift = [[0, 0], [7, 9], [5, 11], [2, 8], [0, 5]] as const;
  const tail = trail(at(head, [0, 17, -19]), 50, p, 5).map(([x, y, z], i): Vec => [x, y + lift[i]![0], z - lift[i]![1]]);
  return [
    ...cropped(head, color),
    ...locks.map((mesh) => part(head, mesh, strands(color))),
    part(still, tube(tail, (t) => 4 + 7 * Math.sqrt(t * clamp(1.02 - t ** 3)), 0.8, 12), strands(color)),
    part(on(head, 0, 18.5, -18), ball(4, 4, 4, 0.8), shade(cinnabar, 0.8)),
    ...pair((side) => [part(on(head, side * 7.5, 20, -18, turn(0, 0, side * 24)), ball(7.5, 4.6, 2.6, 0.9), cinnabar)]),
  ];
}

const goggles = (head: Place): Solid[] => [
  part(on(head, 0, 9.5, -2, turn(-12)), ring(24.8, 1.8, 0.92), leather),
  ...pair((side) => [
    part(on(head, side * 7.5, 14.5, 18, turn(-32, side * 15)), ball(6.4, 5.6, 3, 0.85), metal(bronze)),
    part(on(head, side * 7.5, 15.2, 19.7, turn(-32, side * 15)), ball(4.4, 3.8, 2), gem(teal)),
  ]),
];

const explorers = {
  male: (j: Joints, p: Pose): Solid[] => [
    ...headOf(j, teal), ...shortHair(j.head, hex("#4a2f26")), ...hat(j.head), ...scarf(j, p, teal),
    ...clothes(j, { coat: hex("#d8a95c"), trim: leather, shirt: bone, trousers: hex("#4b4656"), boots: leather }),
  ],
  female: (j: Joints, p: Pose): Solid[] => [
    ...headOf(j, hex("#7a4a86"), 0.8), ...longHair(j.head, p, hex("#54323a")), ...goggles(j.head), ...scarf(j, p, jade),
    ...clothes(j, { coat: hex("#c5423a"), trim: gold, shirt: bone, trousers: hex("#f0dfc4"), boots: hex("#6b3f32") }),
  ],
};

const held = (place: Place, mesh: Mesh, look: Material | Rgb): Solid => part(place, mesh, look, "weapon");

const sword = ({ rArm: { end } }: Joints): Solid[] => [
  held(end, blade([[-0.5, 0.5, 66], [-3.4, 3.4, 57], [-4, 4, 12], [-4, 4, 6]], 1.5), metal(steel)),
  held(on(end, 0, 6, 0), ball(8.5, 2.6, 3.4, 0.7), metal(gold)),
  held(on(end, 0, 7, 0), ball(2.6, 2.6, 4), gem(jade)),
  held(on(end, 0, -3, 0), ball(1.9, 8, 1.9, 0.7), umber),
];

const crescent = [0, 1, 2, 3, 4, 5, 6, 7].map((i): Vec => [Math.sin(i * 0.75 + 0.5) * 10, -Math.cos(i * 0.75 + 0.5) * 10, 0]);

const staff = ({ rArm: { end } }: Joints): Solid[] => [
  held(end, rod([0, -34, 0], [0, 48, 0], 2.2), cloth(umber, (_side, t) => (t > 0.88 || t < 0.06 ? gold : undefined))),
  held(on(end, 0, 58, 0), tube(crescent, (t) => 2.4 * Math.sin(0.3 + t * 2.5), 1, 16, 8), metal(gold)),
  held(on(end, 0, 58, 0), ball(5.2), { color: mix(jade, bone, 0.25), gloss: 0.9, glow: 0.5 }),
];

function bow(j: Joints, { draw }: Pose): Solid[] {
  const hand = j.lArm.end;
  const tip = (side: 1 | -1): Vec => [0, side * (34 - draw * 5), -12 - draw * 5];
  const curve: Vec[] = [tip(1), [0, 24, -1], [0, 8, 3], [0, 0, 0], [0, -8, 3], [0, -24, -1], tip(-1)];
  const loose = at(hand, [0, 0, -12]);
  const pulled = at(j.rArm.end, [0, 0, 0]);
  const nock: Vec = [lerp(loose[0], pulled[0], draw), lerp(loose[1], pulled[1], draw), lerp(loose[2], pulled[2], draw)];
  const arrow = [
    held(still, rod(nock, at(hand, [2, 1, 10]), 1), leather),
    held(on(hand, 2, 1, 13, turn(90)), blade([[0, 0, 6], [-3, 3, -3], [0, 0, -2]], 1.4), metal(gold)),
  ];
  return [
    held(hand, tube(curve, (t) => 1.6 + 1.8 * Math.sin(t * Math.PI), 1, 16, 8),
      cloth(cinnabar, (_side, t) => (Math.abs(t - 0.5) < 0.09 ? leather : Math.abs(t - 0.5) > 0.4 ? gold : undefined))),
    ...pair((side) => [held(still, rod(at(hand, tip(side)), nock, 0.6), bone)]),
    ...(draw > 0.4 ? arrow : []),
  ];
}

const weapons = { sword, staff, bow };

const feather = blade([[-1, 1, 0], [-4.6, 3.4, 14], [-5, 4.6, 30], [-3.4, 4, 40], [0, 1, 47]], 1);

function wings({ chest }: Joints, p: Pose): Solid[] {
  const flap = wave(p.beat) * (4 + p.flow * 12);
  return pair((side) => [1.2, 1.16, 1.04, 0.9, 0.74, 0.58].map((length, i) => {
    const color = mix(gold, jade, i / 5);
    const fan = turn(0, 0, -side * (42 + i * 18 + flap));
    const place = on(chest, side * 4, 17 - i * 1.6, -12 - i * 0.6, turn(-20 - flap * 0.5, side * 24), fan, size(length, length, 1));
    return part(place, feather, { color, glow: 0.25, gloss: 0.3, pattern: (_x, y) => mix(color, bone, smooth(26, 46, y) * 0.75) }, "wings");
  }));
}

/** Parts of something that is held or worn, at the place where it hangs. */
export type Worn = (place: Place, p: Pose) => Solid[];
export type Sex = keyof typeof explorers;
export type Dress = (j: Joints, p: Pose, sex: Sex) => Solid[];

export interface Gear {
  readonly weapon?: keyof typeof weapons | Worn;
  /** On the back. */
  readonly wings?: boolean | Worn;
  readonly dress?: Dress;
}

const inLayer = (layer: string, solids: readonly Solid[]): Solid[] => solids.map((solid) => ({ ...solid, layer }));

/** The back of whatever the role rides, so that the leg behind it stays hidden. */
const ridden = part(move(0, -20, 0), ball(13, 15, 34, 0.9), umber, mask);

export function explorer(sex: Sex, { weapon = "sword", wings: back = false, dress }: Gear = {}): Figure {
  const build = (p: Pose): Solid[] => {
    const j = joints(p);
    return [
      ...(dress ? dress(j, p, sex) : [...explorers[sex](j, p), ...satchel(j)]),
      ...(typeof weapon === "string" ? weapons[weapon](j, p) : inLayer("weapon", weapon(j.rArm.end, p))),
      ...(typeof back === "function" ? inLayer("wings", back(j.chest, p)) : back ? wings(j, p) : []),
    ];
  };
  const strikes = weapon === "bow"
    ? { strike1: shoot(), strike2: shoot(rest, 24), strike3: shoot(rest, -14) }
    : { strike1: slash(), strike2: chop(), strike3: thrust() };
  return {
    ...figure({ stand: stand(), run: run(), ...strikes, die: die() }, build),
    ...figure({ sit: sit() }, (p: Pose) => [...build(p), ridden]),
  };
}
