import { giant, warlord, wideStance } from "./bosses.js";
import { type Action, beastRun, beastStand, chop, type Figure, fighter, figure, gallop, hunter, stand } from "./motion.js";
import { noise, smooth, wave } from "./paint.js";
import { bone, cinnabar, gold, hex, ink, mix, type Rgb, shade, snow } from "./palette.js";
import { cloth, gem, glowing, lines, metal, on, type Pattern, pair, part, trunk } from "./parts.js";
import { type BeastBuild, type BeastPose, beastJoints, beastRest, joints, type Pose } from "./rig.js";
import { along, at, ball, blade, horn, join, move, type Place, ring, size, still, surface, tube, turn, type Vec } from "./shapes.js";
import { feathers } from "./skins/backs.js";
import type { Solid } from "./solid.js";

/**
 * The spirits into which a role can turn. In the world they tower above everybody; `show` is what windows have room for,
 * which enlarge it as all models.
 */

const form = (build: (p: BeastPose) => Solid[], actions: Record<string, Action<BeastPose>>, scale: number, shown: number) => (): Figure =>
  ({ ...figure(actions, build, scale), ...figure({ show: beastStand() }, build, shown) });

const runner = (reach: number, height: number): Record<string, Action<BeastPose>> =>
  hunter(beastRun(gallop, { step: 34, planted: 0.38, lift: 14 }, 5), reach, height);
/** What floats has no feet to put down. */
const flyer = (reach: number, height: number): Record<string, Action<BeastPose>> =>
  hunter({ ...beastStand({ ...beastRest, flow: 0.8, nod: 6 }), perSecond: 12 }, reach, height);

const wisp = (place: Place, color: Rgb, beat: number, grown = 1): Solid => {
  const path: Vec[] = [[0, -4, 0], [wave(beat) * 1.6, 3, 0], [wave(beat + 0.2) * 3, 14, 0]];
  return part(join(place, size(grown)), tube(path, (t) => 4.4 * Math.sin(Math.min(1, 0.16 + t * 0.9) * Math.PI) + 0.2, 1, 12, 10), glowing(color, (_side, t) => mix(snow, color, Math.min(1, t * 1.6))));
};

/** Lights that circle around it. */
const circling = (body: Place, p: BeastPose, color: Rgb, count: number, wide: number, high: number): Solid[] =>
  Array.from({ length: count }, (_, i) => {
    const a = p.beat + i / count;
    return wisp(on(body, wave(a) * wide, high + wave(a * 2) * 5, wave(a + 0.25) * wide), color, p.beat + i * 0.3);
  });

// ---- the whale of the southern sea

/** A fin like a veil: from its root it runs out to the side, back and up, and beats slowly. */
function veil(body: Place, side: number, p: BeastPose, root: Vec, span: number, chord: number, colours: readonly [Rgb, Rgb], lift: number, phase = 0): Solid {
  const beat = (v: number): number => wave(p.beat + phase - v * 0.22) * (6 + p.flow * 6) * v;
  const sheet = surface(10, 12, (u, v) => {
    const width = chord * Math.sin((0.34 + v * 0.66) * Math.PI) + 1;
    const ripple = wave(u * 1.2 + v - p.beat) * 1.8 * v;
    return at(body, [side * (root[0] + span * v), root[1] + lift * v * v * span + beat(v) + ripple, root[2] + (0.4 - u) * width - v * v * span * (0.42 + p.flow * 0.2)]);
  }, { thin: true, mark: (u, v) => [u, v, 0] });
  const [near, far] = colours;
  return part(still, sheet, glowing(near, (u, v) => (lines(u * 8, 1, 0.1) ? mix(far, snow, 0.5) : mix(near, far, v))));
}

