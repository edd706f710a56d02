import { int, none, reply, request, tuple } from "../../net/message";

/** Without an end (0) a title is held for ever. */
export type TitleRecord = readonly [id: number, state: number, endMs: number, level: number];
export const State = { locked: 1, obtainable: 2, owned: 3, worn: 4 } as const;

type Titles = readonly [titles: readonly TitleRecord[], worn: number];
type Done = readonly [code: number, id: number];

export const askTitles = request(2138473, none);
export const titles = reply<Titles>(16818537);
/** After every change. */
export const titlesChanged = reply<Titles>(16818545);
/** Gets a title, or raises one that is held. */
export const activate = request(2138474, tuple(int));
export const activated = reply<Done>(16818538);
export const wear = request(2138475, tuple(int));
export const worn = reply<Done>(16818539);
export const takeOff = request(2138476, tuple(int));
export const takenOff = reply<Done>(16818540);
