import { arrow } from "./buttons";
import { at, body, box, edgeLight, fade, mix, type Pen, paint, square, star, trace, write } from "./paint";
import { cinnabar, gold, ink, jade, type Material, tintedQuality, violet } from "./palette";

/** The groove of a life bar: dark on every ground. */
export function lifeTrack(pen: Pen, w: number, h: number): void {
  paint(pen, box(0, 0, w, h, 3), ink);
  paint(pen, box(1, 1, w - 2, h - 2, 2), ["#1a2226", "#2f3a3e"]);
}

/** Straight ends: it is stretched to the share that is left. */
export function lifeFilling(pen: Pen, w: number, h: number, hostile: boolean): void {
  const tones = hostile ? ["#ff9a7a", "#ee3b2c", "#a81420"] : ["#b6ff8a", "#3fd447", "#178a3a"];
  paint(pen, box(0, 0, w, h), tones as [string, string, string]);
  paint(pen, box(0, 1, w, 2), fade("#ffffff", 0.45));
}

/** A strip that carries what a buff does, with an arrow at its head. */
export function buffTip(pen: Pen, w: number, h: number, raises: boolean): void {
  const m: Material = raises ? jade : violet;
  const path = box(1, 3, w - 2, h - 6, (h - 6) / 2);
  paint(pen, path, fade(mix(m.dark, ink, 0.55), 0.82));
  trace(pen, path, fade(m.base, 0.7), 1.5);
  at(pen, 6, h * 0.15, () => arrow(pen, h * 0.7, h * 0.7, raises ? -90 : 90, m));
}

/** The medal of a stage that a player has risen to. */
export const stageBadge = (pen: Pen, w: number, h: number, stage: number): void =>
  square(pen, w, h, (p) => {
    const m = stage > 7 ? gold : tintedQuality(Math.max(1, stage));
    body(p, star(50, 50, 48, 40, 8), m, 8);
    paint(p, star(50, 50, 31, 31, 12), [cinnabar.dark, ink]);
    paint(p, star(50, 52, 26, 12), [m.light, m.base]);
  });

/** 通关 (gate) 关送 (level) 级VIP: the game writes both numbers into the gaps, a little below the middle. */
export function payOffer(pen: Pen, w: number, h: number): void {
  const path = box(2, 7, w - 4, h - 8, 8);
  paint(pen, path, [fade(cinnabar.base, 0.92), fade(cinnabar.dark, 0.92)]);
  edgeLight(pen, path, fade(ink, 0.6), 0, 6);
  trace(pen, path, [gold.light, gold.base, gold.dark], 1.8);
  const style = { size: 18, fill: gold.light, line: cinnabar.line, lineWidth: 3 };
  for (const [x, text] of [[24, "通关"], [104, "关送"], [168, "级VIP"]] as const) write(pen, text, x, h / 2 + 3.5, style);
}
