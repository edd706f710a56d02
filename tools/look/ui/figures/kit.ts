import { apart, between, disc, fade, mix, type Pen, paint, type Shape, shape, trace } from "../paint";
import { ink, type Material } from "../palette";

export type Spot = readonly [x: number, y: number];

/** Thin lines stay visible when a figure is drawn small. */
export const fine = (pen: Pen, width: number, least = 1): number => {
  const { a, b } = pen.getTransform();
  return Math.max(width, least / Math.hypot(a, b));
};

/** 1, or -1 while everything is drawn mirrored; what depends on the light multiplies its x with it. */
export const lampSide = (pen: Pen): 1 | -1 => (pen.getTransform().a < 0 ? -1 : 1);

/** Draws as on the left, or mirrored on the right. */
export const onSide = (pen: Pen, side: -1 | 1, draw: () => void): void =>
  apart(pen, () => {
    pen.scale(-side, 1);
    draw();
  });

// ---- lines

/** Goes on from where the path is, smoothly through all spots. */
function run(path: Shape, spots: readonly Spot[], closed: boolean): void {
  const n = spots.length;
  const at = (i: number): Spot => spots[closed ? (i + n) % n : Math.max(0, Math.min(n - 1, i))] ?? [0, 0];
  path.lineTo(...at(0));
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    path.bezierCurveTo(b[0] + (c[0] - a[0]) / 6, b[1] + (c[1] - a[1]) / 6, c[0] - (d[0] - b[0]) / 6, c[1] - (d[1] - b[1]) / 6, c[0], c[1]);
  }
}

/** A smooth line through all spots. */
export function curve(spots: readonly Spot[], closed = true): Shape {
  const path = shape(`M${spots[0]?.join(" ") ?? "0 0"}`);
  run(path, spots, closed);
  if (closed) path.closePath();
  return path;
}

type Press = readonly [x: number, y: number, width: number];

const presses = (text: string): readonly Press[] => text.split(",").map((p) => p.trim().split(/\s+/).map(Number) as unknown as Press);

/** The line that lies at a share of the brush's half width from its middle; -1 and 1 are its sides. */
function alongside(points: readonly Press[], share: number): Spot[] {
  const at = (i: number): Press => points[Math.max(0, Math.min(points.length - 1, i))] ?? [0, 0, 0];
  const spline = (i: number, t: number, k: 0 | 1): number => between(at(i - 1)[k], at(i)[k], at(i + 1)[k], at(i + 2)[k], t);
  const spots: Spot[] = [];
  for (let step = 0; step <= (points.length - 1) * 4; step++) {
    const i = Math.min(points.length - 2, Math.floor(step / 4));
    const t = step / 4 - i;
    const [dx, dy] = [spline(i, t + 0.05, 0) - spline(i, t - 0.05, 0), spline(i, t + 0.05, 1) - spline(i, t - 0.05, 1)];
    const k = ((at(i)[2] + (at(i + 1)[2] - at(i)[2]) * t) / 2 / (Math.hypot(dx, dy) || 1)) * share;
    spots.push([spline(i, t, 0) - dy * k, spline(i, t, 1) + dx * k]);
  }
  return spots;
}

/** What a brush covers along "x y width" points: locks, ribbons, tails, folds. */
export function brush(text: string): Shape {
  const [left, right] = [alongside(presses(text), 1), alongside(presses(text), -1).reverse()];
  const path = curve(left, false);
  run(path, right, false);
  path.closePath();
  return path;
}

/** A line inside such a brush. */
export const strand = (text: string, share: number): Shape => curve(alongside(presses(text), share), false);

/** The same on the other side of the middle, for paths with absolute M, L, Q, C, H and for brushes. */
export const mirrored = (d: string): string =>
  /^M/.test(d)
    ? d.replace(/H(-?[\d.]+)/g, (_, x) => `H${-Number(x)}`).replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => `${-Number(x)} ${y}`)
    : presses(d).map(([x, y, width]) => `${-x} ${y} ${width}`).join(", ");

export const pair = (...list: readonly string[]): string[] => list.flatMap((d) => [d, mirrored(d)]);

/** Text that starts with M is a path, other text a brush. */
export const outline = (d: string | Shape): Shape => (typeof d !== "string" ? d : d.startsWith("M") ? shape(d) : brush(d));

// ---- bodies

/** A band of colour along one edge of a shape; positive widths lie on the lit side. */
export function edge(pen: Pen, path: Shape, colour: string, width: number): void {
  const x = width * 0.42 * lampSide(pen);
  apart(pen, () => {
    pen.clip(path);
    pen.translate(x, width * 0.5);
    trace(pen, path, colour, Math.abs(width));
  });
}

/** Darkens what lies behind a shape, and only that. */
export function castShadow(pen: Pen, path: Shape, alpha = 0.3, reach = 7): void {
  const x = reach * 0.5 * lampSide(pen);
  apart(pen, () => {
    pen.globalCompositeOperation = "source-atop";
    pen.translate(x, reach);
    paint(pen, path, fade("#160a1c", alpha));
  });
}

/** A drawn body: shadow on what is behind, thin outline, lit from the top left, one clear shade on the other side. */
export function form(pen: Pen, m: Material, d: string | Shape, depth = 8): void {
  const path = outline(d);
  castShadow(pen, path, 0.28, Math.min(8, depth + 2));
  trace(pen, path, m.line, fine(pen, 3.6, 1.4));
  paint(pen, path, [mix(m.light, m.base, 0.62), m.base, mix(m.base, m.dark, 0.45)], false);
  edge(pen, path, fade(m.dark, 0.5), -depth);
  edge(pen, path, fade(m.light, 0.7), Math.min(3, depth * 0.35));
}

export const line = (pen: Pen, colour: string, d: string | Shape, width = 2): void => trace(pen, typeof d === "string" ? shape(d) : d, colour, fine(pen, width, 0.8));
export const fill = (pen: Pen, colour: string | readonly string[], d: string | Shape): void => paint(pen, outline(d), colour);

/** Folds of cloth as brushes: a dark valley and the lit ridge beside it. */
export function folds(pen: Pen, m: Material, ...list: readonly string[]): void {
  const x = -3 * lampSide(pen);
  for (const d of list) {
    apart(pen, () => {
      pen.translate(x, 0);
      fill(pen, fade(m.light, 0.3), brush(d));
    });
    fill(pen, fade(m.dark, 0.62), brush(d));
  }
}

export function gem(pen: Pen, m: Material, x: number, y: number, r: number): void {
  form(pen, m, disc(x, y, r), r * 0.7);
  fill(pen, "#ffffff", disc(x - r * 0.35, y - r * 0.35, r * 0.26));
}

/** A cloth, leather or fur of any colour under the same lamp. */
export const dye = (colour: string): Material => ({
  light: mix(colour, "#fff6e6", 0.5),
  base: colour,
  dark: mix(colour, "#1a1233", 0.55),
  line: mix(colour, ink, 0.8),
});
