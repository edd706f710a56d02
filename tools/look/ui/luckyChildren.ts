import { children } from "../../../content/children";
import type { Subject } from "./figures";
import { brows, drawFace, type Eye, type Face } from "./figures/face";
import { falls, fringe, knots, locks } from "./figures/hair";
import { brush, dye, fill, form, gem, line, mirrored, } from "./figures/kit";
import { apart, at, disc, fade, glow, type Pen, shape, trace, turned } from "./paint";
import { cinnabar, gold, type Material } from "./palette";

const skin: Material = { light: "#fff8f0", base: "#ffe3d0", dark: "#eda48c", line: "#7c3d31" };
const raven: Material = { light: "#7486a0", base: "#2a3242", dark: "#141a24", line: "#090c12" };
const snow: Material = { light: "#ffffff", base: "#e9edf4", dark: "#a2aec2", line: "#444c5e" };
const flameHair: Material = { light: "#ffb45a", base: "#b8331f", dark: "#5e1410", line: "#2a0806" };
const sea: Material = { light: "#c9f2ff", base: "#4f9fd0", dark: "#1f4f86", line: "#0c2240" };

/** Large and round, with a lot of light in it. */
const eye: Eye = { width: 21, open: 21, low: 15, tilt: 1, lash: 4.4, wing: 2, lid: 5 };
const HEAD = { x: 250, y: 240, size: 1.42 } as const;
/** Ears and horns need room above. */
const SIZE = 0.88;
const GROUND = { x: 250, y: 594 } as const;

interface Look {
  readonly hair: Material;
  readonly fringe: Parameters<typeof fringe>[2];
  readonly knot?: keyof typeof knots;
  readonly fall?: keyof typeof falls;
  readonly iris: string;
  readonly mouth: Face["mouth"];
  /** The bib that all of them wear, and what is sewn on it. */
  readonly bib: Material;
  readonly sign: string;
  readonly tilt: number;
  /** Behind the child, below it, and before it. */
  readonly behind: (pen: Pen) => void;
  readonly seat: (pen: Pen) => void;
  readonly hat?: (pen: Pen) => void;
  readonly held?: (pen: Pen) => void;
  /** Where the hands are. */
  readonly arms: "open" | "hug" | "cheer";
}

// ---- pieces

const petal = (pen: Pen, m: Material, x: number, y: number, angle: number, long: number, wide: number): void =>
  at(pen, x, y, () => {
    pen.rotate((angle * Math.PI) / 180);
    form(pen, m, `M0 0C${-wide} ${-long * 0.3} ${-wide * 0.9} ${-long * 0.75} 0 ${-long}C${wide * 0.9} ${-long * 0.75} ${wide} ${-long * 0.3} 0 0Z`, 8);
    line(pen, fade(m.dark, 0.45), `M0 ${-long * 0.12}V${-long * 0.8}M${-wide * 0.3} ${-long * 0.2}Q${-wide * 0.5} ${-long * 0.5} ${-wide * 0.18} ${-long * 0.78}M${wide * 0.3} ${-long * 0.2}Q${wide * 0.5} ${-long * 0.5} ${wide * 0.18} ${-long * 0.78}`, 1.6);
  });

const cloud = (pen: Pen, m: Material, x: number, y: number, size: number): void =>
  at(pen, x, y, () => {
    pen.scale(size, size);
    form(pen, m, "M-120 30C-160 30 -160 -16 -122 -16C-124 -50 -76 -60 -58 -36C-40 -72 30 -72 42 -34C66 -58 118 -44 112 -10C156 -8 154 30 118 30Z", 10);
    line(pen, fade(m.dark, 0.55), "M-104 8Q-92 -14 -72 0Q-62 12 -76 16M-16 -6Q6 -30 26 -8Q34 10 14 12M78 4Q94 -10 106 6", 3.4);
  });

const ear = (pen: Pen, m: Material, inner: string, x: number, y: number, r: number): void => {
  form(pen, m, disc(x, y, r), 7);
  fill(pen, inner, disc(x, y + r * 0.12, r * 0.56));
};

