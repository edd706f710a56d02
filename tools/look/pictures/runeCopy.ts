/*
 * Draws a prize dial, the ring of light that goes round it, a halo and three buttons. The dial is
 * built from the plate inwards, with its seats spaced by `PRIZES`.
 */
import { type Drawings, functionOf } from "../ui/drawing";
import { disc, fade, glow, type Pen, paint, trace, washer } from "../ui/paint";
import { azure, bronze, gold, lacquer, well } from "../ui/palette";
import { halo } from "../ui/panels";

const PRIZES = 8;

/** A bronze plate with a well for each prize, and a still pool in its middle. */
function dial(pen: Pen, w: number, h: number): void {
  const [x, y, r] = [w / 2, h / 2, w / 2 - 6];
  paint(pen, disc(x, y, r), [lacquer.light, lacquer.dark]);
  paint(pen, washer(x, y, r, r - 16), [bronze.light, bronze.dark]);
  glow(pen, x, y, r * 0.6, azure.base, 0.5);
  for (let i = 0; i < PRIZES; i++) {
    // The quarter turn taken off puts seat 0 at the top; the rest follow clockwise, seat 2 at the
    // right.
    const angle = (i / PRIZES) * 2 * Math.PI - Math.PI / 2;
    // These are fixed sizes. Seats reach from 138 to 270 off the centre, so they clear the pool of
    // 112, but the bronze edge only from a width of 584 up.
    const seat = disc(x + 204 * Math.cos(angle), y + 204 * Math.sin(angle), 66);
    paint(pen, seat, [well.light, well.dark]);
    trace(pen, seat, bronze.base, 3);
  }
  const pool = disc(x, y, 112);
  paint(pen, pool, [well.light, well.dark]);
  trace(pen, pool, gold.base, 4);
}

export default {
  "rune_copy/img_halo": (pen, w, h) => halo(pen, w, h, azure.base),
  "rune_copy/img_dial": dial,
  "rune_copy/img_dial_light": (pen, w, h) => {
    trace(pen, disc(w / 2, h / 2, w / 2 - 8), fade(gold.light, 0.95), 6);
    trace(pen, disc(w / 2, h / 2, w / 2 - 4), fade(gold.base, 0.5), 8);
  },
  "rune_copy/btn_dial": functionOf("wheel"),
  "rune_copy/btn_daily_award": functionOf("gift"),
  "rune_copy/btn_rune_enter": functionOf("rune"),
} satisfies Drawings;
