import { tools } from "../icons/tools";
import { apart, at, body, box, disc, edgeLight, fade, glow, mix, type Pen, paint, random, type Shape, shape, trace } from "../paint";
import { bronze, gold, type Material } from "../palette";

/** The light of a place: sky from top to horizon, far and near rock, and what burns in it. */
export interface Mood {
  readonly sky: readonly string[];
  readonly far: string;
  readonly near: string;
  readonly fire: string;
}

/** The room that a place fills: 720 wide in tall pictures, 500 high in wide ones. */
export interface Stage {
  readonly w: number;
  readonly h: number;
  readonly wide: boolean;
}

/** Draws a place from back to front. */
export type Place = (pen: Pen, stage: Stage) => void;

export const rock = (mood: Mood): Material => ({
  light: mix(mood.far, "#ffffff", 0.1),
  base: mix(mood.near, mood.far, 0.42),
  dark: mood.near,
  line: mix(mood.near, "#000000", 0.4),
});

/** A colour as it looks through air: 0 is here, 1 is lost in the haze. */
export const distant = (m: Material, haze: string, share: number): Material => ({
  light: mix(m.light, haze, share),
  base: mix(m.base, haze, share),
  dark: mix(m.dark, haze, share),
  line: mix(m.line, haze, share),
});

// ---- air and light

export const sky = (pen: Pen, { w, h }: Stage, colours: readonly string[], horizon = 1): void => paint(pen, box(0, 0, w, h * horizon + 2), colours);

export function haze(pen: Pen, { w }: Stage, y: number, height: number, colour: string, alpha: number): void {
  paint(pen, box(-10, y - height, w + 20, height), [fade(colour, 0), fade(colour, alpha)]);
  paint(pen, box(-10, y, w + 20, height * 0.7), [fade(colour, alpha), fade(colour, 0)]);
}

export function moon(pen: Pen, x: number, y: number, r: number): void {
  glow(pen, x, y, r * 3.2, "#d9f2e4", 0.6);
  const face = disc(x, y, r);
  paint(pen, face, ["#fffdf0", "#f0efd6", "#c5d8c6"]);
  apart(pen, () => {
    pen.clip(face);
    for (const [dx, dy, s] of [[-0.45, -0.3, 0.6], [0.3, 0.35, 0.7], [0.45, -0.45, 0.4], [-0.35, 0.5, 0.45]] as const) glow(pen, x + dx * r, y + dy * r, s * r, "#8fb0a2", 0.42);
  });
  edgeLight(pen, face, fade("#ffffff", 0.9), r * 0.05, r * 0.1);
}

export function sun(pen: Pen, x: number, y: number, r: number, colour: string): void {
  glow(pen, x, y, r * 5, colour, 0.75);
  paint(pen, disc(x, y, r), ["#fffdf0", mix(colour, "#ffffff", 0.55)]);
}

/** A long cloud with curled ends. */
export function cloud(pen: Pen, x: number, y: number, w: number, colour: string, alpha: number): void {
  const h = w * 0.09;
  const path = shape(`M${x} ${y}Q${x + w * 0.06} ${y - h * 1.1} ${x + w * 0.2} ${y - h * 0.8}Q${x + w * 0.3} ${y - h * 2.2} ${x + w * 0.46} ${y - h * 1.3}Q${x + w * 0.62} ${y - h * 2.3} ${x + w * 0.72} ${y - h * 0.9}Q${x + w * 0.9} ${y - h * 1.3} ${x + w} ${y}Z`);
  paint(pen, path, [fade(mix(colour, "#ffffff", 0.4), alpha), fade(colour, 0)]);
}

/** Beams that fall from the top left. */
export function beams(pen: Pen, x: number, y: number, length: number, colour: string, alpha: number, count = 4): void {
  for (let i = 0; i < count; i++) {
    const [left, width, lean] = [x + i * length * 0.15, length * (0.05 + (i % 3) * 0.02), length * 0.62];
    const beam = shape(`M${left} ${y}H${left + width}L${left + width * 2.2 + lean} ${y + length}H${left - width * 0.6 + lean}Z`);
    paint(pen, beam, [fade(colour, alpha), fade(colour, 0)]);
  }
}

/** Sparks, snow, petals or dust. */
export function motes(pen: Pen, { w, h }: Stage, seed: string, count: number, colour: string, size = 2, shine = 0.5): void {
  const next = random(seed);
  for (let i = 0; i < count; i++) {
    const [x, y, r] = [next() * w, next() * h, size * (0.4 + next())];
    if (shine) glow(pen, x, y, r * 6, colour, shine);
    paint(pen, disc(x, y, r), fade(mix(colour, "#ffffff", 0.6), 0.9));
  }
}

// ---- land

