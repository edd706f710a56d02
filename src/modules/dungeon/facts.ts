type At = readonly [column: number, row: number];

/** Who gets what a boss drops. */
export type DropOwner = readonly [roleId: number, name: string];

/** The copy that the player is in. */
export const dungeonFacts = {
  readyMoveToNextFloor: (): boolean => false,
  reqEnterNextLevel: (): void => {},
  /** The boss itself while it lives, without an id any living boss; -1 when there is none. */
  getLiveBoss: (_id?: number): number => -1,
  getBossCell: (_id: number): At | null => null,
  /** When the boss's special state ends, on the server's clock. */
  bossStateEnd: (_occ: number): number => 0,
  dropOwner: (_occ: number): DropOwner | null => null,
};
