import { button, medallion } from "./buttons";
import { type IconName, icon } from "./icons";
import { type Alphabet, banner, engraved, glyphStrip, say } from "./lettering";
import { at, type Pen } from "./paint";
import { gold, type Material } from "./palette";

/** Draws one picture; `found` holds what its rule left open of its name. */
export type Draw = (pen: Pen, w: number, h: number, found: readonly string[], name: string) => void;

/**
 * The pictures of a feature by their paths without the ending. A "*" stands for any text and comes as `found[1]`. The
 * name that says most wins, wherever it stands.
 */
export type Drawings = Readonly<Record<string, Draw>>;

export const iconOf = (name: IconName): Draw => (pen, w, h) => icon(pen, w, h, name);
/** For families that count: the number in the name, plus `add`, is the step. */
export const stepBy = (draw: (pen: Pen, w: number, h: number, step: number) => void, add = 0): Draw =>
  (pen, w, h, found) => draw(pen, w, h, Number(found[1] ?? 0) + add);
/** For effects of several frames: goes from 0 to 1 when the number reaches `last`. */
export const framesTo = (last: number, draw: (pen: Pen, w: number, h: number, t: number) => void): Draw =>
  (pen, w, h, found) => draw(pen, w, h, Number(found[1]) / last);
export const lettered = (text: string, alphabet?: Alphabet): Draw => (pen, w, h) => banner(pen, w, h, text, alphabet);
export const strips = (glyphs: string, alphabet?: Alphabet): Draw => (pen, w, h) => glyphStrip(pen, w, h, glyphs, alphabet);

/** An icon on its round ground, for functions and activities. */
export function functionIcon(pen: Pen, w: number, h: number, name: IconName): void {
  medallion(pen, w, h);
  at(pen, w * 0.09, h * 0.05, () => icon(pen, w * 0.82, h * 0.82, name));
}
export const functionOf = (name: IconName): Draw => (pen, w, h) => functionIcon(pen, w, h, name);

/** The same with its name below. */
export const named = (name: IconName, words: string): Draw => (pen, w, h) => {
  functionIcon(pen, w, w, name);
  say(pen, "badge", words, w / 2, h - 12, { size: 20, align: "center" });
};

/** A button whose picture carries its words. */
export function worded(pen: Pen, w: number, h: number, text: string, m: Material = gold): void {
  const size = Math.min(h * 0.5, (w * 0.66) / text.length);
  button(pen, w, h, m);
  if (m === gold) engraved(pen, text, w / 2, h * 0.46, size);
  else say(pen, "button", text, w / 2, h * 0.46, { size, align: "center" });
}
