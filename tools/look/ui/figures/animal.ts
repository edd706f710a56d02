import { at, bothSides, disc, fade, glow, mix, type Pen, shape, trace } from "../paint";
import { bone, gold, type Material } from "../palette";
import { dye, fill, folds, form, line, pair } from "./kit";

/** How an animal is coloured, and whether it means harm. */
export interface Coat {
  readonly fur: Material;
  readonly belly: Material;
  readonly accent: Material;
  readonly eye: string;
  readonly fierce: boolean;
}

/** Draws a whole animal around the middle between its eyes; it sits 350 below. */
export type Beast = (pen: Pen, coat: Coat) => void;

interface Look {
  readonly x: number;
  readonly y: number;
  readonly size: number;
  readonly tilt?: number;
  readonly slit?: boolean;
}

/** Both eyes, full of light; those of the fierce narrow and glow. */
export function stare(pen: Pen, { eye, fierce }: Coat, { x, y, size: s, tilt = 0.2, slit = false }: Look): void {
  bothSides(pen, 0, () => {
    at(pen, -x, y, () => {
      pen.rotate(tilt);
      const top = fierce ? `C${-s * 0.5} ${-s * 0.66} ${s * 0.3} ${-s * 0.3} ${s * 1.05} ${s * 0.3}` : `C${-s * 0.8} ${-s * 1.15} ${s * 0.7} ${-s * 1.15} ${s} ${s * 0.2}`;
      const lid = shape(`M${-s * 1.15} ${-s * 0.1}${top}C${s * 0.6} ${s * 1.05} ${-s * 0.7} ${s * 1.05} ${-s * 1.15} ${-s * 0.1}Z`);
      if (fierce) glow(pen, 0, 0, s * 2.2, eye, 0.45);
      trace(pen, lid, "#1a1016", s * 0.34);
      fill(pen, [mix(eye, "#140810", fierce ? 0.2 : 0.6), eye, mix(eye, "#fffbe0", 0.65)], lid);
      pen.save();
      pen.clip(lid);
      fill(pen, "#140a10", disc(s * 0.06, 0, slit ? s * 0.17 : s * 0.46, s * 0.62));
      pen.restore();
      trace(pen, shape(`M${-s * 1.3} ${-s * 0.2}${top}`), "#1a1016", s * 0.26);
    });
  });
  for (const side of [-1, 1]) {
    fill(pen, "#ffffff", disc(side * x - s * 0.3, y - s * (fierce ? 0.1 : 0.34), s * 0.24, s * 0.26));
    if (!fierce) fill(pen, fade("#ffffff", 0.7), disc(side * x + s * 0.3, y + s * 0.42, s * 0.12));
  }
}

/** Nose and mouth of a mammal; the fierce show their fangs. */
export function muzzle(pen: Pen, { fierce }: Coat, y: number, s: number, colour = "#2b1a20"): void {
  line(pen, "#3a2026", `M0 ${y + s}V${y + s * 1.6}M${-s * 1.7} ${y + s * 1.5}Q${-s * 0.8} ${y + s * 2.4} 0 ${y + s * 1.6}Q${s * 0.8} ${y + s * 2.4} ${s * 1.7} ${y + s * 1.5}`, 3);
  if (fierce) for (const x of [-1, 1]) form(pen, bone, `M${x * s * 0.7} ${y + s * 1.9}H${x * s * 1.35}L${x * s * 1.05} ${y + s * 3}Z`, 2);
  form(pen, dye(colour), `M${-s} ${y}Q0 ${y - s * 0.5} ${s} ${y}Q${s * 0.7} ${y + s} 0 ${y + s * 1.15}Q${-s * 0.7} ${y + s} ${-s} ${y}Z`, 4);
  fill(pen, fade("#ffffff", 0.7), disc(-s * 0.3, y + s * 0.15, s * 0.3, s * 0.16));
}

/** A sitting body with four paws. */
export function seat(pen: Pen, { fur, belly }: Coat, paws: Material = fur): void {
  at(pen, 0, 36, () => {
    pen.scale(0.9, 0.9);
    form(pen, fur, "M-50 30C-84 90 -106 170 -108 250C-110 330 -70 350 0 350C70 350 110 330 108 250C106 170 84 90 50 30Z", 12);
    for (const thigh of pair("M-48 330C-44 262 -74 212 -112 214C-150 222 -156 290 -146 346Q-90 360 -48 330Z")) form(pen, fur, thigh, 12);
    for (const paw of pair("M-152 336C-156 368 -84 372 -78 350C-80 328 -142 318 -152 336Z")) form(pen, paws, paw, 5);
    fill(pen, fade(fur.dark, 0.75), "M-22 180L0 160L22 180L14 346H-14Z");
    for (const leg of pair("M-66 90C-76 160 -64 250 -62 336H-12C-12 270 -14 220 -4 170L-8 100Z")) form(pen, fur, leg, 9);
    for (const paw of pair("M-70 342C-74 314 -10 314 -6 342C-4 368 -68 370 -70 342Z")) form(pen, paws, paw, 5);
    line(pen, fade(paws.line, 0.7), "M-48 342V358M-28 342V358M28 342V358M48 342V358", 2.6);
    form(pen, belly, "M-62 60L-80 108L-62 108L-66 146L-44 140L-40 184L-18 170L0 212L18 170L40 184L44 140L66 146L62 108L80 108L62 60Q0 90 -62 60Z", 9);
    folds(pen, belly, "-36 110 0, -30 140 5, -32 164 0", "0 120 0, 2 160 5, 0 190 0", "36 110 0, 30 140 5, 32 164 0");
  });
}

/** What tame animals wear around the neck. */
export function collar(pen: Pen, { accent, fierce }: Coat, y = 98, wide = 62): void {
  form(pen, accent, `M${-wide} ${y - 14}Q0 ${y + 24} ${wide} ${y - 14}V${y + 2}Q0 ${y + 42} ${-wide} ${y + 2}Z`, 4);
  if (fierce) for (const x of [-40, -14, 14, 40]) form(pen, gold, `M${x - 7} ${y + 12 - x * x * 0.006}L${x} ${y + 34 - x * x * 0.006}L${x + 7} ${y + 12 - x * x * 0.006}Z`, 3);
  else {
    form(pen, gold, disc(0, y + 32, 15), 6);
    line(pen, gold.line, `M-12 ${y + 34}H12M0 ${y + 36}V${y + 44}`, 2.4);
  }
}

export const both = (pen: Pen, m: Material, d: string, depth = 8): void => pair(d).forEach((side) => form(pen, m, side, depth));