const flower = (pen: Pen, m: Material, x: number, y: number, r: number): void => {
  for (let a = 0; a < 360; a += 72) form(pen, m, turned(disc(x, y - r * 0.62, r * 0.46, r * 0.56), a, x, y), r * 0.2);
  gem(pen, gold, x, y, r * 0.26);
};

// ---- everybody

const looks: Readonly<Record<string, Look>> = {
  lotus: {
    hair: raven, fringe: "bangs", knot: "buns", iris: "#4f8a5a", mouth: "smile", tilt: 0.05, arms: "open",
    bib: dye("#f08fa8"), sign: "莲",
    behind: (pen) => {
      glow(pen, 250, 300, 260, "#ffd3e0", 0.5);
      const leaf = dye("#3f9a6a");
      form(pen, leaf, "M60 470C10 400 60 330 150 350C120 400 130 450 60 470Z", 10);
      form(pen, leaf, "M440 470C490 400 440 330 350 350C380 400 370 450 440 470Z", 10);
      for (const [a, m] of [[-62, "#f7a9bd"], [62, "#f7a9bd"], [-36, "#ffc4d2"], [36, "#ffc4d2"], [-12, "#ffd9e2"], [12, "#ffd9e2"]] as const) petal(pen, dye(m), 250, 520, a, 210, 52);
    },
    seat: (pen) => {
      for (const [a, m, long] of [[-78, "#f08fa8", 180], [78, "#f08fa8", 180], [-50, "#f7a9bd", 158], [50, "#f7a9bd", 158], [-22, "#ffc4d2", 132], [22, "#ffc4d2", 132], [0, "#ffe0e8", 118]] as const) petal(pen, dye(m), 250, 584, a, long, 50);
    },
    hat: (pen) => {
      flower(pen, dye("#f08fa8"), -62, -100, 20);
      flower(pen, dye("#ffe0e8"), 62, -100, 20);
    },
  },

  carp: {
    hair: raven, fringe: "spiky", knot: "high", iris: "#8a5a2a", mouth: "open", tilt: -0.05, arms: "hug",
    bib: dye("#d2402f"), sign: "福",
    behind: (pen) => {
      glow(pen, 250, 320, 260, "#9fe0ff", 0.45);
      const foam = dye("#bfe6f4");
      for (const [x, y, r] of [[90, 470, 64], [410, 470, 64], [150, 430, 50], [350, 430, 50]] as const) {
        form(pen, foam, disc(x, y, r), 10);
        for (const k of [0.7, 0.42]) trace(pen, disc(x, y, r * k), fade("#3a7fa8", 0.7), 4);
      }
    },
    seat: (pen) => {
      const water = dye("#3f8fc0");
      form(pen, water, "M30 600V540Q70 506 110 540Q150 572 190 540Q230 508 270 540Q310 572 350 540Q390 508 430 540Q450 556 470 540V600Z", 10);
      line(pen, "#e6f7ff", "M40 552Q72 524 108 554M194 554Q232 524 268 554M354 554Q392 524 428 554", 5);
    },
    held: (pen) => {
      const scale = dye("#f0602a");
      form(pen, dye("#f7a23a"), "M392 372C440 330 470 330 478 350C462 362 458 380 470 400C440 408 410 402 392 396Z", 8);
      form(pen, scale, "M70 452C96 396 190 380 280 392C340 398 380 380 404 372C412 396 400 412 388 424C340 474 240 506 160 500C110 496 70 480 70 452Z", 14);
      form(pen, dye("#f7a23a"), "M200 392C230 360 280 362 300 394Q250 384 200 392Z", 6);
      for (let row = 0; row < 4; row++) for (let i = 0; i < 9; i++) line(pen, fade("#8a2410", 0.55), `M${168 + i * 24 + (row % 2) * 12} ${412 + row * 18 - i * 2}q12 14 0 22`, 2.6);
      form(pen, dye("#ffe0b0"), "M70 452C92 404 140 392 166 396C178 430 174 470 158 500C110 496 70 480 70 452Z", 8);
      fill(pen, "#ffffff", disc(120, 432, 15));
      fill(pen, "#1a1016", disc(117, 433, 9));
      fill(pen, "#ffffff", disc(113, 429, 3.4));
      line(pen, "#8a2410", "M74 458Q92 466 104 460M76 446Q52 440 46 424M78 466Q54 476 52 492", 3.4);
    },
  },
  tiger: {
    hair: raven, fringe: "strands", iris: "#b8862f", mouth: "grin", tilt: 0.06, arms: "cheer",
    bib: dye("#d2402f"), sign: "虎",
    behind: (pen) => {
      glow(pen, 250, 300, 260, "#ffcf7a", 0.5);
      form(pen, dye("#f2a23a"), "330 520 30, 430 500 34, 452 420 32, 420 372 26, 438 334 14", 10);
      for (const d of ["M424 478L462 490M432 440L474 436M416 402L452 386", "M414 366L440 352"]) line(pen, "#4a2412", d, 9);
    },
    seat: (pen) => {
      const cushion = dye("#b5443c");
      form(pen, cushion, "M84 566C60 520 120 508 250 508C380 508 440 520 416 566C400 598 100 598 84 566Z", 14);
      line(pen, gold.base, "M96 552Q250 532 404 552", 5);
      for (const x of [76, 424]) form(pen, gold, disc(x, 566, 14), 5);
    },
    hat: (pen) => {
      const fur = dye("#f2a23a");
      for (const x of [-66, 66]) ear(pen, fur, "#ffd9c4", x, -104, 25);
      form(pen, fur, "M-80 14C-94 -62 -62 -122 0 -122C62 -122 94 -62 80 14L62 18Q66 -40 40 -50Q0 -62 -40 -50Q-66 -40 -62 18Z", 10);
      for (const d of ["M0 -120V-92M-20 -118L-15 -96M20 -118L15 -96", "M-74 -20L-58 -14M-78 -2L-62 2M74 -20L58 -14M78 -2L62 2"]) line(pen, "#4a2412", d, 7);
      for (const x of [-30, 30]) {
        fill(pen, "#ffffff", disc(x, -78, 13));
        fill(pen, "#2a160c", disc(x, -77, 7.5));
        fill(pen, "#ffffff", disc(x - 3, -81, 2.6));
      }
      form(pen, dye("#e86a78"), "M-9 -66Q0 -72 9 -66Q6 -56 0 -55Q-6 -56 -9 -66Z", 3);
      for (const x of [-74, 74]) form(pen, dye("#ffffff"), disc(x, 24, 13), 5);
    },
  },
  peach: {
    hair: dye("#7a4a3a"), fringe: "swept", knot: "loops", iris: "#b8455e", mouth: "smile", tilt: -0.06, arms: "open",
    bib: dye("#4f9f78"), sign: "寿",
    behind: (pen) => {
      glow(pen, 250, 300, 270, "#ffd0c0", 0.5);
      for (const s of [-1, 1]) form(pen, dye("#4f9f5a"), s < 0 ? "M200 120C150 60 70 80 50 130C110 160 170 160 200 120Z" : "M300 120C350 60 430 80 450 130C390 160 330 160 300 120Z", 10);
      form(pen, dye("#f7a08a"), "M250 84C330 120 470 210 452 380C440 500 330 560 250 590C170 560 60 500 48 380C30 210 170 120 250 84Z", 26);
      glow(pen, 150, 260, 130, "#fff0dc", 0.55);
      glow(pen, 390, 420, 120, "#e8455a", 0.45);
    },
    seat: (pen) => {
      form(pen, dye("#ffc0a8"), "M56 430Q110 500 170 520Q210 496 250 520Q290 496 330 520Q390 500 444 430C440 520 330 570 250 596C170 570 60 520 56 430Z", 16);
      line(pen, fade("#e8705a", 0.7), "M250 526Q246 560 250 590", 4);
    },
    hat: (pen) => {
      flower(pen, dye("#ffb0c4"), 46, -92, 20);
      flower(pen, dye("#ffd9e2"), 68, -66, 13);
    },
  },
  moon: {
    hair: snow, fringe: "parted", fall: "short", iris: "#c8456a", mouth: "smile", tilt: 0.08, arms: "open",
    bib: dye("#7f8fd0"), sign: "月",
    behind: (pen) => {
      glow(pen, 250, 300, 280, "#cfdcff", 0.6);
      for (const [x, y, r] of [[70, 130, 9], [430, 110, 11], [456, 260, 7], [46, 300, 6], [390, 60, 6]] as const) {
        glow(pen, x, y, r * 3.4, "#fff6d0", 0.8);
        fill(pen, "#fffbe8", `M${x} ${y - r * 1.6}L${x + r * 0.4} ${y - r * 0.4}L${x + r * 1.6} ${y}L${x + r * 0.4} ${y + r * 0.4}L${x} ${y + r * 1.6}L${x - r * 0.4} ${y + r * 0.4}L${x - r * 1.6} ${y}L${x - r * 0.4} ${y - r * 0.4}Z`);
      }
    },
    seat: (pen) => {
      const light = dye("#ffe39a");
      glow(pen, 250, 520, 200, "#fff3b4", 0.6);
      form(pen, light, "M34 330C40 500 150 596 270 592C380 588 470 500 474 350C440 470 350 528 258 526C160 524 70 460 34 330Z", 18);
      for (const [x, y, r] of [[130, 510, 12], [330, 548, 15], [408, 484, 9]] as const) fill(pen, fade("#d9a441", 0.4), disc(x, y, r));
    },
    hat: (pen) => {
      for (const s of [-1, 1]) {
        const d = "-34 -92 22, -52 -140 36, -50 -190 32, -40 -214 6";
        form(pen, snow, s < 0 ? d : mirrored(d), 9);
        const inner = "-38 -112 6, -50 -146 16, -48 -182 14, -44 -198 2";
        fill(pen, "#ffc4d2", brush(s < 0 ? inner : mirrored(inner)));
      }
    },
  },
  flame: {
    hair: flameHair, fringe: "spiky", knot: "buns", iris: "#e0742a", mouth: "grin", tilt: -0.07, arms: "cheer",
    bib: dye("#c8302a"), sign: "火",
    behind: (pen) => {
      glow(pen, 250, 330, 290, "#ff9a4a", 0.6);
      const sash = dye("#e0402f");
      form(pen, sash, "64 560 4, 20 420 26, 84 280 30, 44 150 28, 150 36 24, 350 36 24, 456 150 28, 416 280 30, 480 420 26, 436 560 4", 8);
    },
    seat: (pen) => {
      for (const x of [140, 360]) {
        glow(pen, x, 560, 90, "#ffb347", 0.9);
        for (let i = 0; i < 9; i++) {
          const a = Math.PI + (i / 8) * Math.PI;
          const [px, py] = [x + Math.cos(a) * 62, 560 + Math.sin(a) * 30];
          form(pen, dye(i % 2 ? "#ffb83d" : "#f0602a"), `M${px - 13} ${py + 12}Q${px - 12} ${py - 16} ${px + (i % 3) * 4 - 4} ${py - 40}Q${px + 16} ${py - 12} ${px + 13} ${py + 12}Z`, 5);
        }
        form(pen, gold, disc(x, 566, 64, 26), 8);
        form(pen, dye("#b5302a"), disc(x, 564, 44, 16), 5);
      }
    },
    hat: (pen) => {
      for (const x of [-64, 64]) line(pen, gold.base, disc(x, -100, 31, 12), 6);
    },
    held: (pen) => {
      trace(pen, disc(250, 346, 66, 20), gold.line, 15);
      trace(pen, disc(250, 346, 66, 20), gold.base, 10);
      trace(pen, disc(249, 344, 66, 19), gold.light, 3);
    },
  },
  crane: {
    hair: raven, fringe: "parted", knot: "bun", fall: "nape", iris: "#3f6fa8", mouth: "smile", tilt: 0.04, arms: "open",
    bib: dye("#e8f0f6"), sign: "仙",
    behind: (pen) => {
      glow(pen, 250, 300, 290, "#dff0ff", 0.65);
      for (const s of [-1, 1]) {
        const wing = (d: string): string => (s < 0 ? d : d.split(",").map((p) => p.trim().split(" ").map(Number)).map(([x = 0, y, w]) => `${500 - x} ${y} ${w}`).join(", "));
        ["210 420 20, 96 420 34, 20 470 4", "210 396 22, 70 370 38, -4 400 4", "210 372 22, 62 310 42, -6 312 4", "212 350 22, 76 250 44, 10 216 4", "216 336 22, 108 208 44, 54 140 4"].forEach((d, i) => form(pen, dye(i < 2 ? "#3a4a5e" : "#ffffff"), wing(d), 10));
      }
    },
    seat: (pen) => {
      cloud(pen, dye("#ffffff"), 130, 560, 0.95);
      cloud(pen, dye("#f2f7ff"), 372, 562, 0.95);
      cloud(pen, dye("#ffffff"), 250, 580, 1.1);
    },
    hat: (pen) => {
      form(pen, gold, "-46 -122 3, 0 -128 6, 48 -132 3", 2);
      form(pen, dye("#d2402f"), disc(0, -138, 17), 6);
      gem(pen, gold, 0, -138, 7);
    },
  },
  dragon: {
    hair: sea, fringe: "swept", fall: "wavy", knot: "none", iris: "#e0a52a", mouth: "smile", tilt: -0.04, arms: "open",
    bib: dye("#24539a"), sign: "龙",
    behind: (pen) => {
      glow(pen, 250, 300, 300, "#ffe39a", 0.75);
      const coil = dye("#3fa8c8");
      form(pen, coil, "120 560 60, 20 470 64, 30 330 58, 110 230 50, 60 130 40, 120 60 26, 170 50 4", 16);
      form(pen, coil, "380 560 60, 480 470 64, 470 330 58, 400 240 46, 452 150 30, 430 90 4", 16);
      for (const [x, y, a] of [[-2, 430, -70], [0, 350, -84], [56, 230, -50], [38, 130, -80], [502, 430, 70], [500, 350, 84], [444, 216, 50]] as const) at(pen, x, y, () => {
        pen.rotate((a * Math.PI) / 180);
        form(pen, gold, "M-16 6L0 -26L16 6Z", 4);
      });
      form(pen, gold, "M426 96C400 70 410 30 440 20C436 44 452 52 470 36C476 66 458 96 426 96Z", 6);
    },
    seat: (pen) => {
      const coil = dye("#4fb6d4");
      form(pen, coil, "60 520 58, 150 572 62, 260 584 62, 370 566 60, 450 510 50", 18);
      for (let i = 0; i < 9; i++) line(pen, fade("#15506e", 0.6), `M${104 + i * 36} ${548 + Math.sin(i / 2.6) * 20}q14 18 0 34`, 3.4);
      line(pen, "#ffe9b0", "M80 560Q250 640 430 552", 8);
    },
    hat: (pen) => {
      for (const d of ["-30 -100 13, -52 -142 12, -78 -164 8, -92 -196 2", "-54 -144 10, -42 -172 8, -48 -194 2"]) for (const side of [d, mirrored(d)]) form(pen, gold, side, 4);
      form(pen, gold, "M-30 -96L-26 -118L-12 -110L0 -134L12 -110L26 -118L30 -96Q0 -84 -30 -96Z", 4);
      gem(pen, cinnabar, 0, -104, 7);
    },
    held: (pen) => {
      glow(pen, 250, 500, 70, "#fff3b4", 0.9);
      form(pen, dye("#fff0c0"), disc(250, 506, 27), 9);
      fill(pen, "#ffffff", disc(241, 497, 8));
    },
  },
};

