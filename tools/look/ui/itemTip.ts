import { at, body, bothSides, fade, glow, ovalGlow, type Pen, rhomb, shape, stepped, trace } from "./paint";
import { cinnabar, gold } from "./palette";

/** The rim of light around the finest things. */
export function finestFrame(pen: Pen, w: number, h: number): void {
  for (const [width, alpha] of [[14, 0.18], [8, 0.35], [3, 1]] as const) {
    trace(pen, stepped(8, 8, w - 16, h - 16, 14), fade(alpha === 1 ? gold.light : gold.base, alpha), width);
  }
  for (const [x, y] of [[16, 16], [w - 16, 16], [16, h - 16], [w - 16, h - 16]] as const) {
    glow(pen, x, y, 34, gold.light, 0.5);
    body(pen, rhomb(x, y, 13), cinnabar, 3);
  }
}

/** A winged jewel that sits on the middle of an edge. */
export function crest(pen: Pen, w: number, h: number): void {
  const [x, y] = [w / 2, h * 0.62];
  ovalGlow(pen, x, y, w * 0.46, h * 0.4, gold.base, 0.55);
  bothSides(pen, w, () => {
    for (const [angle, length] of [[-0.5, 0.26], [-0.28, 0.36], [-0.06, 0.44]] as const) {
      at(pen, x, y, () => {
        pen.rotate(angle);
        const reach = length * w;
        body(pen, shape(`M10 -7Q${reach * 0.6} -18 ${reach} -3Q${reach * 0.6} 9 10 8Z`), gold, 3);
      });
    }
  });
  body(pen, rhomb(x, y, h * 0.3), cinnabar, 4);
  trace(pen, rhomb(x, y, h * 0.17), fade("#ffffff", 0.7), 1.6);
}
