export const bossHomeFacts = {
  /** How often the player may still enter. */
  remainTimes: (): number => 0,
  /** Whether the player has outgrown the boss, who gives him nothing any more. */
  isOutgrown: (_occ: number): boolean => false,
};
