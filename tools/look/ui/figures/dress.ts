import { apart, bothSides, box, disc, fade, mix, type Pen, paint, shape, trace, washer } from "../paint";
import { bone, bronze, gold, jade, leather, type Material, wood } from "../palette";
import { type Dyes, garment } from "./cloth";
import { fill, folds, form, gem, line, outline, pair, strand } from "./kit";

/** Draws clothes around the pit of the neck; shoulders end 80 from it, the picture 300 below. */
type Dress = (pen: Pen, dyes: Dyes) => void;

const trunk = "M-18 -12C-26 6 -52 8 -76 20C-86 60 -78 104 -56 150C-66 190 -94 250 -106 330H106C94 250 66 190 56 150C78 104 86 60 76 20C52 8 26 6 18 -12Q0 14 -18 -12Z";
const chestFolds = ["-58 60 0, -40 96 7, -44 134 0", "58 64 0, 44 100 7, 46 134 0"];
const skirtFolds = ["-40 184 0, -54 250 9, -64 330 12", "-18 190 0, -22 260 7, -28 330 9", "36 184 0, 54 250 9, 62 330 12", "60 206 0, 78 270 6, 88 330 8"];

function crossCollar(pen: Pen, { under, trim }: Dyes): void {
  form(pen, under, "M-19 -12L-16 30L2 76L20 46L19 -12Q0 40 -19 -12Z", 4);
  form(pen, trim, "-17 -20 8, -22 -6 14, -16 30 16, 8 84 16, 34 140 15", 4);
  form(pen, under, "16 -16 6, 15 16 8, 0 56 8", 2);
  form(pen, trim, "17 -20 8, 23 -6 14, 18 30 16, -6 88 17, -36 146 16", 4);
}

function sash(pen: Pen, { second, trim }: Dyes): void {
  form(pen, second, "M-60 132Q0 152 60 132L58 174Q0 196 -58 174Z", 6);
  form(pen, trim, "M-60 146Q0 166 60 146L59 160Q0 180 -59 160Z", 3);
  form(pen, second, "M-12 176Q-20 240 -36 330H-10L2 180ZM4 180L10 330H34Q24 240 16 176Z", 5);
  gem(pen, jade, 2, 166, 10);
}

function belt(pen: Pen, m: Material = leather): void {
  form(pen, m, "M-60 136Q0 156 60 136L59 164Q0 184 -59 164Z", 6);
  form(pen, bronze, box(-16, 142, 32, 30, 6), 5);
  form(pen, m, box(-8, 150, 16, 14, 3), 3);
}

/** Small plates in rows, laced on leather. */
function scales(pen: Pen, m: Material, d: string, size = 16): void {
  const path = outline(d);
  form(pen, m, path, 10);
  const [l, t, r, b] = path.getBounds();
  apart(pen, () => {
    pen.clip(path);
    for (let y = t, odd = 0; y < b; y += size * 0.8, odd ^= 1)
      for (let x = l - (odd * size) / 2; x < r + size; x += size) {
        trace(pen, shape(`M${x - size / 2} ${y}V${y + size * 0.55}Q${x} ${y + size * 1.2} ${x + size / 2} ${y + size * 0.55}V${y}`), fade(m.line, 0.65), 1.6);
        trace(pen, shape(`M${x - size * 0.3} ${y + size * 0.3}V${y + size * 0.55}`), fade(m.light, 0.85), 1.8);
      }
  });
}

/** Spots along a cord that hangs from both sides of the neck. */
const hanging = (wide: number, deep: number, count: number): [x: number, y: number][] =>
  Array.from({ length: count }, (_, i) => {
    const a = (i / (count - 1)) * Math.PI;
    return [-wide * Math.cos(a), -6 + deep * Math.sin(a) ** 0.8];
  });

