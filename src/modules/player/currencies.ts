import { getItemTypeById } from "../common/itemIds";
import type { Income } from "./messages";

/** Currencies are items: their ids begin with 9 and the two digits of their income type. */
export const INGOT = 90140001;
export const BOUND_INGOT = 90240001;
export const COPPER = 90330001;
export const EXPERIENCE = 90430001;
export const SKILL_CURRENCY = 90530001;
export const LADDER_HONOUR = 92340001;
export const STAR_GLOW = 95330001;
export const CLAN_CONTRIBUTION = 93430001;

/** Where the base tuple holds the amounts of the main currencies. */
export const PLACE_IN_TUPLE: Readonly<Record<number, 5 | 6 | 7 | 8 | 9 | 10 | 17>> = {
  [EXPERIENCE]: 5,
  [INGOT]: 6,
  [BOUND_INGOT]: 7,
  [COPPER]: 8,
  [SKILL_CURRENCY]: 9,
  [LADDER_HONOUR]: 10,
  [STAR_GLOW]: 17,
};

/** Item scores are kept by item id, these two under short keys. */
export const SCORE_KEY: Readonly<Record<number, number>> = { 96350001: 63, 96440001: 64 };

/** The item that stands for an income type; some incomes name their item themselves. */
const BY_INCOME: Readonly<Record<number, number>> = {
  1: INGOT,
  2: BOUND_INGOT,
  3: COPPER,
  4: EXPERIENCE,
  5: SKILL_CURRENCY,
  7: 90730001,
  17: 91740001,
  18: 91830001,
  19: 91930001,
  23: LADDER_HONOUR,
  27: 92740001,
  28: 92830001,
  34: CLAN_CONTRIBUTION,
  37: 93730001,
};
const NAMES_ITS_ITEM = [38, 41, 42];
/** The income type of items that lie in the purse beside the currencies. */
const ITEM = 38;
const CURRENCY = 9;

/** 0 for incomes that are not shown. */
export const itemOfIncome = (type: number, itemId: number): number =>
  NAMES_ITS_ITEM.includes(type) ? itemId : (BY_INCOME[type] ?? 0);

/** How the server tells of a gain: the type stands in the id of a currency, behind its first digit. */
export function incomeOfItem(itemId: number, amount: number): Income {
  const isCurrency = getItemTypeById(itemId) === CURRENCY;
  const type = isCurrency ? Math.floor(itemId / 100_000) % 100 : ITEM;
  return [type, amount, NAMES_ITS_ITEM.includes(type) ? itemId : 0];
}

const owned = new Map<number, (id: number) => number>();

/** Tells where a feature keeps the amount of a currency of its own. */
export function registerCurrency(itemId: number, amount: (id: number) => number): void {
  owned.set(itemId, amount);
}

export const amountOfFeature = (itemId: number): number | undefined => owned.get(itemId)?.(itemId);

export const WEALTH_NAMES = [
  "伙伴",
  "宠物",
  "座驾",
  "背饰",
  "神武",
  "天眼",
  "纹身",
  "时装",
  "通灵",
  "藏品",
  "福娃",
  "缘戒",
] as const;
export type WealthName = (typeof WEALTH_NAMES)[number];

const wealth = new Map<WealthName, () => number>();

export function registerWealth(name: WealthName, value: () => number): void {
  wealth.set(name, value);
}

export const wealthOf = (name: WealthName): number => wealth.get(name)?.() ?? 0;