export function pine(pen: Pen, x: number, y: number, size: number, colour: string): void {
  for (const [dy, s] of [[0, 1], [-0.45, 0.72], [-0.85, 0.45]] as const) {
    const [l, r, b] = [x - size * s, x + size * s, y + dy * size];
    paint(pen, shape(`M${l} ${b}Q${x} ${b - size * 0.8} ${r} ${b}Q${x} ${b - size * 0.2} ${l} ${b}Z`), colour);
  }
}

/** Round stone pillars with pines on top. */
export function peaks(pen: Pen, { w: width }: Stage, seed: string, base: number, height: number, colour: string, foot: string): void {
  const next = random(seed);
  for (let x = -60; x < width + 40; x += 46 + next() * 60) {
    const [w, h] = [34 + next() * 52, height * (0.45 + next() * 0.75)];
    const top = base - h;
    const d = `M${x - w} ${base + 60}L${x - w * 0.72} ${top + h * 0.45}L${x - w * 0.6} ${top + h * 0.2}Q${x - w * 0.4} ${top} ${x} ${top - 4}Q${x + w * 0.35} ${top + 4} ${x + w * 0.5} ${top + h * 0.16}L${x + w * 0.7} ${top + h * 0.5}L${x + w} ${base + 60}Z`;
    const peak = shape(d);
    paint(pen, peak, [colour, mix(colour, foot, 0.45), foot]);
    edgeLight(pen, peak, fade(mix(colour, "#ffffff", 0.35), 0.5), 3, 7);
    for (let i = 0; i < 5; i++) pine(pen, x + (next() - 0.5) * w, top + 6 + next() * h * 0.12, 9 + next() * 9, mix(colour, "#0b1c22", 0.5));
  }
}

/** A chain of sharp mountains, each with a lit and a shaded face. */
export function ridge(pen: Pen, { w }: Stage, seed: string, base: number, height: number, step: number, m: Material, snow?: string): void {
  const next = random(seed);
  const foot = base + height * 0.5;
  for (let x = -step * next(); x < w + step; x += step * (0.6 + next() * 0.7)) {
    const [half, top] = [step * (0.7 + next() * 0.4), base - height * (0.45 + next() * 0.55)];
    const bend = x + (next() - 0.4) * half * 0.5;
    const left = shape(`M${x - half} ${foot}L${x - half * 0.4} ${top + (foot - top) * 0.42}L${x} ${top}L${bend} ${foot}Z`);
    const right = shape(`M${x} ${top}L${x + half * 0.34} ${top + (foot - top) * 0.3}L${x + half * 0.5} ${top + (foot - top) * 0.5}L${x + half} ${foot}L${bend} ${foot}Z`);
    paint(pen, left, [m.light, m.base, m.dark]);
    paint(pen, right, [m.base, m.dark, m.dark]);
    if (snow) {
      const cap = (foot - top) * 0.34;
      paint(pen, shape(`M${x} ${top}L${x - half * 0.3} ${top + cap}L${x - half * 0.16} ${top + cap * 0.8}L${x - half * 0.06} ${top + cap * 1.15}L${x + (bend - x) * 0.2} ${top + cap * 0.7}Z`), [snow, mix(snow, m.light, 0.4)]);
      paint(pen, shape(`M${x} ${top}L${x + (bend - x) * 0.2} ${top + cap * 0.7}L${x + half * 0.14} ${top + cap}L${x + half * 0.24} ${top + cap * 0.7}Z`), mix(snow, m.base, 0.45));
    }
  }
}

/** Axe-cut planes: what makes a flat shape a cliff. */
export function crags(pen: Pen, path: Shape, m: Material, seed: string, count: number): void {
  const next = random(seed);
  const [l, t, r, b] = path.getBounds();
  apart(pen, () => {
    pen.clip(path);
    for (let i = 0; i < count; i++) {
      const [x, y, w, h] = [l + next() * (r - l), t + next() * (b - t), 14 + next() * 40, 40 + next() * 130];
      const lean = (next() - 0.3) * w;
      paint(pen, shape(`M${x} ${y}L${x + w} ${y + h * 0.12}L${x + w * 0.4 + lean} ${y + h}Z`), [fade(m.light, 0.3), fade(m.light, 0)]);
      paint(pen, shape(`M${x + w} ${y + h * 0.12}L${x + w * 1.5} ${y + h * 0.34}L${x + w * 0.4 + lean} ${y + h}Z`), [fade(m.dark, 0.6), fade(m.dark, 0)]);
    }
  });
}

