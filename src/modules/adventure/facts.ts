/** What the player has won in an adventure's copy is on its way to him. */
export const adventureFacts = { forgetDrops: (): void => {} };
