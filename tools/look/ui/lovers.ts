import { type IconName, icon } from "./icons";
import { say } from "./lettering";
import { apart, at, body, box, disc, edgeLight, fade, glow, mix, ovalGlow, type Pen, paint, random, shape, trace } from "./paint";
import { cinnabar, gold, type Material } from "./palette";
import { beams, haze, lantern, motes, type Stage, sky, tower, traveller, water } from "./scenery/kit";

const rockOf = (light: string, base: string, dark: string): Material => ({ light, base, dark, line: mix(dark, "#000000", 0.4) });
const bark = rockOf("#a8707a", "#5a3448", "#26172c");
const flagstone = rockOf("#e8c8bc", "#8a6a80", "#3a2a4c");
const PETALS = ["#b8527e", "#e0789c", "#f7a6bc", "#ffd3dc", "#fff0f0"] as const;

interface Twig {
  readonly x: number;
  readonly y: number;
  readonly reach: number;
}

/** One flower of five petals. */
export function flower(pen: Pen, x: number, y: number, r: number, angle: number, shade: number): void {
  const [edge, heart] = [PETALS[shade] ?? PETALS[2], PETALS[Math.min(4, shade + 1)] ?? PETALS[4]];
  at(pen, x, y, () => {
    pen.rotate(angle);
    for (let i = 0; i < 5; i++) {
      pen.rotate((Math.PI * 2) / 5);
      paint(pen, disc(0, -r * 0.56, r * 0.42, r * 0.54), [edge, heart]);
    }
    paint(pen, disc(0, 0, r * 0.2), "#ffe9a8");
  });
}

/** A cloud of blossom, dark below and behind, bright where the moon finds it. */
function blossom(pen: Pen, { x, y, reach }: Twig, seed: string): void {
  const next = random(seed);
  glow(pen, x, y, reach * 1.5, "#f7a6bc", 0.28);
  const spot = (spread: number): [number, number] => {
    const [angle, away] = [next() * Math.PI * 2, Math.sqrt(next()) * reach * spread];
    return [x + Math.cos(angle) * away * 1.25, y + Math.sin(angle) * away * 0.72];
  };
  for (let i = 0; i < 16; i++) paint(pen, disc(...spot(0.95), reach * (0.16 + next() * 0.16)), fade(i % 2 ? "#7a3060" : "#9a3f70", 0.8));
  for (const [count, shade, size] of [[26, 0, 0.15], [30, 1, 0.14], [26, 2, 0.125], [14, 3, 0.11]] as const) {
    for (let i = 0; i < count; i++) {
      const [px, py] = spot(1 - shade * 0.08);
      flower(pen, px - shade * reach * 0.05, py - shade * reach * 0.07, reach * size * (0.8 + next() * 0.5), next() * 6.3, shade);
    }
  }
}

/** A red ribbon that somebody has tied to a branch for luck. */
function ribbon(pen: Pen, x: number, y: number, length: number, sway: number): void {
  const path = shape(`M${x - 4} ${y}Q${x + sway} ${y + length * 0.5} ${x - sway * 0.4} ${y + length}L${x - sway * 0.4 + 10} ${y + length - 7}Q${x + sway + 12} ${y + length * 0.5} ${x + 5} ${y}Z`);
  paint(pen, path, [cinnabar.light, cinnabar.base, cinnabar.dark]);
  body(pen, disc(x, y, 5), cinnabar, 1.5);
}

/** The old peach tree that couples tie their ribbons to; it leans in from the left and reaches across. */
function oldTree(pen: Pen, w: number, ground: number): void {
  const limb = (d: string, depth: number): void => body(pen, shape(d), bark, depth);
  limb(`M${w * 0.2} 150Q${w * 0.5} 60 ${w * 0.86} 126Q${w * 0.52} 84 ${w * 0.22} 196Z`, 5);
  limb(`M${w * 0.1} 260Q${w * 0.24} 210 ${w * 0.37} 250Q${w * 0.24} 232 ${w * 0.1} 304Z`, 4);
  limb(`M-30 ${ground}Q${w * 0.02} ${ground - 210} ${w * 0.045} 330Q${w * 0.07} 210 ${w * 0.26} 130L${w * 0.27} 170Q${w * 0.14} 240 ${w * 0.125} 350Q${w * 0.1} ${ground - 190} ${w * 0.13} ${ground + 12}Z`, 14);
  limb(`M${w * 0.06} ${ground - 26}Q${w * 0.15} ${ground - 16} ${w * 0.24} ${ground + 14}Q${w * 0.12} ${ground + 4} ${w * 0.04} ${ground + 6}Z`, 6);
  for (const x of [0.045, 0.075, 0.1]) trace(pen, shape(`M${w * x} ${ground - 20}Q${w * (x + 0.01)} ${ground - 190} ${w * (x + 0.015)} 370Q${w * (x + 0.03)} 250 ${w * (x + 0.1)} 190`), fade(bark.line, 0.45), 3);
}

