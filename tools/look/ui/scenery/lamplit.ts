import { type IconName, icon } from "../icons";
import { apart, at, body, bothSides, box, disc, edgeLight, fade, fret, glow, mix, ovalGlow, type Pen, paint, random, shape, trace } from "../paint";
import { bronze, cinnabar, gold, jade, type Material, parchment, wood } from "../palette";
import { beams, crags, distant, garland, type House, haze, lantern, moon, motes, type Place, ridge, type Stage, sky, tower, traveller, water } from "./kit";

const rockOf = (light: string, base: string, dark: string): Material => ({ light, base, dark, line: mix(dark, "#000000", 0.4) });
const sign = (pen: Pen, x: number, y: number, size: number, name: IconName): void => at(pen, x - size / 2, y - size / 2, () => icon(pen, size, size, name));

const inn: House = { wall: rockOf("#c8784a", "#7a3a2e", "#3a1a24"), tiles: rockOf("#7f86b8", "#3a3f70", "#1c1e44"), windows: "#ffc45a" };

/** A table under a striped awning, 200 wide at size 1. */
function stall(pen: Pen, x: number, y: number, size: number, cloth: Material, goods: readonly IconName[]): void {
  at(pen, x, y, () => {
    pen.scale(size, size);
    for (const px of [-92, 92]) body(pen, box(px - 4, -150, 8, 152, 2), wood, 2);
    glow(pen, 0, -80, 110, "#ffb040", 0.55);
    goods.forEach((name, i) => sign(pen, (i - (goods.length - 1) / 2) * 52, -68, 50, name));
    body(pen, shape("M-98 -46H98L92 0H-92Z"), wood, 6);
    trace(pen, shape("M-92 -34H92"), fade(wood.light, 0.6), 2);
    for (let i = 0; i < 8; i++) body(pen, shape(`M${-92 + i * 23} -156H${-69 + i * 23}L${-75 + i * 25.5 - 5} -112Q${-92 + i * 25.5} -100 ${-103 + i * 25.5} -112Z`), i % 2 ? parchment : cloth, 4);
  });
}

/** A street of stalls under strings of lanterns. */
export const nightMarket: Place = (pen, stage) => {
  const { w, h, wide } = stage;
  const [vx, vy] = [w * (wide ? 0.52 : 0.5), h * (wide ? 0.5 : 0.44)];
  sky(pen, stage, ["#10123a", "#2b2560", "#6a3a78", "#d0705a"], 0.62);
  moon(pen, w * 0.22, h * 0.15, wide ? 38 : 62);
  motes(pen, { ...stage, h: h * 0.3 }, "stars", 30, "#dfe4ff", 1, 0);
  ridge(pen, stage, "market hills", vy + 20, h * 0.2, w * 0.2, rockOf("#5a4a8a", "#3a3068", "#241f4a"));
  tower(pen, vx, vy + 12, wide ? 110 : 130, 5, { ...inn, wall: distant(inn.wall, "#8a4a78", 0.25), tiles: distant(inn.tiles, "#6a4a88", 0.3) });
  haze(pen, stage, vy + 10, h * 0.1, "#ff9a5a", 0.5);
  paint(pen, box(0, vy + 8, w, h), ["#c8704a", "#5a3050", "#241838"]);
  const next = random("street");
  for (let i = 0; i < 60; i++) {
    const k = next() ** 1.4;
    const [x, y] = [vx + (next() - 0.5) * w * (0.2 + k * 1.4), vy + 14 + k * (h - vy)];
    paint(pen, disc(x, y, 8 + k * 50, 1 + k * 5), fade(i % 3 ? "#ffb060" : "#1a1030", 0.2));
  }
  const cloths = [cinnabar, jade, { ...gold, dark: "#8a5a1a" }, rockOf("#8fb0ff", "#3f6fc0", "#24407a")];
  const goods: readonly (readonly IconName[])[] = [["vase", "mask", "painting"], ["lantern", "fan", "lantern"], ["peach", "gourd", "pill"], ["jade", "copper", "ring"]];
  [0.2, 0.36, 0.6, 1].forEach((k, i) => {
    const [reach, ground] = [(wide ? 0.62 : 0.86) * w * k, vy + (wide ? 0.36 : 0.4) * h * k + 6];
    const size = (wide ? 330 : 420) * k;
    for (const side of [-1, 1]) {
      const x = vx + side * (reach * (wide ? 0.9 : 0.72) + 24);
      tower(pen, x, ground, size, i % 2 === (side > 0 ? 1 : 0) ? 2 : 3, inn);
      stall(pen, x - side * size * 0.3, ground + h * 0.05 * k, (wide ? 0.95 : 1.3) * k, cloths[(i + (side > 0 ? 1 : 0)) % 4] ?? cinnabar, goods[(i + (side > 0 ? 2 : 0)) % 4] ?? []);
    }
    if (i < 3) garland(pen, vx - reach * 0.95, ground - size * 0.66, vx + reach * 0.95, ground - size * 0.72, size * 0.09, wide ? 7 : 5, 14 + 34 * k, "#ff9a3a");
    const crowd = ["robed", "scarved", "hatted"] as const;
    for (let n = 0; n < 3; n++) traveller(pen, vx + (n - 1 + (next() - 0.5) * 0.5) * reach * 0.28, ground + h * 0.07 * k + next() * 14 * k, (wide ? 120 : 190) * k, { near: "#20142e", fire: "#ffb060" }, crowd[(n + i) % 3] ?? "robed");
  });
  garland(pen, -20, h * 0.06, w + 20, h * 0.02, h * 0.06, wide ? 9 : 5, wide ? 46 : 74, "#ff9a3a");
  motes(pen, stage, "market sparks", 36, "#ffb45a", 1.8, 0.4);
};

