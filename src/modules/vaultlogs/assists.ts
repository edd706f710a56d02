import { int, none, reply, request, text, tuple } from "../../net/message";

/** Who has lent a hand, as others see him. */
export type HelperCard = readonly [
  role: number,
  name: string,
  occ: number,
  headIcon: number,
  headFrame: number,
  svip: number,
  vip: number,
];
export type Helper = readonly [role: number, time: number, isThanked: number, card: HelperCard];
export type Assist = readonly [role: number, time: number, level: number, name: string];

export const callForHelp = request(2138296, none);
export const helpCalled = reply<readonly [code: number]>(16806992);
/** [kind, who has asked, his level, his name] */
export const helpSomeone = request(2138297, tuple(int, int, int, text));
export const someoneHelped = reply<readonly [code: number]>(16806994);
export const thankHelpers = request(2138298, none);
export const helpersThanked = reply<readonly [code: number]>(16806995);
/** Those of today, and all that is told of them. */
export const helpersChanged = reply<readonly [today: readonly Helper[], log: readonly Assist[]]>(16806993);
export const askHelpers = request(2138299, none);
