import { type Alphabet, cast } from "./lettering";
import { apart, at, body, bothSides, box, disc, edgeLight, fade, glow, mix, ovalGlow, type Pen, paint, shape, square, star, trace, write } from "./paint";
import { azure, bronze, cinnabar, dusk, gold, ink, jade, lacquer, type Material, steel, tintedQuality } from "./palette";

const alarm: Material = { light: "#ffd0c4", base: "#ff3b30", dark: "#b00f1c", line: "#ffffff" };

export const redDot = (pen: Pen, w: number, h: number, m: Material = alarm): void =>
  square(pen, w, h, (p) => {
    body(p, disc(50, 50, 38), m, 9);
    paint(p, disc(40, 35, 13, 8), fade("#ffffff", 0.8));
  });

const tick = "M20 52L42 74L82 26";

export const check = (pen: Pen, w: number, h: number): void =>
  square(pen, w, h, (p) => {
    trace(p, shape(tick), jade.line, 27);
    trace(p, shape(tick), ["#e4ffd0", "#35d873", "#119a52"], 17);
  });

export const checkBox = (pen: Pen, w: number, h: number, ticked: boolean): void =>
  square(pen, w, h, (p) => {
    body(p, box(8, 8, 84, 84, 14), bronze, 5);
    paint(p, box(19, 19, 62, 62, 8), [ink, lacquer.base]);
    if (ticked) check(p, 100, 96);
  });

export const starMark = (pen: Pen, w: number, h: number, lit = true): void =>
  square(pen, w, h, (p) => {
    if (lit) glow(p, 50, 52, 50, "#ffb52e", 0.6);
    body(p, star(50, 54, 45, 21), lit ? gold : dusk, 7);
    if (lit) trace(p, shape("M38 40L48 20"), fade("#ffffff", 0.9), 4);
  });

/** A slanted ink stamp: what has happened to a reward. */
export function stamp(pen: Pen, w: number, h: number, text: string, m: Material = cinnabar): void {
  const width = Math.min(w * 0.92, h * 2.4);
  const height = Math.min(h * 0.62, width * 0.42);
  at(pen, w / 2, h / 2, () => {
    pen.rotate(-0.16);
    const path = box(-width / 2, -height / 2, width, height, height * 0.16);
    paint(pen, path, fade(mix(m.dark, ink, 0.45), 0.9));
    trace(pen, path, [m.light, m.base, m.base], Math.max(2, height * 0.07));
    trace(pen, box(-width / 2 + height * 0.12, -height * 0.38, width - height * 0.24, height * 0.76, height * 0.08), fade(m.base, 0.75), 1.2);
    write(pen, text, 0, 0, { size: height * 0.56, align: "center", fill: [m.light, mix(m.light, m.base, 0.45)], maxWidth: width * 0.84 });
  });
}

/** An upright seal with one or two characters. */
export function seal(pen: Pen, w: number, h: number, text: string, m: Material = cinnabar): void {
  const size = Math.min(w, h) * 0.94;
  const [width, height] = text.length > 1 ? [Math.min(w, h * 0.6) * 0.94, Math.min(h, w * 1.7) * 0.94] : [size, size];
  const [x, y] = [(w - width) / 2, (h - height) / 2];
  body(pen, box(x + 1, y + 1, width - 2, height - 2, width * 0.16), m, width * 0.08);
  trace(pen, box(x + width * 0.1, y + width * 0.1, width * 0.8, height - width * 0.2, width * 0.08), fade(m.light, 0.75), Math.max(1, width * 0.03));
  [...text].forEach((letter, i) => cast(pen, letter, w / 2, y + (height * (i + 0.5)) / text.length, width * 0.62, "gold"));
}

/** A rod that joins two places of a tree; an elbow turns from the left end down. */
export function link(pen: Pen, w: number, h: number, elbow: boolean, lit: boolean): void {
  const m = lit ? gold : dusk;
  const thick = Math.min(8, h * 0.3);
  const path = elbow ? shape(`M${thick} ${thick + 2}H${w - thick - 2}V${h - thick}`) : shape(`M${thick} ${h / 2}H${w - thick}`);
  if (lit) trace(pen, path, fade("#ffc75a", 0.3), thick * 2);
  trace(pen, path, m.line, thick + 3);
  trace(pen, path, m.base, thick);
  trace(pen, path, fade(m.light, 0.8), thick * 0.3);
}

const rankMetals = [gold, steel, { light: "#ffdcb8", base: "#d08a52", dark: "#7c421d", line: "#2a1206" }] as const;

/** The medals of places 1 to 3. */
export const rank = (pen: Pen, w: number, h: number, place: number): void =>
  square(pen, w, h, (p) => {
    const m = rankMetals[place - 1] ?? dusk;
    bothSides(p, 100, () => {
      for (const [y, x] of [[74, 0], [58, 4], [42, 10]] as const) body(p, shape(`M26 ${y + 8}Q${x} ${y + 6} ${x + 2} ${y - 16}Q22 ${y - 8} 26 ${y + 8}Z`), m, 3);
    });
    body(p, shape("M28 24L20 4L38 14L50 0L62 14L80 4L72 24Z"), gold, 3);
    body(p, shape("M24 22H76L80 62Q68 84 50 94Q32 84 20 62Z"), m, 7);
    body(p, shape("M33 31H67L69 60Q62 74 50 81Q38 74 31 60Z"), { ...m, light: m.base, base: m.dark, dark: m.line }, 3);
    cast(p, String(place), 50, 54, 44, place === 2 ? "silver" : "gold");
  });

