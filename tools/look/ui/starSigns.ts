import { type IconName, icon } from "./icons";
import { apart, at, disc, fade, glow, mix, type Pen, paint, random, rhomb, shape, star, trace, washer } from "./paint";
import { azure, bronze, gold, ink, tintedQuality } from "./palette";

type Spot = readonly [x: number, y: number];

interface Crest {
  /** The stars on a square of 100, joined in this order. */
  readonly stars: readonly Spot[];
  readonly sign: IconName;
  readonly light: string;
}

/** The greedy wolf, the seven killers, the storehouse, the warrior, the scholar and the secret of heaven. */
const crests: readonly Crest[] = [
  { stars: [[14, 66], [30, 44], [46, 54], [58, 30], [80, 22], [74, 52], [88, 74]], sign: "fang", light: "#ff8a6a" },
  { stars: [[20, 20], [38, 36], [30, 60], [50, 50], [70, 60], [62, 36], [80, 20]], sign: "swords", light: "#ff6a7a" },
  { stars: [[20, 76], [20, 40], [50, 18], [80, 40], [80, 76], [50, 62], [20, 76]], sign: "jade", light: "#7fd0ff" },
  { stars: [[50, 12], [78, 28], [72, 62], [50, 86], [28, 62], [22, 28], [50, 12]], sign: "shield", light: "#a8b8ff" },
  { stars: [[16, 30], [40, 22], [50, 42], [60, 22], [84, 30], [78, 70], [50, 80], [22, 70]], sign: "book", light: "#8affc0" },
  { stars: [[50, 14], [66, 38], [88, 50], [66, 62], [50, 88], [34, 62], [12, 50], [34, 38], [50, 14]], sign: "compass", light: "#d8a8ff" },
];

/** The stars of a crest with the sign that people see in them. */
export function crest(pen: Pen, w: number, h: number, number: number): void {
  const { stars, sign, light } = crests[(number - 1) % crests.length] ?? (crests[0] as Crest);
  const k = Math.min(w, h) / 100;
  at(pen, (w - 100 * k) / 2, (h - 100 * k) / 2, () => {
    pen.scale(k, k);
    glow(pen, 50, 50, 50, light, 0.5);
    apart(pen, () => {
      pen.globalAlpha = 0.5;
      at(pen, 25, 25, () => icon(pen, 50, 50, sign));
    });
    const way = shape(`M${stars.map((spot) => spot.join(" ")).join("L")}`);
    trace(pen, way, fade(light, 0.35), 5);
    trace(pen, way, mix(light, "#ffffff", 0.6), 1.4);
    for (const [i, [x, y]] of stars.entries()) {
      const r = i % 3 === 0 ? 5 : 3.6;
      glow(pen, x, y, r * 3, light, 0.9);
      paint(pen, star(x, y, r * 1.5, r * 0.5, 4), "#ffffff");
    }
  });
}

/** A night full of stars in the colour of a position. */
export function nightSky(pen: Pen, w: number, h: number, colour: string): void {
  paint(pen, shape(`M0 0H${w}V${h}H0Z`), [mix(colour, "#050a1c", 0.72), mix(colour, "#0a1030", 0.82), "#050812"]);
  const next = random(`sky ${colour}`);
  for (let i = 0; i < 9; i++) glow(pen, w * next(), h * 0.75 * next(), w * (0.16 + 0.24 * next()), mix(colour, "#8a9aff", next()), 0.16);
  for (let i = 0; i < 260; i++) {
    const [x, y, r] = [w * next(), h * next(), 0.5 + 1.7 * next() ** 3];
    paint(pen, disc(x, y, r), fade("#ffffff", 0.25 + 0.7 * next()));
    if (r > 1.7) glow(pen, x, y, r * 7, "#cfe0ff", 0.5);
  }
}

/** Rings of bronze on which eight places lie. */
export function starDial(pen: Pen, w: number, h: number): void {
  const [x, y, r] = [w / 2, h / 2, w / 2 - 4];
  glow(pen, x, y, r, azure.light, 0.22);
  for (const [far, width] of [[0.9, 3], [0.8, 9], [0.56, 3]] as const) {
    trace(pen, disc(x, y, r * far), fade(ink, 0.6), width + 3);
    trace(pen, disc(x, y, r * far), [bronze.light, bronze.base, bronze.dark], width);
  }
  for (let i = 0; i < 48; i++) {
    const a = (i * Math.PI) / 24;
    const [from, to] = [r * (i % 6 ? 0.62 : 0.58), r * 0.66];
    trace(pen, shape(`M${x + from * Math.cos(a)} ${y + from * Math.sin(a)}L${x + to * Math.cos(a)} ${y + to * Math.sin(a)}`), fade(bronze.light, 0.7), 2);
  }
  for (let i = 0; i < 4; i++) {
    const a = (i * Math.PI) / 2 + Math.PI / 4;
    trace(pen, shape(`M${x + r * 0.56 * Math.cos(a)} ${y + r * 0.56 * Math.sin(a)}L${x - r * 0.56 * Math.cos(a)} ${y - r * 0.56 * Math.sin(a)}`), fade(azure.light, 0.14), 2);
  }
}

/** The place of a sub-sign before it shines. */
export function darkPlace(pen: Pen, w: number, h: number): void {
  const [x, y, r] = [w / 2, h / 2, w / 2 - 4];
  paint(pen, disc(x, y, r), ["#1a2444", "#0a1026"]);
  trace(pen, washer(x, y, r, r - 5), [bronze.light, bronze.dark], 2);
  paint(pen, rhomb(x, y, r * 0.22), fade("#6a7aa8", 0.6));
}

export function litStar(pen: Pen, w: number, h: number): void {
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2];
  glow(pen, x, y, r, gold.light, 0.9);
  paint(pen, star(x, y, r * 0.9, r * 0.24, 4), ["#ffffff", gold.light, gold.base]);
  paint(pen, star(x, y, r * 0.46, r * 0.2, 8), "#ffffff");
}

/** The colour of a quality in the upper left corner. */
export function cornerOf(pen: Pen, w: number, h: number, quality: number): void {
  const m = tintedQuality(quality);
  paint(pen, shape(`M4 4H${w * 0.8}L4 ${h * 0.8}Z`), [m.light, m.base]);
  paint(pen, star(w * 0.27, h * 0.27, w * 0.17, w * 0.07, 5), "#ffffff");
}
