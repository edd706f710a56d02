type At = readonly [column: number, row: number];

/** The scenes where players meet over bosses. */
export const bossDungeonFacts = {
  /** Above 0 the role strikes back at players. */
  autoAtk: (): number => 0,
  /** The role leaves bosses to themselves while it looks for monsters. */
  autoAtkPlayer: (): boolean => false,
  palyerPos: (_playerId: number): At | null => null,
  /** Where the chosen boss is. */
  selectTargetPos: (): At | null => null,
  selectLastBoss: -1,
  /** The bosses that the role looks for, and the map where they are; 0 for none. */
  searchBossIds: [] as readonly number[],
  searchBossType: 0,
  /** Bosses have come back or died: the role goes on looking. It is told how many were alive before. */
  setAutoFindWay: (_liveBefore: number): void => {},
  /** Somebody has hurt the own role, or the own role somebody. */
  setBeAttackId: (_roleId: number): void => {},
  setPlayAttackId: (_roleId: number): void => {},
  /** The own role has risen where it looked for a boss: it goes on looking. */
  setAutoFindWayFuHuo: (): void => {},
  /** Whether a player's life shows elsewhere: he owns what the chosen boss drops, and the own role attacks him. */
  isShownAsOwner: (_playerId: number): boolean => false,
};