/** A cliff on one side of the picture; `reach` is how far it stands out at its foot. */
export function cliff(pen: Pen, { w }: Stage, side: "left" | "right", seed: string, top: number, foot: number, reach: number, m: Material): void {
  const next = random(seed);
  const steps = 7;
  const spots = Array.from({ length: steps + 1 }, (_, i) => {
    const share = i / steps;
    const x = reach * (0.45 + 0.55 * share) + (next() - 0.5) * reach * 0.22;
    return `L${x.toFixed(1)} ${(top + (foot - top) * share).toFixed(1)}L${(x + reach * 0.07).toFixed(1)} ${(top + (foot - top) * (share + 0.05)).toFixed(1)}`;
  });
  const wall = shape(`M-30 ${top - 20}${spots.join("")}L${reach * 1.05} ${foot + 30}H-30Z`);
  apart(pen, () => {
    if (side === "right") pen.transform(-1, 0, 0, 1, w, 0);
    paint(pen, wall, [mix(m.base, m.light, 0.4), m.base, m.dark]);
    crags(pen, wall, m, seed, Math.round(((foot - top) * reach) / 2600) + 10);
    edgeLight(pen, wall, fade(m.light, 0.6), 3, 5);
    for (let i = 0; i < 7; i++) pine(pen, reach * (0.1 + next() * 0.5), top + next() * (foot - top) * 0.16, 12 + next() * 16, m.dark);
  });
}

/** Still water that carries the light of the sky. */
export function water(pen: Pen, { w, h }: Stage, y: number, colours: readonly string[], glint: string, seed: string): void {
  paint(pen, box(0, y, w, h - y), colours);
  const next = random(seed);
  for (let i = 0; i < 70; i++) {
    const depth = next() ** 1.6;
    const [x, top, length] = [next() * w, y + 4 + depth * (h - y), (14 + next() * 60) * (0.35 + depth)];
    paint(pen, shape(`M${x - length} ${top}Q${x} ${top - 1 - depth * 3} ${x + length} ${top}Q${x} ${top + 1 + depth * 3} ${x - length} ${top}Z`), fade(glint, 0.12 + next() * 0.3));
  }
}

// ---- what people built

export function lantern(pen: Pen, x: number, y: number, size: number, fire: string): void {
  glow(pen, x, y + size / 2, size * 2, fire, 0.5);
  trace(pen, shape(`M${x} ${y - size * 0.5}V${y + 4}`), bronze.line, 3);
  at(pen, x - size / 2, y, () => {
    pen.scale(size / 100, size / 100);
    tools.lantern(pen);
  });
}

/** Lanterns on a rope that sags between two spots. */
export function garland(pen: Pen, x1: number, y1: number, x2: number, y2: number, sag: number, count: number, size: number, fire: string): void {
  const [mx, my] = [(x1 + x2) / 2, (y1 + y2) / 2 + sag * 2];
  trace(pen, shape(`M${x1} ${y1}Q${mx} ${my} ${x2} ${y2}`), "#140c10", 2.4);
  for (let i = 1; i <= count; i++) {
    const t = i / (count + 1);
    const spot = (a: number, b: number, c: number): number => a * (1 - t) ** 2 + 2 * b * t * (1 - t) + c * t * t;
    lantern(pen, spot(x1, mx, x2), spot(y1, my, y2) + size * 0.3, size, fire);
  }
}

export interface House {
  readonly wall: Material;
  readonly tiles: Material;
  readonly windows: string;
}

/** A curved roof whose eaves end at `y`. */
export function roof(pen: Pen, x: number, y: number, w: number, h: number, m: Material): void {
  const path = shape(`M${x - w * 0.5} ${y}Q${x - w * 0.36} ${y - h * 0.16} ${x - w * 0.27} ${y - h}H${x + w * 0.27}Q${x + w * 0.36} ${y - h * 0.16} ${x + w * 0.5} ${y}L${x + w * 0.45} ${y + h * 0.2}Q${x} ${y + h * 0.04} ${x - w * 0.45} ${y + h * 0.2}Z`);
  body(pen, path, m, Math.max(2, h * 0.12));
  const rows = Math.max(5, Math.round(w / 16));
  for (let i = 1; i < rows; i++) {
    const k = i / rows - 0.5;
    trace(pen, shape(`M${x + k * w * 0.54} ${y - h * 0.94}Q${x + k * w * 0.66} ${y - h * 0.2} ${x + k * w * 0.88} ${y + h * 0.06}`), fade(m.line, 0.4), Math.max(1, h * 0.04));
  }
  body(pen, box(x - w * 0.29, y - h * 1.1, w * 0.58, h * 0.16, h * 0.06), { ...m, base: mix(m.base, m.light, 0.3) }, 2);
}

