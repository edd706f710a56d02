import { type Canvas, createCanvas, type SKRSContext2D } from "@napi-rs/canvas";
import { css, type Rgb } from "./palette.js";

export type Picture = Canvas;
export type Pen = SKRSContext2D;

export const clamp = (x: number, low = 0, high = 1): number => (x < low ? low : Math.min(x, high));
export const lerp = (a: number, b: number, t: number): number => a + (b - a) * t;
export const smooth = (low: number, high: number, x: number): number => {
  const t = clamp((x - low) / (high - low));
  return t * t * (3 - 2 * t);
};
/** A sine wave over one turn per unit. */
export const wave = (turns: number): number => Math.sin(turns * Math.PI * 2);

export type Random = (low?: number, high?: number) => number;

export function seeded(seed: number): Random {
  let state = (seed ^ 0x9e3779b9) >>> 0;
  return (low = 0, high = 1) => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), state | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return low + (((t ^ (t >>> 14)) >>> 0) / 4294967296) * (high - low);
  };
}

export function hash(x: number, y: number, seed = 0): number {
  let h = Math.imul(x | 0, 0x27d4eb2d) ^ Math.imul(y | 0, 0x165667b1) ^ Math.imul(seed | 0, 0x9e3779b1);
  h = Math.imul(h ^ (h >>> 15), 0x85ebca6b);
  h = Math.imul(h ^ (h >>> 13), 0xc2b2ae35);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967296;
}

/** Smooth noise from 0 to 1, one bump per unit. */
export function noise(x: number, y: number, seed = 0): number {
  const left = Math.floor(x);
  const top = Math.floor(y);
  const fx = x - left;
  const fy = y - top;
  const sx = fx * fx * (3 - 2 * fx);
  const sy = fy * fy * (3 - 2 * fy);
  const upper = lerp(hash(left, top, seed), hash(left + 1, top, seed), sx);
  const lower = lerp(hash(left, top + 1, seed), hash(left + 1, top + 1, seed), sx);
  return lerp(upper, lower, sy);
}

export function draw(width: number, height: number, paint: (pen: Pen) => void): Picture {
  const canvas = createCanvas(Math.ceil(width), Math.ceil(height));
  paint(canvas.getContext("2d"));
  return canvas;
}

/** A soft round light, or a shadow. */
export function halo(pen: Pen, x: number, y: number, r: number, color: Rgb, alpha: number): void {
  if (r <= 0 || alpha <= 0) return;
  const light = pen.createRadialGradient(x, y, 0, x, y, r);
  light.addColorStop(0, css(color, alpha));
  light.addColorStop(0.35, css(color, alpha * 0.5));
  light.addColorStop(1, css(color, 0));
  pen.fillStyle = light;
  pen.fillRect(x - r, y - r, r * 2, r * 2);
}
