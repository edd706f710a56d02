import { at, body, bothSides, box, edgeLight, fade, fret, glow, grain, mix, ovalGlow, type Pen, paint, rhomb, rim, type Shape, shape, stepped, trace } from "./paint";
import { bronze, cinnabar, gold, ink, lacquer, type Material, parchment, tintedQuality, well } from "./palette";

/** Ornaments stay within this distance of the corners, so frames can be cut in nine. */
export const corner = 56;

function ground(pen: Pen, path: Shape, m: Material): void {
  paint(pen, path, [m.light, m.base, m.dark]);
  grain(pen, path, 0.14);
}

/** Draws for the top left corner and, mirrored, for the other three. */
function inCorners(w: number, h: number, draw: (place: (path: Shape) => Shape) => void): void {
  for (const [a, d] of [[-1, -1], [1, -1], [-1, 1], [1, 1]] as const) {
    draw((path) => {
      const placed = shape("");
      placed.addPath(path, { a, d, e: a > 0 ? 0 : w, f: d > 0 ? 0 : h });
      return placed;
    });
  }
}

function mounts(pen: Pen, w: number, h: number, size: number): void {
  const k = size / 50;
  const scaled = (d: string): Shape => shape(d.replace(/\d+(\.\d+)?/g, (n) => String(Number(n) * k)));
  inCorners(w, h, (place) => {
    body(pen, place(scaled("M1 9Q1 1 9 1H50L42 14H30V19H24V24H19V30H14V42L1 50Z")), bronze, 3);
    trace(pen, place(scaled("M38 7.5H8V37M13 13H20M13 13V20")), fade(bronze.line, 0.75), 2.2 * k);
  });
}

/** A cast belt with the thunder pattern, under titles. */
export function belt(pen: Pen, x: number, y: number, w: number): void {
  paint(pen, box(x, y + 18, w, 12), [fade(ink, 0.55), fade(ink, 0)]);
  paint(pen, box(x, y, w, 18), [bronze.dark, mix(bronze.dark, ink, 0.45)]);
  fret(pen, x, y + 4, w, 10, fade(bronze.light, 0.5), 1.3);
  paint(pen, box(x, y, w, 2), bronze.base);
  paint(pen, box(x, y + 16, w, 2), [bronze.light, bronze.base]);
}

/** A window of its own; its title stands in the top 66 pixels. */
export function dialog(pen: Pen, w: number, h: number, m: Material = lacquer): void {
  const outer = box(3, 3, w - 6, h - 6, 12);
  ground(pen, outer, m);
  edgeLight(pen, outer, fade(ink, 0.75), 0, 24);
  if (h > 260) {
    paint(pen, box(10, 10, w - 20, 58), [mix(m.light, bronze.base, 0.12), mix(m.base, bronze.dark, 0.2)]);
    belt(pen, 10, 66, w - 20);
  }
  trace(pen, outer, ink, 6);
  rim(pen, outer, 8);
  mounts(pen, w, h, Math.min(50, h * 0.3));
}

/** The ground of a whole screen, with a beam for title and close button in the top 122 pixels. */
export function page(pen: Pen, w: number, h: number, m: Material = lacquer): void {
  const all = box(0, 0, w, h);
  ground(pen, all, m);
  glow(pen, w / 2, h * 0.3, w * 0.7, m.light, 0.55);
  for (let y = 150; y < h; y += 46) fret(pen, -(y % 3) * 12, y, w + 50, 30, fade(m.light, 0.1), 2);
  paint(pen, box(0, h - 260, w, 260), [fade(ink, 0), fade(ink, 0.6)]);
  paint(pen, box(0, 0, w, 108), [mix(m.dark, ink, 0.3), mix(m.light, bronze.base, 0.15)]);
  belt(pen, 0, 106, w);
}

/** A sunken field that carries lists and slots. */
export function inset(pen: Pen, w: number, h: number): void {
  const path = box(1, 1, w - 2, h - 2, 8);
  paint(pen, path, [well.light, well.base, well.dark]);
  edgeLight(pen, path, fade(ink, 0.9), 4, 10);
  trace(pen, path, [bronze.dark, bronze.base], 2);
  if (Math.min(w, h) > 90) trace(pen, stepped(7.5, 7.5, w - 15, h - 15, 5), fade(bronze.base, 0.4), 1);
}

