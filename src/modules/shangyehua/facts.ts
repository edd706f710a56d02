/** The supreme privilege. */
export const zhizunFacts = { isActive: (): boolean => false };
