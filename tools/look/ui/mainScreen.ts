import { medallion } from "./buttons";
import { icon } from "./icons";
import { cast } from "./lettering";
import { at, body, box, disc, fade, glow, type Pen, paint, rim, shape, trace } from "./paint";
import { bronze, gold, ink, jade, lacquer, type Material } from "./palette";

/** Lets what stands at the top of the screen be read over every ground. */
export const topShade = (pen: Pen, w: number, h: number): void => paint(pen, box(0, 0, w, h), [fade(ink, 0.88), fade(ink, 0.55), fade(ink, 0)]);

/** Holds an amount; its icon stands out on the left. */
export function purse(pen: Pen, w: number, h: number, m: Material = bronze): void {
  const pill = box(1.5, 1.5, w - 3, h - 3, (h - 3) / 2);
  paint(pen, pill, fade(ink, 0.78));
  trace(pen, pill, m.base, 1.5);
}

/** Carries a few words over the world. */
export function signboard(pen: Pen, w: number, h: number): void {
  const path = box(2, 2, w - 4, h - 4, 10);
  paint(pen, path, [fade(lacquer.light, 0.94), fade(lacquer.base, 0.94), fade(lacquer.dark, 0.96)]);
  trace(pen, path, ink, 4);
  rim(pen, path, 3, bronze);
}

/** The gate's own button: the mask of its keeper with the word on it. */
export function challenge(pen: Pen, w: number, h: number): void {
  medallion(pen, w, h * 0.94);
  at(pen, w * 0.09, h * 0.05, () => icon(pen, w * 0.82, h * 0.77, "beast"));
  cast(pen, "挑战", w / 2, h * 0.84, h * 0.27, "fire");
}

/** Lies behind a gate that is open. */
export function openGate(pen: Pen, w: number, h: number): void {
  glow(pen, w / 2, h / 2, w / 2, gold.light, 0.95);
  trace(pen, disc(w / 2, h / 2, w * 0.36), gold.light, 3);
}

/** Switches what runs by itself. */
export function runner(pen: Pen, w: number, h: number, on: boolean): void {
  body(pen, box(2, 2, w - 4, h - 4, (h - 4) / 2), on ? jade : lacquer, 3);
}

/** The ground of the joystick: four ways around a ring of bronze. */
export function stickGround(pen: Pen, w: number, h: number): void {
  const [x, r] = [w / 2, w * 0.46];
  paint(pen, disc(x, h / 2, r), [fade(ink, 0.3), fade(ink, 0.6)]);
  trace(pen, disc(x, h / 2, r), fade(bronze.light, 0.85), 3);
  trace(pen, disc(x, h / 2, r * 0.62), fade(bronze.base, 0.5), 1.5);
  for (let turn = 0; turn < 4; turn++) {
    pen.save();
    pen.translate(x, h / 2);
    pen.rotate((turn * Math.PI) / 2);
    paint(pen, shape(`M0 ${-r * 0.86}L${r * 0.13} ${-r * 0.7}H${-r * 0.13}Z`), fade(gold.light, 0.9));
    pen.restore();
  }
}

export function stickKnob(pen: Pen, w: number, h: number): void {
  medallion(pen, w, h);
  glow(pen, w / 2, h / 2, w * 0.34, gold.light, 0.6);
}

/** The way into the game by a host's side bar: it is opened, the game is chosen there, and the reward waits in it. */
export function sideBarStep(pen: Pen, w: number, h: number, step: number): void {
  signboard(pen, w, h);
  for (let i = 0; i < 5; i++) paint(pen, box(w * 0.12, h * (0.1 + i * 0.17), w * 0.76, h * 0.13, 8), fade(bronze.light, 0.14));
  if (step < 3) paint(pen, box(w * 0.4, 6, w * 0.6 - 6, h - 12, 8), fade(ink, 0.6));
  const [sign, x, y] = ([["gear", 0.5, 0.06], ["gate", 0.5, 0.3], ["gift", 0.27, 0.3]] as const)[step - 1] ?? ["gate", 0, 0];
  at(pen, w * x, h * y, () => icon(pen, w * (step === 1 ? 0.28 : 0.46), w * (step === 1 ? 0.28 : 0.46), sign));
  at(pen, w * (x + 0.12), h * (y + 0.14), () => icon(pen, w * 0.36, w * 0.36, "finger"));
}
