import { type IconName, icon } from "./icons";
import { at, disc, fade, glow, type Pen, paint, shape, star, trace, turned } from "./paint";
import { gold, ink } from "./palette";

/** The secret of a god: his sign in front of an aureole of his colour. */
export function divineArt(pen: Pen, w: number, h: number, sign: IconName, light: string): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2];
  paint(pen, shape(`M0 0H${w}V${h}H0Z`), [fade(light, 0.9), "#14202c"]);
  for (let i = 0; i < 12; i++) paint(pen, turned(shape(`M${x - r * 0.07} ${y}L${x} ${y - r * 1.3}L${x + r * 0.07} ${y}Z`), i * 30, x, y), fade("#ffffff", 0.18));
  glow(pen, x, y, r, "#fff6d8", 0.7);
  trace(pen, disc(x, y, r * 0.86), fade(gold.light, 0.8), r * 0.05);
  at(pen, x - r * 0.7, y - r * 0.7, () => icon(pen, r * 1.4, r * 1.4, sign));
  for (const a of [45, 135, 225, 315]) paint(pen, turned(star(x, y - r * 1.12, r * 0.14, r * 0.05, 4), a, x, y), "#ffffff");
}

/** A round place on an altar, lit when it is chosen. */
export function altarPlace(pen: Pen, w: number, h: number, isChosen: boolean): void {
  const [x, y, r] = [w / 2, h / 2, w / 2 - 8];
  if (isChosen) glow(pen, x, y, w / 2, gold.light, 0.95);
  paint(pen, disc(x, y, r), ["#2c5658", "#0d2126"]);
  trace(pen, disc(x, y, r), fade(ink, 0.8), 10);
  trace(pen, disc(x, y, r), isChosen ? [gold.light, gold.base] : ["#f3d79a", "#5b3b1c"], isChosen ? 7 : 5);
}
