import { apart, body, bothSides, box, disc, fade, fret, grain, type Pen, paint, rim, stepped, trace, washer } from "./paint";
import { bronze, gold, ink, lacquer, patina } from "./palette";

/** The two leaves of a tomb's bronze door; 1 is shut, at 0 they have left the picture. */
export function tombDoors(pen: Pen, w: number, h: number, shut: number): void {
  const wide = w / 2;
  bothSides(pen, w, () =>
    apart(pen, () => {
      pen.translate((shut - 1) * (wide + 12), 0);
      leaf(pen, wide, h);
    }),
  );
}

function leaf(pen: Pen, w: number, h: number): void {
  const slab = box(-8, -8, w + 8, h + 16);
  paint(pen, slab, [lacquer.base, lacquer.dark, ink], false);
  grain(pen, slab, 0.3);
  const inner = stepped(12, 14, w - 26, h - 28, 8);
  rim(pen, inner, 7, patina);
  for (const y of [h * 0.12, h * 0.88]) {
    body(pen, box(-8, y - 22, w + 6, 44), patina, 4);
    fret(pen, 6, y - 13, w - 16, 26, fade(ink, 0.65), 3);
  }
  for (let row = 0; row < 9; row++) {
    for (let column = 0; column < 4; column++) {
      const [x, y] = [34 + column * ((w - 70) / 3), h * 0.2 + (row * h * 0.6) / 8];
      if (Math.hypot(x - (w - 42), y - h / 2) > 62) body(pen, disc(x, y, 8), gold, 3);
    }
  }
  const [x, y] = [w - 46, h / 2];
  body(pen, disc(x, y, 34), bronze, 5);
  body(pen, disc(x, y - 6, 15, 12), gold, 3);
  body(pen, washer(x, y + 26, 27, 18), gold, 3);
  paint(pen, box(w - 5, -8, 5, h + 16), [patina.light, patina.dark], false);
  trace(pen, box(w - 1, -8, 2, h + 16), ink, 2);
}
