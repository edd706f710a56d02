/** What the pass of the tomb has to say: what waits to be claimed, or what the player hasn't looked at yet. */
export interface PassNews {
  readonly text: string;
  readonly isReward: boolean;
  readonly isSeen: boolean;
}

/** The levels of the tomb. */
export const vaultlogsFacts = {
  /** The level to clear next. */
  currentLayer: (): number => 1,
  /** Lends a hand to somebody who has asked for it in the chat. */
  helpOthers: (_type: number, _playerId: number, _level: number, _name: string): void => {},
  hasNewEvent: (): boolean => false,
  hasNewAnecdote: (): boolean => false,
  pass: (): PassNews | null => null,
};
