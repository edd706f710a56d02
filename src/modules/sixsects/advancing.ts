import { ComposeCfg, type ComposeRow } from "../config/ComposeCfg";
import { fitsSlot, slotsOf } from "./sectRules";
import type { Advancing } from "./ui/SixSectsUpItemUI";

/** What lies in the material slots of an advancement, 0 for nothing; the first piece is the one that advances. */
export type Choice = readonly number[];

export const rowOf = ([mainId = 0]: Choice): ComposeRow | null => ComposeCfg.instance.getSixData()[mainId] ?? null;

const slotsFor = (choice: Choice): number[] => {
  const row = rowOf(choice);
  return row ? slotsOf(row) : [];
};

/** The empty slot that takes a piece, or -1. */
const slotFor = (choice: Choice, itemId: number): number =>
  slotsFor(choice).findIndex((slotId, i) => !choice[i] && fitsSlot(slotId, itemId));

/** What a tap on a piece makes of the choice; `slot` is where the piece has been put, or -1. */
export function tapped(choice: Choice, itemId: number, slot: number): Choice {
  if (!choice[0]) return [itemId];
  if (slot === 0) return [];
  const changed = slot > 0 ? slot : slotFor(choice, itemId);
  if (changed < 0) return choice;
  return slotsFor(choice).map((_, i) => (i === changed ? (slot > 0 ? 0 : itemId) : (choice[i] ?? 0)));
}

/** Whether a piece lies in every slot. */
export function isFilled(choice: Choice): boolean {
  const slots = slotsFor(choice);
  return slots.length > 0 && slots.every((_, i) => !!choice[i]);
}

/**
 * Rows for single pieces: which are chosen, and which nobody can use now. Before there is a choice those are locked that
 * have nothing to advance to.
 */
export function rowsFor(choice: Choice, pieces: readonly number[]): Advancing[] {
  const open = [...choice.entries()].filter(([, itemId]) => itemId > 0);
  return pieces.map((itemId) => {
    const at = open.findIndex(([, chosen]) => chosen === itemId);
    const [slot] = at < 0 ? [-1] : (open.splice(at, 1)[0] ?? [-1]);
    const isOfUse = choice[0] ? slotFor(choice, itemId) >= 0 : rowOf([itemId]) !== null;
    return [itemId, 1, slot, slot < 0 && !isOfUse];
  });
}