function kun(p: BeastPose): Solid[] {
  const body = join(move(p.x, 50 + p.y * 2 + wave(p.beat) * 3, p.z), turn(p.nod - 6, p.yaw, p.tilt));
  const [deep, sea, light] = [hex("#16326e"), hex("#2f7fd0"), hex("#9fe8ff")];
  const bend = wave(p.beat) * 4;
  const spine: Vec[] = [[bend * 1.6, 16, -74], [bend, 8, -48], [0, 2, -18], [0, 2, 12], [0, 0, 38]];
  const girth = (t: number): number => 3.4 + 25 * Math.sin(Math.min(1, t * 0.84 + 0.02) * 2.5) ** 1.35;
  const hide: Pattern = (side, t, below) => {
    if (below > 0.28) return lines(side * 9 + t * 0.4, 1.4, 0.16) && t > 0.4 ? hex("#9cc4e4") : mix(snow, light, 0.25);
    if (below > 0.18) return light;
    if (noise(side * 10 + 40, t * 34, 7) > 0.83) return snow;
    return mix(deep, sea, smooth(-1, 0.2, below) * 0.8 + noise(side * 3, t * 9, 3) * 0.25);
  };
  const place = (t: number): Place => join(body, move(...along(spine, t)));
  return [
    part(body, tube(spine, girth, 0.92, 22, 22), { color: deep, gloss: 0.45, pattern: hide }),
    // A mouth that has swallowed rivers.
    part(on(body, 0, -8, 48, turn(10 + p.jaw)), ball(20, 3.4, 15, 0.8), mix(snow, light, 0.4)),
    ...pair((side) => [
      part(on(body, side * 21, 1, 39, turn(0, side * 60)), ball(6.4, 6.8, 3), { color: ink, gloss: 0.9 }),
      part(on(body, side * 22.6, 1, 40.6, turn(0, side * 60)), ball(4.2, 5, 2.2), glowing(hex("#ffcf4a"))),
      part(on(body, side * 23.4, 3.4, 42.4, turn(0, side * 60)), ball(1.6, 1.8, 1.2), snow),
      veil(body, side, p, [17, -2, 18], 78, 44, [sea, light], 0.006),
      veil(body, side, p, [9, 6, -34], 34, 24, [deep, light], 0.012, 0.2),
      veil(place(0.02), side, p, [0, 0, 0], 42, 30, [sea, snow], 0.014, 0.4),
      part(body, tube([[side * 10, 6, 52], [side * 22, 2, 64], [side * 34, 12 + wave(p.beat) * 4, 58 - p.flow * 14], [side * 44, 8 + wave(p.beat - 0.2) * 6, 40 - p.flow * 22]], (t) => 1.7 * (1.1 - t)), glowing(gold)),
      part(body, horn([[side * 8, 18, 34], [side * 14, 32, 28], [side * 24, 42, 14], [side * 26, 52, 4]], 4.6), metal(gold)),
      part(body, horn([[side * 15, 32, 26], [side * 24, 36, 30], [side * 28, 44, 32]], 3), metal(gold)),
    ]),
    // A crest of waves along its back.
    ...[0.2, 0.32, 0.44, 0.56, 0.68, 0.79].map((t, i) => {
      const high = 14 + 10 * Math.sin((i + 1.4) / 2.2);
      const curl: Vec[] = [[0, -4, 4], [0, high * 0.6, -2], [wave(p.beat + t), high, -high * 0.7], [wave(p.beat + t) * 2, high * 0.84, -high * 1.15]];
      return part(on(place(t), 0, girth(t) * 0.86, 0), tube(curl, (k) => 6.6 * (1.05 - k), 0.4, 10, 10), glowing(sea, (_side, k) => mix(sea, snow, k * 1.1)));
    }),
    part(on(body, 0, 21, 36, turn(-20)), ball(5.4, 6, 4), { ...gem(light), glow: 0.7 }),
    ...circling(body, p, light, 6, 62, -24),
  ];
}

// ---- the fox with nine tails

const foxBuild: BeastBuild = { height: 37, length: 38, stance: 8, neck: [21, 62] };

