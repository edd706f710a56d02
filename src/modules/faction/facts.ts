/** The nine-door clan. */
export const factionFacts = {
  /** Where there are no clans, nobody is kept from anything for want of one. */
  hasNineDoor: (): boolean => true,
  /** Applies for a place in a clan. */
  join: (_clanId: number): void => {},
  /** Goes to the treasure box of a member who has asked for help. */
  help: (_ownerId: number): void => {},
};
