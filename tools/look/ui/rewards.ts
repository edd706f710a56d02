import { apart, at, fade, glow, ovalGlow, type Pen, rhomb } from "./paint";
import { gold } from "./palette";

/** Behind the words of a reward: light bursts open, rays turn and sparks fly. */
export function burst(pen: Pen, w: number, h: number, t: number): void {
  const [x, y, reach] = [w / 2, h / 2, Math.min(w * 0.5, h) * (0.35 + 0.65 * t)];
  const rest = Math.sin(Math.PI * Math.min(1, t + 0.12));
  ovalGlow(pen, x, y, w * 0.48 * (0.4 + 0.6 * t), h * 0.46, gold.base, 0.7 * rest);
  glow(pen, x, y, h * 0.4, "#fff6d8", Math.max(0, 1 - t * 2.2));
  for (let i = 0; i < 14; i++) {
    at(pen, x, y, () => {
      pen.rotate((i * Math.PI) / 7 + t * 0.35);
      pen.fillStyle = fade(gold.light, 0.28 * rest);
      pen.beginPath();
      pen.moveTo(h * 0.12, -2);
      pen.lineTo(Math.min(reach, h * 0.48), -9);
      pen.lineTo(Math.min(reach, h * 0.48), 9);
      pen.lineTo(h * 0.12, 2);
      pen.fill();
    });
  }
  sparks(pen, rest, 22, (i) => [
    x + Math.cos(i * 2.4) * w * 0.46 * (0.3 + 0.7 * t),
    y + Math.sin(i * 2.4) * h * 0.42 * (0.3 + 0.7 * t),
  ]);
}

/** Light opens from the middle of a line to both ends, and sparks rise from it. */
export function glint(pen: Pen, w: number, h: number, t: number): void {
  const [x, y] = [w / 2, h * 0.75];
  const rest = Math.sin(Math.PI * Math.min(1, t + 0.1));
  for (const side of [-1, 1]) ovalGlow(pen, x + side * t * w * 0.42, y, w * 0.16, h * 0.16, gold.light, 0.9 * rest);
  sparks(pen, rest, 16, (i) => [w * (0.08 + (0.84 * ((i * 7) % 16)) / 15), y - t * h * (0.25 + (i % 4) * 0.13)]);
}

function sparks(pen: Pen, alpha: number, count: number, placeOf: (i: number) => readonly [number, number]): void {
  apart(pen, () => {
    for (let i = 0; i < count; i++) {
      const size = 3 + (i % 3) * 1.6;
      pen.fillStyle = fade(i % 2 ? "#ffffff" : gold.light, alpha);
      pen.fill(rhomb(...placeOf(i), size, size * 1.7));
    }
  });
}
