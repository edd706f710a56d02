import { int, listOf, none, reply, request, tuple } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";
import { companionMessages } from "../companion/messages";

export type PetRecord = readonly [
  id: number,
  star: number,
  power: number,
  attrs: readonly AttrPair[],
  unused: null,
  unused: null,
  /** One entry of the pool for each cell. */
  skills: readonly number[],
  skillPower: number,
  /** What a re-roll has brought, until the player has decided. */
  rolled: readonly number[],
  rolledPower: number,
  /** Cells from 1. */
  locked: readonly number[],
];

export const petMessages = companionMessages<PetRecord>(2105808, 2105817, 16786272, 16786281);

/** Pets stand anywhere. */
export const deployPet = request(2105811, tuple(int, int));

/** The cells that stay as they are, and 1 for the better kind. */
export const rollSkills = request(2105816, tuple(int, listOf(int), int));
export const skillsRolled = reply<readonly [code: number]>(16786280);
export const keepRolled = request(2105821, tuple(int));
export const rolledKept = reply<readonly [code: number]>(16786285);
export const dropRolled = request(2105822, tuple(int));
export const rolledDropped = reply<readonly [code: number]>(16786286);

export const hatchEgg = request(2105820, none);
export const eggHatched = reply<readonly [code: number]>(16786284);
