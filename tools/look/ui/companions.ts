import { pets } from "../../../content/companions";
import type { Subject } from "./figures";
import { type BeastName, drawCreature, faceOf } from "./figures/beasts";
import { dyesOf } from "./figures/callings";
import { brows, eyes } from "./figures/face";
import { dye, fill, form } from "./figures/kit";
import { type Person, person, type Wish } from "./figures/people";
import { drawPerson, pitOf } from "./figures/person";
import { at, disc, glow, type Pen } from "./paint";
import { gold } from "./palette";

const white = { light: "#ffffff", base: "#d3d7de", dark: "#8d96a8", line: "#333a48" };
const raven = { light: "#7486a0", base: "#2a3242", dark: "#141a24", line: "#090c12" };
const chestnut = { light: "#d09a68", base: "#7a4a2c", dark: "#3c2014", line: "#1e0f08" };
const pale = { light: "#fbfff8", base: "#e2ecdc", dark: "#94ac9c", line: "#3c5448" };

/** Those who fight beside the player: what fate has left open in their callings is settled here. */
const people: Readonly<Record<string, readonly [Wish, Partial<Person>]>> = {
  thief: [
    { woman: true, age: "young", calling: "thief", grade: 3 },
    {
      hair: raven, fringe: "swept", fall: "tail", knot: "high", tress: "soft", headdress: "none", mark: "mole", veiled: false,
      eye: eyes.almond, brow: brows.high, mouth: "smirk", iris: "#b8862f", dress: "coat", over: "scarf", cut: "tight",
      dyes: dyesOf("night", "clouds"), prop: "saber", poses: ["hip", "out"], back: "swords", tilt: -0.08, sway: 0.08, accent: dye("#c8402f"),
    },
  ],
  general: [
    { woman: false, age: "grown", calling: "general", grade: 5 },
    {
      hair: raven, fringe: "strands", fall: "long", knot: "none", headdress: "none", beard: "goatee", mark: "scar",
      eye: eyes.sharp, brow: brows.sword, mouth: "stern", iris: "#3a6ea8", dress: "armour", over: "cape", cut: "tight",
      dyes: dyesOf("azure", undefined), prop: "glaive", poses: ["down", "out"], back: "none", tilt: 0.04, broad: 1.24, accent: dye("#8e2a34"),
    },
  ],
  digger: [
    { woman: false, age: "young", calling: "explorer", grade: 4 },
    {
      hair: chestnut, fringe: "spiky", fall: "none", knot: "none", headdress: "bandana", beard: "none", mark: "none",
      eye: eyes.open, brow: brows.heavy, mouth: "grin", iris: "#5c3a2a", cheek: 60, jaw: 52, chin: 78, dress: "coat", over: "none", cut: "tight",
      dyes: dyesOf("tea", undefined), prop: "spade", poses: ["hip", "out"], back: "pack", tilt: 0.05, broad: 1.34, accent: dye("#c89a4a"),
    },
  ],
  jadePrincess: [
    { woman: true, age: "young", calling: "noble", grade: 6 },
    {
      skin: pale, hair: raven, fringe: "parted", fall: "long", knot: "none", tress: "one", headdress: "phoenix", mark: "petal", veiled: false,
      eye: eyes.calm, brow: brows.willow, mouth: "calm", iris: "#3f8a62", lips: "#b84a5a", dress: "layers", over: "pauldrons", cut: "wide",
      dyes: dyesOf("moon", "coins"), prop: "orb", poses: ["down", "up"], back: "none", tilt: -0.03, accent: dye("#46b98a"),
    },
  ],
  healer: [
    { woman: true, age: "young", calling: "healer", grade: 4 },
    {
      hair: chestnut, fringe: "bangs", fall: "nape", knot: "none", tress: "braids", headdress: "flowers", mark: "none", veiled: false,
      eye: eyes.round, brow: brows.moth, mouth: "smile", iris: "#3f8a62", dress: "skirt", over: "none", cut: "wide",
      dyes: dyesOf("lotus", undefined), prop: "gourd", poses: ["down", "up"], back: "pack", tilt: 0.07, accent: dye("#c89a4a"),
    },
  ],
  seer: [
    { woman: false, age: "young", calling: "scholar", grade: 5 },
    {
      hair: white, fringe: "parted", fall: "long", knot: "bun", tress: "soft", headdress: "crownlet", beard: "none", mark: "blindfold",
      mouth: "calm", brow: brows.plain, dress: "layers", over: "none", cut: "wide", dyes: dyesOf("azure", "clouds"),
      prop: "orb", poses: ["behind", "up"], back: "none", tilt: -0.05, broad: 1.1, accent: dye("#7fb6d8"),
    },
  ],
};

interface Beast {
  readonly kind: BeastName;
  /** Fur, belly, ornament and eyes. */
  readonly coat: string;
  /** What only this one has; drawn around the middle between the eyes, behind it and before it. */
  readonly behind?: (pen: Pen) => void;
  readonly before?: (pen: Pen) => void;
}

