import { type Action, beastRun, beastStand, type Figure, figure, gallop } from "../motion.js";
import { noise, wave } from "../paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, lantern, mix, type Rgb, shade, snow } from "../palette.js";
import { cloth, gem, glowing, lines, metal, on, type Pattern, pair, part, trunk } from "../parts.js";
import { type BeastBuild, type BeastPose, beastJoints } from "../rig.js";
import { ball, blade, horn, join, move, type Place, ring, size, tube, turn, type Vec } from "../shapes.js";
import type { Solid } from "../solid.js";

/** Young spirit beasts: a large head on small feet. What one has that the others lack hangs on head, back and rump. */
interface Cub {
  readonly coat: Rgb;
  readonly belly: Rgb;
  readonly eye: Rgb;
  readonly paws?: Rgb;
  readonly collar?: Rgb;
  readonly hide?: Pattern;
  readonly face?: Pattern;
  readonly nose?: Rgb;
  /** How long its snout is. */
  readonly snout?: number;
  readonly head: (head: Place, p: BeastPose) => Solid[];
  readonly back?: (body: Place, p: BeastPose) => Solid[];
  readonly tail: (rump: Place, p: BeastPose) => Solid[];
}

const build: BeastBuild = { height: 19, length: 21, stance: 7.5, neck: [9, 52] };

const cub = ({ coat, belly, eye, paws = belly, collar, hide, face, nose = ink, snout = 6, head, back, tail }: Cub) => (p: BeastPose): Solid[] => {
  const j = beastJoints(p, build);
  const blink = p.beat > 0.82 && p.beat < 0.9 ? 0.2 : 1;
  const fur = cloth(coat, (x, t, below) => (below > 0.62 ? belly : hide?.(x, t, below)));
  return [
    ...trunk(j, build, [7.5, 10, 10.5, 11, 8.5], 3.6, fur, paws), ...tail(on(j.body, 0, 3, -14), p), ...(back?.(j.body, p) ?? []),
    part(j.head, ball(16, 14.4, 14.6, 0.92), cloth(coat, face)), part(on(j.head, 0, -5, 10), ball(7.4, 5.4, snout, 0.9), belly),
    part(on(j.head, 0, -2.6, 10 + snout * 0.94), ball(2.2, 1.7, 1.6), nose),
    ...pair((side) => [
      part(on(j.head, side * 7.4, 0.6, 12.2, turn(0, side * 22)), ball(3.5, 4.4 * blink, 2), { color: ink, gloss: 0.9 }),
      part(on(j.head, side * 7.2, 0.2, 13.4, turn(0, side * 22)), ball(2.3, 3 * blink, 1.4), glowing(eye)),
      part(on(j.head, side * 6.4, 2, 14.6), ball(1, 1.2 * blink, 0.7), snow),
      part(on(j.head, side * 10.6, -4.4, 9.6), ball(2.8, 1.7, 1.4), mix(coat, hex("#ff8a8a"), 0.6)),
    ]),
    ...(collar ? [part(on(j.head, 0, -11, -5, turn(52)), ring(10.6, 1.7), collar), part(on(j.head, 0, -15.6, 4), ball(2.9), metal(gold))] : []),
    ...head(j.head, p),
  ];
};

const ears = (coat: Rgb, inner: Rgb, high: number, wide: number, apart: number, lean = 14) => (head: Place, p: BeastPose): Solid[] => pair((side) => {
  const place = on(head, side * apart, 9, -2, turn(-6, side * 24, side * -(lean + wave(p.beat + side * 0.1) * 2)));
  const ear = (long: number, thick: number): Solid["mesh"] => tube([[0, -4, 0], [0, long * 0.3, 0.6], [0, long, -1]], (t) => thick * Math.min(1, (1.04 - t) * 1.5), 0.46, 12, 12);
  return [part(place, ear(high, wide), coat), part(on(place, 0, 0, 1.9), ear(high * 0.8, wide * 0.62), inner)];
});

const roundEars = (coat: Rgb, inner: Rgb) => (head: Place): Solid[] => pair((side) => [
  part(on(head, side * 11.4, 11.6, -2, turn(0, 0, side * -20)), ball(5.6, 5.8, 2.8, 0.9), coat), part(on(head, side * 11.2, 11.4, 0), ball(3.4, 3.6, 1.8), inner),
]);

