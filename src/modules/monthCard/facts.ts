import { MonthCardModel } from "./MonthCardModel";

export const monthCardFacts = {
  isOwned: (): boolean => MonthCardModel.instance.isMonthCardActive(),
  /** The month pass, which brings something each day. */
  hasPass: (): boolean => MonthCardModel.instance.hasMonthPass(),
};
