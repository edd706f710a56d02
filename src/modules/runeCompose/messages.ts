import { int, listOf, none, reply, request, tuple } from "../../net/message";

type Done = readonly [code: number];
/** The stage of the box and the forged runes in its places. */
export type RuneBox = readonly [
  code: number,
  stage: number,
  places: readonly (readonly [place: number, runeId: number])[],
];

/** Runes of the bag go by their numbers there, those that are worn by their ids. */
export const composeRune = request(2099857, tuple(int, listOf(int), listOf(int)));
export const runeComposed = reply<Done>(16780321);
export const askBox = request(2119169, none);
export const box = reply<RuneBox>(16803089);
export const dismantleRune = request(2119170, tuple(listOf(int)));
export const runeDismantled = reply<Done>(16803090);
/** Puts a rune of the bag into a place of the box. */
export const stageUp = request(2119171, tuple(int, int));
export const stagedUp = reply<Done>(16803091);
/** Melts all five into the box. */
export const riseUp = request(2119172, none);
export const risenUp = reply<Done>(16803092);
/** Takes the rune out of a place. */
export const stageDismantle = request(2119173, tuple(int));
export const stageDismantled = reply<Done>(16803093);
