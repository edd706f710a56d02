import { backdrop, half, type Subject, someone } from "./figures";
import { type IconName, icon } from "./icons";
import { type Alphabet, banner, cast } from "./lettering";
import { apart, at, body, box, disc, edgeLight, fade, glow, mix, type Pen, paint, picture, random, shape, star, trace, turned, washer } from "./paint";
import { bronze, gold, ink, type Material } from "./palette";
import { halo } from "./panels";
import { type PlaceName, scene } from "./scenery";

interface Sect {
  readonly name: string;
  /** In the corners of its gear. */
  readonly short: string;
  readonly weapon: IconName;
  readonly place: PlaceName;
  /** Its colour as light and as ground. */
  readonly light: string;
  readonly ground: Material;
  readonly letters: Alphabet;
  readonly founder: Subject;
}

const tinted = (light: string, base: string, dark: string): Material => ({ light, base, dark, line: ink });

/** By their names in files. */
export const sects = {
  tianluopai: {
    name: "天罗派", short: "罗", weapon: "snareUmbrella", place: "spiritTomb", light: "#c8a0ff", letters: "violet",
    ground: tinted("#b88af0", "#6a3fa8", "#2a1450"),
    founder: someone("sect-tianluo", { calling: "dancer", age: "grown", woman: true, grade: 5 }),
  },
  suiyangpai: {
    name: "碎阳派", short: "碎", weapon: "sunHammer", place: "emberTomb", light: "#ff9a5a", letters: "fire",
    ground: tinted("#ff9a6a", "#b0402a", "#4a1410"),
    founder: someone("sect-suiyang", { calling: "general", age: "grown", woman: false, grade: 5 }),
  },
  zhuripai: {
    name: "逐日派", short: "逐", weapon: "longBow", place: "desertRuins", light: "#ffd87a", letters: "gold",
    ground: tinted("#ffcf6a", "#b07a24", "#4a2c0c"),
    founder: someone("sect-zhuri", { calling: "hunter", age: "young", woman: false, grade: 5 }),
  },
  diwangpai: {
    name: "帝王派", short: "帝", weapon: "kingsSword", place: "bronzeHall", light: "#ffe08a", letters: "gold",
    ground: tinted("#ff9c78", "#a02a30", "#420c14"),
    founder: someone("sect-diwang", { calling: "noble", age: "grown", woman: false, grade: 5 }),
  },
  jieyinpai: {
    name: "接引派", short: "引", weapon: "ringedStaff", place: "skyPalace", light: "#bfffe0", letters: "jade",
    ground: tinted("#a8f0d0", "#2f8a6a", "#0e3a30"),
    founder: someone("dharma-9", { calling: "monk", age: "grown", woman: false, grade: 5 }),
  },
  qiuyuepai: {
    name: "囚月派", short: "囚", weapon: "moonWheel", place: "undergroundLake", light: "#a8d0ff", letters: "azure",
    ground: tinted("#a8d0ff", "#3a68b0", "#122850"),
    founder: someone("sect-qiuyue", { calling: "spirit", age: "young", woman: true, grade: 5 }),
  },
} satisfies Record<string, Sect>;
export type SectName = keyof typeof sects;
export const sectNames = Object.keys(sects) as readonly SectName[];

/** Its founder in front of a halo, at home; below him the room gets dark. */
export function sectHall(pen: Pen, w: number, h: number, name: SectName): void {
  const { place, light, founder } = sects[name];
  scene(pen, w, h, place);
  paint(pen, box(0, 0, w, h), [fade(ink, 0.62), fade(ink, 0.2), fade(ink, 0.36), fade(ink, 0.9), fade(ink, 0.95), fade(ink, 0.95)]);
  at(pen, w / 2 - 290, 170, () => halo(pen, 580, 580, light));
  for (const r of [190, 206]) trace(pen, disc(w / 2, 440, r), fade(light, 0.4), 3);
  at(pen, w / 2 - 215, 236, () => half(pen, 430, 516, founder));
  sink(pen, w, h, 600);
}

/** A card with the founder's face and the sect's colour. */
export function sectCard(pen: Pen, w: number, h: number, name: SectName): void {
  const { ground, light, founder } = sects[name];
  const field = box(4, 4, w - 8, h - 8, 9);
  apart(pen, () => {
    pen.clip(field);
    backdrop(pen, w, h, ground);
    at(pen, w / 2 - h * 0.5, h * 0.02, () => halo(pen, h, h, light));
    const k = h / 380;
    at(pen, w / 2 - 250 * k, h * 0.08, () => half(pen, 500 * k, 600 * k, founder));
    paint(pen, box(0, h * 0.62, w, h * 0.38), [fade(ink, 0), fade(ink, 0.75)]);
  });
  trace(pen, field, ink, 5);
  trace(pen, field, [mix(ground.light, gold.light, 0.5), bronze.base, ground.base], 3.4);
}

