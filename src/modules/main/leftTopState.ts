/** How much room the entries of the upper left corner take; other parts of the screen stand below them. */
export const leftTopState = {
  /** The whole main screen is shown. */
  isShowAll: true,
  /** Rows of entries. */
  lineNum: 0,
};