function fox(p: BeastPose): Solid[] {
  const j = beastJoints(p, foxBuild);
  const [coat, cream, rose, flame] = [hex("#fdf4f2"), snow, hex("#ff7f9f"), hex("#7fd0ff")];
  const fur = cloth(coat, (_side, t, below) => (below > 0.6 ? cream : t > 0.94 ? mix(coat, rose, 0.2) : undefined));
  const rump = on(j.body, 0, 3, -18);
  const tail = (i: number): Solid => {
    const aside = (i - 4) * 0.34;
    const sway = wave(p.beat - Math.abs(aside) * 0.2) * 5;
    const long = 78 - Math.abs(i - 4) * 3;
    const path = [0, 0.2, 0.45, 0.72, 1].map((t): Vec => [
      Math.sin(aside) * t * long + sway * t * t, Math.cos(aside * 0.8) * long * t ** 1.1 * (1 - p.flow * 0.5) - 4, -long * (0.44 * Math.sin(t * 2.4) + p.flow * t * 0.5),
    ]);
    const look: Pattern = (side, t) => (t > 0.62 ? mix(rose, flame, smooth(0.62, 0.95, t + side * 0.04)) : mix(coat, rose, smooth(0.35, 0.62, t) * 0.6));
    return part(rump, tube(path, (t) => 10 * (0.3 + Math.sin(Math.min(1, t * 1.04) * 2.8)) * (1.02 - t * 0.42), 0.8, 18, 12), { ...cloth(coat, look), glow: 0.35 });
  };
  const ear = (side: number): Solid[] => {
    const place = on(j.head, side * 8.6, 9, -3, turn(-8, side * 20, side * -(16 + wave(p.beat) * 2)));
    const shape = (long: number, wide: number) => tube([[0, -4, 0], [0, long * 0.4, 1], [0, long, -2]], (t) => wide * Math.min(1, (1.03 - t) * 1.5), 0.46, 12, 12);
    return [part(place, shape(25, 7.2), coat), part(on(place, 0, 0, 2.2), shape(20, 4.6), rose)];
  };
  return [
    ...Array.from({ length: 9 }, (_, i) => tail(i)), ...trunk(j, foxBuild, [8.4, 10.4, 10, 12.6, 11], 4, fur, mix(rose, ink, 0.55)),
    // The ruff on its chest.
    ...[-2, -1, 0, 1, 2].map((i) => part(on(j.body, i * 4.6, 2 - Math.abs(i), 24, turn(150 - Math.abs(i) * 4, 0, i * 12)), blade([[0, 0, 22], [-4.4, 4.4, 12], [-4, 4, 0]], 3.4), cream)),
    part(j.head, ball(13, 12, 13, 0.94), coat), part(on(j.head, 0, -4, 11, turn(8)), tube([[0, 0, -4], [0, -0.6, 6], [0, -1.4, 13]], (t) => 7.6 - t * 5.2, 0.8, 8, 12), cloth(cream)),
    part(on(j.head, 0, -3.6, 24.6), ball(2.2, 1.8, 1.8), ink), ...pair(ear),
    ...pair((side) => [
      part(on(j.head, side * 7, 1.4, 10.4, turn(0, side * 30, side * 24)), ball(4, 2.7, 2), { color: ink, gloss: 0.9 }),
      part(on(j.head, side * 7, 1.3, 11.4, turn(0, side * 30, side * 24)), ball(2.6, 2.1, 1.6), glowing(hex("#ff5a8a"))),
      part(on(j.head, side * 9.6, 3.4, 9.4, turn(0, side * 40, side * 34)), blade([[0, 0, 8], [-1, 1, 3], [0, 0, -4]], 1), glowing(rose)),
      ...[0, 1].map((i) => part(j.head, horn([[side * 10, -3 - i * 3, 2], [side * 15, -5 - i * 4, -1], [side * 20, -5 - i * 6, -6]], 4.6, 0.7), cream)),
      part(on(j.head, side * 12, 2, -2), ball(1.6), metal(gold)), part(on(j.head, side * 12.6, -7 + wave(p.beat), -2), ball(1.8, 4, 1.8), glowing(rose)),
    ]),
    part(on(j.head, 0, 8, 10.4, turn(-30)), ball(1.8, 4.4, 1.4), glowing(rose)), ...pair((side) => [part(on(j.head, side * 3, 9, 9.6, turn(-30, 0, side * -30)), ball(1, 3, 1), glowing(rose))]),
    part(on(j.body, 0, 5, 21, turn(62)), ring(13.4, 1.8), metal(gold)), part(on(j.body, 0, -5, 29), ball(3.6), { ...gem(flame), glow: 0.8 }),
    ...circling(j.body, p, flame, 5, 52, -16),
  ];
}

