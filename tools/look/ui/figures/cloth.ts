import { apart, fade, mix, type Pen, type Shape, shape, trace } from "../paint";
import type { Material } from "../palette";
import { castShadow, edge, fine, lampSide, outline } from "./kit";

/** The colours of one dress. */
export interface Dyes {
  readonly main: Material;
  readonly second: Material;
  readonly trim: Material;
  readonly under: Material;
  /** The pattern of the main cloth. */
  readonly weave?: Weave;
}

/** Woven patterns, one motif around its middle. */
const motifs = {
  clouds: "M-11 5Q-15 -4 -7 -5Q-5 -12 2 -9Q9 -12 10 -4Q15 -2 11 5ZM-4 1Q-5 -4 0 -4Q4 -3 2 0",
  coins: "M-10 0A10 10 0 1 1 10 0A10 10 0 1 1 -10 0ZM-4 -4H4V4H-4Z",
  lozenges: "M0 -13L11 0L0 13L-11 0ZM0 -6L5 0L0 6L-5 0Z",
  plum: "M0 -3Q-6 -11 0 -12Q6 -11 0 -3ZM3 -1Q9 -9 12 -3Q12 3 3 -1ZM2 3Q11 6 7 10Q1 12 2 3ZM-2 3Q-1 12 -7 10Q-11 6 -2 3ZM-3 -1Q-12 3 -12 -3Q-9 -9 -3 -1Z",
  waves: "M-15 6A15 15 0 0 1 15 6M-9 6A9 9 0 0 1 9 6M-3 6A3 3 0 0 1 3 6",
} as const;
export type Weave = keyof typeof motifs;
export const weaves = Object.keys(motifs) as readonly Weave[];

const woven = new Map<Weave, Shape>();
function fabric(weave: Weave): Shape {
  const known = woven.get(weave);
  if (known) return known;
  const all = shape("");
  for (let row = 0; row < 14; row++) for (let i = 0; i < 12; i++) all.addPath(shape(motifs[weave]), { e: -180 + i * 32 + (row % 2) * 16, f: -4 + row * 26 });
  woven.set(weave, all);
  return all;
}

/** One light over trunk and sleeves, so that they are one garment. */
function clothLight(pen: Pen, { light, base, dark }: Material): CanvasGradient {
  const side = lampSide(pen);
  const gradient = pen.createLinearGradient(-90 * side, 0, 70 * side, 330);
  for (const [at, colour] of [[0, mix(light, base, 0.55)], [0.35, base], [1, mix(base, dark, 0.55)]] as const) gradient.addColorStop(at, colour);
  return gradient;
}

/** The line of a sleeve begins below the shoulder that it grows out of. */
function seam(pen: Pen, { line }: Material): CanvasGradient {
  const gradient = pen.createLinearGradient(0, 26, 0, 84);
  gradient.addColorStop(0, fade(line, 0));
  gradient.addColorStop(1, line);
  return gradient;
}

/** A large piece of clothing, around the pit of the neck. */
export function garment(pen: Pen, m: Material, d: string | Shape, grown = false, weave?: Weave): void {
  const path = outline(d);
  castShadow(pen, path, grown ? 0.2 : 0.3);
  pen.lineWidth = fine(pen, 3.6, 1.4);
  pen.strokeStyle = grown ? seam(pen, m) : m.line;
  pen.stroke(path);
  pen.fillStyle = clothLight(pen, m);
  pen.fill(path);
  if (weave)
    apart(pen, () => {
      pen.clip(path);
      trace(pen, fabric(weave), fade(m.light, 0.32), 1.7);
    });
  if (!grown) edge(pen, path, fade(m.dark, 0.4), -10);
}
