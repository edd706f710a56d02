import { none, reply, request } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";

type BestAttr = readonly [poolId: number, ...rest: number[]];
type RefinedAttr = readonly [attrId: number, value: number, grade: number];

/** What makes one piece of equipment differ from others of its id. */
export type EquipDetail = readonly [
  best0: readonly BestAttr[],
  best1: readonly BestAttr[],
  best2: readonly BestAttr[],
  refined: readonly (RefinedAttr | null)[],
  /** Behind a 0 the gem in each pit, 0 for none. */
  gems: readonly [number, readonly number[]],
  strengthened: number,
  basePower: number,
  totalPower: number,
  soulLevel: number,
];
/** Held in a bag or worn when the unique id is above 1, else only shown. */
export type ItemRecord = readonly [itemId: number, count: number, uid: number, extra: EquipDetail | null];
/** A part of the body and what is worn there, null when it is empty now. */
export type WornPart = readonly [part: number, record: ItemRecord | null];
export type Income = readonly [type: number, amount: number, itemId: number];

export const totalAttributes = reply<readonly [attrs: readonly AttrPair[]]>(16777318);
export const experience = reply<readonly [exp: number, added: number, source: number, level: number]>(16777320);
export const money = reply<readonly [ingot: number, boundIngot: number, copper: number, source: number]>(16777328);
export const askEquips = request(2097154, none);
export const wornEquips = reply<readonly [parts: readonly WornPart[]]>(16777324);
export const changedEquips = reply<readonly [parts: readonly WornPart[]]>(16777323);
export const fightValue = reply<readonly [fight: number]>(16777329);
export const skillCurrency = reply<readonly [amount: number, source: number]>(16778119);
export const incomes = reply<readonly [incomes: readonly Income[], source: number]>(16777342);
export const itemScore = reply<readonly [key: number, value: number, source: number]>(16777310);
export const serverDayPush = reply<readonly [openDay: number]>(16777365);
export const askServerDay = request(2097179, none);
export const serverDay = reply<readonly [openDay: number, addDay: number]>(16777364);
export const speedTime = reply<readonly [time: number]>(16778123);
/** What the fights of the ladder are worth, after every change. */
export const honour = reply<readonly [amount: number]>(16819224);
export const starGlow = reply<readonly [amount: number, source: number]>(16778125);
export const loginRewardOnce = reply<readonly [flag: boolean]>(16794448);
export const loginDays = reply<readonly [days: number, unused: number, rewarded: number]>(16794464);
export const spiritEnergy = reply<readonly [current: number, max: number]>(16817417);
