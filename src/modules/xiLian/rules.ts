import { BlendCfg } from "../config/BlendCfg";
import type { XiLianSlot } from "./messages";

export const REFINING_STONE = 10240001;
export const SLOTS = [0, 1, 2, 3, 4] as const;
/** The last slot opens with an SVIP level. */
export const LAST_SLOT = 4;
/** From this grade on an attribute is worth a question before it is lost. */
export const HIGH_GRADE = 5;

/** Better stones by their numbers: each makes sure of one attribute of its grade or above. */
export const materials = {
  1: { itemId: 10250001, costs: 38011, grade: 6 },
  2: { itemId: 10260001, costs: 38012, grade: 7 },
} as const;
export type Material = 0 | keyof typeof materials;

const STONES = 38005;
const INGOTS = 38006;
const ERAS = 38007;
const OPENINGS = 38008;
const SVIP = 38010;

const at = (parameter: number, place: number): number => BlendCfg.instance.getIntParam(parameter)?.[place] ?? 0;

/** What a roll takes while so many attributes are locked. */
export const stonesFor = (locks: number): number => at(STONES, locks);
export const ingotsFor = (locks: number): number => at(INGOTS, locks);
export const materialsFor = (material: Exclude<Material, 0>, locks: number): number =>
  at(materials[material].costs, locks);

/** The level of rebirth that a part asks for; 0 for none. */
export const eraOf = (part: number): number => at(ERAS, part - 1);
export const openingCost = (slot: number): number => at(OPENINGS, slot);
export const svipOfLastSlot = (): number => at(SVIP, 0);

export const countLocks = (slots: readonly XiLianSlot[]): number => slots.filter((slot) => slot?.[3]).length;
export const countOpen = (slots: readonly XiLianSlot[]): number => slots.filter((slot) => slot !== null).length;
