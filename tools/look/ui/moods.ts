import type { Mood } from "../../../content/faces";
import { flat, mark, shine, solid } from "./icons/kit";
import { at, bothSides, disc, fade, type Pen, shape, square, star, turned } from "./paint";
import { azure, cinnabar, gold, jade, type Material } from "./palette";

const skin: Material = { light: "#fff2a8", base: "#ffcf4d", dark: "#d98423", line: "#3c1d08" };
const flushed: Material = { light: "#ffc08a", base: "#f2683c", dark: "#a32a1c", line: "#3a0b08" };
const pale: Material = { light: "#f3f7e6", base: "#c9d2b4", dark: "#7b8a74", line: "#1d241c" };
const LINE = "#4a2108";
const MOUTH = "#7c1a1b";

type Part = (pen: Pen, t: number) => void;

/** The same for both eyes; drawn for the left one. */
const eyes =
  (draw: Part): Part =>
  (pen, t) =>
    bothSides(pen, 100, () => draw(pen, t));

const dots = eyes((pen) => {
  flat(pen, LINE, disc(34, 45, 6, 8));
  flat(pen, "#ffffff", disc(32, 41.5, 2.2));
});
const happy = eyes((pen) => mark(pen, LINE, "M25 48Q34 34 43 48", 5));
const closed = eyes((pen) => mark(pen, LINE, "M25 45Q34 55 43 45", 5));
const squeezed = eyes((pen) => mark(pen, LINE, "M26 38L42 46L26 54", 5));
const lazy = eyes((pen) => {
  mark(pen, LINE, "M24 42H44", 5);
  flat(pen, LINE, disc(34, 47, 5, 5));
});
const wide = eyes((pen) => {
  flat(pen, "#ffffff", disc(33, 43, 11, 13));
  mark(pen, LINE, disc(33, 43, 11, 13), 3);
  flat(pen, LINE, disc(34, 44, 4, 5));
});
const crosses = eyes((pen) => mark(pen, LINE, "M26 38L42 54M42 38L26 54", 5.5));
const angryEyes = eyes((pen) => {
  flat(pen, LINE, disc(35, 49, 6, 7));
  mark(pen, LINE, "M22 34L44 42", 5.5);
});
const sadEyes = eyes((pen) => {
  flat(pen, LINE, disc(35, 48, 6, 7));
  mark(pen, LINE, "M24 40Q32 31 43 32", 4);
});

const heart = (x: number, y: number, s: number) =>
  shape(`M${x} ${y + s}C${x - s * 1.7} ${y - s * 0.2} ${x - s * 0.9} ${y - s * 1.2} ${x} ${y - s * 0.35}C${x + s * 0.9} ${y - s * 1.2} ${x + s * 1.7} ${y - s * 0.2} ${x} ${y + s}Z`);
const hearts = eyes((pen, t) => solid(pen, cinnabar, heart(33, 45, 12 + 2 * Math.sin(t * Math.PI * 2)), 2));
const coins = eyes((pen) => {
  solid(pen, gold, disc(33, 45, 12), 2);
  flat(pen, "#7a4510", "M29.5 41.5H36.5V48.5H29.5Z");
});
const spirals = eyes((pen, t) => {
  const path = "M33 45Q36 42 37 46Q36 51 30 50Q24 46 28 39Q35 33 42 40Q46 50 38 56";
  mark(pen, LINE, turned(shape(path), t * 360, 33, 45), 3.6);
});
const glasses: Part = (pen) => {
  solid(pen, { light: "#5c7686", base: "#1c2b34", dark: "#0a1014", line: "#05080a" }, "M10 36H90L88 46Q84 60 70 59Q57 58 54 44H46Q43 58 30 59Q16 60 12 46Z", 3);
  mark(pen, fade("#ffffff", 0.7), "M20 42L28 52M62 42L70 52", 3);
};
const wink: Part = (pen) => {
  flat(pen, LINE, disc(34, 45, 6, 8));
  flat(pen, "#ffffff", disc(32, 41.5, 2.2));
  mark(pen, LINE, "M57 46Q66 38 75 46", 5);
};
const doubting: Part = (pen, t) => {
  dots(pen, t);
  mark(pen, LINE, "M25 32Q34 30 43 34M57 28Q66 20 76 27", 4.5);
};