/** A bronze column with the thunder pattern. */
function column(pen: Pen, x: number, top: number, foot: number, width: number, m: Material): void {
  body(pen, box(x - width / 2, top, width, foot - top), m, width * 0.2);
  for (let y = top + width * 0.4; y < foot - width; y += width * 1.5) {
    body(pen, box(x - width * 0.56, y, width * 1.12, width * 0.62, 2), { ...bronze, base: mix(bronze.base, m.base, 0.3) }, 2);
    fret(pen, x - width * 0.52, y + width * 0.1, width * 1.04, width * 0.4, fade(bronze.line, 0.75), Math.max(1, width * 0.05));
  }
  body(pen, box(x - width * 0.72, foot - width * 0.5, width * 1.44, width * 0.5, 3), m, 4);
  body(pen, box(x - width * 0.72, top, width * 1.44, width * 0.4, 3), m, 4);
}

/** The great vessel of an old king, burning between bronze columns. */
export const bronzeHall: Place = (pen, stage) => {
  const { w, h, wide } = stage;
  const [vx, floor] = [w * 0.5, h * (wide ? 0.72 : 0.66)];
  const green = rockOf("#8fd0b4", "#2f7a6c", "#0f3838");
  paint(pen, box(0, 0, w, h), ["#061a1e", "#0f3a3c", "#14504a"]);
  ovalGlow(pen, vx, floor - h * 0.2, w * 0.5, h * 0.46, "#ff9a3a", 0.65);
  const wall = wide ? 300 : 470;
  at(pen, vx, floor - wall * 0.62, () => {
    paint(pen, disc(0, 0, wall * 0.52), "#0d3234");
    trace(pen, disc(0, 0, wall * 0.52), [bronze.light, bronze.base, bronze.dark], wall * 0.03);
    trace(pen, disc(0, 0, wall * 0.45), fade(bronze.light, 0.5), 2);
    for (let i = 0; i < 12; i++) at(pen, Math.cos(i * 0.5236) * wall * 0.485, Math.sin(i * 0.5236) * wall * 0.485, () => body(pen, disc(0, 0, wall * 0.02), gold, 2));
    sign(pen, 0, -wall * 0.05, wall * 0.76, "mask");
  });
  for (const k of [0.42, 0.66, 1]) for (const side of [-1, 1]) column(pen, vx + side * w * (wide ? 0.46 : 0.45) * k, -20 + (1 - k) * h * 0.2, floor + h * 0.24 * (k - 0.42), (wide ? 62 : 84) * k, distant(green, "#2a5a50", (1 - k) * 0.5));
  const ground = shape(`M${-w * 0.1} ${h + 10}L${vx - w * 0.24} ${floor}H${vx + w * 0.24}L${w * 1.1} ${h + 10}Z`);
  paint(pen, box(0, floor, w, h - floor), ["#0c2c2e", "#061618"]);
  paint(pen, ground, ["#c87a3a", "#2f5a50", "#0d2c2e"]);
  apart(pen, () => {
    pen.clip(ground);
    for (let i = -7; i <= 7; i++) trace(pen, shape(`M${vx + i * w * 0.035} ${floor}L${vx + i * w * 0.2} ${h + 10}`), fade("#05181a", 0.6), 2.4);
    for (let i = 0; i < 8; i++) trace(pen, shape(`M0 ${floor + i * i * (h - floor) * 0.02}H${w}`), fade("#05181a", 0.6), 2.4);
  });
  for (let i = 0; i < 3; i++) {
    const [half, y, step] = [(wide ? 190 : 250) + i * 34, floor + i * (wide ? 16 : 26), wide ? 18 : 28];
    body(pen, box(vx - half, y, half * 2, step), distant(green, "#c87a3a", 0.25), 4);
    fret(pen, vx - half + 8, y + step * 0.25, half * 2 - 16, step * 0.5, fade(green.line, 0.6), 1.6);
  }
  const vessel = wide ? 230 : 350;
  glow(pen, vx, floor - vessel * 0.8, vessel * 0.9, "#ffb040", 0.9);
  for (const [dx, s] of [[-0.2, 0.5], [0.2, 0.46], [0, 0.74]] as const) sign(pen, vx + dx * vessel, floor - vessel * (0.66 + s * 0.32), vessel * s, "flame");
  sign(pen, vx, floor - vessel * 0.42, vessel, "ding");
  for (const side of [-1, 1]) {
    const x = vx + side * (wide ? 300 : 262);
    trace(pen, shape(`M${x} -10V${h * 0.2}`), bronze.line, 5);
    lantern(pen, x, h * 0.2, wide ? 54 : 84, "#ff9a3a");
  }
  if (wide) traveller(pen, vx + w * 0.2, h * 0.97, 130, { near: "#0a2224", fire: "#ffb45a" }, "hatted");
  traveller(pen, vx - w * (wide ? 0.17 : 0.12), h * (wide ? 0.98 : 0.92), wide ? 140 : 230, { near: "#0a2224", fire: "#ffb45a" }, "scarved");
  beams(pen, -w * 0.04, -20, h * 0.9, "#bff0d8", 0.16, 3);
  motes(pen, stage, "hall sparks", 44, "#ffb04a", 2, 0.45);
};