/** The full moon of a warm night. */
function harvestMoon(pen: Pen, x: number, y: number, r: number): void {
  glow(pen, x, y, r * 2.7, "#ffd0b8", 0.62);
  const face = disc(x, y, r);
  paint(pen, face, ["#fffdf4", "#fff0d8", "#ffd2bc"]);
  apart(pen, () => {
    pen.clip(face);
    for (const [dx, dy, s] of [[-0.42, -0.3, 0.42], [0.3, 0.3, 0.56], [0.46, -0.42, 0.34], [-0.3, 0.5, 0.4], [0.02, -0.04, 0.3]] as const) glow(pen, x + dx * r, y + dy * r, s * r, "#e89a98", 0.34);
  });
  edgeLight(pen, face, "#ffffff", r * 0.03, r * 0.08);
}

/** Soft hills that fade into the evening. */
function hills(pen: Pen, seed: string, base: number, height: number, colours: readonly string[]): void {
  const next = random(seed);
  let d = `M-20 ${base}`;
  for (let x = -20; x < 740; x += 120) d += `Q${x + 60} ${base - height * (0.7 + next() * 1.3)} ${x + 120} ${base - height * (0.3 + next() * 0.4)}`;
  paint(pen, shape(`${d}V${base + 4}H-20Z`), colours);
}

