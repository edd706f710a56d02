/*
 * Paints a page with a wheel of eight signs, its pointer and frame, and the small discs that go
 * with it. The wheel and its pointer are separate pictures, each centred on its own middle. Radii
 * come from the width alone, so the round pictures expect a square area.
 */
import type { Drawings } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import { body, disc, fade, glow, type Pen, paint, trace, washer } from "../ui/paint";
import { bronze, gold, ink, jade } from "../ui/palette";
import { halo, strip } from "../ui/panels";

/** Eight trigrams around the sign of the two forces. */
function wheel(pen: Pen, w: number, h: number): void {
  // Six units stay free around the wheel.
  const [x, y, r] = [w / 2, h / 2, w / 2 - 6];
  glow(pen, x, y, r, "#7fe3c8", 0.35);
  paint(pen, disc(x, y, r), fade(ink, 0.55));
  body(pen, washer(x, y, r, r * 0.95), bronze, 2);
  trace(pen, disc(x, y, r * 0.62), fade(gold.light, 0.5), 2);
  for (let i = 0; i < 8; i++) {
    // Each sign starts from an unturned pen, because the restore at the end of the pass drops the
    // shift and the turn. Without it the angles i × 45° would add up.
    pen.save();
    pen.translate(x, y);
    pen.rotate((i * Math.PI) / 4);
    for (let line = 0; line < 3; line++) {
      const isBroken = ((i >> line) & 1) === 1;
      pen.fillStyle = fade(gold.light, 0.55);
      // Up is negative. The lines start at 0.9, 0.84 and 0.78 of the radius and are 0.03 thick,
      // which leaves gaps of the same 0.03; the last one ends at 0.75, clear of the inner circle
      // at 0.62.
      const [left, top, width] = [-w * 0.05, -r * (0.9 - line * 0.06), w * 0.1];
      if (isBroken) {
        // Two pieces of 0.42 leave a gap of 0.16 in the middle.
        pen.fillRect(left, top, width * 0.42, r * 0.03);
        pen.fillRect(left + width * 0.58, top, width * 0.42, r * 0.03);
      } else pen.fillRect(left, top, width, r * 0.03);
    }
    pen.restore();
  }
}

export default {
  "magic_art/bg_xianshu": (pen, w, h) => altar(pen, w, h, "undergroundLake", "#7fe3c8"),
  "magic_art/img_xianshu_lunpan": wheel,
  "magic_art/img_xianshu_zhizhen": (pen, w, h) => {
    trace(pen, disc(w / 2, h / 2, w * 0.36), fade(gold.light, 0.9), 4);
    pen.fillStyle = gold.light;
    // A fresh path, so that fill takes only the triangle. The fill closes it by itself from the
    // third corner to the tip.
    pen.beginPath();
    pen.moveTo(w / 2, h * 0.02);
    pen.lineTo(w * 0.57, h * 0.14);
    pen.lineTo(w * 0.43, h * 0.14);
    pen.fill();
  },
  "magic_art/frame_xianshu": (pen, w, h) => {
    glow(pen, w / 2, h / 2, w / 2, gold.light, 0.7);
    trace(pen, disc(w / 2, h / 2, w * 0.42), gold.light, 4);
  },
  "magic_art/img_xianshu_dengji": (pen, w, h) => body(pen, disc(w / 2, h / 2, w / 2 - 2), jade, 2),
  "magic_art/img_xianshu_dian": (pen, w, h) => body(pen, disc(w / 2, h / 2, w / 2 - 2), gold, 1),
  "magic_art/dt_xianshu_1": (pen, w, h) => {
    strip(pen, w, h);
    halo(pen, w, h);
  },
  "resources/icon/tab/btn_mishu*": (pen, w, h) => tabIcon(pen, w, h, "manual"),
} satisfies Drawings;
