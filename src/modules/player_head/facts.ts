/** The head and the frame that the player has chosen; 0 for the usual ones. */
export const playerHeadFacts = { icon: (): number => 0, frame: (): number => 0 };
