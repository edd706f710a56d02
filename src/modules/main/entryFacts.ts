/** A ranking that runs for a while, and the list of the ranks that belongs to it. */
export interface RunningRank {
  readonly rankType: number;
  readonly end: number;
}

/** The gift for time online: what is left until it, and 0 while it isn't claimed. */
export interface OnlineGift {
  time: number;
  readonly awardStat: number;
}

/** What the main screen asks of the features that its entries lead to; each sets its own. Times are the server's. */
export const entryFacts = {
  sprintRank: (): RunningRank | null => null,
  soaringRank: (): RunningRank | null => null,
  /** 1: the player has the month card. */
  monthCardFlag: (): number => 0,
  /** The lucky cat has nothing more to give. */
  isMoneyCatOver: (): boolean => false,
  isWeekShown: (): boolean => false,
  isCarnivalWeekHidden: (): boolean => false,
  /** The head of who fights beside the player: the partners of duty 1 to 3, and 0 the pet. */
  companionHead: (_type: number): string => "",
  hasWenjuan: (): boolean => false,
  /** The one record that the gift itself counts by. */
  onlineGift: (): OnlineGift | null => null,
  /** When the halo's draws end. */
  haloEnd: (): number => 0,
  /** When the governor's boss comes. */
  governorBossStart: (): number => 0,
  /** When the day's sign-in of the event opens. */
  signInTime: (): number => Number.POSITIVE_INFINITY,
  tombPass: (): { readonly text: string; readonly isReward: boolean } | null => null,
  /** When the first payment's gift is gone. */
  firstPayEnd: (): number => 0,
};