/** Skin, bib, limbs: around 250, from the shoulders at 330 to the feet at 560. */
function body(pen: Pen): void {
  for (const d of ["M250 488C190 470 128 492 124 532C122 566 190 572 252 548Z", "M250 488C310 470 372 492 376 532C378 566 310 572 248 548Z"]) form(pen, skin, d, 12);
  for (const x of [158, 342]) {
    form(pen, skin, disc(x, 546, 34, 22), 8);
    line(pen, fade(skin.dark, 0.8), `M${x - 14} 536q3 -6 8 -5M${x} 534q4 -5 9 -2`, 2);
  }
  form(pen, skin, "M226 300H274V324C300 330 322 346 322 376C334 420 334 462 318 492C292 522 208 522 182 492C166 462 166 420 178 376C178 346 200 330 226 324Z", 14);
}

function bibOf(pen: Pen, look: Look): void {
  const { bib } = look;
  line(pen, gold.dark, "M206 346Q250 318 294 346", 6);
  line(pen, gold.base, "M206 346Q250 318 294 346", 3.4);
  form(pen, bib, "M212 352Q250 334 288 352C300 392 326 410 328 436C322 486 290 510 250 524C210 510 178 486 172 436C174 410 200 392 212 352Z", 12);
  trace(pen, shape("M216 360Q250 344 284 360C296 398 318 414 318 438C312 480 286 500 250 513C214 500 188 480 182 438C182 414 204 398 216 360Z"), gold.base, 3);
  apart(pen, () => {
    pen.font = '64px "Look 700"';
    pen.textAlign = "center";
    pen.strokeStyle = bib.line;
    pen.lineWidth = 7;
    pen.lineJoin = "round";
    pen.strokeText(look.sign, 250, 452);
    pen.fillStyle = gold.light;
    pen.fillText(look.sign, 250, 452);
  });
}