const gradeLooks: Record<string, number> = { n: 1, r: 2, sr: 3, ssr: 4, sssr: 5, ur: 6, sp: 7 };

/** Letters of a partner's grade: R, SR, SSR ... */
export function grade(pen: Pen, w: number, h: number, name: string): void {
  const styles: Record<string, Alphabet> = { r: "azure", sr: "violet", ssr: "fire", sssr: "fire", ur: "gold", sp: "jade" };
  ovalGlow(pen, w / 2, h / 2, w / 2, h / 2, tintedQuality(gradeLooks[name] ?? 1).base, 0.6);
  apart(pen, () => {
    pen.transform(1, 0, -0.16, 1, h * 0.08, 0);
    cast(pen, name.toUpperCase(), w / 2, h / 2, Math.min(h * 0.74, (w * 1.3) / name.length), styles[name] ?? "silver", w * 0.84);
  });
}

/** A badge with wings for paid ranks; `middle` is where the middle of its text stands. */
export function honour(pen: Pen, w: number, h: number, text: string, m: Material = gold, middle = 0.5): void {
  const c = h * 0.3;
  const path = shape(`M${c} ${h * 0.14}H${w - c}L${w - 3} ${h / 2}L${w - c} ${h * 0.86}H${c}L3 ${h / 2}Z`);
  body(pen, path, m, h * 0.12);
  const field = shape(`M${c * 1.3} ${h * 0.26}H${w - c * 1.3}L${w - c * 0.6} ${h / 2}L${w - c * 1.3} ${h * 0.74}H${c * 1.3}L${c * 0.6} ${h / 2}Z`);
  paint(pen, field, [mix(cinnabar.base, cinnabar.dark, 0.3), cinnabar.dark]);
  edgeLight(pen, field, fade(ink, 0.8), 2, 4);
  cast(pen, text, w * middle, h / 2, h * 0.46, "gold", w * 0.66);
}

/** A ribbon across the top left corner of a slot. */
export function ribbon(pen: Pen, w: number, h: number, text = "", m: Material = cinnabar): void {
  const path = shape(`M2 ${h * 0.55}L${w * 0.55} 2H${w - 2}L2 ${h - 2}Z`);
  trace(pen, path, m.line, 3);
  paint(pen, path, [m.light, m.base, m.dark], false);
  at(pen, w * 0.38, h * 0.38, () => {
    pen.rotate(-Math.atan2(h, w));
    write(pen, text, 0, 0, { size: Math.min(w, h) * 0.27, align: "center", line: m.line, maxWidth: w * 0.8 });
  });
}

/** Signs of the three tasks of a partner. */
export const duty = (pen: Pen, w: number, h: number, kind: "attack" | "defence" | "support"): void =>
  square(pen, w, h, (p) => {
    const looks = {
      attack: [cinnabar, "M50 18L58 30V58H66V66H55V80H45V66H34V58H42V30Z"],
      defence: [azure, "M50 20Q62 28 74 27Q75 60 50 80Q25 60 26 27Q38 28 50 20Z"],
      support: [jade, "M42 22H58V42H78V58H58V78H42V58H22V42H42Z"],
    } as const;
    const [m, sign] = looks[kind];
    body(p, shape("M50 4L90 26V74L50 96L10 74V26Z"), bronze, 4);
    body(p, shape("M50 14L81 31V69L50 86L19 69V31Z"), m, 6);
    trace(p, shape(sign), m.line, 5);
    paint(p, shape(sign), ["#ffffff", mix(m.light, "#ffffff", 0.4)]);
  });

export const shadow = (pen: Pen, w: number, h: number): void =>
  ovalGlow(pen, w / 2, h / 2, w / 2, h / 2, ink, 1);

/** One of 16 frames of two lights that chase each other around a button. */
export function runningLight(pen: Pen, w: number, h: number, frame: number): void {
  const radius = Math.min(12, h * 0.2);
  const path = box(5, 5, w - 10, h - 11, radius);
  const half = w - 10 + h - 11 - (4 - Math.PI) * radius;
  trace(pen, path, fade("#ffe08a", 0.45), 1.6);
  for (const [length, width, colour] of [[0.5, 9, "#ff9a2e"], [0.36, 7, "#ffb83d"], [0.22, 5, "#ffdf7a"], [0.1, 3.4, "#ffffff"]] as const) {
    apart(pen, () => {
      pen.shadowColor = colour;
      pen.shadowBlur = 6;
      pen.setLineDash([half * length, half * (1 - length)]);
      pen.lineDashOffset = half * (length - frame / 16);
      trace(pen, path, fade(colour, colour === "#ffffff" ? 0.95 : 0.4), width);
    });
  }
}
