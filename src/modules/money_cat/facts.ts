export const moneyCatFacts = {
  isOwned: (): boolean => false,
  /** Nothing is left to get from it. */
  isOver: (): boolean => false,
};