/** One wall of pigeonholes in perspective, drawn for the left. */
function shelves(pen: Pen, { h, wide }: Stage, near: number, far: number, seed: string): void {
  const next = random(seed);
  const [rows, columns] = wide ? [6, 7] : [10, 4];
  const spot = (u: number, v: number): [number, number] => {
    const k = u ** 0.7;
    const [top, foot] = [-h * 0.14 + k * h * 0.3, h * 1.12 - k * h * 0.42];
    return [near + (far - near) * k, top + (foot - top) * v];
  };
  const quad = (u1: number, v1: number, u2: number, v2: number) => shape(`M${spot(u1, v1).join(" ")}L${spot(u2, v1).join(" ")}L${spot(u2, v2).join(" ")}L${spot(u1, v2).join(" ")}Z`);
  body(pen, quad(0, 0, 1, 1), { ...wood, base: "#6a3f24" }, 10);
  for (let c = columns - 1; c >= 0; c--)
    for (let r = 0; r < rows; r++) {
      const [u, v, du, dv] = [c / columns, r / rows, 0.86 / columns, 0.82 / rows];
      const hole = quad(u + 0.02, v + 0.02, u + du, v + dv);
      paint(pen, hole, ["#120806", "#1e0f0a"]);
      const [[x1, y1], [x2], [, y2]] = [spot(u + 0.02, v + 0.02), spot(u + du, v + dv), spot(u + 0.02, v + dv)];
      const [width, height] = [Math.abs(x2 - x1), y2 - y1];
      const size = Math.min(width / 3.8, height / 5);
      for (const [dx, dy] of [[0.2, 0.74], [0.5, 0.74], [0.8, 0.74], [0.35, 0.36], [0.65, 0.36]] as const) {
        if (next() < 0.2) continue;
        const [x, y] = spot(u + 0.02 + (du - 0.02) * dx, v + 0.02 + (dv - 0.02) * dy);
        const paper = next() < 0.18 ? { ...parchment, base: "#c8503a", light: "#f0a080" } : next() < 0.2 ? { ...parchment, base: "#5a9a8a", light: "#a8d8c8" } : parchment;
        body(pen, disc(x, y, size * 0.86, size), paper, size * 0.3);
        paint(pen, disc(x, y, size * 0.3, size * 0.36), "#6a4020");
      }
    }
}