/** A terrace above a lake under the full moon, and the tree of those who have found each other. */
export function loversTerrace(pen: Pen, w: number, h: number): void {
  const k = w / 720;
  const stage: Stage = { w: 720, h: h / k, wide: false };
  apart(pen, () => {
    pen.scale(k, k);
    const [shore, ground] = [500, 640];
    sky(pen, stage, ["#141a48", "#3b2c74", "#8c4688", "#f0918c"], shore / stage.h);
    motes(pen, { ...stage, h: 330 }, "lovers stars", 46, "#fff4ff", 1.1, 0.2);
    harvestMoon(pen, 372, 322, 166);
    hills(pen, "lovers far", shore, 54, ["#c882a4", "#e8a0a4"]);
    hills(pen, "lovers near", shore, 30, ["#8a5590", "#c07a9c"]);
    tower(pen, 614, shore + 2, 96, 4, { wall: rockOf("#c8708a", "#7a3f70", "#4a2a58"), tiles: rockOf("#8a6ab0", "#4f3a80", "#2e2458"), windows: "#ffcf7a" });
    tower(pen, 672, shore + 4, 62, 2, { wall: rockOf("#c8708a", "#7a3f70", "#4a2a58"), tiles: rockOf("#8a6ab0", "#4f3a80", "#2e2458"), windows: "#ffcf7a" });
    haze(pen, stage, shore, 70, "#ffb8a8", 0.6);
    water(pen, { ...stage, h: 800 }, shore, ["#e08f98", "#7a4a8c", "#2c2558", "#161638"], "#ffe0d0", "lovers lake");
    const glints = random("moon on the lake");
    for (let y = shore + 3; y < 590; y += 4) {
      const half = (26 + (y - shore) * 0.5) * (0.5 + glints() * 0.7);
      paint(pen, disc(372 + (glints() - 0.5) * 16, y, half, 1.7), fade("#fff4e4", 0.8 - (y - shore) * 0.005));
    }
    for (const [x, y, s] of [[96, 566, 13], [250, 548, 9], [640, 572, 14], [560, 540, 8]] as const) {
      ovalGlow(pen, x, y + s, s * 5, s * 2, "#ffb860", 0.7);
      for (const a of [-0.9, 0.9, -0.4, 0.4, 0]) at(pen, x, y + s * 0.5, () => {
        pen.rotate(a);
        paint(pen, shape(`M0 0Q${-s * 0.4} ${-s * 0.7} 0 ${-s * 1.3}Q${s * 0.4} ${-s * 0.7} 0 0Z`), ["#fff0d8", "#f08aa0"]);
      });
      glow(pen, x, y, s * 2.6, "#ffd070", 0.9);
    }
    paint(pen, box(-10, ground + 20, 740, stage.h), ["#3c2a50", "#151b30", "#0d2126"]);
    for (const [i, [rx, ry]] of ([[392, 92], [342, 76], [292, 60]] as const).entries()) {
      const y = ground + 24 - i * 17;
      const top = disc(360, y, rx, ry);
      paint(pen, disc(360, y + 18, rx, ry), ["#5a3f60", "#1c1730"]);
      paint(pen, top, [mix(flagstone.base, flagstone.light, 0.1 + i * 0.12), mix(flagstone.base, flagstone.dark, 0.55 - i * 0.12)]);
      trace(pen, top, [gold.light, gold.dark], 3);
      edgeLight(pen, top, fade("#fff0e0", 0.5), 3, 7);
    }
    const inner = disc(360, ground - 10, 226, 44);
    trace(pen, inner, fade(gold.light, 0.55), 2);
    for (let i = 0; i < 16; i++) {
      const a = (i * Math.PI) / 8;
      trace(pen, shape(`M${360 + Math.cos(a) * 226} ${ground - 10 + Math.sin(a) * 44}L${360 + Math.cos(a) * 290} ${ground - 10 + Math.sin(a) * 59}`), fade(flagstone.line, 0.35), 2);
    }
    ovalGlow(pen, 360, ground - 12, 250, 46, "#ffe0b0", 0.75);
    oldTree(pen, 720, ground + 40);
    ovalGlow(pen, 40, ground + 56, 190, 56, "#1c1730", 1);
    const grass = random("grass");
    for (let i = 0; i < 70; i++) {
      const [x, y, tall] = [grass() * 190 - 20, ground + 30 + grass() * 34, 12 + grass() * 22];
      trace(pen, shape(`M${x} ${y}Q${x + 2} ${y - tall * 0.6} ${x + (grass() - 0.4) * 18} ${y - tall}`), grass() < 0.5 ? "#4a3a68" : "#7a5a88", 2.4);
    }
    for (let i = 0; i < 14; i++) flower(pen, grass() * 170, ground + 16 + grass() * 36, 6 + grass() * 4, grass() * 6, 2 + (i % 2));
    for (const [i, twig] of ([[612, 112, 62], [500, 84, 72], [380, 74, 66], [262, 92, 84], [282, 232, 42], [150, 148, 96], [40, 210, 92], [190, 250, 54], [60, 66, 104]] as const).entries()) {
      blossom(pen, { x: twig[0], y: twig[1], reach: twig[2] }, `twig${i}`);
    }
    for (const [x, y, length, sway] of [[470, 126, 62, 12], [548, 138, 48, -10], [332, 118, 56, 10], [226, 280, 60, -12], [286, 262, 44, 9], [118, 292, 70, 12], [642, 150, 44, 8]] as const) ribbon(pen, x, y, length, sway);
    for (const [x, y, size] of [[186, 316, 44], [588, 168, 40], [48, 322, 54]] as const) lantern(pen, x, y, size, "#ff9a4a");
    beams(pen, 250, 120, 560, "#fff0dc", 0.1, 4);
    const next = random("falling petals");
    for (let i = 0; i < 46; i++) at(pen, next() * 720, 160 + next() * 560, () => {
      pen.rotate(next() * 6.3);
      const r = 3 + next() * 5;
      paint(pen, disc(0, 0, r, r * 0.55), fade(PETALS[2 + (i % 3)] ?? PETALS[2], 0.85));
    });
    paint(pen, box(0, 0, 720, 150), [fade("#0b1026", 0.86), fade("#0b1026", 0.6), fade("#0b1026", 0)]);
    paint(pen, box(0, 690, 720, stage.h - 690), [fade("#0d2126", 0), fade("#0d2126", 0.86), "#0d2126", "#0d2126"]);
  });
}

/** Petals that fall without an end: after the last picture each is where the one below it began. */
export function driftingPetals(pen: Pen, w: number, h: number, t: number): void {
  const next = random("drifting petals");
  for (let column = 0; column < 9; column++) {
    const [x, step, start, sway] = [(column + 0.2 + next() * 0.6) * (w / 9), h / (2 + Math.floor(next() * 2)), next(), next() * 6.3];
    for (let i = -1; i < h / step + 1; i++) {
      const y = (i + start + t) * step;
      const turn = (start + t) * Math.PI * 2;
      at(pen, x + Math.sin(turn + sway) * 9, y, () => {
        pen.rotate(turn + sway);
        paint(pen, disc(0, 0, 3.4, 2), fade(PETALS[2 + (column % 3)] ?? PETALS[2], 0.9 * Math.max(0, Math.min(1, y / 40, (h - y) / 40))));
      });
    }
  }
}

