/** What the preview asks of the main screen, which fills it in. */
export const mainScreen = {
  /** The ranking's entry stands at the right edge, and the preview above it. */
  isShowOpenRank: (): boolean => false,
  /** A task has the whole screen for itself. */
  isTaskHideMainUI: (): boolean => false,
};