/** A hall of scrolls with a round window to the moon. */
export const scrollLibrary: Place = (pen, stage) => {
  const { w, h, wide } = stage;
  const [vx, vy, r] = [w * 0.5, h * (wide ? 0.42 : 0.36), wide ? 140 : 170];
  paint(pen, box(0, 0, w, h), ["#2a1610", "#5a3420", "#3a2016"]);
  ovalGlow(pen, vx, vy, w * 0.46, h * 0.5, "#ffb860", 0.6);
  const floor = h * (wide ? 0.74 : 0.68);
  paint(pen, shape(`M${-w * 0.2} ${h + 10}L${w * 0.26} ${floor}H${w * 0.74}L${w * 1.2} ${h + 10}Z`), ["#c88a50", "#7a4a2a", "#2c1810"]);
  for (let i = -8; i <= 8; i++) trace(pen, shape(`M${vx + i * w * 0.03} ${floor}L${vx + i * w * 0.16} ${h + 10}`), fade("#2a1208", 0.5), 2.4);
  const pane = disc(vx, vy, r);
  apart(pen, () => {
    pen.clip(pane);
    paint(pen, pane, ["#1a2f5a", "#4a6fa0", "#b8c8d0"]);
    moon(pen, vx - r * 0.24, vy - r * 0.2, r * 0.34);
    ridge(pen, { w, h, wide }, "library hills", vy + r * 0.7, r * 0.6, r * 0.6, rockOf("#7f9ac0", "#4a6490", "#2c4068"));
    for (const d of [`M${vx + r} ${vy - r * 0.7}Q${vx + r * 0.4} ${vy - r * 0.5} ${vx + r * 0.1} ${vy - r * 0.1}`, `M${vx + r * 0.6} ${vy - r * 0.58}Q${vx + r * 0.4} ${vy - r * 0.2} ${vx + r * 0.5} ${vy + r * 0.1}`]) trace(pen, shape(d), "#2a1a20", 6);
    const next = random("plum");
    for (let i = 0; i < 22; i++) paint(pen, disc(vx + r * (0.1 + next() * 0.8), vy - r * (0.66 - next() * 0.8), 5 + next() * 4), i % 3 ? "#f08aa0" : "#ffd0d8");
  });
  trace(pen, pane, wood.line, r * 0.15);
  trace(pen, pane, [wood.light, wood.base, wood.dark], r * 0.1);
  bothSides(pen, w, (side) => shelves(pen, stage, -w * 0.02, w * (wide ? 0.34 : 0.27), `shelf${side}`));
  const [tx, ty, s] = [vx, h * (wide ? 0.9 : 0.84), wide ? 1 : 1.45];
  at(pen, tx, ty, () => {
    pen.scale(s, s);
    paint(pen, disc(0, 40, 210, 22), fade("#120804", 0.5));
    for (const x of [-140, 128]) body(pen, shape(`M${x} 0H${x + 14}L${x + 18} 44H${x - 4}Z`), wood, 3);
    body(pen, shape("M-176 -14H176L164 8H-164Z"), { ...wood, base: "#9a5a34" }, 5);
    sign(pen, -104, -44, 70, "scroll");
    sign(pen, -30, -36, 60, "book");
    sign(pen, 42, -42, 64, "compass");
    glow(pen, 122, -64, 150, "#ffc060", 0.8);
    sign(pen, 122, -54, 84, "lantern");
  });
  at(pen, w * (wide ? 0.3 : 0.2), h * (wide ? 0.98 : 0.9), () => {
    const tall = h * (wide ? 0.8 : 0.56);
    for (const x of [0, 46]) body(pen, shape(`M${x} 0L${x + 34} ${-tall}H${x + 42}L${x + 9} 0Z`), wood, 2);
    for (let k = 0.08; k < 0.95; k += 0.1) body(pen, shape(`M${2 + 34 * k} ${-tall * k}h50v7h-50Z`), wood, 2);
  });
  beams(pen, vx - r * 0.9, vy - r * 0.4, h * 0.66, "#d8ecff", 0.2, 4);
  motes(pen, stage, "dust", 46, "#ffe0a0", 1.5, 0.35);
};

function lotusLight(pen: Pen, x: number, y: number, size: number, colour: Material): void {
  glow(pen, x, y - size * 0.3, size * 2.2, "#ffd070", 0.75);
  ovalGlow(pen, x, y + size * 0.5, size * 1.2, size * 0.4, "#ffd070", 0.6);
  for (const a of [-64, -34, 34, 64, 0]) at(pen, x, y, () => {
    pen.rotate((a * Math.PI) / 180);
    body(pen, shape(`M0 0Q${-size * 0.34} ${-size * 0.5} 0 ${-size}Q${size * 0.34} ${-size * 0.5} 0 0Z`), colour, size * 0.1);
  });
  paint(pen, disc(x, y - size * 0.36, size * 0.12, size * 0.2), "#fffbe0");
}

