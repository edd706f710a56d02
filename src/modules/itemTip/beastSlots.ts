import type { AttrPair } from "../../utils/attr/attributes";

/** The beasts tell how far the part of one of their slots is strengthened. */
export const beastSlots = {
  strongAttrs: (_slotId: number, _part: number): readonly AttrPair[] => [],
};