const WISHES: readonly (readonly [text: string, rising: readonly IconName[], light: string])[] = [
  ["百年好合", ["heart", "heart"], "#ff9ab8"],
  ["花好月圆", ["lantern", "lantern"], "#ffb45a"],
  ["永结同心", ["ring", "heart"], "#ffe08a"],
  ["情比金坚", ["pearl", "crystal"], "#9ad8ff"],
  ["白头偕老", ["peach", "heart"], "#ffc0a0"],
];

/** A wish for the couple lights up among things that rise. */
export function vows(pen: Pen, w: number, h: number, kind: number, t: number): void {
  const [text, rising, light] = WISHES[kind - 1] ?? WISHES[0] ?? ["", [], "#ffffff"];
  const next = random(`vows ${kind}`);
  const shown = Math.min(1, t * 6, (1 - t) * 4);
  apart(pen, () => {
    pen.globalAlpha = shown;
    ovalGlow(pen, w / 2, h * 0.46, w * 0.5, h * 0.4, light, 0.8);
    for (let i = 0; i < 14; i++) {
      const [x, size, speed, from] = [w * (0.04 + next() * 0.92), 16 + next() * 20, 0.4 + next() * 0.5, next()];
      const y = h * (1.02 - ((from * 0.6 + t * speed) % 1));
      const name = rising[i % rising.length];
      if (name) at(pen, x - size / 2 + Math.sin((t + from) * 6) * 6, y - size / 2, () => icon(pen, size, size, name));
    }
    for (let i = 0; i < 16; i++) flower(pen, next() * w, h * ((next() + t * 0.5) % 1), 3 + next() * 4, next() * 6 + t * 3, 2 + (i % 3));
    const size = 54 * (0.7 + 0.3 * Math.min(1, t * 4));
    say(pen, "title", text, w / 2, h * 0.46, { size, align: "center" });
  });
}

/** Two who go their own ways over a bridge in the snow; between them the red thread has torn. */
export function parting(pen: Pen, w: number, h: number): void {
  const frame = box(0, 0, w, h, 10);
  apart(pen, () => {
    pen.clip(frame);
    paint(pen, frame, ["#1a2450", "#4a4a80", "#a890b0", "#e8d0d4"]);
    harvestMoon(pen, w * 0.5, h * 0.42, h * 0.24);
    at(pen, 0, h * 0.76 - 500, () => hills(pen, "parting", 500, 46, ["#6a6a98", "#a898b8"]));
    paint(pen, box(0, h * 0.74, w, h), ["#6a6a98", "#2a2a54"]);
    const bridge = shape(`M-10 ${h}Q${w * 0.2} ${h * 0.7} ${w * 0.5} ${h * 0.68}Q${w * 0.8} ${h * 0.7} ${w + 10} ${h}L${w * 0.86} ${h + 10}Q${w * 0.7} ${h * 0.84} ${w * 0.5} ${h * 0.83}Q${w * 0.3} ${h * 0.84} ${w * 0.14} ${h + 10}Z`);
    body(pen, bridge, rockOf("#f4f0f8", "#8a84a8", "#3a3860"), 6);
    for (let i = 0; i < 13; i++) {
      const k = (i + 0.5) / 13;
      const y = h * (0.69 + ((k - 0.5) * 1.9) ** 2 * 0.26);
      body(pen, box(w * k - 3, y - 20, 6, 24, 2), rockOf("#f4f0f8", "#8a84a8", "#3a3860"), 1.5);
    }
    traveller(pen, w * 0.24, h * 0.86, h * 0.62, { near: "#2a2a54", fire: "#ffe0d0" }, "scarved");
    traveller(pen, w * 0.76, h * 0.86, h * 0.62, { near: "#2a2a54", fire: "#ffe0d0" }, "robed");
    trace(pen, shape(`M${w * 0.3} ${h * 0.6}Q${w * 0.38} ${h * 0.78} ${w * 0.45} ${h * 0.62}`), cinnabar.base, 3);
    trace(pen, shape(`M${w * 0.7} ${h * 0.6}Q${w * 0.62} ${h * 0.8} ${w * 0.55} ${h * 0.66}`), cinnabar.base, 3);
    motes(pen, { w, h, wide: true }, "parting snow", 90, "#ffffff", 1.8, 0);
  });
  trace(pen, box(2, 2, w - 4, h - 4, 9), [gold.light, gold.dark], 3);
}