// ---- the phoenix that rises from its ashes

function phoenix(p: BeastPose): Solid[] {
  const body = join(move(p.x, 56 + p.y * 2 + wave(p.beat) * 3, p.z), turn(p.nod - 34 + p.flow * 16, p.yaw, p.tilt));
  const [red, fire, sun, pale] = [hex("#c9261c"), hex("#ff7a22"), hex("#ffc83a"), hex("#fff2b0")];
  const plumage: Pattern = (side, t, below) => {
    const [u, v] = [(side * 5 + 40) % 1, (t * 13) % 1];
    return below > 0.5 ? mix(sun, pale, 0.3) : Math.hypot(u - 0.5, v - 0.8) < 0.34 ? mix(fire, sun, t * 0.6) : undefined;
  };
  const neck: Vec[] = [[0, 4, 16], [0, 16, 28], [0, 32, 27], [0, 43, 34]];
  const head = join(body, move(0, 46, 36), turn(34 - p.flow * 16 + p.headNod, p.headYaw));
  const breast = join(body, turn(34), move(0, 0, 8));
  const plume = (i: number): Solid[] => {
    const aside = i - 3;
    const long = 112 - Math.abs(aside) * 9;
    const path = [0, 0.25, 0.5, 0.75, 1].map((t): Vec => [
      aside * (3 + 15 * t) + wave(p.beat - t * 0.6 + i * 0.11) * 8 * t, -2 - 10 * t + 26 * t * t + Math.abs(aside) * 2 * t, -20 - long * t,
    ]);
    const look: Pattern = (_side, t) => (t < 0.8 ? mix(red, sun, t * 1.1) : undefined);
    const [x, y, z] = at(body, path[4]!);
    return [
      part(body, tube(path, (t) => 2.2 + 4.8 * Math.sin(t * 2.9), 0.34, 20, 8), { ...glowing(sun, look), glow: 0.6 }),
      part(move(x, y, z), ball(7, 7, 7), glowing(fire)), part(move(x, y, z), ball(5, 7.6, 5), glowing(pale)), part(move(x, y, z), ball(3.4, 8.2, 3.4), glowing(hex("#35b7a8"))),
    ];
  };
  return [
    part(body, tube([[0, -2, -26], [0, 0, -8], [0, 2, 8], [0, 5, 20]], (t) => 5 + 11 * Math.sin(0.2 + t * 2.3), 1.05, 14, 16), { color: red, gloss: 0.3, pattern: plumage }),
    part(body, tube(neck, (t) => 9.6 - t * 4.4, 1, 12, 12), cloth(red, (_side, t, below) => (below > 0.3 ? sun : lines(t * 16, 2, 0.3) ? fire : undefined))),
    part(head, ball(7.6, 7.2, 8.6), red), part(on(head, 0, -1, 8), horn([[0, 0, -2], [0, 0, 6], [0, -4, 12]], 3.6), metal(gold)),
    ...pair((side) => [
      part(on(head, side * 6, 1.4, 3.6, turn(0, side * 60)), ball(2.6, 2.6, 1.4), ink), part(on(head, side * 6.4, 1.5, 4.2, turn(0, side * 60)), ball(1.6, 1.8, 1.2), glowing(pale)),
      part(head, horn([[side * 2, -6, 4], [side * 3, -10, 5], [side * 2, -14, 3]], 2.4), cinnabar),
    ]),
    // Its crown burns.
    ...[-2, -1, 0, 1, 2].flatMap((i) => {
      const tip: Vec = [i * 7 + wave(p.beat + i * 0.2) * 2, 27 - Math.abs(i) * 3, -12 - p.flow * 8];
      return [part(head, tube([[i, 4, 0], [i * 3, 14, -3], tip], (t) => 1.2 + t * 1.2, 1, 10, 8), glowing(sun)), part(on(head, ...tip), ball(3.4, 4.6, 2.6), glowing(fire))];
    }),
    ...feathers(fire, red, sun, 1.5, 0.5)(breast, p), ...feathers(sun, fire, pale, 0.96, 0.6)(on(breast, 0, 3, 4), p),
    ...Array.from({ length: 7 }, (_, i) => plume(i)).flat(),
    ...pair((side) => [part(body, tube([[side * 6, -10, -2], [side * 7, -20, -8], [side * 7, -27, -16]], (t) => 3.4 - t * 1.6), metal(gold)), ...[-1, 0, 1].map((i) => part(body, horn([[side * 7, -27, -16], [side * 7 + i * 4, -32, -14], [side * 7 + i * 5, -35, -18]], 2), metal(gold)))]),
    ...circling(body, p, fire, 6, 58, -18),
  ];
}