const ARMS = {
  open: "206 352 30, 158 390 38, 116 378 32, 96 352 22",
  hug: "206 352 30, 158 404 38, 170 452 34, 214 462 24",
  cheer: "206 356 30, 152 360 38, 112 318 32, 98 276 22",
} as const;
const HANDS = { open: [92, 342], hug: [222, 462], cheer: [94, 262] } as const;

function arms(pen: Pen, { arms: pose }: Look): void {
  for (const d of [ARMS[pose], mirrored(ARMS[pose])]) {
    const path = d === ARMS[pose] ? d : d.split(",").map((p) => p.trim().split(" ").map(Number)).map(([x = 0, y, w]) => `${500 + x} ${y} ${w}`).join(", ");
    form(pen, skin, brush(path), 10);
    const [hx, hy] = HANDS[pose];
    const x = d === ARMS[pose] ? hx : 500 - hx;
    form(pen, skin, disc(x, hy, 19), 6);
    const [wx, wy, turn] = pose === "hug" ? [hx - 26, hy + 2, 0] : [hx + 14, hy + 22, 0];
    form(pen, gold, turned(disc(d === ARMS[pose] ? wx : 500 - wx, wy, 17, 7), turn, wx, wy), 3);
  }
}

const onNeck = (pen: Pen, { tilt }: Look, draw: () => void): void =>
  at(pen, HEAD.x, HEAD.y, () => {
    pen.rotate(tilt);
    pen.scale(HEAD.size, HEAD.size);
    draw();
  });

