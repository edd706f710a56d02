import { apart, body, box, edgeLight, fade, glow, grain, mix, type Pen, paint, rhomb, rim, stepped, trace, washer } from "./paint";
import { bronze, gold, ink, lacquer, type Material, steel, tintedQuality, well } from "./palette";

/** An item slot. Grades 1 to 7 take the quality colours, 0 is an empty slot. */
export function slot(pen: Pen, w: number, h: number, grade = 0): void {
  const m = tintedQuality(grade);
  const path = box(2, 2, w - 4, h - 4, 9);
  const field = box(6, 6, w - 12, h - 12, 6);
  trace(pen, path, ink, 3);
  paint(pen, path, grade ? [m.light, m.base, m.dark] : [bronze.base, bronze.dark], false);
  edgeLight(pen, path, fade(m.light, 0.9), 1.4, 1.4);
  paint(pen, field, grade ? [mix(m.base, ink, 0.84), mix(m.base, ink, 0.74), mix(m.base, ink, 0.5)] : [well.light, well.dark]);
  if (grade) glow(pen, w * 0.5, h * 0.5, w * 0.5, m.base, 0.36);
  edgeLight(pen, field, fade(ink, 0.85), 3, 5);
  trace(pen, field, fade(ink, 0.85), 1.6);
  if (grade < 4) return;
  for (const [x, y] of [[7, 7], [w - 7, 7], [7, h - 7], [w - 7, h - 7]] as const) body(pen, rhomb(x, y, 6), m, 1.4);
}

/** The bright frame around what is chosen. */
export function chosen(pen: Pen, w: number, h: number): void {
  const path = box(5, 5, w - 10, h - 10, 10);
  apart(pen, () => {
    pen.shadowColor = "#ffc94d";
    pen.shadowBlur = 9;
    trace(pen, path, gold.base, 4);
  });
  trace(pen, path, [gold.light, "#ffffff", gold.base], 3);
}

/** A ring for heads; grade 0 is plain bronze. The hole is open. */
export function headFrame(pen: Pen, w: number, h: number, grade = 0): void {
  const m = grade ? tintedQuality(grade) : bronze;
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 3];
  body(pen, washer(x, y, r, r * 0.82), m, r * 0.06);
  for (const [dx, dy] of [[0, -1], [1, 0], [0, 1], [-1, 0]] as const) {
    body(pen, rhomb(x + dx * r * 0.91, y + dy * r * 0.91, r * 0.13), grade ? gold : bronze, 1.5);
  }
}

/** The ground of a partner card: tall, lit in its quality. */
export function card(pen: Pen, w: number, h: number, grade = 1): void {
  const m = tintedQuality(grade);
  const path = box(2, 2, w - 4, h - 4, 10);
  paint(pen, path, [mix(m.base, ink, 0.72), mix(m.base, ink, 0.5), mix(m.base, ink, 0.2)]);
  glow(pen, w / 2, h * 0.55, Math.max(w, h) * 0.55, m.base, 0.5);
  grain(pen, path, 0.16);
  trace(pen, path, ink, 4);
  rim(pen, path, Math.min(6, w * 0.05), m);
  trace(pen, stepped(w * 0.08, w * 0.08, w * 0.84, h - w * 0.16, w * 0.03), fade(m.light, 0.5), 1.2);
}

/** The square frame of skills: dark steel with a gold edge. */
export function skillFrame(pen: Pen, w: number, h: number, m: Material = steel): void {
  const path = box(2, 2, w - 4, h - 4, w * 0.2);
  paint(pen, path, [lacquer.dark, lacquer.light]);
  edgeLight(pen, path, fade(ink, 0.9), 4, 8);
  trace(pen, path, ink, 3);
  rim(pen, path, Math.max(3, w * 0.06), m);
}