// ---- the dragon that lights the dark: its open eye is the day

function dragon(p: BeastPose): Solid[] {
  const body = join(move(p.x, 34 + p.y * 2 + wave(p.beat) * 2, p.z), turn(p.nod, p.yaw, p.tilt));
  const [scale, dark, belly, ember] = [hex("#a3231f"), hex("#4a1420"), hex("#f0c46a"), hex("#ff8a2a")];
  const winding = (t: number): Vec => {
    const a = t * 11.6 + 1.2 + wave(p.beat) * 0.08;
    const r = 54 - t * 34;
    const coil: Vec = [Math.sin(a) * r, -26 + 112 * t ** 1.3, Math.cos(a) * r * 0.86 - 8];
    const flight: Vec = [Math.sin(t * 8 - p.beat * 6.28) * 17 * (1.1 - t), 12 + 10 * Math.sin(t * 5) + t * 20, -92 + t * 124];
    return [0, 1, 2].map((k) => coil[k as 0] * (1 - p.flow) + flight[k as 0] * p.flow) as unknown as Vec;
  };
  const spine = Array.from({ length: 17 }, (_, i) => winding(i / 16));
  const girth = (t: number): number => 2.2 + 9.6 * smooth(0, 0.45, t) - 1.6 * smooth(0.8, 1, t);
  const hide: Pattern = (side, t, below) => {
    if (below > 0.45) return lines(t * 60, 1.6, 0.16) ? shade(belly, 0.7) : belly;
    const [u, v] = [(side * 4 + 40) % 1, (t * 44) % 1];
    return Math.hypot(u - 0.5, v - 0.85) < 0.3 ? mix(scale, ember, 0.45) : mix(dark, scale, smooth(-1, -0.1, below));
  };
  const place = (t: number): Place => join(body, move(...along(spine, t)));
  const ahead = spine[16]!;
  const head = join(body, move(ahead[0], ahead[1] + 6, ahead[2] + 9), turn(8 + p.headNod, p.headYaw));
  const horns = (side: number): Solid[] => [
    part(head, horn([[side * 6, 9, -4], [side * 11, 20, -14], [side * 17, 27, -28], [side * 15, 36, -38]], 3.8), metal(gold)), part(head, horn([[side * 11, 19, -13], [side * 18, 27, -14], [side * 20, 36, -10]], 2.6), metal(gold)),
  ];
  return [
    part(body, tube(spine, girth, 0.96, 72, 14), { color: scale, gloss: 0.35, pattern: hide }),
    // Flames run along its back.
    ...Array.from({ length: 15 }, (_, i) => {
      const t = 0.1 + i * 0.058;
      const [x, y, z] = along(spine, t);
      const high = 9 + 6 * Math.sin(i * 1.9);
      const tip: Vec = [x * 1.16 + wave(p.beat + i * 0.2) * 3, y + girth(t) + high, z * (1.1 - p.flow * 0.1) - 5 - p.flow * 8];
      return part(body, tube([[x, y + girth(t) * 0.5, z], [x * 1.08, y + girth(t) + high * 0.4, z - 2], tip], (k) => 4.8 * (1.04 - k), 0.7, 8, 8), glowing(ember, (_side, k) => mix(cinnabar, hex("#ffe08a"), k)));
    }),
    part(head, ball(11.4, 9.8, 13, 0.86), scale), part(on(head, 0, -3, 13), ball(8.6, 5.6, 11.6, 0.72), mix(scale, ember, 0.25)), part(on(head, 0, 1, 22), ball(6.6, 3.6, 4.2, 0.8), metal(gold)),
    part(on(head, 0, -9.6 - p.jaw * 0.1, 10, turn(16 + p.jaw * 0.7)), ball(7.4, 2.8, 11, 0.7), belly), part(on(head, 0, -7, 11), ball(6.8, 2.6, 10), shade(cinnabar, 0.5)),
    ...pair((side) => [
      ...horns(side), ...[0, 1, 2].map((i) => part(on(head, side * (2.4 + i * 2), -6.4, 21 - i * 4, turn(180)), blade([[-1, 1, 0], [0, 0, 4.6 - i]], 1), bone)),
      // One eye is the day, the other one the night.
      part(on(head, side * 8, 4, 7.4, turn(0, side * 40)), ball(4, 3.6, 2.4), ink), part(on(head, side * 8.4, 4, 8.4, turn(0, side * 40)), ball(3, 2.9, 2), glowing(side > 0 ? hex("#ffe26a") : hex("#a8c8ff"))),
      part(on(head, side * 7.6, 8.6, 8, turn(0, side * 24, side * 24)), ball(6, 2, 3.6, 0.7), metal(gold)),
      part(head, tube([[side * 6, -2, 23], [side * 18, 2, 30], [side * 27, -6 + wave(p.beat) * 4, 22 - p.flow * 14], [side * 36, 4 + wave(p.beat - 0.2) * 5, 12 - p.flow * 26]], (t) => 1.5 * (1.15 - t)), glowing(gold)),
      ...[0, 1, 2, 3].map((i) => part(head, tube([[side * 9, 4 - i * 4, -4], [side * 17, 5 - i * 7, -12], [side * (24 - i * 2) + wave(p.beat + i * 0.2) * 2, 9 - i * 10, -26]], (t) => 4.4 * (1.05 - t), 0.8, 9, 8), glowing(ember, (_side, t) => mix(cinnabar, hex("#ffe08a"), t)))),
      ...[0.34, 0.72].flatMap((t) => {
        const root = place(t);
        const claw: Vec = [side * 22, -12, 12];
        return [part(root, tube([[side * 6, -2, 0], [side * 18, 0, 3], claw], (k) => 4.6 - k * 1.6, 1, 9, 10), scale), ...[-1, 0, 1].map((k) => part(root, horn([claw, [claw[0] + side * 2 + k * 4, claw[1] - 5, claw[2] + 6], [claw[0] + k * 5, claw[1] - 10, claw[2] + 7]], 2.4), metal(gold)))];
      }),
    ]),
    // The candle that it carries before it.
    part(on(head, 0, -2, 42 + wave(p.beat) * 2), ball(7, 7, 7), { ...gem(hex("#fff0b0")), glow: 1 }), wisp(on(head, 0, 8, 42 + wave(p.beat) * 2), ember, p.beat, 1.4),
  ];
}

