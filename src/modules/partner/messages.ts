import { int, reply, request, tuple } from "../../net/message";
import type { AttrPair } from "../../utils/attr/attributes";
import { companionMessages } from "../companion/messages";

export type PartnerRecord = readonly [
  id: number,
  star: number,
  power: number,
  attrs: readonly AttrPair[],
  unused: null,
  unused: null,
  /** The stars whose story has paid. */
  claimed: readonly number[],
  awakened: number,
  unused: null,
  /** The level of the refined core. */
  core: number,
];

export type FortuneEntry = readonly [
  crestId: number,
  slot: number,
  level: number,
  count: number,
  power: number,
  attr: readonly AttrPair[],
];

export const partnerMessages = companionMessages<PartnerRecord>(2105768, 2105778, 16786231, 16786241);

/** Partners stand only where their type fights. */
export const deployPartner = request(2105771, tuple(int));

export const askFortunes = request(2105776, tuple());
export const fortunes = reply<readonly [entries: readonly FortuneEntry[]]>(16786239);
/** Slot 0 is the main star-sign; `auto` 1 raises whatever can be raised. */
export const raiseFortune = request(2105777, tuple(int, int, int));
export type FortuneRaised = readonly [code: number, crestId: number, slot: number, level: number, count: number];
export const fortuneRaised = reply<FortuneRaised>(16786240);

export const takeStoryAward = request(2105781, tuple(int, int));
export const storyAwardTaken = reply<readonly [code: number]>(16786244);

export const Deed = { awaken: 1, refine: 3 } as const;
export const doDeed = request(2105782, tuple(int, int));
export const deedDone = reply<readonly [code: number]>(16786245);
