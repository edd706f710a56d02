import { SevenDayGiftModel } from "./SevenDayGiftModel";

/** The gifts of a player's first week. */
export const sevenDayFacts = {
  /** Today's can be claimed, a later one waits, or all are gone. */
  state(): "today" | "later" | "over" {
    const model = SevenDayGiftModel.instance;
    if (!model.sevenDayInfo || model.isALlRewardGot()) return "over";
    return model.checkRP()[0] ? "today" : "later";
  },
};
