export const monthCardFacts = { isOwned: (): boolean => false };
