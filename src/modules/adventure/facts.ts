import { AdventureModel } from "./AdventureModel";

export const adventureFacts = {
  /** The player has left an adventure's copy: what has dropped there is his. */
  forgetDrops: (): void => AdventureModel.instance.clearDrops(),
};
