/** The gauntlet. */
export const glovesFacts = {
  isOwned: (): boolean => false,
  /** The dragon in it; 0 for none. */
  dragon: (): number => 0,
};