const curve = (d: string): Part => (pen) => mark(pen, LINE, d, 5);
const smile = curve("M32 64Q50 80 68 64");
const smirk = curve("M38 70Q58 76 70 62");
const frown = curve("M34 75Q50 62 66 75");
const straight = curve("M36 70H64");
const wavy = curve("M32 70Q38 64 44 70T56 70T68 70");
const open: Part = (pen, t) => {
  const deep = 84 + 4 * Math.sin(t * Math.PI * 4);
  flat(pen, MOUTH, `M28 60H72Q70 ${deep} 50 ${deep}Q30 ${deep} 28 60Z`);
  flat(pen, "#ffffff", "M31 60H69L67 66H33Z");
  flat(pen, "#ff8a7a", disc(50, deep - 6, 11, 5));
};
const round: Part = (pen, t) => flat(pen, MOUTH, disc(50, 73, 8 + 2 * Math.sin(t * Math.PI * 2), 10 + 2 * Math.sin(t * Math.PI * 2)));
const wail: Part = (pen, t) => {
  const high = 62 - 3 * Math.sin(t * Math.PI * 4);
  flat(pen, MOUTH, `M32 82Q32 ${high} 50 ${high}Q68 ${high} 68 82Q50 74 32 82Z`);
};
const teeth: Part = (pen) => {
  flat(pen, "#ffffff", "M32 64H68V77H32Z");
  mark(pen, LINE, "M32 64H68V77H32ZM32 70.5H68M41 64V77M50 64V77M59 64V77", 3);
};
const tongue: Part = (pen) => {
  smile(pen, 0);
  flat(pen, "#f2583f", "M50 71Q64 74 68 65Q74 86 62 88Q50 88 50 71Z");
  mark(pen, MOUTH, "M60 74L61 82", 2.4);
};
const kissing: Part = (pen) => {
  flat(pen, "#e2402f", "M44 64Q58 62 55 69Q60 76 46 78Q52 71 44 64Z");
  solid(pen, cinnabar, heart(78, 66, 10), 2);
};
const zipped: Part = (pen) => {
  mark(pen, "#6d7f8c", "M28 71H72", 7);
  mark(pen, "#ffffff", "M32 71H68", 2);
  for (const x of [36, 43, 50, 57, 64]) mark(pen, LINE, `M${x} 67V75`, 2.6);
};

const blush = eyes((pen) => flat(pen, fade("#f2583f", 0.55), disc(22, 62, 10, 6)));
const falling = (y: number, t: number): number => y + ((t * 30) % 30);
const drop: Part = (pen, t) => solid(pen, azure, `M80 ${8 + t * 14}Q92 ${24 + t * 14} 86 ${32 + t * 14}Q78 ${38 + t * 14} 72 ${30 + t * 14}Q70 ${22 + t * 14} 80 ${8 + t * 14}Z`, 2);
const tears = eyes((pen, t) => {
  flat(pen, azure.base, "M26 52Q20 76 24 94Q34 98 40 92Q42 72 42 52Z");
  mark(pen, "#e8fbff", `M32 ${falling(54, t)}V${falling(64, t)}`, 4);
});
const flames: Part = (pen, t) => {
  const lick = 8 * Math.sin(t * Math.PI * 2);
  for (const [x, size] of [[26, 18 + lick], [50, 28 - lick], [74, 18 + lick]] as const) {
    solid(pen, { ...cinnabar, light: "#ffe45c", base: "#ff8a2a" }, `M${x - 12} 22Q${x - 14} ${12 - size * 0.2} ${x} ${18 - size}Q${x + 14} ${12 - size * 0.2} ${x + 12} 22Q${x} 30 ${x - 12} 22Z`, 2);
  }
};
const letters =
  (text: string, m: Material): Part =>
  (pen, t) => {
    pen.font = "900 30px 'Noto Sans SC', sans-serif";
    pen.textAlign = "center";
    for (const [i, letter] of [...text].entries()) {
      const [x, y] = [68 + i * 14, 26 - i * 9 - 4 * Math.sin((t + i / 3) * Math.PI * 2)];
      pen.lineWidth = 6;
      pen.strokeStyle = m.line;
      pen.strokeText(letter, x, y);
      pen.fillStyle = m.base;
      pen.fillText(letter, x, y);
    }
  };