export const dresses = {
  /** Crossed collar and sash. */
  robe(pen, dyes) {
    garment(pen, dyes.main, trunk, false, dyes.weave);
    folds(pen, dyes.main, ...chestFolds, ...skirtFolds);
    crossCollar(pen, dyes);
    sash(pen, dyes);
  },
  /** A long coat, open over a robe. */
  layers(pen, dyes) {
    const { main, second, trim, under } = dyes;
    garment(pen, second, trunk);
    folds(pen, second, ...skirtFolds);
    crossCollar(pen, { ...dyes, trim: under, under: second });
    sash(pen, { ...dyes, second: trim, trim: main });
    bothSides(pen, 0, () => {
      garment(pen, main, "M-18 -12C-26 6 -52 8 -76 20C-86 60 -80 104 -70 150C-76 220 -100 270 -112 330H-54C-42 250 -38 160 -36 100C-34 50 -28 20 -18 -12Z", false, dyes.weave);
      folds(pen, main, "-58 50 0, -52 110 7, -58 170 0", "-62 170 0, -74 250 8, -84 330 10");
      form(pen, trim, "-17 -20 7, -25 -2 13, -33 50 13, -38 140 13, -46 240 13, -56 334 13", 4);
    });
  },
  /** A skirt tied above the breast, with a bow. */
  skirt(pen, { main, second, trim, under, weave }) {
    garment(pen, main, trunk, false, weave);
    form(pen, under, "M-17 -14L-30 16Q-20 62 0 72Q20 62 30 16L17 -14Q0 40 -17 -14Z", 4);
    bothSides(pen, 0, () => form(pen, trim, "-17 -20 7, -24 -4 12, -34 30 13, -30 74 13", 4));
    garment(pen, second, "M-58 70Q0 88 58 70C60 150 92 240 112 330H-112C-92 240 -60 150 -58 70Z");
    folds(pen, second, ...[-44, -24, 2, 26, 46].map((x, i) => `${x} 92 0, ${x * 1.25} 190 ${6 + (i % 2) * 3}, ${x * 1.9} 330 12`));
    form(pen, trim, "M-58 66Q0 84 58 66L58 86Q0 104 -58 86Z", 4);
    form(pen, trim, pair("M0 88C-20 70 -40 74 -38 90C-36 104 -16 104 0 90Z").join(""), 4);
    form(pen, trim, "-4 92 6, -14 150 12, -10 210 13, -24 280 12", 4);
    form(pen, trim, "5 92 6, 10 140 12, 18 200 13, 12 250 12", 4);
    gem(pen, gold, 0, 88, 8);
  },
  /** Breastplate with a bright mirror, over laced plates. */
  armour(pen, { main, second, trim }) {
    garment(pen, main, trunk);
    folds(pen, main, ...skirtFolds);
    scales(pen, second, "M-66 160Q0 186 66 160C80 200 88 240 92 276Q60 290 24 284L14 190H-14L-24 284Q-60 290 -92 276C-88 240 -80 200 -66 160Z");
    form(pen, second, "M-52 8Q-30 24 0 26Q30 24 52 8C72 50 72 110 58 150Q0 172 -58 150C-72 110 -72 50 -52 8Z", 12);
    line(pen, fade(second.dark, 0.9), "M-40 20C-52 70 -50 110 -40 146M40 20C52 70 50 110 40 146", 3);
    form(pen, trim, "M0 36L46 62L40 104L0 134L-40 104L-46 62Z", 5);
    form(pen, second, disc(0, 84, 27), 9);
    fill(pen, fade("#ffffff", 0.45), "M-20 88Q-16 66 6 64Q-6 76 -20 88Z");
    line(pen, fade(second.dark, 0.6), disc(0, 84, 19), 1.8);
    form(pen, main, "M-22 -14Q0 8 22 -14L40 12Q0 44 -40 12Z", 5);
    belt(pen, second);
    form(pen, trim, "M-20 144L-8 150L0 142L8 150L20 144Q22 170 0 182Q-22 170 -20 144Z", 4);
    line(pen, trim.line, "M-9 158L-4 161M9 158L4 161M-7 170Q0 166 7 170", 2.4);
  },
  /** A leather coat with straps for tools. */
  coat(pen, { main, second, trim, under }) {
    garment(pen, main, trunk);
    folds(pen, main, ...chestFolds, ...skirtFolds);
    form(pen, under, "M-18 -14L-26 10L-4 150H8L26 10L18 -14Q0 24 -18 -14Z", 5);
    line(pen, fade(under.dark, 0.9), "M1 60V146", 2);
    bothSides(pen, 0, () => {
      form(pen, main, "M-17 -18L-38 4L-46 34L-30 44L-36 54L-4 150L-12 80L-17 30Z", 5);
      form(pen, main, box(-62, 200, 42, 44, 5), 5);
      form(pen, trim, disc(-41, 214, 4), 2);
    });
    form(pen, second, "-70 22 14, -30 70 14, 20 116 14, 56 146 14", 4);
    form(pen, bronze, box(-32, 58, 22, 22, 4), 4);
    belt(pen, second);
    for (const x of [-44, 40]) form(pen, leather, `M${x - 13} 152H${x + 13}V182Q${x} 192 ${x - 13} 182Z`, 5);
    form(pen, trim, "M-24 -16Q0 12 24 -16L30 6Q16 34 -2 34Q-22 32 -32 6Z", 6);
    form(pen, trim, "-6 28 14, -16 60 18, -12 96 20, -20 118 18", 5);
    folds(pen, trim, "-20 4 0, 2 20 5, 20 6 0");
  },
  /** A monk's cloth over one shoulder, and beads. */
  habit(pen, dyes) {
    const { main, second, trim } = dyes;
    garment(pen, main, trunk);
    folds(pen, main, ...chestFolds, ...skirtFolds);
    crossCollar(pen, { ...dyes, trim: main });
    garment(pen, second, "M-30 4C-50 8 -66 14 -80 24C-92 80 -86 130 -76 160C-88 220 -108 270 -116 330H60C72 270 70 210 58 150L62 100C30 90 -10 50 -30 4Z");
    line(pen, fade(trim.light, 0.9), "M-66 20C-40 80 10 120 60 134M-84 80C-50 130 10 160 62 176M-84 150C-40 196 20 216 66 222M-96 226C-50 256 10 270 66 270M-40 30C-60 100 -70 220 -88 330M-8 74C-24 150 -30 240 -40 330M30 100C22 170 18 250 10 330", 2.4);
    form(pen, trim, washer(40, 92, 15, 8), 3);
    for (const [x, y] of hanging(34, 96, 15)) gem(pen, wood, x, y, 7.5);
    gem(pen, jade, 0, 104, 10);
  },
  /** A jacket with a standing collar and knotted buttons. */
  jacket(pen, { main, second, trim, weave = "coins" }) {
    garment(pen, second, trunk);
    folds(pen, second, ...skirtFolds);
    garment(pen, main, "M-18 -12C-26 6 -52 8 -76 20C-86 60 -80 104 -66 150C-70 176 -78 200 -80 216Q0 240 80 216C78 200 70 176 66 150C80 104 86 60 76 20C52 8 26 6 18 -12Q0 14 -18 -12Z", false, weave);
    folds(pen, main, ...chestFolds);
    form(pen, trim, "0 6 8, 2 70 8, 0 150 8, 1 232 8", 3);
    for (const y of [34, 74, 114, 154, 194]) {
      form(pen, trim, `-22 ${y - 2} 6, 0 ${y} 7, 24 ${y - 2} 6`, 2);
      gem(pen, gold, 1, y, 5.5);
    }
    form(pen, trim, "M-19 -22Q0 2 19 -22L24 -2Q0 24 -24 -2Z", 4);
    form(pen, trim, "M-80 204Q0 228 80 204V216Q0 240 -80 216Z", 3);
  },
  /** Hide and woven bands, teeth and feathers. */
  hide(pen, { main, second, trim }) {
    garment(pen, second, trunk);
    folds(pen, second, ...skirtFolds);
    belt(pen);
    garment(pen, main, "M-18 -14C-40 0 -70 8 -92 30L-78 110L-50 140L-26 164L0 184L26 164L50 140L78 110L92 30C70 8 40 0 18 -14Q0 20 -18 -14Z");
    form(pen, trim, "M-84 78L-78 110L-50 140L0 184L50 140L78 110L84 78L44 116L0 152L-44 116Z", 4);
    line(pen, main.line, "M-72 100L-62 108L-56 122L-42 126L-32 142L-18 146L0 164L18 146L32 142L42 126L56 122L62 108L72 100", 3);
    for (const [x, y] of hanging(40, 66, 9)) form(pen, bone, `M${x - 5} ${y}Q${x} ${y - 5} ${x + 5} ${y}L${x + 1} ${y + 20}Z`, 3);
    for (const [x, y] of hanging(30, 34, 11)) gem(pen, trim, x, y, 5);
  },
  /** A fitted bodice with chains, for those who dance. */
  silks(pen, { main, second, trim, under }) {
    garment(pen, second, trunk);
    folds(pen, second, ...skirtFolds, "0 186 0, 2 260 8, 0 330 10");
    garment(pen, main, "M-62 34Q-34 56 0 48Q34 56 62 34C74 80 70 116 56 150Q0 170 -56 150C-70 116 -74 80 -62 34Z");
    form(pen, trim, "-64 36 7, -34 58 9, 0 50 8, 34 58 9, 64 36 7", 3);
    line(pen, fade(trim.base, 0.95), "M-40 66C-30 100 -20 130 0 146C20 130 30 100 40 66M0 56V146M-20 62Q-14 100 0 120Q14 100 20 62", 2.2);
    gem(pen, under, 0, 74, 9);
    for (const [x, y] of hanging(30, 44, 13)) gem(pen, trim, x, y, 4.5);
    gem(pen, under, 0, 46, 8);
    form(pen, trim, "M-58 136Q0 156 58 136L57 152Q0 172 -57 152Z", 4);
    for (let x = -48; x <= 48; x += 16) {
      line(pen, trim.base, `M${x} ${164 - Math.abs(x) * 0.2}V${182 - Math.abs(x) * 0.2}`, 2);
      gem(pen, trim, x, 186 - Math.abs(x) * 0.2, 4.4);
    }
  },
} satisfies Record<string, Dress>;

