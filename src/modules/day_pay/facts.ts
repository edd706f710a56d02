/** The payments of the day, and what is said of them under their entry. */
export interface DayPay {
  readonly isOnOffer: boolean;
  readonly hasRest: boolean;
  readonly tip: string;
  readonly colour: string;
}

export const dayPayFacts = {
  offer: (): DayPay => ({ isOnOffer: false, hasRest: false, tip: "大量材料", colour: "ffea9f" }),
  /** Whether the player has paid as much today as this tier asks for; the first is 0. */
  isReached: (_tier: number): boolean => false,
  /** The item among the day's rewards that brings a system on at once. */
  advancer: (): readonly [itemId: number, count: number] | null => null,
};
