import { half, type Subject } from "./figures";
import type { Coat } from "./figures/animal";
import { type BeastName, beasts } from "./figures/beasts";
import { brush, dye, fill, form, gem, line, pair } from "./figures/kit";
import { apart, at, bothSides, disc, fade, glow, mix, type Pen, paint, random, shape, trace, washer } from "./paint";
import { bone, gold, ink, type Material } from "./palette";

/** Around a figure on a stage of 500 x 600, which stands on y 590. */
type Scene = (pen: Pen, m: Material) => void;

interface DivineBeast {
  readonly kind: BeastName;
  /** Fur, belly and ornament. */
  readonly coat: readonly [string, string, string];
  readonly eye: string;
  /** The colour of its element. */
  readonly light: string;
  readonly behind: Scene;
  readonly before: Scene;
  /** What belongs to it besides. */
  readonly companion?: (pen: Pen) => void;
}

/** Tongues of the element that rise on both sides. */
const rising = (pen: Pen, m: Material, list: readonly string[]): void => {
  for (const d of pair(...list)) paint(pen, brush(d), [fade(m.light, 0.95), fade(m.base, 0.85), fade(m.dark, 0.2)]);
};

/** A bank of clouds as carvers cut them. */
function clouds(pen: Pen, m: Material, spots: readonly (readonly [x: number, y: number, size: number])[]): void {
  for (const [x, y, size] of spots)
    at(pen, x, y, () => {
      pen.scale(size / 100, size / 100);
      form(pen, m, "M-92 30C-116 26 -112 -6 -86 -4C-88 -34 -46 -42 -34 -18C-24 -52 34 -52 38 -16C58 -34 92 -20 84 6C108 6 110 30 90 30Z", 7);
      for (const d of ["M-70 16Q-74 0 -60 2Q-52 8 -60 14", "M-14 12Q-20 -14 4 -16Q22 -12 14 2Q6 8 2 0", "M58 18Q54 2 68 2Q76 10 66 16"]) line(pen, fade(m.dark, 0.7), d, 3.4);
    });
}

/** Rows of waves with white crests. */
function waves(pen: Pen, m: Material, y: number, rows: number): void {
  for (let row = 0; row < rows; row++)
    for (let x = 60 - (row % 2) * 38; x < 500; x += 76) {
      const top = y + row * 26;
      form(pen, m, `M${x - 44} ${top + 52}Q${x - 42} ${top} ${x} ${top - 6}Q${x + 42} ${top} ${x + 44} ${top + 52}Z`, 6);
      for (const r of [30, 18]) line(pen, fade(m.light, 0.75), `M${x - r} ${top + 34}Q${x - r} ${top + 34 - r} ${x} ${top + 32 - r}Q${x + r} ${top + 34 - r} ${x + r} ${top + 34}`, 3);
    }
}

const bolts = (pen: Pen, m: Material, list: readonly string[]): void => {
  for (const d of list) {
    trace(pen, shape(d), fade(m.base, 0.4), 22);
    trace(pen, shape(d), fade(m.light, 0.8), 9);
    trace(pen, shape(d), "#ffffff", 3.4);
  }
};

const sparks = (pen: Pen, colour: string, seed: string): void => {
  const next = random(seed);
  for (let i = 0; i < 26; i++) {
    const [x, y, r] = [500 * next(), 40 + 500 * next(), 1.6 + 3.4 * next()];
    glow(pen, x, y, r * 4, colour, 0.5);
    fill(pen, mix(colour, "#ffffff", 0.6), disc(x, y, r));
  }
};

/** The snake that the dark warrior carries: it looks over the shell. */
function serpent(pen: Pen): void {
  const skin = dye("#c8d8e0");
  const back = "86 500 2, 20 452 24, 2 376 38, 44 300 42, 130 250 42, 250 236 44, 370 216 44, 440 160 42, 420 96 40, 360 84 36";
  form(pen, skin, back, 10);
  for (const [x, y] of [[96, 268], [160, 246], [230, 238], [300, 232], [370, 214], [424, 172]] as const) form(pen, dye("#3f6f9a"), `M${x - 15} ${y}L${x} ${y - 11}L${x + 15} ${y}L${x} ${y + 11}Z`, 3);
  form(pen, skin, "M392 56C372 40 334 48 306 66C282 82 276 102 290 112C320 126 372 124 394 108C412 92 410 70 392 56Z", 9);
  line(pen, "#d2402f", "M288 106L262 116M270 113L256 106M270 113L258 126", 4);
  line(pen, skin.line, "M290 104Q330 112 362 104", 3);
  for (const r of [13, 9]) fill(pen, r > 9 ? "#1a1016" : "#ffb03a", disc(344, 80, r, r * 0.8));
  fill(pen, "#140a10", disc(342, 80, 2.6, 7));
  fill(pen, "#ffffff", disc(340, 76, 2.4));
}

