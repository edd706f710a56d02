import { at, box, type Canvas, disc, fade, glow, grain, mix, type Pen, paint, picture, random, shape, trace } from "../paint";
import { ink, type Material, tintedQuality } from "../palette";
import { type BeastWish, creature, drawCreature, faceOf } from "./beasts";
import { person, type Wish } from "./people";
import { drawPerson, pitOf } from "./person";

/** Someone or something to show: drawn on 500 x 600, with the square around its face. */
export interface Subject {
  readonly draw: (pen: Pen) => void;
  readonly face: readonly [x: number, y: number, size: number];
  readonly grade: number;
  /** Stands on its own feet inside the picture. */
  readonly whole?: boolean;
}

export function someone(seed: string, wish: Wish = {}): Subject {
  const who = person(seed, wish);
  return { draw: (pen) => drawPerson(pen, who), face: [116, pitOf(who) - 239, 268], grade: who.grade };
}

export function animal(seed: string, wish: BeastWish = {}): Subject {
  const beast = creature(seed, wish);
  const [k, top] = [0.93, 248];
  const [x, y, size] = faceOf(beast.kind);
  const draw = (pen: Pen): void =>
    at(pen, 250, top, () => {
      pen.scale(k, k);
      drawCreature(pen, beast);
    });
  return { draw, face: [250 + x * k, top + y * k, size * k], grade: beast.grade, whole: true };
}

/** Draws a part of the subject in its own layer, under one lamp and with one strong line around it. */
function layer(w: number, h: number, { draw, whole }: Subject, x: number, y: number, k: number): Canvas {
  const figure = picture(w, h, (pen) => {
    pen.scale(k, k);
    pen.translate(-x, -y);
    draw(pen);
    pen.globalCompositeOperation = "source-atop";
    paint(pen, box(0, 330, 500, 270), [fade("#0c1024", 0), fade("#0c1024", whole ? 0.26 : 0.5)]);
    glow(pen, 110, 40, 320, "#fff0c8", 0.16);
  });
  const outline = picture(w, h, (pen) => {
    pen.drawImage(figure, 0, 0);
    pen.globalCompositeOperation = "destination-in";
    for (let i = 0; i < 2; i++) pen.drawImage(pen.canvas, 0, 0);
    pen.globalCompositeOperation = "source-in";
    paint(pen, box(0, 0, w, h), ink);
  });
  return picture(w, h, (pen) => {
    const r = Math.max(1, 2.6 * k);
    for (let a = 0; a < 8; a++) pen.drawImage(outline, r * Math.cos((a * Math.PI) / 4), r * Math.sin((a * Math.PI) / 4));
    pen.drawImage(figure, 0, 0);
  });
}

/** From the head to the hips, without a ground; ends softly below. */
export function half(pen: Pen, w: number, h: number, subject: Subject): void {
  const k = Math.min(w / 500, h / 600);
  const figure = layer(w, h, subject, 250 - w / k / 2, 600 - h / k, k);
  const soft = picture(w, h, (p) => {
    p.drawImage(figure, 0, 0);
    if (subject.whole) return;
    p.globalCompositeOperation = "destination-out";
    paint(p, box(0, h * 0.93, w, h * 0.07), [fade(ink, 0), ink]);
  });
  pen.drawImage(soft, 0, 0);
}

/** Behind a head or a card: the dusk of a tomb in the colour of the quality. */
export function backdrop(pen: Pen, w: number, h: number, m: Material): void {
  const all = box(0, 0, w, h);
  paint(pen, all, [mix(m.base, ink, 0.66), mix(m.base, ink, 0.42), mix(m.base, ink, 0.8)]);
  glow(pen, w * 0.42, h * 0.34, Math.max(w, h) * 0.6, mix(m.light, m.base, 0.55), 0.75);
  grain(pen, all, 0.14);
}

/** A cloud as old carvers cut it, 100 wide. */
const carvedCloud = "M-50 0Q-58 -18 -40 -20Q-26 -20 -28 -8Q-31 0 -38 -4M-38 -20Q-32 -42 -8 -40Q16 -38 14 -18Q10 -6 0 -10Q-6 -16 2 -20M12 -28Q32 -36 42 -20Q48 -12 42 -8M42 -20Q58 -18 52 -4Q46 4 30 2H-44";

export function head(pen: Pen, w: number, h: number, subject: Subject): void {
  const [x, y, size] = subject.face;
  const k = Math.min(w, h) / size;
  backdrop(pen, w, h, tintedQuality(subject.grade));
  pen.drawImage(layer(w, h, subject, x - (w / k - size) / 2, y - (h / k - size) / 2, k), 0, 0);
}

/** The upper body in front of a moon, peaks and carved clouds. */
export function card(pen: Pen, w: number, h: number, subject: Subject): void {
  const m = tintedQuality(subject.grade);
  const k = subject.whole ? Math.min(w / 492, h / 606) : Math.max(w / 400, h / 545);
  backdrop(pen, w, h, m);
  const [x, y, r] = [w * 0.5, h * 0.34, w * 0.4];
  paint(pen, disc(x, y, r), [fade(mix(m.light, "#ffffff", 0.4), 0.75), fade(m.base, 0.3)]);
  for (const ring of [1.1, 1.22]) trace(pen, disc(x, y, r * ring), fade(m.light, 0.3 / ring), Math.max(0.8, w * 0.005));
  const next = random(`peaks ${subject.grade}`);
  for (let i = 0; i < 10; i++) {
    const [px, top, half] = [w * next(), h * (0.46 + next() * 0.2), w * (0.08 + next() * 0.08)];
    paint(pen, shape(`M${px - half} ${h}L${px - half * 0.7} ${top + h * 0.08}Q${px - half * 0.4} ${top} ${px} ${top}Q${px + half * 0.5} ${top} ${px + half * 0.7} ${top + h * 0.1}L${px + half} ${h}Z`), [mix(m.base, ink, 0.45), fade(mix(m.base, ink, 0.6), 0)]);
  }
  for (const [cx, cy, size] of [[0.1, 0.2, 0.3], [0.92, 0.3, 0.34], [0.06, 0.66, 0.4], [0.96, 0.74, 0.42]] as const)
    at(pen, w * cx, h * cy, () => {
      pen.scale((w * size) / 100, (w * size) / 100);
      trace(pen, shape(carvedCloud), fade(m.light, 0.45), 3);
    });
  pen.drawImage(layer(w, h, subject, 250 - w / k / 2, subject.whole ? 606 - h / k : 14, k), 0, 0);
  paint(pen, box(0, h * 0.8, w, h * 0.2), [fade(ink, 0), fade(ink, 0.5)]);
}
