/** The gifts of a player's first week. */
export const sevenDayFacts = {
  /** Today's can be claimed, a later one waits, or all are gone. */
  state: (): "today" | "later" | "over" => "over",
};
