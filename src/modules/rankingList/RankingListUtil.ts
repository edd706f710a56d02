/** The ranking window stands there once for each kind of ranking. */
export const RankingListUtil: {
  readonly panels: readonly number[];
  /** The server types of these windows. */
  readonly data_type: readonly number[];
} = { panels: [901713, 901714, 901715], data_type: [0, 1, 2] };
