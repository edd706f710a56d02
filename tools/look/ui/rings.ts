import { rings } from "../../../content/rings";
import type { Subject } from "./figures";
import { brush, dye, fill, form, gem, line } from "./figures/kit";
import { at, disc, edgeLight, fade, glow, mix, type Pen, paint, rhomb, star, trace, turned, washer } from "./paint";
import { azure, cinnabar, gold, jade, type Material, steel, violet } from "./palette";

/** The ring stands on the stage of figures, 500 x 600; its jewel at the top. */
const [X, Y, R, BAND] = [250, 384, 150, 30];
const TOP = Y - R + BAND / 2;

const roseGold: Material = { light: "#ffe6dc", base: "#f0a48c", dark: "#a8523e", line: "#4a1a12" };
const night: Material = { light: "#b9c8ff", base: "#3d4fa8", dark: "#161d58", line: "#080b26" };
const blossom = dye("#f794b0");

/** A band with depth: its inner side shows below, its light runs along the left. */
function band(pen: Pen, m: Material, width = BAND): void {
  const path = washer(X, Y, R, R - width);
  pen.save();
  pen.translate(7, 9);
  paint(pen, path, [mix(m.dark, "#000000", 0.25), m.dark]);
  pen.restore();
  trace(pen, path, m.line, 5);
  paint(pen, path, [m.light, m.base, m.dark, m.base, mix(m.light, m.base, 0.4)], false);
  edgeLight(pen, path, fade(m.light, 0.9), 4, 5);
  trace(pen, disc(X, Y, R - width / 2), fade(m.light, 0.55), 2.4);
}

/** A cut stone that throws light. */
function jewel(pen: Pen, m: Material, x: number, y: number, r: number): void {
  glow(pen, x, y, r * 2.6, m.light, 0.55);
  const corners = Array.from({ length: 8 }, (_, i) => [x + Math.cos((i * Math.PI) / 4 + Math.PI / 8) * r, y + Math.sin((i * Math.PI) / 4 + Math.PI / 8) * r] as const);
  const outline = `M${corners.map((p) => p.join(" ")).join("L")}Z`;
  form(pen, m, outline, r * 0.3);
  const table = corners.map(([cx, cy]) => [x + (cx - x) * 0.56, y + (cy - y) * 0.56] as const);
  for (const [i, [cx, cy]] of corners.entries()) line(pen, fade(m.light, 0.6), `M${cx} ${cy}L${table[i]?.join(" ")}`, 1.8);
  fill(pen, [mix(m.light, "#ffffff", 0.5), m.base], `M${table.map((p) => p.join(" ")).join("L")}Z`);
  fill(pen, "#ffffff", rhomb(x - r * 0.34, y - r * 0.36, r * 0.13, r * 0.3));
}

const both = (pen: Pen, draw: (side: -1 | 1) => void): void => {
  for (const side of [-1, 1] as const)
    at(pen, X, 0, () => {
      pen.scale(-side, 1);
      draw(side);
    });
};

/** Around the band, by degrees from its top. */
const onBand = (degrees: number, reach = R - BAND / 2): readonly [x: number, y: number] => [
  X + Math.sin((degrees * Math.PI) / 180) * reach,
  Y - Math.cos((degrees * Math.PI) / 180) * reach,
];

function flower(pen: Pen, m: Material, x: number, y: number, r: number): void {
  for (let a = 0; a < 360; a += 72) form(pen, m, turned(disc(x, y - r * 0.62, r * 0.46, r * 0.56), a, x, y), r * 0.2);
  gem(pen, gold, x, y, r * 0.26);
}

function leaf(pen: Pen, m: Material, x: number, y: number, degrees: number, size: number): void {
  at(pen, x, y, () => {
    pen.rotate((degrees * Math.PI) / 180);
    form(pen, m, `M0 0Q${-size * 0.5} ${-size * 0.5} 0 ${-size}Q${size * 0.5} ${-size * 0.5} 0 0Z`, 4);
    line(pen, fade(m.dark, 0.7), `M0 0V${-size * 0.8}`, 1.6);
  });
}

