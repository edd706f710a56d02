import type { Draw } from "./drawing";
import { box, disc, fade, glow, mix, type Pen, paint, rim, shape, trace } from "./paint";
import { bronze, cinnabar, cinnabarLacquer, gold, ink, lacquer } from "./palette";
import { type PlaceName, scene } from "./scenery";

/** The ground of a page on which luck is tried: a place in half-darkness, with gold in its middle. */
export function luckyGround(pen: Pen, w: number, h: number, place: PlaceName): void {
  scene(pen, w, h, place);
  paint(pen, box(0, 0, w, h), [fade(ink, 0.75), fade(ink, 0.35), fade(ink, 0.45), fade(ink, 0.9)]);
  glow(pen, w / 2, h * 0.36, w * 0.6, gold.base, 0.3);
}

export const luckyGroundOf = (place: PlaceName): Draw => (pen, w, h) => luckyGround(pen, w, h, place);

/** Lacquer in two colours between bronze rims; the prizes stand on the slices. */
export function fortuneWheel(pen: Pen, w: number, h: number, slices: number): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 6];
  glow(pen, x, y, r + 4, gold.base, 0.35);
  paint(pen, disc(x, y, r), cinnabarLacquer.base);
  const turn = (2 * Math.PI) / slices;
  for (let i = 0; i < slices; i++) {
    const [from, to] = [(i - 0.5) * turn, (i + 0.5) * turn];
    const edge = (angle: number): string => `${x + r * Math.sin(angle)} ${y - r * Math.cos(angle)}`;
    const slice = shape(`M${x} ${y}L${edge(from)}A${r} ${r} 0 0 1 ${edge(to)}Z`);
    const m = i % 2 ? lacquer : cinnabarLacquer;
    paint(pen, slice, [m.light, m.base, mix(m.dark, m.base, 0.4)]);
    trace(pen, slice, fade(bronze.light, 0.45), 2);
  }
  rim(pen, disc(x, y, r), 14);
  for (let i = 0; i < 2 * slices; i++) {
    const angle = (i + 0.5) * (turn / 2);
    const lamp = disc(x + (r - 7) * Math.sin(angle), y - (r - 7) * Math.cos(angle), 5);
    paint(pen, lamp, i % 2 ? gold.light : cinnabar.light);
  }
  paint(pen, disc(x, y, r * 0.46), [cinnabarLacquer.light, cinnabarLacquer.dark]);
  rim(pen, disc(x, y, r * 0.46), 10);
}
