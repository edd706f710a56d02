/** The game on the river: the player steers a gun. */
export const shootingFacts = {
  openGame: (_level: number): void => {},
};
