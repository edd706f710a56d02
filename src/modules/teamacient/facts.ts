export const teamAcientFacts = {
  /** The fight on a floor of the tower begins. */
  onTeamExpStart: (): void => {},
};
