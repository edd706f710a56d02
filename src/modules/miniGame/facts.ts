/** The games beside the world. */
export const miniGameFacts = {
  /** A level still gives its reward. */
  hasReward: (_game: number, _level: number): boolean => false,
  gamePassLevelReq: (_game: number, _level: number): void => {},
};
