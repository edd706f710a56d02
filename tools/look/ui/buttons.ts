import { at, body, box, disc, edgeLight, fade, glow, mix, type Pen, paint, rim, type Shape, shape, stepped, trace, turned } from "./paint";
import { bronze, cinnabar, gold, ink, lacquer, type Material } from "./palette";

/** A key that stands above its lip and sinks into it when pressed. */
export function button(pen: Pen, w: number, h: number, m: Material = gold, pressed = false): void {
  const lip = Math.min(5, h * 0.08);
  const sink = pressed ? lip * 0.8 : 0;
  const radius = Math.min(12, h * 0.2);
  const under = box(2, 4, w - 4, h - 6, radius);
  trace(pen, under, ink, 3.4);
  paint(pen, under, [mix(m.dark, m.line, 0.35), mix(m.dark, m.line, 0.6)]);
  const face = box(2, 2 + sink, w - 4, h - 5 - lip, radius);
  paint(pen, face, pressed ? [mix(m.base, m.dark, 0.6), mix(m.base, m.dark, 0.2)] : [mix(m.light, m.base, 0.35), m.base, mix(m.base, m.dark, 0.5)]);
  edgeLight(pen, face, fade(m.dark, 0.7), -3, 7);
  edgeLight(pen, face, fade(m.light, pressed ? 0.3 : 1), 2, 2);
  const inner = stepped(7, 7 + sink, w - 14, h - 15 - lip, Math.max(2, h * 0.055));
  trace(pen, inner, fade(m.dark, 0.6), 1.6);
  at(pen, 0, 1.3, () => {
    trace(pen, inner, fade(m.light, 0.6), 0.9);
  });
}

/** Tabs stand on the line below them; the chosen one glows and joins it. */
export function tab(pen: Pen, w: number, h: number, chosen: boolean): void {
  const m: Material = chosen ? gold : { ...lacquer, light: "#3f6d6c", base: "#24494b", dark: "#153134" };
  const [top, cut] = [chosen ? 2 : 6, Math.min(14, h * 0.25)];
  const path = shape(`M2 ${h}V${top + cut}L${2 + cut} ${top}H${w - 2 - cut}L${w - 2} ${top + cut}V${h}Z`);
  trace(pen, path, ink, 3.4);
  paint(pen, path, [mix(m.light, m.base, 0.5), m.base, mix(m.base, m.dark, 0.5)]);
  edgeLight(pen, path, fade(m.light, 0.9), 1.6, 2);
  if (!chosen) rim(pen, path, 2);
  trace(pen, shape(`M8 ${h}V${top + cut + 3}L${5 + cut} ${top + 6}H${w - 5 - cut}L${w - 8} ${top + cut + 3}V${h}`), fade(m.dark, 0.6), 1.4);
}

function knob(pen: Pen, w: number, h: number, m: Material, sign: (k: number) => Shape, thick = 0.13): void {
  const k = Math.min(w, h);
  at(pen, (w - k) / 2, (h - k) / 2, () => {
    body(pen, disc(k / 2, k / 2, k * 0.46), bronze, k * 0.05);
    body(pen, disc(k / 2, k / 2, k * 0.36), m, k * 0.07);
    trace(pen, sign(k), m.line, k * thick + 4);
    trace(pen, sign(k), ["#fffdf0", "#ffe9ae"], k * thick);
  });
}

export const close = (pen: Pen, w: number, h: number): void =>
  knob(pen, w, h, cinnabar, (k) => shape(`M${k * 0.37} ${k * 0.37}L${k * 0.63} ${k * 0.63}M${k * 0.63} ${k * 0.37}L${k * 0.37} ${k * 0.63}`), 0.09);

export const back = (pen: Pen, w: number, h: number, m: Material = cinnabar): void =>
  knob(pen, w, h, m, (k) => shape(`M${k * 0.46} ${k * 0.33}L${k * 0.31} ${k * 0.47}L${k * 0.46} ${k * 0.61}M${k * 0.33} ${k * 0.47}H${k * 0.58}Q${k * 0.71} ${k * 0.48} ${k * 0.67} ${k * 0.65}`), 0.08);

export const plus = (pen: Pen, w: number, h: number, m: Material = gold): void => {
  const k = Math.min(w, h);
  const [c, a, b] = [k / 2, k * 0.13, k * 0.4];
  at(pen, (w - k) / 2, (h - k) / 2, () => {
    body(pen, shape(`M${c - a} ${c - b}H${c + a}V${c - a}H${c + b}V${c + a}H${c + a}V${c + b}H${c - a}V${c + a}H${c - b}V${c - a}H${c - a}Z`), m, k * 0.05);
  });
};

/** A pointed arrow; 0 points right, 90 down. */
export function arrow(pen: Pen, w: number, h: number, degrees = 0, m: Material = gold): void {
  const k = Math.min(w, h) / 100;
  at(pen, w / 2 - 50 * k, h / 2 - 50 * k, () => {
    pen.scale(k, k);
    body(pen, turned(shape("M34 10L82 50L34 90L22 76L48 50L22 24Z"), degrees), m, 6);
  });
}

/** Points up at what the player should tap. */
export function pointer(pen: Pen, w: number, h: number): void {
  const k = Math.min(w, h) / 100;
  at(pen, w / 2 - 50 * k, h / 2 - 50 * k, () => {
    pen.scale(k, k);
    body(pen, shape("M50 8L90 50L66 50L66 90L34 90L34 50L10 50Z"), gold, 6);
  });
}

/** The round ground under icons of functions and activities. */
export function medallion(pen: Pen, w: number, h: number, m: Material = lacquer): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 3];
  body(pen, disc(x, y, r), bronze, r * 0.08);
  const field = disc(x, y, r * 0.85);
  paint(pen, field, [mix(m.light, "#ffffff", 0.12), m.base, m.dark]);
  glow(pen, x, y + r * 0.3, r * 0.75, mix(m.light, "#ffffff", 0.35), 0.75);
  edgeLight(pen, field, fade(ink, 0.9), r * 0.09, r * 0.16);
  trace(pen, field, bronze.line, 1.6);
}
