/** The tower that a team climbs. */
export const teamAcientFacts = { onTeamExpStart: (): void => {} };
