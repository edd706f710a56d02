import { random } from "../paint";
import { type Material, tintedQuality } from "../palette";
import type { Cut, Pose } from "./arms";
import { type Calling, callings, dyesOf, type Trade, trades } from "./callings";
import { type Dyes, weaves } from "./cloth";
import type { dresses, overs } from "./dress";
import { brows, eyes, type Face } from "./face";
import type { beards, marks } from "./features";
import type { falls, fringes, knots, tresses } from "./hair";
import type { headdresses } from "./headdress";
import type { backs, props } from "./props";

/** Everything that makes a person; each part names an entry of its own table. */
export interface Person extends Face {
  readonly fringe: keyof typeof fringes;
  readonly fall: keyof typeof falls;
  readonly knot: keyof typeof knots;
  readonly tress: keyof typeof tresses;
  readonly headdress: keyof typeof headdresses;
  readonly beard: keyof typeof beards;
  readonly mark: keyof typeof marks;
  readonly veiled: boolean;
  readonly dress: keyof typeof dresses;
  readonly over: keyof typeof overs;
  readonly dyes: Dyes;
  readonly cut: Cut;
  readonly poses: readonly [left: Pose, right: Pose];
  readonly prop: keyof typeof props;
  readonly back: keyof typeof backs;
  readonly accent: Material;
  /** How far the head leans, and how far the body swings to a side below the neck. */
  readonly tilt: number;
  readonly sway: number;
  readonly broad: number;
  readonly child: boolean;
  readonly grade: number;
}

export type Age = "child" | "young" | "grown" | "old";

/** What is known of a person; the seed decides the rest. */
export interface Wish {
  readonly woman?: boolean;
  readonly age?: Age;
  readonly calling?: Calling;
  readonly grade?: number;
}

const skins: readonly Material[] = [
  { light: "#fff6ec", base: "#fde0cb", dark: "#dd967c", line: "#6f362a" },
  { light: "#fff0de", base: "#f6d2b0", dark: "#cc8560", line: "#5f2d20" },
  { light: "#ffe4c6", base: "#e6b488", dark: "#ad6a44", line: "#4c2416" },
  { light: "#f6cfa6", base: "#c98e62", dark: "#88502f", line: "#38190e" },
];
const corpse: Material = { light: "#e2f2e6", base: "#a9c7b8", dark: "#5d8580", line: "#1e3838" };

const black: readonly Material[] = [
  { light: "#8a7c9c", base: "#332d40", dark: "#171420", line: "#0c0912" },
  { light: "#7486a0", base: "#2a3242", dark: "#141a24", line: "#090c12" },
];
const brown: readonly Material[] = [
  { light: "#a8806a", base: "#4a3028", dark: "#231512", line: "#120a08" },
  { light: "#d09a68", base: "#7a4a2c", dark: "#3c2014", line: "#1e0f08" },
  { light: "#e8907a", base: "#8a3430", dark: "#43151a", line: "#22090c" },
];
const white: Material = { light: "#ffffff", base: "#d3d7de", dark: "#8d96a8", line: "#333a48" };
const fabled: readonly Material[] = [
  white,
  { light: "#e8dcff", base: "#9d86d0", dark: "#57408f", line: "#241840" },
  { light: "#d2fbf2", base: "#5fb0a8", dark: "#286468", line: "#0e2c30" },
  { light: "#ffe2e8", base: "#e08ca0", dark: "#964662", line: "#421a2a" },
];

const irises = ["#7a4a2a", "#5c3a2a", "#3a6ea8", "#3f8a62", "#8a4aa8", "#a8503a", "#b8862f", "#2f8a92"];
const lips = ["#d9586a", "#c8404c", "#e2788a", "#b84a5a"];

/** Hats that leave no room for a knot of hair. */
const covering: readonly Person["headdress"][] = ["bandana", "strawHat", "scholarCap", "helmet", "rangerHat", "furHat", "melonCap", "hood", "talisman", "phoenix", "plumes", "silver"];
/** What is held away from the body. */
const outstretched: readonly Person["prop"][] = ["spear", "glaive", "staff", "umbrella", "sword", "saber", "orb", "torch", "bow", "lantern", "bell"];
const idle: readonly Person["poses"][] = [["across", "across"], ["behind", "down"], ["down", "behind"], ["hip", "down"], ["down", "hip"]];

type Known = Readonly<Required<Omit<Wish, "grade">>>;
type Part<K extends keyof Person> = { readonly [P in K]: Person[P] };
/** Takes one entry by chance. */
type Draw = <T>(from: readonly T[]) => T;

