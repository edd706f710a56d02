import { body, fade, type Pen, paint, type Shape, shape, trace } from "../paint";
import type { Material } from "../palette";

/** Draws on a square of 100 x 100, lit from the top left. */
export type Icon = (pen: Pen) => void;

const path = (d: string | Shape): Shape => (typeof d === "string" ? shape(d) : d);

export const solid = (pen: Pen, m: Material, d: string | Shape, depth?: number): void => body(pen, path(d), m, depth);
export const flat = (pen: Pen, colour: string, d: string | Shape): void => paint(pen, path(d), colour);
export const mark = (pen: Pen, colour: string | readonly string[], d: string | Shape, width = 3): void => trace(pen, path(d), colour, width);
export const shine = (pen: Pen, d: string, alpha = 0.8, width = 2.6): void => trace(pen, shape(d), fade("#ffffff", alpha), width);

/** A bent rod: rope, handle, strap. */
export function rod(pen: Pen, m: Material, d: string | Shape, width: number): void {
  trace(pen, path(d), m.line, width + 4);
  trace(pen, path(d), [m.light, m.base, m.dark], width);
  trace(pen, path(d), fade(m.light, 0.5), width * 0.28);
}