// ---- what a companion looks like while it rises: a lion of the tombs

interface Lion {
  readonly hide: Rgb;
  readonly mane: Rgb;
  readonly trim: Rgb;
  readonly glow: Rgb;
  readonly pattern?: Pattern;
  readonly gloss: number;
  /** The higher its rank, the more there is of it. */
  readonly rank: 1 | 2 | 3;
}

const lionBuild: BeastBuild = { height: 32, length: 38, stance: 12, neck: [16, 58] };

const lion = ({ hide, mane, trim, glow, pattern, gloss, rank }: Lion) => (p: BeastPose): Solid[] => {
  const j = beastJoints(p, lionBuild);
  const skin = { color: hide, gloss, ...(pattern && { pattern }) };
  const curl = (place: Place, r: number, turned = 0): Solid[] => [part(place, ball(r, r, r * 0.8), { color: mane, gloss }), part(on(place, 0, 0, r * 0.5, turn(90, 0, turned)), ring(r * 0.62, r * 0.14), { color: trim, gloss: 0.6 })];
  const flames = rank < 3 ? [] : [0, 1, 2, 3].flatMap((i) => pair((side) => [part(j.body, tube([[side * 12, 6, 14 - i * 11], [side * 20, 18, 6 - i * 11 - p.flow * 6], [side * (19 + i) + wave(p.beat + i * 0.2) * 3, 34, -6 - i * 11 - p.flow * 14]], (t) => 6 * (1.04 - t), 0.7, 9, 8), glowing(glow, (_side, t) => mix(glow, snow, t)))]));
  return [
    ...trunk(j, lionBuild, [12, 14.6, 14, 18, 16], 7, skin, { color: trim, gloss }), ...flames,
    part(j.head, ball(19, 17, 17, 0.84), skin),
    ...Array.from({ length: 11 }, (_, i) => {
      const a = (i / 10 - 0.5) * 4.5;
      return curl(on(j.head, Math.sin(a) * 19, Math.cos(a) * 17, -5, turn(0, Math.sin(a) * 50)), 7.4, i * 30);
    }).flat(),
    ...[-1, 0, 1].flatMap((i) => curl(on(j.head, i * 11, 12 - Math.abs(i) * 3, -17, turn(-20, 180)), 7.8)),
    part(on(j.head, 0, -5, 14), ball(13, 8.4, 9, 0.7), skin), part(on(j.head, 0, 0.4, 22), ball(6.4, 4, 4, 0.8), { color: trim, gloss: 0.6 }),
    part(on(j.head, 0, -13 - p.jaw * 0.14, 11, turn(p.jaw * 0.7 + 8)), ball(11, 3.4, 10, 0.7), skin), part(on(j.head, 0, -9.6, 13.4), ball(10.6, 3, 8.4, 0.7), shade(cinnabar, 0.55)),
    ...[-8, -3, 3, 8].map((x) => part(on(j.head, x, -7.6, 20.4 - Math.abs(x) * 0.3, turn(180)), blade([[-1.4, 1.4, 0], [0, 0, Math.abs(x) > 5 ? 7 : 4]], 1.2), bone)),
    ...pair((side) => [
      part(on(j.head, side * 8.6, 5, 14, turn(0, side * 18)), ball(5.2, 5.2, 3.4), ink), part(on(j.head, side * 8.8, 5, 15.6, turn(0, side * 18)), ball(3.8, 4, 2.6), glowing(glow)),
      part(on(j.head, side * 9, 11, 14, turn(0, side * 14, side * 22)), ball(8, 2.8, 4.4, 0.7), { color: trim, gloss: 0.6 }),
      part(j.head, horn([[side * 14, 9, 4], [side * 21, 15, 1], [side * 27, 23, -5]], 6, 0.5), skin),
    ]),
    part(on(j.head, 0, 12, 13.4), ball(3.4, 4.4, 2.4), { ...gem(glow), glow: 0.7 }),
    ...(rank > 1 ? [part(j.head, horn([[0, 15, 6], [0, 28, 8], [0, 40, 0]], 4.6), metal(gold))] : []),
    part(on(j.body, 0, 3, 22, turn(62)), ring(20, 3), { color: trim, gloss: 0.7 }), part(on(j.body, 0, -10, 32), ball(6.4), metal(gold)), part(on(j.body, 0, -15, 33.4), ball(2), ink),
    ...[-1, 0, 1].map((i) => part(on(j.body, 0, 4, -22), tube([[i * 3, 0, 0], [i * 9 + wave(p.beat) * 3, 16, -8], [i * 12 + wave(p.beat - 0.2) * 5, 34 - Math.abs(i) * 6, -6 - p.flow * 16], [i * 9, 42 - Math.abs(i) * 8, 4 - p.flow * 22]], (t) => 5.4 * (1.1 - t), 1, 12, 10), rank > 2 ? glowing(glow) : { color: mane, gloss })),
    ...circling(j.body, p, glow, rank + 2, 50, -14),
  ];
};