function head(pen: Pen, look: Look): void {
  const face: Face = {
    woman: true, skin, eye, iris: look.iris, brow: brows.moth, hair: look.hair, mouth: look.mouth,
    lips: "#e86a78", cheek: 62, jaw: 50, chin: 60, turn: look.tilt > 0 ? 0.35 : -0.35,
  };
  onNeck(pen, look, () => {
    locks(pen, look.hair, knots[look.knot ?? "none"]);
    drawFace(pen, face);
    for (const x of [-40, 40]) glow(pen, x, 28, 24, "#ff7f7a", 0.42);
    fill(pen, "#d9402f", disc(face.turn * 6, -38, 5));
    at(pen, face.turn * 5, 0, () => {
      fringe(pen, look.hair, look.fringe);
      look.hat?.(pen);
    });
  });
}

export const luckyChild = (name: string): Subject => {
  const look = looks[name] ?? (looks.lotus as Look);
  const draw = (pen: Pen): void =>
    at(pen, GROUND.x, GROUND.y, () => {
      pen.scale(SIZE, SIZE);
      pen.translate(-GROUND.x, -GROUND.y);
      look.behind(pen);
      onNeck(pen, look, () => locks(pen, look.hair, falls[look.fall ?? "none"]));
      body(pen);
      if (look.arms !== "hug") arms(pen, look);
      bibOf(pen, look);
      look.seat(pen);
      look.held?.(pen);
      if (look.arms === "hug") arms(pen, look);
      head(pen, look);
    });
  return { draw, face: [120, 130, 260], grade: children.find((child) => child.look === name)?.quality ?? 3, whole: true };
};