/** A bushy tail that rises from the rump and curls back; `aside` fans several out. */
const brush = (rump: Place, p: BeastPose, aside: number, long: number, thick: number, coat: Rgb, tip: Rgb, burns = false): Solid => {
  const sway = wave(p.beat - Math.abs(aside) * 0.12) * 3;
  const path = [0, 0.28, 0.6, 1].map((t): Vec => [
    Math.sin(aside) * t * long * 0.86 + sway * t, Math.cos(aside * 0.72) * long * (t ** 1.15) * (1 - p.flow * 0.55), -long * (0.42 * Math.sin(t * 2.3) + p.flow * t * 0.6),
  ]);
  const look: Pattern = (_side, t) => (t > 0.66 ? tip : t > 0.58 ? mix(coat, tip, (t - 0.58) * 12) : undefined);
  return part(rump, tube(path, (t) => thick * (0.34 + Math.sin(Math.min(1, t * 1.06) * 2.75)) * (1.04 - t * 0.5), 0.86, 14, 11), burns ? glowing(coat, look) : cloth(coat, look));
};

const wisp = (place: Place, color: Rgb, beat: number, grown = 1): Solid[] => [
  part(join(place, size(grown)), tube([[0, -4, 0], [wave(beat) * 1.6, 3, 0], [wave(beat + 0.2) * 3, 14, 0]], (t) => 4.4 * Math.sin(Math.min(1, 0.16 + t * 0.9) * Math.PI) + 0.2, 1, 12, 10), glowing(color, (_side, t) => mix(snow, color, Math.min(1, t * 1.6)))),
];

interface FoxRank {
  readonly coat: Rgb;
  readonly belly: Rgb;
  readonly tip: Rgb;
  readonly eye: Rgb;
  readonly tails: number;
  readonly grown: number;
}

/** Each rank has one tail more, up to nine. */
const FOXES: readonly FoxRank[] = ([
  ["#e79a4c", "#fff1dc", "#ffffff", "#f0b030", 1, 0.84],
  ["#b9c6dc", "#ffffff", "#7fa6e8", "#5fb8f0", 2, 0.9],
  ["#e2603a", "#ffe9d0", "#ffffff", "#ffc23a", 3, 0.94],
  ["#8a3f2c", "#ffd9a8", "#ffb12e", "#ffdd5a", 4, 0.98],
  ["#3fa98c", "#e4fff2", "#c9ffe0", "#f2ff8a", 5, 1],
  ["#eef5fc", "#ffffff", "#8fdcff", "#58c4ff", 6, 1.03],
  ["#8a62c8", "#f2e2ff", "#ffb0f0", "#ff8af0", 7, 1.06],
  ["#f0b93c", "#fff6d8", "#ffffff", "#ff5a3c", 8, 1.09],
  ["#3a3450", "#c9bce6", "#b07cff", "#ff5ad0", 9, 1.12],
  ["#fdf6ff", "#ffffff", "#ffc0dc", "#ffb347", 9, 1.16],
] as const).map(([coat, belly, tip, eye, tails, grown]) => ({ coat: hex(coat), belly: hex(belly), tip: hex(tip), eye: hex(eye), tails, grown }));

const foxHead = ({ coat, belly, tip, eye }: FoxRank, rank: number) => {
  const listen = ears(coat, mix(tip, hex("#ffb6c4"), 0.4), 17, 6.4, 9.4);
  return (head: Place, p: BeastPose): Solid[] => [
    ...listen(head, p), ...pair((side) => [-2, -7].map((y, i) => part(head, horn([[side * 11, y, 3], [side * 16, y - 1, 1], [side * (21 - i * 2), y - 3 - i * 2, -2]], 4, 0.7), belly))),
    ...(rank >= 3 ? [part(on(head, 0, 8.4, 11.8, turn(-34)), ball(1.7, 3.9, 1.2), glowing(eye))] : []),
    ...(rank >= 6 ? pair((side) => [part(head, horn([[side * 4, 13, 6], [side * 6, 20, 8], [side * 4, 27, 5]], 2.1), metal(gold))]) : []),
    ...(rank >= 8 ? [part(on(head, 0, 33, -5, turn(-16)), ring(15, 1), glowing(mix(gold, tip, 0.3)))] : []),
  ];
};

