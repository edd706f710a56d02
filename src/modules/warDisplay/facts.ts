/** Shows how much stronger the player has just become. */
export const warDisplayFacts = { open: (): void => {} };