/** A list row or card that stands out from the ground. */
export function row(pen: Pen, w: number, h: number, m: Material = lacquer): void {
  const path = box(2, 2, w - 4, h - 5, 8);
  paint(pen, box(2, 5, w - 4, h - 6, 8), fade(ink, 0.6));
  ground(pen, path, { ...m, light: mix(m.light, "#ffffff", 0.06), dark: mix(m.base, m.dark, 0.5) });
  edgeLight(pen, path, fade(mix(m.light, "#ffffff", 0.4), 0.6), 1.5, 1.5);
  trace(pen, path, mix(m.dark, ink, 0.6), 2);
  trace(pen, stepped(6.5, 6.5, w - 13, h - 14, 4), [fade(bronze.light, 0.55), fade(bronze.base, 0.3)], 1);
}

/** The head of an item's tip, lit in the colour of its quality from where the item lies. */
export function tipHead(pen: Pen, w: number, h: number, grade = 1): void {
  const m = tintedQuality(grade);
  const path = box(1, 1, w - 2, h - 2, 8);
  paint(pen, path, [mix(m.base, ink, 0.62), mix(m.base, ink, 0.82)]);
  glow(pen, 80, h / 2, h, m.base, 0.6);
  grain(pen, path, 0.14);
  fret(pen, w * 0.5, h - 42, w * 0.5 - 16, 28, fade(m.light, 0.1), 2);
  paint(pen, box(1, h - 5, w - 2, 4), [m.light, m.dark]);
  paint(pen, box(1, 1, w - 2, 2), fade(m.light, 0.7));
}

/** A dark strip behind words, fading out at both ends. */
export function strip(pen: Pen, w: number, h: number, colour = ink, alpha = 0.78): void {
  const gradient = pen.createLinearGradient(0, 0, w, 0);
  for (const [at, share] of [[0, 0], [0.22, 1], [0.78, 1], [1, 0]] as const) gradient.addColorStop(at, fade(colour, alpha * share));
  pen.fillStyle = gradient;
  pen.fillRect(0, 0, w, h);
  line(pen, w, 0, gold.base);
  line(pen, w, h - 1.5, gold.base);
}

export function line(pen: Pen, w: number, y: number, colour: string = bronze.light, thick = 1.5): void {
  const gradient = pen.createLinearGradient(0, 0, w, 0);
  for (const [at, alpha] of [[0, 0], [0.3, 0.8], [0.7, 0.8], [1, 0]] as const) gradient.addColorStop(at, fade(colour, alpha));
  pen.fillStyle = gradient;
  pen.fillRect(0, y, w, thick);
}

/** Tapered lines with a gem on both sides of a title; `gap` is what the title takes on each side. */
export function flourish(pen: Pen, x: number, y: number, reach: number, gap = reach * 0.2): void {
  bothSides(pen, x * 2, () => {
    paint(pen, shape(`M${x - gap - 18} ${y - 1.6}L${x - reach} ${y}L${x - gap - 18} ${y + 1.6}Z`), bronze.light);
    body(pen, rhomb(x - gap - 9, y, 9, 7), gold, 2);
    body(pen, rhomb(x - gap - 29, y, 5, 4), bronze, 1);
  });
}

/** The band of a result, from `top` on: rays and spread wings above, room for rewards below. */
export function result(pen: Pen, w: number, h: number, won = true, top = Math.min(150, h * 0.3)): void {
  const m = won ? cinnabar : { ...cinnabar, light: "#a9b4bf", base: "#4d5a67", dark: "#222b35" };
  const band = box(0, top, w, h - top - 4);
  paint(pen, band, [mix(m.dark, ink, 0.35), mix(m.dark, ink, 0.72), mix(m.dark, ink, 0.8)]);
  grain(pen, band, 0.14);
  ovalGlow(pen, w / 2, top, w * 0.5, top, won ? "#ffb648" : "#8fb0cc", 0.7);
  belt(pen, 0, top - 2, w);
  belt(pen, 0, h - 20, w);
  bothSides(pen, w, () => {
    for (const [angle, length] of [[-0.62, 150], [-0.42, 200], [-0.22, 232], [-0.04, 244]] as const) {
      at(pen, w / 2, top + 4, () => {
        pen.rotate(angle);
        body(pen, shape(`M40 -12Q${length * 0.6} -34 ${length} -6Q${length * 0.6} 16 40 14Z`), won ? gold : { ...m, light: "#d6dde3" }, 5);
      });
    }
  });
  body(pen, shape(`M${w / 2 - 190} ${top - 36}H${w / 2 + 190}L${w / 2 + 164} ${top}L${w / 2 + 190} ${top + 36}H${w / 2 - 190}L${w / 2 - 164} ${top}Z`), m, 9);
  trace(pen, stepped(w / 2 - 156, top - 28, 312, 56, 5), fade(gold.light, 0.75), 1.6);
}