const fox = (look: FoxRank, i: number): ((p: BeastPose) => Solid[]) => cub({
  ...look, paws: i % 2 ? look.tip : shade(look.coat, 0.45), collar: i >= 1 ? [cinnabar, jade, gold, hex("#4a7fd0")][i % 4] : undefined,
  head: foxHead(look, i),
  tail: (rump, p) => Array.from({ length: look.tails }, (_, k) => brush(rump, p, (k - (look.tails - 1) / 2) * (look.tails > 5 ? 0.34 : 0.44), 33 + i * 1.2, 7.4 - i * 0.14, look.coat, look.tip, i >= 6)),
  back: (body, p) => (i < 3 ? [] : Array.from({ length: Math.min(5, i - 2) }, (_, k) => {
    const a = p.beat + k / Math.min(5, i - 2);
    return wisp(on(body, wave(a) * 36, 30 + wave(a * 2) * 5 + k * 3, wave(a + 0.25) * 34 - 8), look.tip, p.beat + k * 0.3, 0.8);
  }).flat()),
});

const rabbit = cub({
  coat: hex("#f6f2fa"), belly: hex("#ffffff"), eye: hex("#ff5a7a"), collar: hex("#8f7cc0"), nose: hex("#ff9fb4"), snout: 4.4,
  head: (head, p) => [
    ...ears(hex("#f6f2fa"), hex("#ffb6cc"), 34, 5, 6, 8)(head, p),
    ...[0, 1, 2, 3, 4].map((i) => part(on(head, 11, 13, 2, turn(20, 0, i * 72)), blade([[0, 0, 7], [-2.6, 2.6, 4], [-0.6, 0.6, 0]], 1), hex("#ffd0e4"))), part(on(head, 11, 13, 3.6), ball(1.9), metal(gold)),
  ],
  tail: (rump) => [part(on(rump, 0, 2, -3), ball(6.4), snow)],
  back: (body, p) => [part(on(body, -14, 32, -26, turn(0, -45)), ball(17, 17, 1.6), { color: hex("#fff3c0"), glow: 0.9, alpha: 0.9, pattern: (x, y) => (noise(x / 6 + 3, y / 6, 4) > 0.62 ? hex("#f2dc9a") : undefined) }), ...wisp(on(body, -24, 22 + wave(p.beat) * 3, -6), hex("#d8c8ff"), p.beat, 0.7)],
});

const cat = cub({
  coat: hex("#3a3644"), belly: hex("#f4f0ee"), eye: hex("#8af0a0"), collar: cinnabar, snout: 4.6, nose: hex("#ff9fa8"),
  face: (x, y, z) => (z > 0 && Math.abs(x) < 5 - y * 0.32 && y < 10 ? hex("#f4f0ee") : undefined),
  head: ears(hex("#3a3644"), hex("#ffb6b0"), 12, 6, 9.6, 20),
  tail: (rump, p) => [part(rump, tube([[0, 0, 0], [6 + wave(p.beat) * 3, 10, -11], [11 + wave(p.beat - 0.2) * 5, 25, -9], [4 + wave(p.beat - 0.3) * 6, 36, -3]], (t) => 3.4 - t * 0.6, 1, 12, 9), cloth(hex("#3a3644"), (_side, t) => (t > 0.8 ? hex("#f4f0ee") : undefined)))],
});

const stripe = hex("#4a3040");
const tiger = cub({
  coat: hex("#f2a544"), belly: hex("#fff4e0"), eye: hex("#5fd0ff"), collar: hex("#3f6fa8"), nose: hex("#c8605a"), snout: 5.4,
  hide: (x, t) => (lines(t * 13 + noise(x * 3, t * 16, 3) * 1.4, 1.7, 0.34) ? stripe : undefined),
  face: (x, y, z) => (z > -4 && y > 4 && (Math.abs(x) < 1.1 || (lines(y + Math.abs(x) * 0.4, 3.6, 0.8) && Math.abs(x) < 6)) ? stripe : Math.abs(x) > 12 && lines(y, 4.4, 0.9) ? stripe : undefined),
  head: (head) => [...roundEars(hex("#f2a544"), hex("#fff0dc"))(head), ...pair((side) => [part(on(head, side * 2.6, -8.4, 13.6, turn(180)), blade([[-1, 1, 0], [0, 0, 3.6]], 0.8), bone)])],
  tail: (rump, p) => [part(rump, tube([[0, 0, 0], [-7 + wave(p.beat) * 3, 9, -12], [-12 + wave(p.beat - 0.2) * 5, 23, -12], [-6, 33, -6]], (t) => 4.2 - t * 0.6, 1, 12, 9), cloth(hex("#f2a544"), (_side, t) => (lines(t * 12, 2, 0.45) || t > 0.9 ? stripe : undefined)))],
});

