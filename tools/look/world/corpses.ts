import { type Action, die, type Figure, figure, keyed, stand } from "./motion.js";
import { smooth, wave } from "./paint.js";
import { bone, cinnabar, gold, hex, ink, mix, type Rgb, shade } from "./palette.js";
import { cloth, eyes, gem, glowing, lines, metal, on, type Pattern, pair, part, trail } from "./parts.js";
import { clothes, headShape } from "./people.js";
import { joints, type Pose, rest } from "./rig.js";
import { at, ball, blade, lathe, ring, still, surface, tube, turn, type Vec } from "./shapes.js";
import type { Solid } from "./solid.js";

/** What the dead were buried in. */
export interface Shroud {
  readonly robe: Rgb;
  readonly trim: Rgb;
  readonly flesh: Rgb;
  readonly gaze: Rgb;
  /** An official wears his hat, a bride her veil. */
  readonly head: "hat" | "veil";
}

/** Arms ahead, knees stiff. */
const stiff: Pose = {
  ...rest, bow: 0, headNod: -6, rLift: 84, rOut: 3, rBend: 6, rWrist: 0, lLift: 80, lOut: 3, lBend: 6, lWrist: 0,
  rFootX: -6, rFootZ: 0, rFootYaw: 0, lFootX: 6, lFootZ: 0, lFootYaw: 0,
};

const hop: Action<Pose> = {
  frames: 8, perSecond: 13, loop: true, stride: 74,
  pose: (t) => {
    const up = Math.sin(Math.PI * t);
    const feet = { rFootY: up * 13, lFootY: up * 13, rFootNod: up * 24, lFootNod: up * 24 };
    return { ...stiff, ...feet, beat: t, flow: 0.5, y: up * 15 - 3 * (1 - up), nod: 5, rLift: 84 + up * 8, lLift: 82 + up * 8 };
  },
};

const clawing = keyed(stiff, 8, 16, [
  [0, { rLift: 120, lLift: 116, bow: -10, y: 2 }],
  [2, { rLift: 156, lLift: 152, rOut: 14, lOut: 14, bow: -18, headNod: 8, y: 8, rFootY: 6, lFootY: 6 }],
  [3, { rLift: 90, lLift: 86, bow: 12, y: 3, z: 8, rFootZ: 8, lFootZ: 8 }],
  [4, { rLift: 48, lLift: 44, rOut: -6, lOut: -6, bow: 28, headNod: -26, y: -7, z: 13, rFootY: 0, lFootY: 0, flow: 0.7 }],
  [7, { ...stiff }],
]);

const face = ({ flesh }: Shroud): Pattern => (x, y, z) => {
  if (z < 0) return undefined;
  const side = Math.abs(x);
  if (side < 8 && Math.abs(y + 12 - side * 0.12) < 1.1) return ink;
  const hollow = ((side - 8.5) / 7.6) ** 2 + ((y + 2) / 8) ** 2;
  const cheek = ((side - 12) / 4) ** 2 + ((y + 10) / 3) ** 2;
  return mix(flesh, shade(flesh, 0.4), smooth(1.2, 0.2, hollow) * 0.85 + smooth(1, 0.4, cheek) * 0.3);
};

/** The yellow paper that keeps them still, as long as it holds. */
function spell(head: Solid["place"], beat: number): Solid {
  const sheet = surface(3, 8, (u, v) => [-5.4 + u * 10.8, 12 - v * 27, 21 + Math.sin(v * 2.6) * 2.4 + v * 1.5], { thin: true });
  const written: Pattern = (x, y) => {
    const isSeal = y > 4 && Math.abs(x) < 3.4 && (Math.abs(x) > 2.2 || y > 9 || y < 5.4);
    return isSeal || Math.abs(x) < 0.8 || (lines(y, 4.4, 0.55) && Math.abs(x) < 3.6) ? cinnabar : undefined;
  };
  return part(on(head, 0, 0, 0, turn(wave(beat) * 3)), sheet, { color: hex("#f6d861"), glow: 0.35, pattern: written });
}

/** Threads of red silk that fall from the knot of the hat to its brim. */
const silk: Pattern = (x, _y, z) => (lines(Math.atan2(x, z) * 12, 2.6, 0.5) ? shade(cinnabar, 0.66) : undefined);

