/** The free VIP level, shown to who has no paid one. */
export const vipNewFacts = {
  vipLevel: (): number => 0,
  /** Whether it has risen since this was last asked. */
  takeRise: (): boolean => false,
};