/** The bar along the bottom of a screen that carries functions. */
export function navigation(pen: Pen, w: number, h: number, m: Material = lacquer): void {
  paint(pen, box(0, 0, w, 18), [fade(ink, 0), fade(ink, 0.6)]);
  const path = box(0, 16, w, h - 16);
  ground(pen, path, { ...m, light: mix(m.light, bronze.dark, 0.25) });
  belt(pen, 0, 14, w);
}

/** What lies below the navigation on tall screens: a carved plinth that sinks into the dark. */
export function plinth(pen: Pen, w: number, h: number): void {
  const all = box(0, 0, w, h);
  paint(pen, all, [lacquer.dark, mix(lacquer.dark, ink, 0.5), ink]);
  grain(pen, all, 0.14);
  belt(pen, 0, 6, w);
  for (const [y, alpha] of [[40, 0.34], [86, 0.2], [132, 0.1]] as const) fret(pen, -(y % 3) * 12, y, w + 50, 30, fade(bronze.base, alpha), 2);
}

export function bubble(pen: Pen, w: number, h: number, m: Material = parchment): void {
  const path = box(3, 3, w - 6, h - 16, 12);
  const tail = shape(`M${w * 0.2} ${h - 15}H${w * 0.2 + 24}L${w * 0.2 + 4} ${h - 3}Z`).op(path, 2);
  trace(pen, tail, m.line, 4);
  paint(pen, tail, [m.light, mix(m.light, m.base, 0.7)]);
  edgeLight(pen, tail, fade(m.dark, 0.7), -3, 6);
}

/** A sheet of old paper for notices and stories. */
export function paper(pen: Pen, w: number, h: number): void {
  const path = box(4, 3, w - 8, h - 8, 5);
  paint(pen, box(5, 6, w - 10, h - 8, 5), fade(ink, 0.6));
  paint(pen, path, [parchment.light, mix(parchment.light, parchment.base, 0.6), parchment.base]);
  edgeLight(pen, path, fade(parchment.dark, 0.9), 0, 22);
  grain(pen, path, 0.18);
  trace(pen, path, parchment.dark, 1.5);
  trace(pen, stepped(13, 12, w - 26, h - 26, 5), fade(cinnabar.dark, 0.55), 1.4);
}

/** A hanging plate for names: lacquer between two bronze ends. */
export function plaque(pen: Pen, w: number, h: number, m: Material = cinnabar): void {
  const cut = Math.min(h * 0.36, 22);
  const path = shape(`M${cut} 3H${w - cut}L${w - 3} ${h / 2}L${w - cut} ${h - 4}H${cut}L3 ${h / 2}Z`);
  paint(pen, path, [mix(m.base, m.dark, 0.15), mix(m.dark, ink, 0.25)]);
  edgeLight(pen, path, fade(ink, 0.6), -2, 8);
  rim(pen, path, Math.min(5, h * 0.1));
  trace(pen, path, bronze.line, 2);
  for (const x of [cut * 0.95, w - cut * 0.95]) if (h > 30) body(pen, rhomb(x, h / 2, 6), gold, 1.5);
}

/** Half round light behind something precious. */
export function halo(pen: Pen, w: number, h: number, colour = "#ffc75a"): void {
  const r = Math.min(w, h) / 2;
  at(pen, w / 2, h / 2, () => {
    pen.scale(w / 2 / r, h / 2 / r);
    for (let i = 0; i < 16; i++) {
      const ray = shape(`M0 0L${r} ${-r * (i % 2 ? 0.05 : 0.11)}V${r * (i % 2 ? 0.05 : 0.11)}Z`);
      pen.rotate(Math.PI / 8);
      const gradient = pen.createLinearGradient(0, 0, r, 0);
      for (const [at, alpha] of [[0, 0.55], [0.5, 0.28], [1, 0]] as const) gradient.addColorStop(at, fade(colour, alpha));
      pen.fillStyle = gradient;
      pen.fill(ray);
    }
    glow(pen, 0, 0, r, colour, 0.8);
  });
}
