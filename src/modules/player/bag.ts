import type { ItemRecord } from "./messages";

/** What the player's role asks of his bag. */
export interface Bag {
  getItemCountById(itemId: number): number;
  /** By part of the body: what is better than the piece worn there. */
  getBestEquipDic(): { get(part: number): ItemRecord | null | undefined };
}

let current: (() => Bag) | null = null;

/** The bag puts itself here, since it stands on the role and not the other way round. */
export function registerBag(bag: () => Bag): void {
  current = bag;
}

export const bagOfPlayer = (): Bag | null => current?.() ?? null;