const stars: Part = (pen, t) => {
  for (const i of [0, 1, 2]) {
    const angle = (t + i / 3) * Math.PI * 2;
    solid(pen, gold, star(50 + 36 * Math.cos(angle), 14 + 8 * Math.sin(angle), 9, 4), 1);
  }
};
const floating: Part = (pen, t) => {
  for (const [i, x] of [14, 84].entries()) {
    const rise = (t + i / 2) % 1;
    solid(pen, cinnabar, heart(x, 34 - rise * 24, 5 + rise * 4), 1);
  }
};
const vein: Part = (pen) => mark(pen, "#c3271c", "M66 18Q72 22 70 28M78 14Q76 22 82 24M68 34Q74 30 80 36M84 30Q80 30 80 24", 3.6);

interface Look {
  readonly parts: readonly Part[];
  readonly colour?: Material;
  /** How the whole face goes along, by a turn of the time. */
  readonly moves?: (t: number) => readonly [x: number, y: number, degrees: number];
}

const wave = (t: number): number => Math.sin(t * Math.PI * 2);

const looks: Readonly<Record<Mood, Look>> = {
  smile: { parts: [dots, smile, blush] },
  laugh: { parts: [squeezed, open], moves: (t) => [0, -3 * Math.abs(wave(t)), 9 * wave(t)] },
  snicker: { parts: [happy, blush, curve("M40 68Q50 76 62 66")] },
  tongue: { parts: [dots, tongue] },
  wink: { parts: [wink, smirk, blush] },
  adore: { parts: [hearts, open, floating], moves: (t) => [0, 2 * wave(t), 0] },
  kiss: { parts: [closed, blush, kissing] },
  cool: { parts: [glasses, smirk] },
  shy: { parts: [closed, blush, blush, curve("M42 70Q50 76 58 70")], colour: { ...skin, base: "#ffbf66", light: "#ffe2b0" } },
  proud: { parts: [lazy, smirk, eyes((pen) => mark(pen, LINE, "M24 34Q34 28 44 34", 4))] },
  rich: { parts: [coins, open], moves: (t) => [0, -6 * Math.abs(wave(t)), 0] },
  sweat: { parts: [dots, wavy, drop] },
  sad: { parts: [sadEyes, frown] },
  cry: { parts: [tears, closed, wail], moves: (t) => [2 * wave(t * 2), 0, 0] },
  angry: { parts: [angryEyes, frown, vein], colour: { ...skin, base: "#ffa64a", dark: "#c4501f" } },
  rage: { parts: [flames, angryEyes, teeth], colour: flushed, moves: (t) => [2.4 * wave(t * 2), 0, 0] },
  shock: { parts: [wide, round], moves: (t) => [0, -7 * Math.max(0, wave(t)), 0] },
  dizzy: { parts: [spirals, wavy, stars], moves: (t) => [0, 0, 7 * wave(t)] },
  sleep: { parts: [closed, curve("M45 72Q50 76 55 72"), letters("Zz", azure)], moves: (t) => [0, 2 * wave(t), 0] },
  doubt: { parts: [doubting, curve("M40 72Q52 66 62 70"), letters("?", jade)] },
  flat: { parts: [lazy, straight] },
  hush: { parts: [dots, zipped] },
  sly: { parts: [angryEyes, open] },
  dead: { parts: [crosses, tongue], colour: pale },
};

/** A round face that says how somebody feels; `t` runs from 0 to 1 over one movement. */
export function mood(pen: Pen, w: number, h: number, name: Mood, t = 0): void {
  const { parts, colour = skin, moves } = looks[name];
  const [x, y, degrees] = moves?.(t) ?? [0, 0, 0];
  const size = Math.min(w, h);
  at(pen, (w - size) / 2, (h - size) / 2, () =>
    square(pen, size, size, () => {
      pen.translate(50 + x, 54 + y);
      pen.rotate((degrees * Math.PI) / 180);
      pen.scale(0.9, 0.9);
      pen.translate(-50, -52);
      solid(pen, colour, disc(50, 54, 43, 41), 7);
      shine(pen, "M18 42Q24 22 44 17", 0.8, 5);
      for (const part of parts) part(pen, t);
    }),
  );
}