const panda = cub({
  coat: hex("#fbf8f2"), belly: hex("#fffdf8"), eye: hex("#ffe08a"), paws: hex("#3a3640"), collar: hex("#4a9a72"), snout: 5,
  hide: (_x, t) => (t > 0.62 ? hex("#3a3640") : undefined),
  face: (x, y, z) => (z > 0 && ((Math.abs(x) - 8) / 5) ** 2 + ((y + 0.6 + (Math.abs(x) - 8) * 0.5) / 5.4) ** 2 < 1 ? hex("#3a3640") : undefined),
  head: (head, p) => [
    ...roundEars(hex("#3a3640"), hex("#5a5460"))(head),
    part(on(head, 2, -8, 15.4, turn(0, 0, -80 + wave(p.beat) * 4)), tube([[0, -13, 0], [0, 13, 0]], () => 1.7, 1, 6, 8), cloth(hex("#6fbf5a"), (_side, t) => (lines(t * 5, 1.4, 0.1) ? hex("#3f8a3a") : undefined))),
    ...[0, 1].map((i) => part(on(head, 13, -6 - i * 2, 15.4, turn(0, 0, -40 - i * 60)), blade([[0, 0, 9], [-1.8, 1.8, 4], [-0.4, 0.4, 0]], 0.8), hex("#8fd86a"))),
  ],
  tail: (rump) => [part(on(rump, 0, 1, -2), ball(4.6), hex("#fbf8f2"))],
});

const scale: Pattern = (x, t) => (Math.hypot(((x * 4 + 40) % 1) - 0.5, ((t * 18) % 1) - 0.6) > 0.46 ? hex("#2a6fa8") : undefined);
const dragon = cub({
  coat: hex("#4fa8dc"), belly: hex("#fff0c4"), eye: hex("#ffd45e"), paws: hex("#ffd45e"), hide: scale, snout: 8, nose: hex("#2a6fa8"),
  head: (head, p) => [
    ...pair((side) => [
      part(head, horn([[side * 6, 12, -2], [side * 11, 21, -8], [side * 10, 31, -8]], 3), metal(gold)), part(head, horn([[side * 10, 20, -7], [side * 16, 24, -5], [side * 18, 29, -3]], 1.8), metal(gold)),
      part(head, tube([[side * 5, -4, 16], [side * 15, -3, 20], [side * 22 + wave(p.beat) * 2, 4, 16 - p.flow * 8]], (t) => 1.1 * (1.3 - t)), glowing(gold)),
      ...[0, 1, 2].map((i) => part(on(head, side * 14, 3 - i * 6, -4, turn(0, side * -30, -side * (70 + i * 22))), blade([[0, 0, 14 - i * 2], [-3.4, 3.4, 5], [-2, 2, 0]], 1.6), glowing(hex("#9be8ff")))),
    ]),
  ],
  back: (body, p) => [
    ...[0, 1, 2, 3].map((i) => part(on(body, 0, 10, 8 - i * 6, turn(-20)), blade([[0, 0, 9 - i], [-2.4, 2.4, 2], [-2, 2, -2]], 1.4), glowing(hex("#9be8ff")))),
    part(on(body, wave(p.beat) * 4 + 26, 26 + wave(p.beat * 2) * 2, 12), ball(5.4), { ...gem(hex("#ffd8f0")), glow: 0.7 }),
  ],
  tail: (rump, p) => {
    const path = [0, 0.3, 0.62, 1].map((t): Vec => [wave(p.beat - t * 0.3) * 6 * t + Math.sin(t * 4) * 8, t * 34, -14 * Math.sin(t * 3) - p.flow * t * 14]);
    const [x, y, z] = path[3] ?? [0, 0, 0];
    return [part(rump, tube(path, (t) => 6.4 - t * 4.4, 1, 16, 10), cloth(hex("#4fa8dc"), scale)), ...[-40, 0, 40].map((a) => part(on(rump, x, y, z, turn(0, 0, a)), blade([[0, 0, 15], [-3.6, 3.6, 7], [-1, 1, 0]], 1.4), glowing(hex("#9be8ff"))))];
  },
});

