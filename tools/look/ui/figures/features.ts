import { apart, disc, fade, type Pen, type Shape, shape, trace } from "../paint";
import { gold, type Material } from "../palette";
import { dye, fill, folds, form, line } from "./kit";

/** Draws around the middle of the mouth. */
type Beard = (pen: Pen, hair: Material) => void;
const whiskers = ["-2 -8 3, -14 -9 7, -25 0 1", "2 -8 3, 14 -9 7, 25 0 1"];

export const beards = {
  none: () => undefined,
  moustache: (pen, hair) => whiskers.forEach((d) => form(pen, hair, d, 2)),
  goatee(pen, hair) {
    form(pen, hair, "0 10 4, 1 26 16, 3 54 2", 3);
    beards.moustache(pen, hair);
  },
  long(pen, hair) {
    for (const d of ["-14 14 14, -20 60 20, -8 116 2", "14 14 14, 18 60 20, 10 112 2", "0 12 16, 0 70 26, 3 146 2"]) form(pen, hair, d, 5);
    for (const d of ["-2 -8 4, -20 -6 9, -30 26 5, -28 54 1", "2 -8 4, 20 -6 9, 30 26 5, 28 54 1"]) form(pen, hair, d, 3);
  },
  full(pen, hair) {
    form(pen, hair, "M-56 -44C-50 -14 -34 -12 -22 -14Q0 -20 22 -14C34 -12 50 -14 56 -44C62 0 52 24 42 42L34 38L24 56L12 48L0 62L-12 48L-24 56L-34 38L-42 42C-52 24 -62 0 -56 -44Z", 8);
    fill(pen, "#8a3a3a", "M-12 -2Q0 -6 12 -2Q0 8 -12 -2Z");
    line(pen, fade(hair.light, 0.5), "M-40 6L-34 26M-22 14L-18 38M22 14L18 38M40 6L34 26M0 16V44", 2);
  },
} satisfies Record<string, Beard>;

/** What is painted, cut or worn on a face; draws around the middle between the eyes. */
type Mark = (pen: Pen, colour: string) => void;
export const marks = {
  none: () => undefined,
  petal: (pen, colour) => ["M0 -52Q7 -42 0 -32Q-7 -42 0 -52Z", "M-5 -34Q-13 -38 -12 -47Q-5 -43 -5 -34Z", "M5 -34Q13 -38 12 -47Q5 -43 5 -34Z"].forEach((d) => fill(pen, colour, d)),
  flame: (pen, colour) => fill(pen, colour, "M0 -58Q8 -46 5 -38Q0 -30 -5 -38Q-8 -46 0 -58Z"),
  scar(pen) {
    line(pen, "#b8604c", "M-44 20L-24 38M-42 32L-34 24M-34 38L-27 30", 2.4);
  },
  mole: (pen) => fill(pen, "#5a2c22", disc(20, 38, 2.2)),
  dots: (pen, colour) => [[-40, 24, 3.4], [-31, 28, 2.8], [-23, 30, 2.2], [40, 24, 3.4], [31, 28, 2.8], [23, 30, 2.2]].forEach(([x = 0, y = 0, r = 0]) => fill(pen, colour, disc(x, y, r))),
  spectacles(pen) {
    for (const x of [-27, 27]) {
      fill(pen, fade("#dff4ff", 0.12), disc(x, 1, 21));
      line(pen, gold.line, disc(x, 1, 21), 4);
      line(pen, gold.base, disc(x, 1, 21), 2.2);
    }
    line(pen, gold.base, "M-7 -1Q0 -5 7 -1", 2.4);
  },
  patch(pen) {
    line(pen, "#1c1418", "M-58 -34L56 22", 4);
    form(pen, dye("#3a2c34"), "M-46 -14Q-26 -24 -10 -10Q-8 10 -26 18Q-44 14 -46 -14Z", 5);
  },
  blindfold(pen) {
    const silk = dye("#e8e2d4");
    form(pen, silk, "M-62 -22Q0 -10 62 -22L60 12Q0 24 -60 12Z", 5);
    line(pen, fade(silk.dark, 0.7), "M-52 -8Q0 4 52 -8M-46 6Q-10 14 20 12", 1.8);
  },
} satisfies Record<string, Mark>;

/** Cloth or metal over the lower face, cut to its outline. */
export function veil(pen: Pen, m: Material, face: Shape, top: number): void {
  apart(pen, () => {
    pen.clip(face);
    fill(pen, [m.base, m.dark], `M-80 ${top}Q0 ${top + 16} 80 ${top}V120H-80Z`);
    folds(pen, m, `-50 ${top + 10} 0, 0 ${top + 34} 6, 50 ${top + 10} 0`, `-40 ${top + 30} 0, 0 ${top + 50} 5, 40 ${top + 30} 0`);
    trace(pen, shape(`M-80 ${top}Q0 ${top + 16} 80 ${top}`), m.line, 3);
  });
}
