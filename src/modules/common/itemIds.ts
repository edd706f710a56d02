/** What the eight digits of an item id say. */

const MATERIAL = 1;
const ELIXIR = 37;
const RUNE = 7;
const SIX_SECTS = 62;
const CURRENCY = 9;

const digits = (id: number, from: number, count: number): number =>
  Math.floor(id / 10 ** (8 - from - count + 1)) % 10 ** count;

export const getItemTypeById = (id: number): number => Math.floor(id / 10_000_000);

export const isCurrency = (id: number): boolean => getItemTypeById(id) === CURRENCY;

export const getItemSubTypeById = (id: number): number => digits(id, 2, 2);

/** Elixirs lie in no bag; the feature that takes them counts them. */
export const isDanYao = (id: number): boolean => getItemTypeById(id) === MATERIAL && getItemSubTypeById(id) === ELIXIR;

/** The quality of ids that no table knows. */
export const qualityDigitOf = (id: number): number => digits(id, 4, 1);

/** The kind of a gem or rune; from 90 on it is a core rune. */
export const getStoneTypeById = getItemSubTypeById;

// Equipment keeps its stage where others have their sub-type.
export const getStageById = getItemSubTypeById;

export const getStarById = (id: number): number => digits(id, 5, 1);

/** The part of the body, 1 to 10, where a piece of equipment is worn. */
export const getPartById = (id: number): number => digits(id, 6, 2);

export const isSixItem = (id: number): boolean => Math.floor(id / 1_000_000) === SIX_SECTS;

/** Gear of the six sects ends in its role class, its sect and its position there. */
export const getSixItemClassById = (id: number): number => digits(id, 6, 1);
export const getSixItemTypeById = (id: number): number => digits(id, 7, 1);
export const getSixItemPartById = (id: number): number => digits(id, 8, 1);

/** The last four digits of a rune are its level. */
export const runeBaseOf = (id: number): number => Math.floor(id / 10_000) * 10_000;

/** A skill without its level. */
export const getSkillPureIdById = (skillId: number): number => Math.floor(skillId / 10_000);

export const getSkillIdByPureIdAndLv = (pureId: number, level: number): number => pureId * 10_000 + level;

/** An id without level or star names all runes of its class. */
export const isRuneClass = (id: number): boolean => getItemTypeById(id) === RUNE && id % 10_000 === 0;
