import { pets } from "../../../content/companions";
import { animal, type Subject } from "./figures";
import type { BeastWish } from "./figures/beasts";
import { dyesOf } from "./figures/callings";
import { brows, eyes } from "./figures/face";
import { dye } from "./figures/kit";
import { type Person, person, type Wish } from "./figures/people";
import { drawPerson, pitOf } from "./figures/person";

const white = { light: "#ffffff", base: "#d3d7de", dark: "#8d96a8", line: "#333a48" };
const raven = { light: "#7486a0", base: "#2a3242", dark: "#141a24", line: "#090c12" };
const chestnut = { light: "#d09a68", base: "#7a4a2c", dark: "#3c2014", line: "#1e0f08" };
const pale = { light: "#fbfff8", base: "#e2ecdc", dark: "#94ac9c", line: "#3c5448" };

/** Those who fight beside the player: what fate has left open in their callings is settled here. */
const people: Readonly<Record<string, readonly [Wish, Partial<Person>]>> = {
  thief: [
    { woman: true, age: "young", calling: "thief", grade: 3 },
    {
      ...{ hair: raven, fringe: "swept", fall: "tail", knot: "high", tress: "soft", headdress: "none", mark: "mole", veiled: false },
      ...{ eye: eyes.almond, brow: brows.high, mouth: "smirk", iris: "#b8862f", dress: "coat", over: "scarf", cut: "tight" },
      ...{ dyes: dyesOf("night", "clouds"), prop: "saber", poses: ["hip", "out"], back: "swords", tilt: -0.08, sway: 0.08, accent: dye("#c8402f") },
    },
  ],
  general: [
    { woman: false, age: "grown", calling: "general", grade: 5 },
    {
      ...{ hair: raven, fringe: "strands", fall: "long", knot: "none", headdress: "none", beard: "goatee", mark: "scar" },
      ...{ eye: eyes.sharp, brow: brows.sword, mouth: "stern", iris: "#3a6ea8", dress: "armour", over: "cape", cut: "tight" },
      ...{ dyes: dyesOf("azure", undefined), prop: "glaive", poses: ["down", "out"], back: "none", tilt: 0.04, broad: 1.24, accent: dye("#8e2a34") },
    },
  ],
  digger: [
    { woman: false, age: "young", calling: "explorer", grade: 4 },
    {
      ...{ hair: chestnut, fringe: "spiky", fall: "none", knot: "none", headdress: "bandana", beard: "none", mark: "none" },
      ...{ eye: eyes.open, brow: brows.heavy, mouth: "grin", iris: "#5c3a2a", cheek: 60, jaw: 52, chin: 78, dress: "coat", over: "none", cut: "tight" },
      ...{ dyes: dyesOf("tea", undefined), prop: "spade", poses: ["hip", "out"], back: "pack", tilt: 0.05, broad: 1.34, accent: dye("#c89a4a") },
    },
  ],
  jadePrincess: [
    { woman: true, age: "young", calling: "noble", grade: 6 },
    {
      ...{ skin: pale, hair: raven, fringe: "parted", fall: "long", knot: "none", tress: "one", headdress: "phoenix", mark: "petal", veiled: false },
      ...{ eye: eyes.calm, brow: brows.willow, mouth: "calm", iris: "#3f8a62", lips: "#b84a5a", dress: "layers", over: "pauldrons", cut: "wide" },
      ...{ dyes: dyesOf("moon", "coins"), prop: "orb", poses: ["down", "up"], back: "none", tilt: -0.03, accent: dye("#46b98a") },
    },
  ],
  healer: [
    { woman: true, age: "young", calling: "healer", grade: 4 },
    {
      ...{ hair: chestnut, fringe: "bangs", fall: "nape", knot: "none", tress: "braids", headdress: "flowers", mark: "none", veiled: false },
      ...{ eye: eyes.round, brow: brows.moth, mouth: "smile", iris: "#3f8a62", dress: "skirt", over: "none", cut: "wide" },
      ...{ dyes: dyesOf("lotus", undefined), prop: "gourd", poses: ["down", "up"], back: "pack", tilt: 0.07, accent: dye("#c89a4a") },
    },
  ],
  seer: [
    { woman: false, age: "young", calling: "scholar", grade: 5 },
    {
      ...{ hair: white, fringe: "parted", fall: "long", knot: "bun", tress: "soft", headdress: "crownlet", beard: "none", mark: "blindfold" },
      ...{ mouth: "calm", brow: brows.plain, dress: "layers", over: "none", cut: "wide", dyes: dyesOf("azure", "clouds") },
      ...{ prop: "orb", poses: ["behind", "up"], back: "none", tilt: -0.05, broad: 1.1, accent: dye("#7fb6d8") },
    },
  ],
};

const beasts: Readonly<Record<string, BeastWish>> = {
  fox: { kind: "fox" },
  wolf: { kind: "wolf" },
  pangolin: { kind: "pangolin" },
  tortoise: { kind: "tortoise" },
  owl: { kind: "owl" },
  deer: { kind: "deer" },
};

function partner(look: string): Subject | null {
  const known = people[look];
  if (!known) return null;
  const who = { ...person(`companion ${look}`, known[0]), ...known[1] };
  return { draw: (pen) => drawPerson(pen, who), face: [116, pitOf(who) - 239, 268], grade: who.grade };
}

/** How somebody looks who stands beside the player. */
export function companion(look: string): Subject {
  const grade = pets.find((pet) => pet.look === look)?.quality;
  return partner(look) ?? animal(`companion ${look}`, { ...beasts[look], grade });
}