const flame: Pattern = (_x, y) => mix(hex("#ffe27a"), cinnabar, Math.min(1, Math.max(0, (30 - y) / 34)));

/** A chick that has learnt to burn before it could fly. */
const phoenix = (p: BeastPose): Solid[] => {
  const body = join(move(p.x, 26 + wave(p.beat) * 2.4, p.z), turn(p.flow * 10));
  const head = on(body, 0, 22, 5, turn(wave(p.beat) * 3));
  const down = hex("#f2622e");
  return [
    part(body, ball(14.4, 15, 15, 0.94), cloth(down, (x, y, z) => (z > 5 && y < 7 && Math.abs(x) < 9 ? hex("#ffe0a0") : lines(y + x * 0.2, 5, 0.5) ? hex("#d8422a") : undefined))),
    part(head, ball(12.6, 12, 12, 0.94), down), part(on(head, 0, -2, 12, turn(100)), blade([[0, 0, 9], [-3, 3, 2], [-2.6, 2.6, -1]], 2.6), metal(gold)),
    ...pair((side) => [
      part(on(head, side * 6.4, 1.4, 9.6, turn(0, side * 24)), ball(3.2, 4, 1.9), { color: ink, gloss: 0.9 }), part(on(head, side * 6.2, 1.2, 10.8, turn(0, side * 24)), ball(2, 2.6, 1.3), glowing(lantern)), part(on(head, side * 5.4, 3, 11.8), ball(0.9), snow),
      ...[0, 1, 2, 3].map((i) => part(on(body, side * 12, 6, 2 - i * 3, turn(0, side * (16 + i * 10)), turn(0, 0, -side * (58 + i * 16 + wave(p.beat) * 22))), blade([[-0.8, 0.8, 27 - i * 3], [-3.4, 3.4, 17], [-2.4, 2.4, 0]], 1.3), glowing(lantern, flame))),
      part(on(body, side * 5, -14, 3), tube([[0, 0, 0], [0, -9, 1]], () => 1.5, 1, 4, 7), metal(bronze)), part(on(body, side * 5, -23.4, 4), ball(3.4, 1.4, 4.6), metal(bronze)),
    ]),
    ...[-1, 0, 1].map((i) => part(on(head, i * 3, 10, 0, turn(-14, 0, i * -24)), blade([[0, 0, 17 - Math.abs(i) * 4], [-2.2, 2.2, 8], [-0.8, 0.8, 0]], 1.1), glowing(hex("#ffd45e")))),
    ...[-2, -1, 0, 1, 2].flatMap((i) => {
      const path = [0, 0.35, 0.7, 1].map((t): Vec => [i * 9 * t + wave(p.beat - t * 0.3 + i * 0.1) * 4 * t, 3 + t * (24 - Math.abs(i) * 4) * (1 - p.flow * 0.6), -12 - 24 * t]);
      const [x, y, z] = path[3] ?? [0, 0, 0];
      return [part(body, tube(path, (t) => 2.4 + 2 * Math.sin(t * 3), 0.6, 12, 8), glowing(lantern, (_side, t) => mix(cinnabar, hex("#ffe27a"), t))), part(on(body, x, y, z), ball(4, 4.6, 2), gem(i % 2 ? jade : hex("#5fc0ff")))];
    }),
  ];
};

const STEPS = beastRun(gallop, { step: 22, planted: 0.4, lift: 8 }, 3);
const actions: Readonly<Record<string, Action<BeastPose>>> = { stand: beastStand(), run: STEPS };

/** By the ids of their appearances. */
const spirits: Readonly<Record<string, readonly [build: (p: BeastPose) => Solid[], grown: number]>> = {
  ...Object.fromEntries(FOXES.map((look, i) => [2001 + i, [fox(look, i), look.grown] as const])),
  2101: [rabbit, 1],
  2102: [cat, 1],
  2103: [tiger, 1.08],
  2104: [panda, 1.08],
  2105: [dragon, 1.06],
  2106: [phoenix, 1.04],
};

/** In windows they come much nearer. */
const NEAR = 1.9;
const idIn = (path: string): string => /\d+$/.exec(path)?.[0] ?? "";

export function spirit(path: string, isNear = false): Figure {
  const [build, grown] = spirits[idIn(path)] ?? [];
  if (!build || !grown) throw new Error(`${path} is no spirit pet`);
  return figure(actions, build, grown * (isNear ? NEAR : 0.92));
}