/** Its weapon on a round shield. */
export function sectEmblem(pen: Pen, w: number, h: number, name: SectName): void {
  const { ground, light, weapon } = sects[name];
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 3];
  paint(pen, disc(x, y, r * 0.88), [mix(ground.base, ink, 0.1), mix(ground.dark, ink, 0.2)]);
  for (let i = 0; i < 8; i++) paint(pen, turned(shape(`M${x - r * 0.1} ${y}L${x} ${y - r * 0.86}L${x + r * 0.1} ${y}Z`), i * 45, x, y), fade(light, 0.2));
  glow(pen, x, y, r * 0.8, light, 0.5);
  body(pen, washer(x, y, r, r * 0.84), bronze, r * 0.06);
  at(pen, x - r * 0.62, y - r * 0.62, () => icon(pen, r * 1.24, r * 1.24, weapon));
}

/** Its name, as it stands over its hall. */
export const sectLetters = (pen: Pen, w: number, h: number, name: SectName): void => banner(pen, w, h, sects[name].name, sects[name].letters);

/** A small plate with its name, on gear. */
export function sectPlate(pen: Pen, w: number, h: number, name: SectName): void {
  const { ground, name: text } = sects[name];
  const path = box(1.5, 1.5, w - 3, h - 3, h * 0.3);
  paint(pen, path, [ground.base, ground.dark]);
  trace(pen, path, [ground.light, bronze.dark], 1.8);
  cast(pen, text.slice(0, 2), w / 2, h / 2, h * 0.62, "plain", w * 0.86);
}

export function sectBadge(pen: Pen, w: number, h: number, name: SectName): void {
  const { ground, short } = sects[name];
  const path = disc(w / 2, h / 2, w / 2 - 2);
  paint(pen, path, [ground.base, ground.dark]);
  edgeLight(pen, path, fade(ground.light, 0.8), 1, 2);
  trace(pen, path, [gold.light, bronze.dark], 2);
  cast(pen, short, w / 2, h / 2, h * 0.56, "plain", w * 0.8);
}

/** A skill of a sect: its weapon among souls, or in a burst of power. */
export function sectSkill(pen: Pen, w: number, h: number, name: SectName, isPower: boolean): void {
  const { ground, light, weapon } = sects[name];
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2];
  paint(pen, box(0, 0, w, h), [mix(ground.base, ink, isPower ? 0.05 : 0.5), mix(ground.dark, ink, 0.3)]);
  glow(pen, x, y, r * 1.1, light, 0.65);
  if (isPower) for (let i = 0; i < 14; i++) paint(pen, turned(shape(`M${x - r * 0.06} ${y}L${x} ${y - r * (i % 2 ? 1.5 : 1)}L${x + r * 0.06} ${y}Z`), (i * 360) / 14, x, y), fade("#fff6d8", 0.55));
  else {
    const next = random(`souls ${name}`);
    for (let i = 0; i < 7; i++)
      at(pen, w * (0.1 + 0.8 * next()), h * (0.16 + 0.7 * next()), () => {
        pen.scale(r / 50, r / 50);
        glow(pen, 0, 0, 16, light, 0.7);
        paint(pen, shape("M0 -16Q10 -6 8 3Q6 11 0 11Q-6 11 -8 3Q-9 -5 0 -16Z"), [fade("#ffffff", 0.95), fade(light, 0.5)]);
      });
  }
  at(pen, x - r * 0.68, y - r * 0.68, () => icon(pen, r * 1.36, r * 1.36, weapon));
  for (const a of [45, 225]) paint(pen, turned(star(x, y - r * 1.1, r * 0.16, r * 0.05, 4), a, x, y), "#ffffff");
}

/** The golden body that the elixirs build up, seated in its aureole. */
export function dharmaForm(pen: Pen, w: number, h: number): void {
  scene(pen, w, h, "skyPalace");
  paint(pen, box(0, 0, w, h), [fade(ink, 0.6), fade(ink, 0.3), fade(ink, 0.62), fade(ink, 0.92), fade(ink, 0.95)]);
  at(pen, w / 2 - 330, 60, () => halo(pen, 660, 660, gold.light));
  const [x, y] = [w / 2, 390];
  for (const [r, width] of [[232, 10], [214, 3], [150, 3]] as const) trace(pen, disc(x, y, r), [gold.light, gold.base, gold.dark], width);
  for (let i = 0; i < 16; i++)
    at(pen, x, y, () => {
      pen.rotate((i * Math.PI) / 8);
      paint(pen, shape("M0 -206Q15 -186 0 -160Q-15 -186 0 -206Z"), [fade(gold.light, 0.9), fade(gold.dark, 0.7)]);
    });
  const body = picture(380, 456, (p) => {
    half(p, 380, 456, someone("dharma-6", { calling: "monk", age: "grown", woman: false, grade: 6 }));
    p.globalCompositeOperation = "source-atop";
    paint(p, box(0, 0, 380, 456), [fade("#fff0a8", 0.42), fade("#f5bf47", 0.5), fade("#b96a1b", 0.6)]);
  });
  pen.drawImage(body, x - 190, y - 196);
  sink(pen, w, h, 520);
}

/** From some height on all is dark: there stand numbers and buttons. */
function sink(pen: Pen, w: number, h: number, from: number): void {
  paint(pen, box(0, from, w, 140), [fade(ink, 0), fade(ink, 0.86)]);
  paint(pen, box(0, from + 140, w, h - from - 140), fade(ink, 0.86));
}