const stone = lion({
  hide: hex("#8d9690"), mane: hex("#76827c"), trim: hex("#b9bda8"), glow: hex("#6affc8"), gloss: 0.05, rank: 1,
  pattern: (x, y, z) => (noise(x * 4 + 9, y * 9 + z * 4, 5) > 0.72 ? hex("#6f8f72") : noise(x * 7, y * 26, 9) > 0.8 ? hex("#a9b0a4") : undefined),
});
const jadeLion = lion({
  hide: hex("#3fb58e"), mane: hex("#8fe6c2"), trim: gold, glow: hex("#d8fff0"), gloss: 0.8, rank: 2,
  pattern: (x, y, z) => mix(hex("#2f9c7c"), hex("#a8f0d0"), noise(x * 2 + 5, y * 6 + z * 2, 4)),
});
const gilded = lion({
  hide: hex("#e9b23c"), mane: hex("#fff0a8"), trim: hex("#c8402f"), glow: hex("#ff9a2a"), gloss: 0.8, rank: 3,
  pattern: (side, t) => (Math.hypot(((side * 4 + 40) % 1) - 0.5, ((t * 12) % 1) - 0.8) < 0.3 ? hex("#ffe08a") : undefined),
});

// ---- the general whom heaven has set over the tombs

const celestial = warlord({
  plate: hex("#dfe6f2"), mail: hex("#3f64b4"), worn: hex("#8fb4e8"), trim: gold, cape: hex("#2f56c8"),
  heart: hex("#7fe3ff"), eyes: hex("#9fefff"),
});

