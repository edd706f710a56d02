import { apart, fade, mix, type Pen, shape, trace } from "../paint";
import type { Material } from "../palette";
import { castShadow, edge, fine, line, outline, pair, strand } from "./kit";

/** Locks from back to front, around the middle between the eyes: brushes of "x y width" points, or paths. */
export type Locks = readonly string[];

/** One light for all hair of a head, so that its gloss runs through every lock. */
function gloss(pen: Pen, { light, base, dark }: Material): CanvasGradient {
  const gradient = pen.createLinearGradient(-30, -116, 24, 190);
  const stops = [[0, base], [0.09, mix(base, light, 0.3)], [0.16, mix(base, light, 0.85)], [0.23, mix(base, light, 0.2)], [0.4, base], [0.75, mix(base, dark, 0.6)], [1, dark]] as const;
  for (const [at, colour] of stops) gradient.addColorStop(at, colour);
  return gradient;
}

/** A strong line around all, a thin one between the locks. */
export function locks(pen: Pen, hair: Material, list: Locks): void {
  const paths = list.map(outline);
  for (const path of paths) castShadow(pen, path, 0.22);
  for (const path of paths) trace(pen, path, hair.line, fine(pen, 5.4, 2));
  paths.forEach((path, i) => {
    trace(pen, path, mix(hair.line, hair.dark, 0.4), fine(pen, 2.4, 0.9));
    pen.fillStyle = gloss(pen, hair);
    pen.fill(path);
    edge(pen, path, fade(hair.dark, 0.55), -5);
    edge(pen, path, fade(hair.light, 0.4), 2);
    const d = list[i] ?? "M";
    if (d.startsWith("M")) return;
    line(pen, fade(hair.dark, 0.6), strand(d, -0.35), 1.5);
    line(pen, fade(hair.light, 0.4), strand(d, 0.3), 1.3);
  });
}

/** Hair over the skull down to the line where the face begins; `full` hair stands off the head. */
const crown = (hairline: string): string => `M-60 14C-78 -52 -58 -114 0 -114C58 -114 78 -52 60 14${hairline}Z`;
const combed = (hairline: string): string => `M-57 10C-70 -52 -54 -106 0 -106C54 -106 70 -52 57 10${hairline}Z`;

interface Fringe {
  readonly crown: string;
  readonly locks: Locks;
}

/** What covers the skull and falls over the forehead. */
export const fringes = {
  shaven: { crown: "", locks: [] },
  parted: {
    crown: crown("C56 -24 42 -52 4 -74C-40 -52 -54 -26 -60 14"),
    locks: ["8 -104 2, -20 -80 24, -50 -42 24, -60 4 15, -54 46 1", "2 -104 2, 30 -80 26, 52 -40 24, 60 6 14, 53 50 1"],
  },
  bangs: {
    crown: crown("L54 -24Q0 -30 -54 -24"),
    locks: [...pair("-20 -110 2, -52 -60 24, -61 4 16, -55 52 1"), "-10 -110 2, -38 -64 28, -42 -17 7", "8 -110 2, 37 -64 28, 42 -19 7", "-4 -110 2, -15 -62 31, -17 -14 8", "4 -110 2, 13 -62 31, 13 -16 8"],
  },
  swept: {
    crown: crown("C54 -24 44 -52 -24 -82C-46 -56 -54 -26 -60 14"),
    locks: ["-20 -104 2, -46 -72 18, -60 -20 17, -56 38 1", "-26 -102 2, 16 -80 32, 52 -40 28, 61 6 15, 52 46 1", "-30 -100 2, 0 -70 22, 34 -38 15, 46 -12 1"],
  },
  spiky: {
    crown: crown("C56 -24 44 -54 0 -74C-44 -54 -54 -26 -60 14"),
    locks: [
      "-14 -110 2, -56 -58 24, -64 -12 14, -56 28 1", "16 -110 2, 58 -58 24, 64 -12 14, 57 32 1",
      "8 -110 2, 38 -66 24, 42 -34 12, 33 -12 1", "-6 -110 2, -32 -70 24, -40 -36 13, -35 -14 1", "2 -110 2, 6 -68 25, -6 -38 15, -18 -16 1",
    ],
  },
  bare: { crown: combed("L53 -8L50 -16L50 -34L42 -40L38 -54L26 -58L14 -66L5 -60L0 -54L-5 -60L-14 -66L-26 -58L-38 -54L-42 -40L-50 -34L-50 -16L-53 -8"), locks: [] },
  strands: {
    crown: combed("Q54 -4 52 -24C45 -52 28 -68 0 -64C-28 -68 -45 -52 -52 -24Q-54 -4 -57 10"),
    locks: pair("-4 -80 2, -36 -66 11, -56 -22 9, -58 26 7, -50 70 1"),
  },
} satisfies Record<string, Fringe>;

