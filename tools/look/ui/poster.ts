import type { Draw } from "./drawing";
import { type IconName, icon } from "./icons";
import { box, fade, glow, mix, paint } from "./paint";
import { gold, ink, lacquer } from "./palette";
import { halo } from "./panels";
import { type PlaceName, scene } from "./scenery";

/** A place, and what shines on its right unless something else stands there; words stand on its left. */
export const poster = (place: PlaceName, sign?: IconName): Draw => (pen, w, h) => {
  scene(pen, w, h, place);
  const dark = pen.createLinearGradient(0, 0, w, 0);
  for (const [at, alpha] of [
    [0, 0.85],
    [0.55, 0.45],
    [1, 0],
  ] as const)
    dark.addColorStop(at, fade(mix(ink, lacquer.dark, 0.4), alpha));
  pen.fillStyle = dark;
  pen.fillRect(0, 0, w, h);
  glow(pen, w * 0.82, h * 0.5, h * 0.8, gold.base, 0.4);
  paint(pen, box(0, h - 30, w, 30), [fade(ink, 0), fade(ink, 0.6)]);
  if (!sign) return;
  pen.save();
  pen.translate(w - h * 1.25, -h * 0.08);
  halo(pen, h * 1.15, h * 1.15);
  icon(pen, h * 1.15, h * 1.15, sign);
  pen.restore();
};
