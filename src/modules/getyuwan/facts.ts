/** The gift for time online: the time until it, kept by its icon, and 0 while it isn't claimed. */
export interface OnlineGift {
  time: number;
  readonly awardStat: number;
}

/** The one record that the gift itself counts by. */
export const getyuwanFacts = { gift: (): OnlineGift | null => null };