export function fringe(pen: Pen, hair: Material, name: keyof typeof fringes): void {
  const { crown, locks: falling } = fringes[name];
  if (!crown) return;
  locks(pen, hair, [crown]);
  apart(pen, () => {
    pen.clip(shape(crown));
    for (let x = -66; x <= 66; x += 11) {
      const comb = `M${x * 0.16} -112C${x * 0.95} -110 ${x * 1.12} -44 ${x} 20`;
      line(pen, fade(x % 2 ? hair.dark : hair.light, 0.55), comb, x % 2 ? 2.2 : 1.4);
    }
  });
  locks(pen, hair, falling);
}

/** What hangs behind the neck and shoulders. */
export const falls = {
  none: [],
  long: ["M-64 -30C-96 60 -92 190 -104 330C-60 352 60 352 104 330C92 190 96 60 64 -30Z", ...pair("-56 -20 30, -82 80 40, -88 190 40, -108 300 1", "-30 0 30, -50 120 44, -50 240 40, -64 340 1")],
  wavy: [...pair("-54 -40 20, -86 40 44, -70 110 46, -104 180 40, -88 260 1", "-30 0 40, -50 100 50, -60 200 46, -40 290 1")],
  short: ["M-64 -30C-84 30 -80 66 -62 96Q0 112 62 96C80 66 84 30 64 -30Z", ...pair("-56 -20 24, -72 30 26, -66 76 18, -50 104 1")],
  tail: ["20 -96 20, 66 -122 34, 104 -70 40, 112 20 38, 92 110 26, 108 170 1", "24 -96 10, 70 -104 22, 88 -40 26, 92 40 22, 74 110 1"],
  nape: ["-20 40 30, -52 110 34, -60 190 26, -48 250 1", "20 40 30, 44 110 30, 52 170 20, 40 220 1"],
} satisfies Record<string, Locks>;

/** What is tied up on the head; drawn before the crown of hair. */
export const knots = {
  none: [],
  bun: ["M-30 -100C-40 -124 -24 -148 0 -148C24 -148 40 -124 30 -100Z", "-24 -106 1, -22 -130 9, 0 -140 10, 22 -130 9, 25 -106 1", "-12 -104 1, -10 -120 8, 2 -126 9, 13 -118 8, 14 -104 1"],
  buns: pair("M-92 -98C-92 -122 -74 -132 -60 -130C-42 -128 -34 -112 -36 -96C-38 -78 -50 -70 -66 -70C-82 -70 -92 -80 -92 -98Z", "-86 -92 1, -82 -114 9, -62 -123 10, -44 -112 9, -42 -92 1", "-74 -84 1, -73 -100 8, -62 -107 8, -52 -98 7, -54 -84 1"),
  loops: pair("-8 -104 12, -18 -142 18, -48 -152 18, -58 -120 16, -36 -96 10"),
  cloud: ["M-32 -100C-62 -110 -56 -144 -14 -152C32 -158 68 -142 58 -114C50 -98 28 -100 10 -104Z", "-46 -116 1, -22 -140 11, 24 -145 11, 50 -122 9, 34 -106 1", "-28 -108 1, -8 -126 10, 20 -130 9, 34 -118 7, 24 -106 1"],
  high: ["M-22 -102C-42 -132 -26 -166 2 -166C30 -166 40 -130 22 -102Z", "-18 -108 1, -24 -138 9, 0 -156 11, 24 -136 9, 18 -108 1", "-8 -106 1, -10 -128 8, 2 -140 9, 13 -126 8, 10 -106 1"],
} satisfies Record<string, Locks>;

/** Hair plaited down to a tied end. */
const braid = (x: number, top: number, length: number): Locks =>
  Array.from({ length }, (_, i) => {
    const [y, s] = [top + i * 17, i % 2 ? 1 : -1];
    return i === length - 1 ? `${x} ${y} 8, ${x - 2} ${y + 18} 15, ${x + 2} ${y + 42} 2` : `M${x - s * 9} ${y - 6}C${x - s * 14} ${y + 10} ${x + s * 2} ${y + 24} ${x + s * 9} ${y + 18}C${x + s * 15} ${y + 6} ${x + s * 6} ${y - 8} ${x - s * 9} ${y - 6}Z`;
  });

/** What falls over the shoulders in front of the clothes. */
export const tresses = {
  none: [],
  soft: pair("-57 -30 2, -62 20 15, -66 80 19, -54 150 15, -62 214 1"),
  one: ["-57 -30 2, -62 20 18, -68 80 25, -56 150 23, -66 220 14, -54 254 1"],
  braids: pair("-57 -30 2, -62 24 17, -62 56 19", ...braid(-62, 58, 8)),
} satisfies Record<string, Locks>;