function faceOf(draw: Draw, { woman, age, calling }: Known): Part<"eye" | "brow" | "mouth" | "cheek" | "jaw" | "chin" | "skin" | "iris" | "lips"> {
  const [child, dead] = [age === "child", calling === "undead"];
  const outdoors = ["hunter", "shaman", "explorer"].includes(calling);
  const vary = (middle: number, range: number): number => middle + draw([-0.5, -0.3, -0.1, 0.1, 0.3, 0.5]) * range;
  return {
    eye: child ? eyes.round : age === "old" ? draw([eyes.tired, eyes.open, eyes.calm]) : draw(woman ? [eyes.round, eyes.almond, eyes.phoenix, eyes.soft, eyes.calm] : [eyes.bold, eyes.sharp, eyes.open, eyes.almond]),
    brow: child ? brows.moth : draw(woman ? [brows.willow, brows.moth, brows.high, brows.worried] : [brows.sword, brows.plain, brows.heavy, brows.plain]),
    mouth: draw(woman ? ["smile", "calm", "smile", "smirk", "open"] : ["calm", "smirk", "stern", "grin", "smile"]),
    cheek: vary(woman ? 54 : 55, 4),
    jaw: child ? 40 : vary(woman ? 37 : 44, 5),
    chin: child ? 66 : vary(woman ? 72 : 79, 6),
    skin: dead ? corpse : draw(outdoors ? skins.slice(1) : skins.slice(0, 3)),
    iris: dead ? "#e8503a" : draw(irises),
    lips: dead ? "#5a3a52" : draw(lips),
  };
}

function hairOf(draw: Draw, { woman, age, calling }: Known): Part<"hair" | "fringe" | "fall" | "knot" | "tress" | "beard"> {
  const [old, shaven, spirit] = [age === "old", calling === "monk" && !woman, calling === "spirit"];
  const tied = draw([true, true, false]) && (woman || age !== "child");
  const smooth = woman || !["grown", "old"].includes(age) || calling === "undead" || (spirit && !old);
  const colour = draw(spirit ? fabled : [...black, ...black, ...brown, ...(woman ? [draw(fabled)] : [])]);
  return {
    hair: old ? white : colour,
    fringe: shaven ? "shaven" : old ? "bare" : draw(woman ? ["parted", "bangs", "swept", "strands", "spiky", "parted"] : tied ? ["strands", "bare", "swept", "parted"] : ["spiky", "swept", "spiky"]),
    fall: shaven ? "none" : draw(woman ? (tied ? ["long", "nape", "long", "wavy"] : ["long", "wavy", "short", "tail"]) : tied ? ["none", "long", "nape", "tail"] : ["none", "nape", "short"]),
    knot: shaven || !tied ? "none" : draw(woman ? ["bun", "buns", "loops", "cloud", "high"] : ["bun", "high"]),
    tress: shaven ? "none" : draw(woman ? ["none", "soft", "one", "braids"] : ["none", "none", "soft"]),
    beard: smooth ? "none" : draw(old ? ["long", "long", "goatee", "full"] : ["none", "moustache", "goatee", "none", "full"]),
  };
}

function dressOf(draw: Draw, { woman, calling }: Known): Part<"headdress" | "mark" | "veiled" | "dress" | "over" | "cut" | "dyes" | "poses" | "prop" | "back"> {
  const trade: Trade = trades[calling];
  const prop = draw(trade.held);
  const free = draw(["down", "hip", "behind"] as const);
  const busy = outstretched.includes(prop) ? "out" : "up";
  return {
    headdress: draw(woman ? trade.woman : trade.man),
    mark: draw((trade.marks ?? ["none"]).filter((name) => !woman || name !== "scar")),
    veiled: draw([true, false, false]) && trade.veiled === true,
    dress: draw(trade.dress),
    over: draw(trade.over),
    cut: draw(trade.cut),
    dyes: dyesOf(draw(trade.dyes.filter((name) => woman || name !== "lotus")), draw([undefined, ...weaves])),
    poses: prop === "none" ? draw(idle) : draw([[free, busy], [busy, free]]),
    prop,
    back: draw(trade.back ?? ["none"]),
  };
}

/** Someone of this world: the same seed and wishes always give the same person, whatever the quality. */
export function person(seed: string, wish: Wish = {}): Person {
  const next = random(`person ${seed}`);
  const draw: Draw = (from) => from[Math.floor(next() * from.length)] as (typeof from)[number];
  const calling = wish.calling ?? draw(callings.filter((name) => name !== "undead"));
  const woman = wish.woman ?? (draw([true, false]) || calling === "dancer");
  const age = wish.age ?? draw(["young", "young", "grown", "grown", "grown", calling === "dancer" ? "young" : "old"] as const);
  const known: Known = { woman, age, calling };
  const [hair, dress] = [hairOf(draw, known), dressOf(draw, known)];
  const [face, luck] = [faceOf(draw, known), draw([1, 2, 3, 4, 5, 6, 7])];
  const grade = wish.grade ?? luck;
  return {
    ...face,
    ...hair,
    ...dress,
    woman,
    grade,
    old: age === "old",
    child: age === "child",
    knot: covering.includes(dress.headdress) ? "none" : dress.headdress === "crownlet" ? "bun" : hair.knot,
    turn: draw([-0.8, -0.5, 0.5, 0.8]),
    tilt: draw([-0.07, -0.04, 0.04, 0.07]),
    sway: draw([-0.1, -0.06, 0.06, 0.1]),
    accent: dress.prop === "umbrella" ? dress.dyes.trim : tintedQuality(grade),
    broad: age === "child" ? 0.84 : woman ? 1 : calling === "general" ? 1.26 : 1.16,
  };
}