const tongue = (pen: Pen, x: number, y: number, size: number): void => {
  glow(pen, x, y, size * 1.9, "#ffb347", 0.8);
  for (const [share, colour] of [[1, "#f0702a"], [0.68, "#ffb83d"], [0.36, "#fff3b4"]] as const) {
    const [w, h] = [size * 0.42 * share, size * share];
    fill(pen, colour, `M${x} ${y - h}C${x + w * 1.5} ${y - h * 0.3} ${x + w * 1.2} ${y + h * 0.4} ${x} ${y + h * 0.4}C${x - w * 1.2} ${y + h * 0.4} ${x - w * 1.5} ${y - h * 0.2} ${x} ${y - h}Z`);
  }
};

/** A small pavilion on a rock, as on the back of very old tortoises. */
function pavilion(pen: Pen): void {
  form(pen, dye("#6f8a52"), "M-96 -118Q-70 -168 -20 -164Q40 -178 88 -122Z", 8);
  for (const x of [-34, 34]) form(pen, dye("#c8402f"), `M${x - 5} -160V-214H${x + 5}V-160Z`, 2);
  form(pen, dye("#f0e2c0"), "M-30 -160V-208H30V-160Z", 3);
  form(pen, dye("#2f6f76"), "M-66 -206Q-44 -214 0 -252Q44 -214 66 -206Q50 -202 0 -204Q-50 -202 -66 -206Z", 6);
  form(pen, gold, "M-6 -250Q0 -272 6 -250Z", 2);
  glow(pen, 0, -182, 30, "#ffb347", 0.8);
}

const beasts: Readonly<Record<string, Beast>> = {
  fox: {
    kind: "fox",
    coat: "#e8843a #fff4e4 #c8402f #e0a52a",
    before: (pen) => [[-196, 34, 46], [196, 34, 46]].forEach(([x = 0, y = 0, size = 0]) => tongue(pen, x, y, size)),
  },
  wolf: {
    kind: "wolf",
    coat: "#7f8ea6 #eef2f6 #3f6fa8 #6fc8f0",
    behind: (pen) => {
      glow(pen, 128, -176, 190, "#cfe6ff", 0.7);
      fill(pen, "#eef6ff", disc(128, -176, 66));
      for (const [x, y, r] of [[108, -196, 13], [146, -160, 18], [118, -148, 8]] as const) fill(pen, "#cddcee", disc(x, y, r));
    },
  },
  pangolin: { kind: "pangolin", coat: "#8f98a8 #e8dccb #c8402f #3a5a7a" },
  tortoise: { kind: "tortoise", coat: "#7aa06a #f2e6b8 #4a8a72 #c88a3a", behind: pavilion },
  owl: { kind: "owl", coat: "#5f6a9a #e6e6f2 #f0c252 #f0c040" },
  deer: {
    kind: "deer",
    coat: "#dfe4ea #ffffff #f0a0b0 #4a8a62",
    before: (pen) => {
      for (const [x, y, r] of [[-74, -196, 11], [-46, -232, 9], [62, -214, 11], [88, -170, 8], [40, -178, 7]] as const)
        for (let i = 0; i < 5; i++) {
          const turn = (i * Math.PI * 2) / 5;
          fill(pen, "#f7a8bc", disc(x + Math.cos(turn) * r, y + Math.sin(turn) * r, r * 0.7));
          fill(pen, "#fff3b4", disc(x, y, r * 0.5));
        }
    },
  },
};

const SCALE = 0.93;
const EYES = { x: 250, y: 248 } as const;

function beast(look: string, grade: number): Subject {
  const { kind, coat, behind, before } = beasts[look] ?? { kind: "fox", coat: "" };
  const [fur = "", belly = "", accent = "", eye = ""] = coat.split(" ");
  const [x, y, size] = faceOf(kind);
  const draw = (pen: Pen): void =>
    at(pen, EYES.x, EYES.y, () => {
      pen.scale(SCALE, SCALE);
      behind?.(pen);
      drawCreature(pen, { kind, grade, coat: { fur: dye(fur), belly: dye(belly), accent: dye(accent), eye, fierce: false } });
      before?.(pen);
    });
  return { draw, face: [EYES.x + x * SCALE, EYES.y + y * SCALE, size * SCALE], grade, whole: true };
}

function partner(look: string): Subject | null {
  const known = people[look];
  if (!known) return null;
  const who = { ...person(`companion ${look}`, known[0]), ...known[1] };
  return { draw: (pen) => drawPerson(pen, who), face: [116, pitOf(who) - 239, 268], grade: who.grade };
}

/** How somebody looks who stands beside the player. */
export const companion = (look: string): Subject =>
  partner(look) ?? beast(look, pets.find((pet) => pet.look === look)?.quality ?? 3);