/** Lotus lights on a lake below the earth, and an altar that the moon finds. */
export const undergroundLake: Place = (pen, stage) => {
  const { w, h, wide } = stage;
  const shore = h * (wide ? 0.62 : 0.58);
  const cave = rockOf("#5f8fb0", "#244a68", "#0a1c30");
  paint(pen, box(0, 0, w, h), ["#061426", "#12385a", "#2f7a94"]);
  const hole = [w * 0.3, h * 0.1] as const;
  ovalGlow(pen, ...hole, w * 0.24, h * 0.2, "#e6fff4", 1);
  ridge(pen, stage, "cave back", shore, h * 0.2, w * 0.14, distant(cave, "#3f8aa0", 0.4));
  haze(pen, stage, shore - 6, h * 0.16, "#5fc0c0", 0.5);
  water(pen, stage, shore, ["#4fb0b4", "#1c5f7a", "#0a2840", "#061426"], "#bffff0", "lake");
  const [ax, size] = [w * (wide ? 0.56 : 0.54), wide ? 1 : 1.5];
  at(pen, ax, shore + h * 0.06, () => {
    pen.scale(size, size);
    paint(pen, disc(0, 34, 230, 22), fade("#04101c", 0.45));
    for (const [half, y] of [[200, 10], [160, -12], [122, -34]] as const) body(pen, shape(`M${-half} ${y}H${half}L${half + 12} ${y + 24}H${-half - 12}Z`), rockOf("#a8c8d0", "#5a8498", "#2a4860"), 5);
    glow(pen, 0, -96, 150, "#7ffff0", 0.55);
    body(pen, shape("M-84 -38L-70 -84H70L84 -38Z"), jade, 9);
    body(pen, shape("M-92 -84Q0 -122 92 -84L84 -70H-84Z"), { ...jade, base: mix(jade.base, jade.light, 0.25) }, 6);
    fret(pen, -62, -66, 124, 18, fade(jade.line, 0.6), 2);
    sign(pen, 0, -142, 72, "pearl");
    for (const x of [-150, 150]) {
      body(pen, box(x - 11, -96, 22, 96, 3), rockOf("#a8c8d0", "#5a8498", "#2a4860"), 4);
      sign(pen, x, -118, 56, "ghostFire");
    }
  });
  const next = random("crystals");
  for (let i = 0; i < 9; i++) {
    const [x, y, s] = [i % 2 ? w * (0.02 + next() * 0.16) : w * (0.84 + next() * 0.15), shore + next() * h * 0.1, (wide ? 40 : 66) * (0.6 + next() * 0.7)];
    sign(pen, x, y, s, i % 3 ? "crystal" : "amethyst");
  }
  const roofRock = (seed: string, deep: number, m: Material): void => {
    const jag = random(seed);
    let d = `M-10 -10V${deep * 0.6}`;
    for (let x = 0; x < w; ) {
      const step = (wide ? 36 : 44) + jag() * 50;
      const open = Math.abs(x + step / 2 - hole[0]) < w * 0.12 ? 0.1 : 1;
      const edge = Math.abs(x / w - 0.5) * 1.1 + 0.3;
      d += `L${x + step * 0.5} ${deep * (0.7 + jag() * 1.6) * open * edge}L${x + step} ${deep * 0.34 * open * edge}`;
      x += step;
    }
    const path = shape(`${d}L${w + 10} ${deep}V-10Z`);
    paint(pen, path, [m.dark, m.base, mix(m.light, m.base, 0.4)]);
    crags(pen, path, m, seed, 40);
    edgeLight(pen, path, fade(m.light, 0.6), -2, 4);
  };
  roofRock("roof a", h * 0.3, distant(cave, "#3f8aa0", 0.2));
  beams(pen, hole[0] - w * 0.08, h * 0.02, h * 0.8, "#dffff4", 0.34, 4);
  roofRock("roof b", h * 0.17, cave);
  const petals = [rockOf("#ffe0e8", "#f08aa8", "#a83a6a"), rockOf("#fff4d0", "#ffb860", "#b8602a")];
  for (const [x, y, s, i] of [[0.14, 0.76, 0.6, 0], [0.32, 0.82, 0.9, 1], [0.24, 0.94, 1.2, 0], [0.72, 0.8, 0.7, 1], [0.86, 0.9, 1.1, 0], [0.56, 0.93, 1, 1]] as const) lotusLight(pen, w * x, h * y, (wide ? 30 : 50) * s, petals[i] ?? jade);
  motes(pen, stage, "glow worms", 50, "#8ffff0", 1.7, 0.5);
};