// ---- what lies over the shoulders, above the sleeves

export const overs = {
  none: () => undefined,
  /** Plates on both shoulders. */
  pauldrons(pen, { second, trim }) {
    bothSides(pen, 0, () => {
      form(pen, second, "M-64 40C-100 44 -118 74 -122 104C-100 112 -78 106 -62 92Z", 7);
      form(pen, second, "M-58 26C-98 26 -118 50 -122 82C-98 90 -74 82 -56 66Z", 7);
      form(pen, trim, "M-50 10C-88 4 -116 24 -122 56C-98 66 -70 58 -48 42Z", 7);
      line(pen, trim.line, "M-108 46Q-96 30 -78 34M-92 48Q-84 40 -74 46", 2.6);
      gem(pen, second, -84, 24, 7);
    });
  },
  /** One plate on the sword arm. */
  guard(pen, { second, trim }) {
    form(pen, second, "M58 26C98 26 118 50 122 82C98 90 74 82 56 66Z", 7);
    form(pen, trim, "M50 10C88 4 116 24 122 56C98 66 70 58 48 42Z", 7);
    form(pen, second, "-60 10 10, 0 64 10, 58 100 10", 3);
    gem(pen, jade, 86, 32, 9);
  },
  /** A thick collar of fur. */
  fur(pen, { under }) {
    const locks = ["-24 -16 10, -60 0 34, -100 40 30, -116 66 2", "-20 -8 10, -46 18 36, -74 58 26, -80 84 2", "-14 0 10, -24 30 34, -40 68 24, -36 92 2", "-30 -14 12, -66 8 30, -98 22 26, -126 34 2"];
    for (const d of pair(...locks)) {
      form(pen, under, d, 7);
      for (const share of [-0.4, 0.1, 0.5]) line(pen, fade(under.dark, 0.5), strand(d, share), 1.5);
    }
    form(pen, under, "0 10 20, 2 44 32, -2 84 3", 6);
  },
  /** A thin scarf that floats around both arms. */
  veil(pen, { trim }) {
    const m = { ...trim, light: mix(trim.light, "#ffffff", 0.4), base: mix(trim.base, "#ffffff", 0.35) };
    for (const d of ["-38 2 6, -96 34 18, -140 110 26, -128 170 20, -156 240 26, -138 310 20, -160 350 8", "38 2 6, 96 34 18, 138 100 26, 150 170 22, 130 240 26, 156 310 18, 150 350 8"]) {
      const path = outline(d);
      trace(pen, path, fade(m.line, 0.8), 2.6);
      paint(pen, path, [fade(m.light, 0.92), fade(m.base, 0.7)]);
      line(pen, fade(m.light, 0.9), strand(d, 0.45), 1.6);
      line(pen, fade(m.dark, 0.45), strand(d, -0.4), 1.6);
    }
  },
  /** A cloak that is held by a clasp. */
  cape(pen, { main, trim }) {
    bothSides(pen, 0, () => {
      form(pen, main, "M-16 -20C-44 -8 -86 8 -108 40C-120 60 -124 90 -122 110C-96 84 -60 66 -30 62C-20 40 -12 20 -6 6Z", 9);
      folds(pen, main, "-20 4 0, -60 30 7, -104 80 0", "-14 20 0, -36 44 5, -60 62 0");
    });
    form(pen, trim, "M-16 2L0 -6L16 2L12 20L0 28L-12 20Z", 4);
    gem(pen, jade, 0, 11, 7);
  },
  /** A scarf with one end in the wind. */
  scarf(pen, { trim }) {
    form(pen, trim, "24 8 16, 60 26 24, 104 22 28, 150 50 26, 190 34 10", 6);
    form(pen, trim, "M-26 -20Q0 6 26 -20L38 6Q20 36 0 36Q-20 36 -38 6Z", 7);
    folds(pen, trim, "-28 2 0, 0 22 6, 28 0 0", "-22 -8 0, 0 10 5, 22 -8 0", "50 24 0, 100 22 6, 150 46 0");
  },
} satisfies Record<string, Dress>;
