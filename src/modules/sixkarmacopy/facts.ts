import { noBossMaps } from "../bossMaps/BossMaps";

/** The six paths. */
export const sixkarmaFacts = {
  ...noBossMaps(),
  /** Whether they take a delivery now; says why when they don't. */
  canDeliver: (): boolean => false,
  /** The NPC that the player has chosen there. */
  chosenUnit: (): number => 0,
};
