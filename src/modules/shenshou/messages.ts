import { int, none, reply, request, tuple } from "../../net/message";

/** What a part of a slot wears, 0 for nothing, and how far the part is strengthened. */
export type BeastPart = readonly [part: number, itemId: number, level: number];

export type BeastSlot = readonly [
  id: number,
  parts: readonly BeastPart[],
  /** The beast that stands in the slot, 0 for none. */
  beastId: number,
  power: number,
  /** How far the slot has come in the order of awakening. */
  awakened: number,
];

export type RefineEntry = readonly [type: number, level: number];
type SlotReply = readonly [code: number, slot: BeastSlot | null];

export const askSlots = request(2121989, none);
export const slots = reply<readonly [slots: readonly BeastSlot[]]>(16806406);
export const askRefine = request(2121991, none);
export const refine = reply<readonly [entries: readonly RefineEntry[]]>(16806408);

export const wear = request(2121984, tuple(int, int));
export const worn = reply<SlotReply>(16806401);
export const wearAll = request(2121992, tuple(int));
export const allWorn = reply<SlotReply>(16806409);
export const strengthen = request(2121985, tuple(int));
export const strengthened = reply<SlotReply>(16806402);
export const awaken = request(2121986, tuple(int, int));
export const awakened = reply<SlotReply>(16806403);
export const deploy = request(2121987, tuple(int, int));
export const deployed = reply<SlotReply>(16806404);
export const raiseRefine = request(2121988, tuple(int));
export const refineRaised = reply<readonly [code: number, entry: RefineEntry | null]>(16806405);
export const buySlot = request(2121990, tuple(int));
export const slotAdded = reply<SlotReply>(16806407);
