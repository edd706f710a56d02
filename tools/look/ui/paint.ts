import { createRequire } from "node:module";
import { type Canvas, createCanvas, GlobalFonts, Path2D, type SKRSContext2D } from "@napi-rs/canvas";
import { bronze, ink, type Material } from "./palette";

export type { Canvas };
export type Pen = SKRSContext2D;
export type Shape = Path2D;

const fontFile = (weight: number): string =>
  createRequire(import.meta.url).resolve(`@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-${weight}-normal.woff2`);
for (const weight of [400, 700]) GlobalFonts.registerFromPath(fontFile(weight), `Look ${weight}`);

export function picture(width: number, height: number, draw: (pen: Pen) => void): Canvas {
  const canvas = createCanvas(Math.max(1, Math.round(width)), Math.max(1, Math.round(height)));
  draw(canvas.getContext("2d"));
  return canvas;
}

/** Runs `draw` and gives the pen back as it was. */
export function apart(pen: Pen, draw: () => void): void {
  pen.save();
  draw();
  pen.restore();
}

/** Draws with the origin moved to a place. */
export function at(pen: Pen, x: number, y: number, draw: () => void): void {
  apart(pen, () => {
    pen.translate(x, y);
    draw();
  });
}

/** Draws for the left half and, mirrored, for the right. */
export function bothSides(pen: Pen, width: number, draw: (side: "left" | "right") => void): void {
  draw("left");
  apart(pen, () => {
    pen.transform(-1, 0, 0, 1, width, 0);
    draw("right");
  });
}

/** Gives `draw` a square of 100 in the middle of the picture. */
export function square(pen: Pen, w: number, h: number, draw: (pen: Pen) => void): void {
  const k = Math.min(w, h) / 100;
  apart(pen, () => {
    pen.translate((w - k * 100) / 2, (h - k * 100) / 2);
    pen.scale(k, k);
    draw(pen);
  });
}

// ---- chance and colour

export function hash(text: string): number {
  let h = 2166136261;
  for (let i = 0; i < text.length; i++) h = Math.imul(h ^ text.charCodeAt(i), 16777619);
  return h >>> 0;
}

