import { apart, box, edgeLight, fade, mix, type Pen, paint, rim, shape, trace } from "./paint";
import { bronze, gold, ink, jade, type Material, well } from "./palette";

export function track(pen: Pen, w: number, h: number): void {
  const path = box(1, 1, w - 2, h - 2, h / 2);
  paint(pen, path, [ink, well.dark]);
  edgeLight(pen, path, fade(ink, 1), 2, 3);
  if (h > 14) rim(pen, path, Math.min(4, h * 0.14));
  else trace(pen, path, bronze.base, 1.4);
}

/** Lies inside a track of the same size; cut it to the share that is full. */
export function filling(pen: Pen, w: number, h: number, m: Material = jade): void {
  const edge = h > 14 ? Math.min(5, h * 0.18) : 1.5;
  const path = box(edge, edge, w - edge * 2, h - edge * 2, h / 2);
  paint(pen, path, [mix(m.light, m.base, 0.35), m.base, m.dark]);
  apart(pen, () => {
    pen.clip(path);
    pen.globalAlpha = 0.22;
    for (let x = -h; x < w; x += h * 1.1) paint(pen, shape(`M${x} ${h}L${x + h * 0.7} 0H${x + h * 1.2}L${x + h * 0.5} ${h}Z`), m.light);
  });
  paint(pen, box(edge + h * 0.25, edge + 1, w - edge * 2 - h * 0.5, Math.max(1.5, h * 0.16), h), fade("#ffffff", 0.6));
  trace(pen, path, fade(m.line, 0.8), 1.2);
}

/** The line of light that runs around a round button as it fills. */
export function ring(pen: Pen, w: number, h: number, m: Material = gold, share = 1): void {
  const r = Math.min(w, h) / 2;
  const arc = shape("");
  arc.arc(w / 2, h / 2, r * 0.88, -Math.PI / 2, -Math.PI / 2 + Math.PI * 2 * share);
  trace(pen, arc, m.line, r * 0.2);
  trace(pen, arc, [m.light, m.base, m.dark], r * 0.13);
}
