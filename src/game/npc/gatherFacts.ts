/** What the gather button asks of other features; each sets its own. */
export const gatherFacts = {
  /** The two things that may be gathered for the daily treasure. */
  treasureNpcs: [0, 0] as readonly [spirit: number, law: number],
  /** How long the estate's event takes that goes on now. */
  estateGatherMs: (): number => 0,
  /** Whether the six paths take a delivery now; says why when they don't. */
  canDeliver: (): boolean => false,
  /** The NPC that the player has chosen on the six paths. */
  chosenUnit: (): number => 0,
  /** How often the player may still enter the boss home. */
  bossHomeTimes: (): number => 0,
  isSupreme: (): boolean => false,
  /** How far the widgets of the battle screen reach up. */
  bottom: (): number => 330,
};
