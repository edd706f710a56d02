/** A ranking that runs for a while, and the list of the ranks that belongs to it. */
export interface RunningRank {
  readonly rankType: number;
  readonly end: number;
}

export const sprintRankFacts = {
  running: (): RunningRank | null => null,
  /** Whether the ranking of what this window makes stronger runs. */
  isOpen: (_panelId: number): boolean => false,
};