/** Seen from the left, facing the jewel. */
function carp(pen: Pen, m: Material): void {
  form(pen, dye(mix(m.base, "#ffffff", 0.3)), "M-186 330C-230 330 -246 372 -226 402C-206 384 -190 376 -172 372Z", 7);
  form(pen, m, "M-186 350C-190 250 -130 190 -58 186C-40 186 -30 196 -30 208C-40 230 -60 236 -80 244C-120 262 -142 300 -150 356C-160 372 -180 372 -186 350Z", 10);
  form(pen, dye(mix(m.base, "#ffffff", 0.3)), "M-150 234C-190 210 -190 180 -170 160C-150 176 -128 186 -112 198Z", 6);
  for (let i = 0; i < 6; i++) line(pen, fade(m.dark, 0.7), `M${-166 + i * 15} ${316 - i * 19}q14 2 20 14`, 3);
  fill(pen, "#ffffff", disc(-62, 206, 8));
  fill(pen, "#1a1016", disc(-60, 206, 4.6));
}

const looks: Readonly<Record<string, (pen: Pen) => void>> = {
  vine: (pen) => {
    glow(pen, X, Y, 250, "#b8f0a0", 0.4);
    band(pen, dye("#5f9a4a"), 22);
    for (let i = 0; i < 9; i++) {
      const angle = 40 + i * 35;
      const [x, y] = onBand(angle, R - 11);
      leaf(pen, dye(i % 2 ? "#7fc05a" : "#4f9a52"), x, y, angle + (i % 2 ? 56 : -40), 40);
    }
    for (const [angle, r] of [[-36, 17], [34, 20], [150, 15]] as const) flower(pen, dye("#fff0d8"), ...onBand(angle, R - 6), r);
    jewel(pen, jade, X, TOP - 12, 36);
    both(pen, () => leaf(pen, dye("#7fc05a"), -22, TOP + 12, -62, 60));
  },
  moon: (pen) => {
    glow(pen, X, Y - 60, 270, "#dfe8ff", 0.55);
    band(pen, steel, 24);
    form(pen, dye("#ffe9a8"), `M${X - 8} ${TOP - 126}C${X - 84} ${TOP - 110} ${X - 92} ${TOP - 10} ${X - 18} ${TOP + 16}C${X + 34} ${TOP + 30} ${X + 74} ${TOP} ${X + 80} ${TOP - 36}C${X + 40} ${TOP - 4} ${X - 10} ${TOP - 16} ${X - 24} ${TOP - 52}C${X - 34} ${TOP - 82} ${X - 24} ${TOP - 108} ${X - 8} ${TOP - 126}Z`, 10);
    jewel(pen, dye("#eaf2ff"), X + 22, TOP - 62, 24);
    for (const [angle, r] of [[-60, 7], [-34, 9], [40, 9], [66, 7], [180, 8]] as const) gem(pen, azure, ...onBand(angle), r);
  },
  peach: (pen) => {
    glow(pen, X, Y, 270, "#ffc4d4", 0.5);
    band(pen, roseGold, 26);
    line(pen, "#7a4030", `M${X - 130} ${Y - 20}C${X - 150} ${TOP + 10} ${X - 90} ${TOP - 30} ${X - 40} ${TOP - 20}M${X + 130} ${Y - 40}C${X + 150} ${TOP + 30} ${X + 90} ${TOP - 60} ${X + 30} ${TOP - 30}`, 7);
    for (const [dx, dy, r] of [[-130, 60, 24], [-108, 8, 30], [-62, -26, 34], [126, 40, 26], [112, -16, 32], [58, -40, 30]] as const) flower(pen, r % 4 ? dye("#ffc4d4") : blossom, X + dx, TOP + dy, r);
    jewel(pen, dye("#f0507a"), X, TOP - 34, 40);
    for (const [x, y, a] of [[90, 470, 20], [420, 500, -30], [60, 330, 60], [440, 330, 10]] as const) form(pen, blossom, turned(disc(x, y, 8, 14), a, x, y), 4);
  },
  carps: (pen) => {
    glow(pen, X, Y, 270, "#ffd9a0", 0.5);
    band(pen, gold, 24);
    both(pen, (side) => carp(pen, side < 0 ? dye("#f0602a") : dye("#f7f0e4")));
    jewel(pen, dye("#6fd0ff"), X, TOP - 24, 38);
    both(pen, () => line(pen, "#d9f4ff", `M-30 ${Y + R + 26}Q-70 ${Y + R + 2} -110 ${Y + R + 24}M-70 ${Y + R + 44}Q-100 ${Y + R + 26} -130 ${Y + R + 44}`, 5));
  },
  wings: (pen) => {
    glow(pen, X, TOP, 290, "#ffe0e6", 0.6);
    both(pen, () => {
      ["-20 260 16, -110 250 34, -214 300 4", "-20 244 18, -126 214 38, -236 236 4", "-20 230 20, -126 176 42, -236 166 4", "-18 216 20, -110 136 40, -206 96 4", "-14 206 18, -76 104 36, -146 34 4"].forEach((d, i) => form(pen, dye(i % 2 ? "#fff4f2" : "#ffdfe2"), d, 9));
      form(pen, gold, "-12 250 12, -60 236 18, -96 214 4", 5);
    });
    band(pen, roseGold, 26);
    glow(pen, X, TOP - 30, 110, "#ff6a7a", 0.7);
    form(pen, dye("#e0304a"), `M${X} ${TOP + 24}C${X - 76} ${TOP - 26} ${X - 56} ${TOP - 92} ${X} ${TOP - 56}C${X + 56} ${TOP - 92} ${X + 76} ${TOP - 26} ${X} ${TOP + 24}Z`, 14);
    fill(pen, fade("#ffffff", 0.85), brush(`${X - 34} ${TOP - 30} 4, ${X - 32} ${TOP - 52} 11, ${X - 16} ${TOP - 60} 3`));
  },
  lotus: (pen) => {
    glow(pen, X, TOP, 290, "#ffc9dc", 0.55);
    band(pen, jade, 26);
    for (const [angle, r] of [[-70, 8], [70, 8], [180, 10]] as const) gem(pen, gold, ...onBand(angle, R - 13), r);
    both(pen, (side) => {
      const tints = side < 0 ? ["#f08fa8", "#f9b4c6", "#ffd9e4"] : ["#c79af0", "#ddbdf9", "#f2e2ff"];
      for (const [a, long, tint] of [[-96, 84, 0], [-58, 96, 0], [42, 84, 0], [-76, 84, 1], [-34, 100, 1], [16, 92, 1], [-54, 76, 2], [-16, 88, 2], [-36, 66, 2]] as const)
        at(pen, -46, TOP + 4, () => {
          pen.rotate((a * Math.PI) / 180);
          form(pen, dye(tints[tint] ?? ""), `M0 0C-26 ${-long * 0.35} -22 ${-long * 0.76} 0 ${-long}C22 ${-long * 0.76} 26 ${-long * 0.35} 0 0Z`, 6);
        });
    });
    jewel(pen, dye("#ffe9a0"), X, TOP + 2, 27);
  },
  dragonPhoenix: (pen) => {
    glow(pen, X, TOP, 300, "#ffd27a", 0.75);
    band(pen, gold, 32);
    const [scale, plume] = [dye("#2f9a8a"), dye("#e0402f")];
    at(pen, X, 0, () => {
      form(pen, scale, "-60 530 4, -170 470 30, -184 340 40, -130 240 38, -110 190 34, -64 170 30", 11);
      for (const [x, y] of [[-186, 452], [-197, 404], [-202, 356], [-196, 308], [-176, 268], [-146, 234]] as const) form(pen, gold, `M${x + 6} ${y + 12}L${x - 20} ${y - 12}L${x + 10} ${y - 12}Z`, 3);
      form(pen, scale, "M-84 196C-110 170 -96 130 -62 130C-40 130 -20 146 -14 166L-24 172L-14 182C-24 200 -60 212 -84 196Z", 8);
      form(pen, gold, "-74 134 10, -96 104 9, -124 92 2", 3);
      form(pen, gold, "-62 130 9, -72 98 8, -92 78 2", 3);
      fill(pen, "#fff3b4", disc(-52, 154, 7.5));
      fill(pen, "#2a0d0a", disc(-50, 154, 4));
      line(pen, gold.base, "M-18 164C0 150 0 130 -10 116M-16 186C4 196 6 214 -4 226", 4);
      for (const d of ["60 530 4, 166 480 26, 196 350 30, 186 220 26, 212 130 4", "64 500 4, 170 440 30, 176 320 36, 150 230 36, 110 188 30, 64 176 24", "90 520 4, 190 450 20, 220 330 22, 222 240 4"]) form(pen, d.startsWith("64") ? plume : dye("#f7a23a"), d, 10);
      for (const [x, y] of [[212, 130], [222, 240]] as const) {
        form(pen, gold, disc(x, y, 15, 19), 5);
        fill(pen, "#2f6fd0", disc(x, y, 7, 9));
      }
      form(pen, plume, "M84 200C108 176 96 136 62 134C44 134 34 148 32 160L8 170L34 180C44 200 66 212 84 200Z", 8);
      for (const d of ["64 134 8, 70 104 9, 92 84 2", "74 138 8, 92 112 8, 118 102 2"]) form(pen, gold, d, 3);
      fill(pen, "#fff3b4", disc(56, 156, 7.5));
      fill(pen, "#2a0d0a", disc(54, 156, 4));
    });
    glow(pen, X, TOP - 36, 90, "#ffb347", 0.9);
    jewel(pen, cinnabar, X, TOP - 6, 34);
  },
  stars: (pen) => {
    glow(pen, X, Y - 40, 300, "#8f9cff", 0.8);
    glow(pen, X, Y, 130, "#ff9ad8", 0.5);
    for (const [a, rx, ry] of [[-24, 226, 52], [24, 226, 52]] as const) {
      const orbit = turned(disc(X, Y - 20, rx, ry), a, X, Y - 20);
      trace(pen, orbit, fade("#cfd8ff", 0.35), 9);
      trace(pen, orbit, "#eef2ff", 2.6);
    }
    band(pen, night, 34);
    for (let i = 0; i < 26; i++) {
      const [x, y] = onBand(i * 13.8 + 6, R - 7 - ((i * 7) % 21));
      fill(pen, i % 4 ? "#ffffff" : "#ffe9a0", disc(x, y, 1.6 + (i % 3)));
    }
    for (const [angle, m] of [[-58, cinnabar], [58, azure]] as const) jewel(pen, m, ...onBand(angle, R + 4), 25);
    jewel(pen, dye("#fff0b0"), X, TOP - 26, 44);
    for (const [x, y, r] of [[60, 150, 15], [440, 130, 18], [450, 470, 12], [54, 470, 14], [250, 70, 13]] as const) {
      glow(pen, x, y, r * 2.6, "#fff6d0", 0.8);
      fill(pen, "#fffbe8", star(x, y, r, r * 0.3, 4));
    }
  },
};