/** Flags behind his shoulders, a ring of light behind his head. */
function general(p: Pose): Solid[] {
  const { chest, head } = joints(p, giant);
  const flags = pair((side) => [0, 1].flatMap((i) => {
    const pole = on(chest, side * 9, 18, -16, turn(-8, 0, side * -(24 + i * 30)));
    const sheet = surface(8, 8, (u, v) => at(pole, [side * (2 + u * 20), 62 - v * 30 * (1 - u * 0.5), -2 + wave(p.beat - u * 0.8 + i * 0.3) * 4 * u - u * p.flow * 12]), { thin: true, mark: (u, v) => [u, v, 0] });
    return [part(pole, tube([[0, 0, 0], [0, 70, 0]], () => 1.5, 1, 2, 7), metal(gold)), part(on(pole, 0, 72, 0), horn([[0, 0, 0], [0, 5, 0], [0, 10, 0]], 3), metal(gold)), part(still, sheet, cloth(hex("#3f6ae0"), (u, v) => (u < 0.08 || v < 0.08 || v > 0.9 || u > 0.9 ? gold : Math.hypot(u - 0.36, v - 0.5) < 0.18 ? snow : undefined)))];
  }));
  const halo = on(head, 0, 12, -26, turn(90));
  const rays = Array.from({ length: 12 }, (_, i) => part(on(head, 0, 12, -26, turn(0, 0, i * 30)), blade([[0, 0, 47], [-2.4, 2.4, 40], [0, 0, 34]], 1), glowing(gold)));
  return [...celestial(p), ...flags, part(halo, ring(34, 1.6), glowing(hex("#ffe9a0"))), ...rays];
}

export const forms = {
  kun: form(kun, flyer(30, 40), 2.1, 1),
  fox: form(fox, runner(30, 34), 2.2, 1),
  phoenix: form(phoenix, flyer(30, 40), 1.9, 0.9),
  dragon: form(dragon, flyer(30, 40), 1.75, 0.78),
  general: () => ({ ...figure(fighter(chop(wideStance), wideStance), general, 2), ...figure({ show: stand(wideStance) }, general, 0.8) }),
  stone: form(stone, runner(26, 30), 2.3, 1.38),
  jade: form(jadeLion, runner(26, 30), 2.4, 1.42),
  gilded: form(gilded, runner(26, 30), 2.5, 1.4),
} satisfies Readonly<Record<string, () => Figure>>;
