import { fade, hash, mix, type Pen, paint, random } from "../paint";
import { ink } from "../palette";
import type { Beast, Coat } from "./animal";
import { feathered } from "./feathered";
import { furred } from "./furred";
import { brush, dye, pair } from "./kit";
import { scaled } from "./scaled";

export const beasts = { ...furred, ...feathered, ...scaled } satisfies Record<string, Beast>;
export type BeastName = keyof typeof beasts;
export const beastNames = Object.keys(beasts) as readonly BeastName[];

/** Fur, belly, ornament and eyes; the last coat of each is that of the fierce. */
const coats: Record<BeastName, readonly string[]> = {
  fox: ["#e8843a #fff4e4 #c8402f #e0a52a", "#f2e8e0 #ffffff #8f5cc8 #9a5cff", "#8a4a5a #f4dcd0 #e0b25c #ffc04a", "#3a3048 #b8a8c8 #d8384a #ff5a4a"],
  tiger: ["#e8a04a #fff4e0 #b5443c #e0b52a", "#eef0f2 #ffffff #3f6fa8 #5fb8f0", "#5a4a6a #cfc0d8 #e0702a #ffb03a"],
  wolf: ["#7f8ea6 #eef2f6 #3f6fa8 #6fc8f0", "#b88a5a #f8ead2 #4a7a62 #d0902a", "#343a4c #98a4b8 #b5303c #ff6a4a"],
  lionDog: ["#e6d6b4 #fff6e4 #4a9a86 #d08a2a", "#f0e2d2 #fffaf0 #d8603a #4a7ab0", "#5f7f86 #d0dcd8 #7a3a8a #ffc040"],
  deer: ["#c8905c #fff2dc #f0a0b0 #5a3a2a", "#dfe4ea #ffffff #8fb8e8 #4a6aa0", "#4a5a5a #b8c8bc #4fd0b0 #7fffe0"],
  rabbit: ["#f4f0f0 #ffffff #8f7cc0 #d8485a", "#d8b48c #fff6e8 #5fa08a #5a3a2a", "#5a5068 #cfc4d8 #d0405a #ff5a6a"],
  qilin: ["#3f9a96 #f2d9a0 #e8703a #ffd45e", "#d8a84a #fff0c8 #c8402f #7a4a1a", "#5a3a6a #d8b8c8 #e04a3a #ffb03a"],
  cat: ["#3a3444 #e8dcd8 #c8402f #7fe08a", "#e8a860 #fff4e4 #4a8ab0 #5a9a4a", "#f0e8e0 #ffffff #d0607a #4a8ad0", "#2c2838 #8a7f98 #a83ae0 #d07aff"],
  panda: ["#f4f0ea #3a3640 #4a8a72 #5a3a2a", "#f0e0c8 #7a4a32 #c8502f #4a2a1a", "#d0ccd8 #342c40 #b5303c #ff5a4a"],
  pangolin: ["#b07a4a #f2dcc0 #4aa08a #5a3424", "#c8a04a #fff0cc #b5443c #6a3a1a", "#566070 #c0c8cc #d0702a #ff9a3a"],
  bat: ["#8a5a8a #f0d8e0 #e0b25c #f0c040", "#7a5a4a #ecd8c0 #4a9a86 #e08a2a", "#4a3450 #b890a8 #d8384a #ff5a4a"],
  crane: ["#f2f0ec #ffffff #c8402f #d08a2a", "#dce8f0 #ffffff #4a7ab0 #d08a2a", "#8f98b0 #d0d8e4 #b5303c #ff6a4a"],
  phoenix: ["#e0582f #ffd27a #f0a030 #ffd45e", "#4a7fd0 #e0f0ff #7fd0e0 #ffe08a", "#6a3a9a #f0b0d0 #d0409a #ffb03a"],
  owl: ["#a8794e #f6e4c4 #4a7fb0 #f0b030", "#e6e6ea #ffffff #8f7cc0 #f0c040", "#4a4a60 #b8b8cc #b5303c #ff8a3a"],
  snake: ["#4aa06a #f6e8b4 #2f5a4a #f0c040", "#eef0ee #ffffff #d07a8a #e0485a", "#4a3a6a #c8b8d8 #8a2a4a #ffb03a"],
  tortoise: ["#7aa06a #f2e6b8 #4a8a72 #c88a3a", "#8fa8c0 #eef2f0 #4a7ab0 #d09a3a", "#4f5f5a #c0c8b0 #7a4a3a #ff8a3a"],
  toad: ["#c89a3a #fff0c4 #e0b85a #e0702a", "#6aa05a #f0f0c0 #a8c86a #e0a02a", "#6a4a7a #d8c0d0 #a85ac0 #ff6a4a"],
  dragon: ["#3a7ab0 #f4dca0 #e0a040 #ffd45e", "#4a9a7a #f8ecc0 #d8603a #f0d04a", "#b5443c #f8dcb0 #e0b25c #ffe07a", "#3a3450 #b0a0c0 #8a3ad0 #ff5ad0"],
};

export interface Creature {
  readonly kind: BeastName;
  readonly coat: Coat;
  readonly grade: number;
}

export interface BeastWish {
  readonly kind?: BeastName;
  readonly fierce?: boolean;
  readonly grade?: number;
}

/** A spirit animal; the fierce ones are for bosses. */
export function creature(seed: string, wish: BeastWish = {}): Creature {
  const next = random(`beast ${seed}`);
  const { kind = beastNames[hash(seed) % beastNames.length] ?? "fox", fierce = false } = wish;
  const choice = coats[kind];
  const tame = Math.floor(next() * (choice.length - 1));
  const [fur = "", belly = "", accent = "", eye = ""] = (choice[fierce ? choice.length - 1 : tame] ?? "").split(" ");
  const grade = wish.grade ?? (fierce ? 5 : 2 + Math.floor(next() * 6));
  return { kind, grade, coat: { fur: dye(fur), belly: dye(belly), accent: dye(accent), eye, fierce } };
}

const flames = pair(
  "-90 330 40, -170 240 60, -150 130 40, -196 40 1", "-60 250 60, -120 120 70, -96 20 44, -140 -80 1",
  "-30 200 60, -60 40 70, -30 -90 44, -54 -190 1", "-120 340 40, -220 300 46, -214 210 30, -240 150 1",
);

/** Draws the animal around the middle between its eyes; behind the fierce stand flames of the colour of their eyes. */
export function drawCreature(pen: Pen, { kind, coat }: Creature): void {
  const burning = [fade(mix(coat.eye, "#ffffff", 0.3), 0.95), fade(mix(coat.eye, ink, 0.2), 0.9), fade(mix(coat.eye, ink, 0.65), 0.9)];
  if (coat.fierce) for (const d of flames) paint(pen, brush(d), burning);
  beasts[kind](pen, coat);
}

/** Where the face is, around the middle between the eyes: left, top, size. */
const faces: Partial<Record<BeastName, readonly [number, number, number]>> = {
  crane: [-200, -180, 240],
  phoenix: [-140, -150, 260],
  tortoise: [-160, -60, 320],
  toad: [-200, -120, 400],
  owl: [-165, -185, 330],
  lionDog: [-180, -190, 360],
  pangolin: [-155, -145, 310],
  panda: [-160, -165, 320],
  snake: [-150, -150, 300],
  dragon: [-180, -190, 360],
};
export const faceOf = (kind: BeastName): readonly [number, number, number] => faces[kind] ?? [-165, -195, 330];
