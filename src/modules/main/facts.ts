/** How the main screen stands, for all who have a place beside it. */
export const mainFacts = {
  /** A task has the whole screen for itself. */
  isTaskHideMainUI: false,
  /** The ranking's entry stands at the right edge, and the preview above it. */
  isShowOpenRank: false,
  /** How many rankings stand there, one below the other. */
  ranksShown: 0,
};
