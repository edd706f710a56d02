/** A ranking that runs for a while, and the list of the ranks that belongs to it. */
export interface RunningRank {
  readonly rankType: number;
  readonly end: number;
}

/** The gift for time online: the time until it, kept by its icon, and 0 while it isn't claimed. */
export interface OnlineGift {
  time: number;
  readonly awardStat: number;
}

/** What the pass of the tomb has to say: what waits to be claimed, or what the player hasn't looked at yet. */
export interface PassNews {
  readonly text: string;
  readonly isReward: boolean;
  readonly isSeen: boolean;
}

/** The spirit companion, whose tasks are done on the days after the first login. */
export interface Companion {
  /** In their order: state 0 isn't reached, 1 waits to be claimed, 2 is claimed. */
  readonly unlockTasks: readonly { readonly progress: number; readonly need: number; readonly state: number }[];
  open(): void;
}

/** What was said last, as rich text, and where. */
export type ChatLine = readonly [html: string, channel: number];

/** The payments of the day, and what is said of them under their entry. */
export interface DayPay {
  readonly isOnOffer: boolean;
  readonly hasRest: boolean;
  readonly tip: string;
  readonly colour: string;
}

/** What the main screen asks of the features that its entries lead to; each sets its own. Times are the server's. */
export const entryFacts = {
  /** The head of who fights beside the player: the partners of duty 1 to 3, and 0 the pet. */
  companionHead: (_type: number): string => "",
  sprintRank: (): RunningRank | null => null,
  soaringRank: (): RunningRank | null => null,
  /** When the first payment's gift is gone. */
  firstPayEnd: (): number => 0,
  dayPay: (): DayPay => ({ isOnOffer: false, hasRest: false, tip: "大量材料", colour: "ffea9f" }),
  /** Whether the free VIP level has risen since this was last asked. */
  takeVipRise: (): boolean => false,
  /** 1: the player has the month card. */
  monthCardFlag: (): number => 0,
  isMoneyCatOver: (): boolean => false,
  isWeekHidden: (): boolean => false,
  isWeekCarnivalHidden: (): boolean => false,
  hasWenjuan: (): boolean => false,
  /** The one record that the gift itself counts by. */
  onlineGift: (): OnlineGift | null => null,
  /** When the halo's draws end. */
  haloEnd: (): number => 0,
  governorBossStart: (): number => 0,
  /** From when on the sign-in of the event can be done. */
  signInStart: (): number => Number.POSITIVE_INFINITY,
  tombPass: (): PassNews | null => null,
  /** The event of the day, told in a window of its own; null without one. */
  showDailyIssue: null as (() => void) | null,
  /** Tells of the secret arts; null once the player has looked at them. */
  showSecretArts: null as (() => void) | null,
  companion: (): Companion | null => null,
  /** The oldest first. */
  chatLines: (): readonly ChatLine[] => [],
  openChat: (_channel: number): void => {},
  hasNewTombEvent: (): boolean => false,
  hasNewAnecdote: (): boolean => false,
  /** Calls into team copies that wait for an answer. */
  teamInvitations: (): number => 0,
  /** When the first of the packs on sale is gone; null without any. */
  limitPackEnd: (): number | null => null,
  /** Missed rewards can be fetched back. */
  hasBackRes: (): boolean => false,
};
