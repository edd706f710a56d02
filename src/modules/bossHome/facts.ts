export const bossHomeFacts = {
  /** How often the player may still enter. */
  remainTimes: (): number => 0,
  /** Whether the player has outgrown the boss, who gives him nothing any more. */
  isOutgrown: (_occ: number): boolean => false,
  /** The free VIP level from which a layer is open; layers count from 0. */
  getVipByLayer: (_layer: number): number => 0,
  /** The role goes for this boss as soon as the player is in its layer. */
  hunt: (_bossId: number): void => {},
  /** Fetches what the player has won there; also serves the holy domain. */
  PickTempReward: (): void => {},
  /** Nothing is chosen or fought by itself any more. */
  leaveScene: (): void => {},
};
