/** Missed rewards can be fetched back. */
export const resBackFacts = { hasBackRes: (): boolean => false };
