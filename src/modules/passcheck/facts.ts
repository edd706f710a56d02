/** The passes whose rewards are keyed on levels. */
export const passcheckFacts = {
  /** The next level of a pass that brings something, from this one on; 0 for none. */
  getNearLevel: (_passId: number, _level: number): number => 0,
  /** The player has looked at the pass of the tomb. */
  isSeen: (): boolean => false,
};
