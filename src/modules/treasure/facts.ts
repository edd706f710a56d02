/** The hunts for treasure. */
export const treasureFacts = {
  /** Draws again in the hunt that the trials lead to. */
  drawInTrials: (_grade: number): void => {},
};
