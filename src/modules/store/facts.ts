import type { HuntWithKeys } from "./StoreModel";

/** What the shops ask of features that may not be there. */
export const storeFacts = {
  /** The treasure hunt that an item pays for, by its type; null for all other items. */
  huntOfKey: (_itemId: number): HuntWithKeys | null => null,
  /** How many tries of the festival's games have been bought today. */
  triesBought: (): number => 0,
};