const known = {
  baihu: {
    kind: "tiger",
    coat: ["#eef2f6", "#ffffff", "#3f6fa8"],
    eye: "#7fd8ff",
    light: "#a8d8ff",
    behind(pen, m) {
      glow(pen, 250, 210, 250, m.light, 0.7);
      paint(pen, disc(250, 200, 176), ["#ffffff", "#dfeeff", "#9cc0ea"]);
      for (const [x, y, r] of [[190, 130, 26], [310, 110, 16], [340, 190, 30], [170, 230, 18]] as const) fill(pen, fade("#8fb2dc", 0.45), disc(x, y, r));
      for (const d of pair("-250 420 4, -160 330 26, -60 300 30, 60 330 4", "-240 300 3, -190 220 20, -120 170 16, -40 150 2")) at(pen, 250, 0, () => paint(pen, brush(d), [fade("#ffffff", 0.9), fade(m.base, 0.5)]));
    },
    before(pen, m) {
      clouds(pen, { ...bone, light: "#ffffff", base: "#dbe8f4", dark: "#8fb0d0", line: m.line }, [[70, 570, 86], [432, 566, 96], [250, 590, 70]]);
    },
  },
  xuanwu: {
    kind: "tortoise",
    coat: ["#5f8f92", "#e6e0c0", "#3a6a8a"],
    eye: "#ffc04a",
    light: "#4fc0d8",
    behind(pen, m) {
      glow(pen, 250, 280, 270, m.light, 0.6);
      at(pen, 250, 0, () => rising(pen, m, ["-120 560 60, -220 430 70, -200 290 50, -244 190 2", "-60 540 60, -150 320 70, -120 180 40, -160 90 2"]));
    },
    before: (pen, m) => waves(pen, m, 536, 2),
    companion: serpent,
  },
  qinglong: {
    kind: "dragon",
    coat: ["#2f9a8f", "#f0e6b0", "#3fc0d8"],
    eye: "#fff08a",
    light: "#5fe0d0",
    behind(pen, m) {
      glow(pen, 250, 240, 270, m.light, 0.65);
      bolts(pen, dye("#7fc8ff"), ["M86 10L60 110L112 128L50 250L84 262L20 390", "M430 0L452 96L402 124L470 226L430 246L482 350"]);
      clouds(pen, dye("#4a7f9a"), [[60, 330, 80], [446, 420, 84]]);
    },
    before: (pen) => clouds(pen, dye("#8fc4cc"), [[80, 566, 104], [420, 566, 104], [250, 588, 92]]),
  },
  zhuque: {
    kind: "phoenix",
    coat: ["#e0402f", "#ffd27a", "#ff9a2a"],
    eye: "#ffe45e",
    light: "#ff9a3a",
    behind(pen, m) {
      glow(pen, 250, 280, 280, "#ff7a2a", 0.8);
      paint(pen, disc(250, 250, 196), [fade("#fff0b0", 0.95), fade("#ffb04a", 0.6), fade("#e0402f", 0.1)]);
      at(pen, 250, 0, () => rising(pen, m, ["-150 580 60, -230 440 70, -196 300 56, -246 170 2", "-80 560 70, -190 300 80, -140 150 50, -190 40 2", "-30 540 70, -90 200 80, -50 90 44, -84 0 2"]));
    },
    before(pen, m) {
      at(pen, 250, 0, () => rising(pen, { ...m, light: "#fff3b4" }, ["-200 600 50, -226 560 40, -200 520 24, -220 470 2", "-130 606 50, -150 570 36, -120 540 20, -136 506 2", "-50 610 40, -70 584 30, -46 560 18, -58 536 2"]));
      sparks(pen, "#ffb04a", "embers");
    },
  },
  qilin: {
    kind: "qilin",
    coat: ["#d8a03a", "#fff0c8", "#c8402f"],
    eye: "#8affc0",
    light: "#ffd45e",
    behind(pen, m) {
      glow(pen, 250, 230, 280, "#ffe08a", 0.8);
      for (let i = 0; i < 24; i++)
        at(pen, 250, 220, () => {
          pen.rotate((i * Math.PI) / 12);
          paint(pen, shape(`M-5 -150L0 ${i % 2 ? -250 : -216}L5 -150Z`), [fade(m.light, 0.2), fade(m.light, 0.9)]);
        });
      paint(pen, washer(250, 220, 170, 150), [gold.light, gold.base, gold.dark]);
      for (let i = 0; i < 8; i++) at(pen, 250, 220, () => (pen.rotate((i * Math.PI) / 4), gem(pen, dye("#3fb08a"), 0, -160, 12)));
    },
    before(pen) {
      bothSides(pen, 500, () => {
        for (const d of ["M-10 600L6 500L40 476L76 520L92 600Z", "M60 600L84 548L118 540L140 600Z"]) form(pen, dye("#8a6a4a"), d, 10);
        line(pen, fade("#ffe08a", 0.8), "M30 500L46 536L36 560M98 556L106 580", 3);
      });
      clouds(pen, dye("#f0d8a0"), [[250, 588, 84]]);
    },
  },
} satisfies Record<string, DivineBeast>;

export type DivineName = keyof typeof known;
export const divineNames = Object.keys(known) as readonly DivineName[];

/** One of the beasts of the four quarters and the middle with its element around it, on no ground. */
export function divineBeast(pen: Pen, w: number, h: number, name: DivineName): void {
  const beast: DivineBeast = known[name];
  const [fur, belly, accent] = beast.coat;
  const coat: Coat = { fur: dye(fur), belly: dye(belly), accent: dye(accent), eye: beast.eye, fierce: true };
  const figure: Subject = {
    draw: (p) => {
      beast.companion?.(p);
      at(p, 250, 250, () => {
        p.scale(0.92, 0.92);
        beasts[beast.kind](p, coat);
      });
    },
    face: [0, 0, 500],
    grade: 5,
    whole: true,
  };
  const k = Math.min(w / 500, h / 600);
  const onStage = (draw: Scene): void =>
    apart(pen, () => {
      pen.translate((w - 500 * k) / 2, h - 600 * k);
      pen.scale(k, k);
      draw(pen, { ...dye(beast.light), line: mix(beast.light, ink, 0.8) });
    });
  onStage(beast.behind);
  half(pen, w, h, figure);
  onStage(beast.before);
}
