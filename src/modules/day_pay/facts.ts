import { DayPayModel, RUNNING } from "./DayPayModel";

/** The payments of the day, and what is said of them under their entry. */
export interface DayPay {
  readonly isOnOffer: boolean;
  readonly hasRest: boolean;
  readonly tip: string;
  readonly colour: string;
}

export const dayPayFacts = {
  offer(): DayPay {
    const model = DayPayModel.instance;
    const [tip, colour] = model.getEnterTips();
    return { isOnOffer: model.giveState === RUNNING, hasRest: model.ISover(), tip, colour };
  },
  /** Whether the player has paid as much today as this tier asks for; the first is 0. */
  isReached: (tier: number): boolean => !DayPayModel.instance.getStateBydangCi(tier),
  /** The item among the day's rewards that brings a system on at once. */
  advancer: (): readonly [itemId: number, count: number] | null => DayPayModel.instance.row?.rewards3[0] ?? null,
};
