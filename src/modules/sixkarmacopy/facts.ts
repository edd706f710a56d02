/** The six paths. */
export const sixkarmaFacts = {
  /** Whether they take a delivery now; says why when they don't. */
  canDeliver: (): boolean => false,
  /** The NPC that the player has chosen there. */
  chosenUnit: (): number => 0,
  /** Until when he may not come back, on the server's clock; set when he leaves. */
  cdTime: 0,
  /** Whether the unit belongs to them. */
  hasUnit: (_id: number): boolean => false,
  /** Sets out for a unit that is followed and lives; false when it isn't worth the way. */
  autoSixKarma: (_id: number): boolean => false,
};
