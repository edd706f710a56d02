/** The player's estate. */
export const xianfuFacts = {
  /** The estate is shown with its animals. */
  isShown: (): boolean => false,
  animals: (): readonly (readonly [exterior: number, isHome: boolean])[] => [],
  /** The path node where something goes on; -1 for none. */
  eventArea: (): number => -1,
  /** How long it takes to gather there. */
  gatherMs: (): number => 0,
  /** Asks the server to teach or raise a skill of the estate. */
  raiseSkill: (_skillId: number): void => {},
};
