/** One of the talismans by its recharge id, or any. */
export const fightTalismanFacts = { isOwned: (_rechargeId?: number): boolean => false };