export function random(seed: string): () => number {
  let a = hash(seed);
  return () => {
    a = (a + 0x6d2b79f5) | 0;
    let t = Math.imul(a ^ (a >>> 15), 1 | a);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

const channels = (colour: string): number[] => [1, 3, 5].map((i) => parseInt(colour.slice(i, i + 2), 16));

export function mix(from: string, to: string, share: number): string {
  const b = channels(to);
  const part = (v: number, i: number) => Math.round(v + ((b[i] ?? 0) - v) * share).toString(16).padStart(2, "0");
  return `#${channels(from).map(part).join("")}`;
}

export const fade = (colour: string, alpha: number): string => `rgba(${channels(colour).join(",")},${alpha})`;

// ---- shapes

export const shape = (d: string): Shape => new Path2D(d);

export function box(x: number, y: number, w: number, h: number, radius = 0): Shape {
  const path = new Path2D();
  path.roundRect(x, y, w, h, Math.max(0, Math.min(radius, w / 2, h / 2)));
  return path;
}

export function disc(x: number, y: number, rx: number, ry = rx): Shape {
  const path = new Path2D();
  path.ellipse(x, y, Math.max(0, rx), Math.max(0, ry), 0, 0, Math.PI * 2);
  return path;
}

/** The frame line of the game: a box whose corners step inwards. */
export function stepped(x: number, y: number, w: number, h: number, s: number): Shape {
  const [r, b] = [x + w, y + h];
  return shape(
    `M${x + s * 2} ${y}H${r - s * 2}V${y + s}H${r - s}V${y + s * 2}H${r}V${b - s * 2}H${r - s}V${b - s}H${r - s * 2}V${b}` +
      `H${x + s * 2}V${b - s}H${x + s}V${b - s * 2}H${x}V${y + s * 2}H${x + s}V${y + s}H${x + s * 2}Z`,
  );
}

/** A place between b and c on the smooth line through a, b, c and d. */
export const between = (a: number, b: number, c: number, d: number, t: number): number =>
  0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t ** 3);

export const rhomb = (x: number, y: number, rx: number, ry = rx): Shape => shape(`M${x} ${y - ry}L${x + rx} ${y}L${x} ${y + ry}L${x - rx} ${y}Z`);

/** A disc with a hole. */
export function washer(x: number, y: number, outer: number, inner: number): Shape {
  return shape(
    `M${x - outer} ${y}A${outer} ${outer} 0 1 1 ${x + outer} ${y}A${outer} ${outer} 0 1 1 ${x - outer} ${y}Z` +
      `M${x - inner} ${y}A${inner} ${inner} 0 1 0 ${x + inner} ${y}A${inner} ${inner} 0 1 0 ${x - inner} ${y}Z`,
  );
}

export function star(x: number, y: number, outer: number, inner: number, points = 5): Shape {
  const path = new Path2D();
  for (let i = 0; i < points * 2; i++) {
    const [r, a] = [i % 2 ? inner : outer, (i * Math.PI) / points - Math.PI / 2];
    path.lineTo(x + r * Math.cos(a), y + r * Math.sin(a));
  }
  path.closePath();
  return path;
}

export function turned(path: Shape, degrees: number, x = 50, y = 50): Shape {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  const copy = new Path2D();
  copy.addPath(path, { a: cos, b: sin, c: -sin, d: cos, e: x - x * cos + y * sin, f: y - x * sin - y * cos });
  return copy;
}

// ---- light

type Stops = readonly string[];

/** A gradient across the shape, from the lit top left unless `upright`. */
export function across(pen: Pen, path: Shape, stops: Stops, upright = false): CanvasGradient {
  const [left, t, right, b] = path.getBounds();
  const [l, r] = pen.getTransform().a < 0 ? [right, left] : [left, right];
  const gradient = upright ? pen.createLinearGradient(0, t, 0, b) : pen.createLinearGradient(l, t, l + (r - l) * 0.7, b);
  stops.forEach((colour, i) => gradient.addColorStop(i / (stops.length - 1), colour));
  return gradient;
}

export function paint(pen: Pen, path: Shape, fill: string | Stops, upright = true): void {
  pen.fillStyle = typeof fill === "string" ? fill : across(pen, path, fill, upright);
  pen.fill(path);
}

export function trace(pen: Pen, path: Shape, colour: string | Stops, width: number): void {
  pen.lineWidth = width;
  pen.lineJoin = "round";
  pen.lineCap = "round";
  pen.strokeStyle = typeof colour === "string" ? colour : across(pen, path, colour);
  pen.stroke(path);
}

const zoom = (pen: Pen): number => {
  const { a, b } = pen.getTransform();
  return Math.hypot(a, b);
};

/** Light or shade that falls from the edge into the shape; a positive offset comes from the top left. */
export function edgeLight(pen: Pen, path: Shape, colour: string, offset: number, blur: number): void {
  const [l, t, r, b] = path.getBounds();
  const k = zoom(pen);
  const around = box(l - 60, t - 60, r - l + 120, b - t + 120);
  around.addPath(path);
  apart(pen, () => {
    pen.clip(path);
    pen.shadowColor = colour;
    pen.shadowBlur = blur * k;
    pen.shadowOffsetX = offset * 0.7 * k;
    pen.shadowOffsetY = offset * k;
    pen.fillStyle = ink;
    pen.fill(around, "evenodd");
  });
}

export function dropShadow(pen: Pen, path: Shape, size: number, alpha = 0.55): void {
  apart(pen, () => {
    pen.shadowColor = fade(ink, alpha);
    pen.shadowBlur = size * 2 * zoom(pen);
    pen.shadowOffsetY = size * zoom(pen);
    pen.fillStyle = ink;
    pen.fill(path);
  });
}

/** A solid body: outline, lit from the top left, shaded at the bottom right. */
export function body(pen: Pen, path: Shape, m: Material, depth = 5): void {
  trace(pen, path, m.line, 4.6);
  paint(pen, path, [mix(m.base, m.light, 0.55), m.base, mix(m.base, m.dark, 0.75)], false);
  edgeLight(pen, path, fade(m.dark, 0.95), -depth, depth * 1.3);
  edgeLight(pen, path, fade(m.light, 0.95), depth * 0.45, depth * 0.5);
}

export function glow(pen: Pen, x: number, y: number, radius: number, colour: string, alpha = 1): void {
  if (radius <= 0) return;
  const gradient = pen.createRadialGradient(x, y, 0, x, y, radius);
  for (const [at, share] of [[0, 1], [0.3, 0.55], [0.6, 0.18], [1, 0]] as const) gradient.addColorStop(at, fade(colour, alpha * share));
  pen.fillStyle = gradient;
  pen.fillRect(x - radius, y - radius, radius * 2, radius * 2);
}

/** A glow that ends inside the given half width and half height. */
export function ovalGlow(pen: Pen, x: number, y: number, rx: number, ry: number, colour: string, alpha = 1): void {
  apart(pen, () => {
    pen.translate(x, y);
    pen.scale(rx / ry, 1);
    glow(pen, 0, 0, ry, colour, alpha);
  });
}

// ---- texture

const grainTile = picture(160, 160, (pen) => {
  const next = random("grain");
  const data = pen.createImageData(160, 160);
  for (let i = 0; i < data.data.length; i += 4) data.data.set([next() > 0.5 ? 255 : 0, 0, 0, next() * 60].map((v, j, all) => (j < 3 ? (all[0] ?? 0) : v)), i);
  pen.putImageData(data, 0, 0);
});

export function grain(pen: Pen, path: Shape, strength = 0.25): void {
  apart(pen, () => {
    pen.clip(path);
    pen.globalAlpha = strength;
    pen.fillStyle = pen.createPattern(grainTile, "repeat") ?? "transparent";
    pen.fill(path);
  });
}

/** A row of square spirals, the thunder pattern of old bronzes. */
export function fret(pen: Pen, x: number, y: number, width: number, size: number, colour: string, line = size / 9): void {
  const count = Math.max(1, Math.floor(width / (size * 1.15)));
  const step = width / count;
  const path = new Path2D();
  for (let i = 0; i < count; i++) {
    const [l, s] = [x + i * step + (step - size) / 2, size / 5];
    const points = [[0, 5], [0, 0], [5, 0], [5, 4], [1.6, 4], [1.6, 1.6], [3.4, 1.6], [3.4, 2.6]] as const;
    points.forEach(([px, py], j) => (j ? path.lineTo(l + px * s, y + py * s) : path.moveTo(l + px * s, y + py * s)));
  }
  pen.lineWidth = line;
  pen.lineJoin = "miter";
  pen.strokeStyle = colour;
  pen.stroke(path);
}

/** A metal rim that lies inside the edge of the shape: lit outside, dark where it meets the ground. */
export function rim(pen: Pen, path: Shape, width: number, m: Material = bronze): void {
  apart(pen, () => {
    pen.clip(path);
    trace(pen, path, m.line, width * 2 + 3);
    trace(pen, path, [mix(m.light, m.base, 0.2), m.base, mix(m.base, m.dark, 0.8)], width * 2);
    trace(pen, path, [mix(m.base, m.dark, 0.2), m.dark, m.dark], width * 0.9);
    trace(pen, path, [m.light, mix(m.light, m.base, 0.5), m.base], Math.max(2, width * 0.5));
  });
}

// ---- letters

export interface Lettering {
  readonly size: number;
  readonly fill?: string | Stops;
  readonly line?: string;
  readonly lineWidth?: number;
  readonly align?: "left" | "center" | "right";
  readonly weight?: 400 | 700;
  readonly maxWidth?: number;
}

/** Writes one line; `y` is its middle. */
export function write(pen: Pen, text: string, x: number, y: number, style: Lettering): void {
  const { size, fill = "#ffffff", line, lineWidth = size / 7, align = "left", weight = 700, maxWidth } = style;
  apart(pen, () => {
    pen.font = `${size}px "Look ${weight}"`;
    pen.textAlign = align;
    pen.textBaseline = "alphabetic";
    pen.lineJoin = "round";
    const width = pen.measureText(text).width;
    pen.translate(x, y + size * 0.36);
    if (maxWidth && width > maxWidth) pen.scale(maxWidth / width, maxWidth / width);
    if (line) {
      pen.strokeStyle = line;
      pen.lineWidth = lineWidth;
      pen.strokeText(text, 0, 0);
    }
    pen.fillStyle = typeof fill === "string" ? fill : letterGradient(pen, fill, size);
    pen.fillText(text, 0, 0);
  });
}

function letterGradient(pen: Pen, stops: Stops, size: number): CanvasGradient {
  const gradient = pen.createLinearGradient(0, -size * 0.85, 0, size * 0.12);
  stops.forEach((colour, i) => gradient.addColorStop(i / (stops.length - 1), colour));
  return gradient;
}
