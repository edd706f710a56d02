/** The head of the pet that fights beside the player; "" for none. */
export const petFacts = { head: (): string => "" };