/** An open scroll in festive red, with room for two heads and their names. */
export function weddingScroll(pen: Pen, w: number, h: number): void {
  const [x, y, width, height] = [w / 2 - 210, 96, 420, 268];
  glow(pen, w / 2, h / 2, w * 0.46, "#ff9a6a", 0.6);
  body(pen, box(x, y, width, height, 6), cinnabar, 9);
  paint(pen, box(x + 14, y + 16, width - 28, height - 32, 4), ["#fff4dc", "#f4dcb0"]);
  trace(pen, box(x + 22, y + 24, width - 44, height - 48, 3), fade(cinnabar.base, 0.6), 2);
  for (const side of [x - 12, x + width - 12]) {
    body(pen, box(side, y - 14, 24, height + 28, 8), gold, 5);
    for (const end of [y - 24, y + height + 10]) body(pen, box(side + 3, end, 18, 16, 5), cinnabar, 3);
  }
  body(pen, disc(w / 2, 84, 58), gold, 6);
  paint(pen, disc(w / 2, 84, 48), [cinnabar.light, cinnabar.base, cinnabar.dark]);
  say(pen, "title", "囍", w / 2, 84, { size: 62, align: "center" });
  at(pen, w / 2 - 22, 184, () => icon(pen, 44, 44, "heart"));
  for (const [px, py, r] of [[x + 8, y + 250, 15], [x + 34, y + 262, 11], [x + width - 10, y + 246, 16], [x + width - 38, y + 260, 11], [x + 20, y + 12, 11], [x + width - 18, y + 14, 12]] as const) flower(pen, px, py, r, px, 2);
}

/** Petals and sparks that burst from behind the scroll. */
export function joy(pen: Pen, w: number, h: number, t: number): void {
  const next = random("joy");
  const rest = 1 - t;
  glow(pen, w / 2, h / 2, w * 0.5 * (0.3 + 0.7 * t), "#ffd08a", 0.8 * rest);
  for (let i = 0; i < 44; i++) {
    const [angle, speed, size] = [next() * 6.3, 0.4 + next() * 0.6, 3 + next() * 5];
    const away = Math.sqrt(t) * w * 0.5 * speed;
    const [x, y] = [w / 2 + Math.cos(angle) * away, h / 2 + Math.sin(angle) * away * 0.62 + t * t * 26];
    apart(pen, () => {
      pen.globalAlpha = Math.min(1, rest * 2);
      if (i % 3) flower(pen, x, y, size, angle + t * 4, 1 + (i % 3));
      else glow(pen, x, y, size * 2.4, "#ffe08a", 1);
    });
  }
}

/** A lotus lamp for a couple's fate; it goes out with a lost fight. */
export function fateLamp(pen: Pen, w: number, h: number, isLit: boolean): void {
  const [x, y, r] = [w / 2, h * 0.62, w * 0.4];
  const leaf: Material = isLit ? rockOf("#ffd3dc", "#e0789c", "#8a2c5a") : rockOf("#8795a3", "#4d5a67", "#272f38");
  if (isLit) glow(pen, x, y - r * 0.5, w * 0.5, "#ffb860", 0.9);
  for (const a of [-1.15, 1.15, -0.6, 0.6, 0]) at(pen, x, y + r * 0.4, () => {
    pen.rotate(a);
    body(pen, shape(`M0 0Q${-r * 0.42} ${-r * 0.6} 0 ${-r * 1.15}Q${r * 0.42} ${-r * 0.6} 0 0Z`), leaf, r * 0.1);
  });
  if (isLit) {
    paint(pen, shape(`M${x} ${y - r * 1.5}Q${x + r * 0.5} ${y - r * 0.7} ${x} ${y - r * 0.3}Q${x - r * 0.5} ${y - r * 0.7} ${x} ${y - r * 1.5}Z`), ["#fffbe0", "#ffc040", "#ff7a3a"]);
  }
  body(pen, shape(`M${x - r * 0.7} ${y + r * 0.42}Q${x} ${y + r * 0.82} ${x + r * 0.7} ${y + r * 0.42}L${x + r * 0.46} ${y + r * 0.8}H${x - r * 0.46}Z`), isLit ? gold : leaf, r * 0.08);
}

/** The flame of such a lamp, alive. */
export function fateFlame(pen: Pen, w: number, h: number, t: number): void {
  const sway = Math.sin(t * Math.PI * 2);
  const [x, foot, high] = [w / 2, h * 0.52, h * (0.34 + 0.04 * Math.cos(t * Math.PI * 4))];
  glow(pen, x, foot - high * 0.4, w * 0.42, "#ffb860", 0.35 + 0.1 * sway);
  paint(pen, shape(`M${x + sway * 5} ${foot - high}Q${x + w * 0.13} ${foot - high * 0.3} ${x} ${foot}Q${x - w * 0.13} ${foot - high * 0.3} ${x + sway * 5} ${foot - high}Z`), [fade("#fffbe0", 0.9), fade("#ffc040", 0.5)]);
}
