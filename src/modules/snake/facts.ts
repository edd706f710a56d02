/** The fight for the snakes' mine. */
export const snakeFacts = {
  isLeader: (_roleId: number): boolean => false,
  /** The path node of the area where a kind of monster is hunted; 0 for none. */
  huntingArea: (_monsterId: number): number => 0,
};
