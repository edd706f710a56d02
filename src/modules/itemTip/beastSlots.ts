import type { AttrPair } from "../../utils/attr/attributes";

/** The beasts tell what their slots wear. */
export const beastSlots = {
  /** How far the part of a slot is strengthened. */
  strongAttrs: (_slotId: number, _part: number): readonly AttrPair[] => [],
  /** The id of the weakest gear that any beast wears at a part, -1 for none. */
  lowestEquip: (_part: number): number => -1,
};
