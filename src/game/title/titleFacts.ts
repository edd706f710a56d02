/** What other features know of those who stand in the world; each sets its own. */
export const titleFacts = {
  /** The gate that the player faces next. */
  nextGate: (): number => Number.POSITIVE_INFINITY,
  spouseName: (): string => "",
  isMineLeader: (_roleId: number): boolean => false,
  carriesBomb: (_roleId: number): boolean => false,
  /** The player's finger is on the joystick. */
  isSteering: (): boolean => false,
  isMainUIHidden: (): boolean => false,
};