function hat(head: Solid["place"], { robe, gaze }: Shroud, p: Pose): Solid[] {
  const brim = shade(robe, 0.32);
  const [x, y, z] = at(head, [0, 24, -12]);
  const feather = [0, 0.3, 0.6, 1].map((t): Vec => [x + wave(p.beat - t * 0.4) * 3 * t, y + 3 - 16 * t * t, z - 30 * t]);
  const barbs = cloth(hex("#1f7a6a"), (_side, t) => (t > 0.72 && t < 0.9 ? hex("#3a6cff") : t > 0.66 ? gold : undefined));
  return [
    part(on(head, 0, 9, -1), lathe([[20, 12], [27, 9], [28.5, 3], [26, -3], [22.5, -4]], 0.96), cloth(brim)),
    part(on(head, 0, 12, -1), lathe([[0, 17], [5, 16], [15, 11], [21.5, 3], [22, 0]], 0.96), cloth(cinnabar, silk)),
    part(on(head, 0, 30, -1), ball(4, 5, 4), gem(gaze)), part(on(head, 0, 26, -1), ring(4.6, 1.4), metal(gold)),
    part(still, tube(feather, (t) => 2 + 3.4 * Math.sin(t * 2.6), 0.35, 14, 8), barbs),
  ];
}

function veil(head: Solid["place"], { robe }: Shroud, p: Pose): Solid[] {
  const cover = surface(22, 8, (u, v) => {
    const a = (0.5 + (u - 0.5) * 0.72) * Math.PI * 2;
    const r = 25 * Math.min(1, Math.sin(v * 3.4 + 0.05) + (v > 0.4 ? 1 : 0)) + v * 4 + wave(p.beat + u * 3) * v * 1.6;
    return [Math.sin(a) * r, 25 - v ** 1.5 * 54, Math.cos(a) * r];
  }, { thin: true, mark: (u, v) => [u, v, 0] });
  const hem = cloth(robe, (u, v) => (v > 0.9 || Math.abs(u - 0.5) > 0.47 ? gold : lines(v * 9 + u * 4, 3, 0.22) ? shade(robe, 1.3) : undefined));
  const crown = [-2, -1, 0, 1, 2].map((i) => part(on(head, i * 7.4, 21 - Math.abs(i) * 2, 15 - Math.abs(i) * 2.4), ball(3.4 - Math.abs(i) * 0.3), gem(i % 2 === 0 ? gold : cinnabar)));
  return [
    part(on(head, 0, 1, -3), ball(23, 19, 21), ink), part(head, cover, hem), ...crown,
    ...pair((side) => [part(still, tube(trail(at(head, [side * 20, 12, 12]), 26, p, 3), () => 1.3), metal(gold))]),
  ];
}

function corpse(look: Shroud): (p: Pose) => Solid[] {
  const { robe, trim, flesh, gaze } = look;
  return (p) => {
    const j = joints(p);
    const badge: Pattern = (x, y) => {
      const rim = Math.max(Math.abs(x), Math.abs(y));
      if (rim > 6.6) return gold;
      return x * x + (y - 1) ** 2 < 9 ? cinnabar : lines(y + Math.abs(x) * 0.6, 3.4, 0.5) ? trim : shade(robe, 0.6);
    };
    return [
      part(j.head, headShape, { color: flesh, glow: 0.25, pattern: face(look) }), ...eyes(j.head, gaze, 8.8, -2, 17.4, 3.8),
      ...pair((side) => [part(on(j.head, side * 4.2, -13, 17.6, turn(180)), blade([[-1.5, 1.5, 0], [0, 0, 6]], 1.2), bone)]),
      ...(look.head === "hat" ? hat(j.head, look, p) : veil(j.head, look, p)), spell(j.head, p.beat),
      ...clothes(j, { coat: robe, trim, shirt: shade(robe, 0.7), trousers: ink, boots: shade(ink, 1.4), length: 33 }),
      part(on(j.chest, 0, 12, 11.5), surface(2, 2, (u, v) => [(u - 0.5) * 16, (0.5 - v) * 16, 0], { thin: true }), cloth(gold, badge)),
      part(on(j.chest, 0, 25, 0), ring(11, 2, 0.9), glowing(gold)),
      ...[j.rArm, j.lArm].flatMap((arm) => [
        part(on(arm.end, 0, 4, 0), lathe([[6, 6], [9.4, -3], [8, -4]]), trim), part(arm.end, ball(6, 6.4, 6), flesh),
        ...[-3.4, 0, 3.4].map((x) => part(on(arm.end, x, -4, 0, turn(180)), blade([[-1.2, 1.2, 0], [0, 0, 13]], 1), shade(ink, 1.2))),
      ]),
    ];
  };
}

/** The dead who get up again: they hop, since their knees don't bend any more. */
export const corpses = (look: Shroud, grown = 1.06) => (): Figure =>
  figure({ stand: stand(stiff), run: hop, strike: clawing, die: die(stiff) }, corpse(look), grown);