/** A hall or, with more floors, a pagoda; `y` is its ground. */
export function tower(pen: Pen, x: number, y: number, w: number, floors: number, { wall, tiles, windows }: House): void {
  let [base, width] = [y, w];
  for (let i = 0; i < floors; i++) {
    const [high, deep] = [width * 0.34, width * 0.3];
    const front = box(x - width * 0.33, base - high, width * 0.66, high);
    body(pen, front, wall, 3);
    glow(pen, x, base - high * 0.45, width * 0.5, windows, 0.4);
    for (let k = -1; k <= 1; k++) {
      const pane = box(x + k * width * 0.2 - width * 0.07, base - high * 0.78, width * 0.14, high * (k || i ? 0.56 : 0.78), 2);
      paint(pen, pane, [mix(windows, "#ffffff", 0.45), windows]);
      trace(pen, pane, wall.line, 1.6);
      trace(pen, shape(`M${x + k * width * 0.2} ${base - high * 0.78}v${high * 0.56}`), fade(wall.line, 0.7), 1.2);
    }
    roof(pen, x, base - high * 0.94, width * 1.14, deep, tiles);
    base -= high + deep * 0.86;
    width *= 0.74;
  }
  body(pen, shape(`M${x - w * 0.015} ${base + 4}L${x} ${base - w * 0.12}L${x + w * 0.015} ${base + 4}Z`), gold, 1);
}

// ---- people seen from behind

type Part = readonly [path: string, colour: string];
export const travellers = {
  hatted: [
    ["M-13 0H-1L-1 -42H-14ZM2 0H14L13 -42H0Z", "#22201f"],
    ["M-19 -26L-16 -66Q-14 -78 0 -79Q14 -78 16 -66L20 -26Q0 -18 -19 -26Z", "#4b3524"],
    ["M-16 -70L-25 -48L-21 -28L-15 -30L-17 -46L-10 -60ZM16 -70L26 -50L22 -28L16 -30L18 -46L10 -60Z", "#40301f"],
    ["M-12 -40V-66Q-12 -73 0 -73Q12 -73 12 -66V-40Q0 -36 -12 -40Z", "#6a4a2a"],
    ["M-15 -78Q0 -82 15 -78V-70Q0 -73 -15 -70Z", "#7a6a4c"],
    ["M-23 -89Q0 -100 23 -89Q0 -82 -23 -89ZM-11 -91Q-11 -105 0 -105Q11 -105 11 -91Z", "#3d2a1c"],
  ],
  robed: [
    ["M-20 -2L-15 -66Q-12 -78 0 -79Q12 -78 15 -66L20 -2Q0 5 -20 -2Z", "#20384e"],
    ["M-16 -42Q0 -37 16 -42V-36Q0 -31 -16 -36Z", "#8a5a2c"],
    ["M12 -74L36 -84L39 -78L15 -58ZM-14 -72L-25 -50L-22 -26L-15 -28L-17 -46L-9 -60Z", "#2a4860"],
    ["M-8 -82Q-10 -98 0 -98Q10 -98 8 -82Q0 -76 -8 -82ZM-4 -97Q-5 -106 0 -106Q5 -106 4 -97Z", "#15191d"],
  ],
  scarved: [
    ["M-11 0H-2L0 -42H-12ZM3 0H12L12 -42H0Z", "#1c2226"],
    ["M-15 -34L-13 -66Q-11 -76 0 -77Q11 -76 13 -66L15 -34Q0 -28 -15 -34Z", "#2f4a48"],
    ["M-13 -70L-26 -56L-16 -38L-11 -42L-18 -55L-8 -62ZM13 -70L22 -48L18 -26L13 -28L15 -46L8 -60Z", "#36544f"],
    ["M-8 -80Q-10 -96 0 -96Q10 -96 8 -80Q0 -74 -8 -80ZM5 -92Q18 -84 12 -58Q8 -72 2 -84Z", "#1a1516"],
    ["M-10 -80Q0 -74 10 -80Q26 -82 36 -70Q44 -62 54 -66Q46 -50 32 -56Q20 -68 8 -71Q-4 -68 -10 -72Z", "#c43a30"],
  ],
} satisfies Record<string, readonly Part[]>;

/** Someone against the light; `y` is where the feet stand, `near` the colour of the shade. */
export function traveller(pen: Pen, x: number, y: number, size: number, { near, fire }: Pick<Mood, "near" | "fire">, who: keyof typeof travellers): void {
  at(pen, x, y, () => {
    pen.scale(size / 100, size / 100);
    apart(pen, () => {
      pen.filter = "blur(3px)";
      paint(pen, shape("M-14 0H14L34 74H-34Z"), [fade("#05090b", 0.75), fade("#05090b", 0)]);
    });
    for (const [d, colour] of travellers[who]) {
      const part = shape(d);
      trace(pen, part, mix(near, "#000000", 0.5), 2.4);
      paint(pen, part, [mix(colour, near, 0.15), mix(colour, near, 0.7)]);
      edgeLight(pen, part, fade(mix(fire, "#ffffff", 0.3), 0.8), 1.1, 1);
    }
  });
}
