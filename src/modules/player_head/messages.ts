import { int, none, reply, request, tuple } from "../../net/message";

/** Kinds of pieces: heads, their frames, and frames around what is said. */
export const Kind = { icon: 1, frame: 2, chat: 3 } as const;
export const State = { locked: 1, obtainable: 2, owned: 3, worn: 4 } as const;

type Heads = readonly [
  pieces: readonly (readonly [kind: number, id: number, state: number, level: number])[],
  icon: number,
  frame: number,
  chatFrame: number,
];
type Done = readonly [code: number, kind: number, id: number];

export const askHeads = request(2138483, none);
export const heads = reply<Heads>(16818547);
/** After every change. */
export const headsChanged = reply<Heads>(16818555);
/** Gets a piece, or raises one that is owned. */
export const activateHead = request(2138484, tuple(int, int));
export const headActivated = reply<Done>(16818548);
export const wearHead = request(2138485, tuple(int, int));
export const headWorn = reply<Done>(16818549);