/** Each stage is richer than the one before it. */
const stages: readonly (readonly [metal: Material, stone: Material, light: string])[] = [
  [steel, dye("#dfe8f4"), "#e8f0ff"],
  [jade, dye("#8fe8b0"), "#b8ffd0"],
  [gold, dye("#ffb347"), "#ffe39a"],
  [violet, dye("#d08aff"), "#e8c4ff"],
  [dye("#d2482f"), dye("#ff6a3a"), "#ffb08a"],
  [dye("#f4f0ff"), dye("#8fe0ff"), "#ffffff"],
];

function staged(pen: Pen, stage: number): void {
  const [metal, stone, light] = stages[stage - 1] ?? [steel, steel, "#ffffff"];
  glow(pen, X, Y - 50, 220 + stage * 14, light, 0.3 + stage * 0.07);
  if (stage >= 5)
    for (let i = -4; i <= 4; i++) {
      const [x, y] = onBand(i * 17, R + 20);
      at(pen, x, y, () => {
        pen.rotate((i * 17 * Math.PI) / 180);
        form(pen, stage > 5 ? gold : dye("#ff9a3a"), `M-9 10Q-12 ${-34 + Math.abs(i) * 4} 0 ${-66 + Math.abs(i) * 9}Q12 ${-34 + Math.abs(i) * 4} 9 10Z`, 4);
      });
    }
  if (stage >= 4) both(pen, () => form(pen, gold, `-20 ${TOP + 6} 14, -84 ${TOP - 12} 22, -126 ${TOP - 62} 14, -104 ${TOP - 84} 3`, 6));
  band(pen, metal, 20 + stage * 2.4);
  if (stage >= 2) for (const angle of [-34, 34, -58, 58].slice(0, stage * 2 - 2)) gem(pen, stone, ...onBand(angle), 7 + stage);
  const setting = 26 + stage * 4;
  both(pen, () => form(pen, gold, `M0 ${TOP + 20}C-30 ${TOP + 16} ${-setting - 8} ${TOP - 4} ${-setting} ${TOP - 40}L${-setting + 12} ${TOP - 18}L0 ${TOP}Z`, 5));
  jewel(pen, stone, X, TOP - 22 - stage, setting);
  if (stage === 6)
    for (const y of [TOP - 108, TOP - 128]) {
      trace(pen, disc(X, y, 104 - (TOP - y - 108) * 1.4, 20), gold.dark, 8);
      trace(pen, disc(X, y, 104 - (TOP - y - 108) * 1.4, 20), gold.light, 4);
    }
}

/** A ring of couples: "stage_3", or one of its looks. */
export function ring(name: string): Subject {
  const [, stage] = /^stage_(\d)$/.exec(name) ?? [];
  const draw = (pen: Pen): void => (stage ? staged(pen, Number(stage)) : looks[name]?.(pen));
  const grade = stage ? Number(stage) + 1 : (rings.find(({ look }) => look === name)?.quality ?? 3);
  return { draw, face: [40, 60, 420], grade, whole: true };
}
