import { GlovesModel } from "./GlovesModel";

/** The gauntlet. */
export const glovesFacts = {
  isOwned: (): boolean => GlovesModel.instance.state > 0,
  /** The dragon in it; 0 for none. */
  dragon: (): number => Math.max(0, GlovesModel.instance.glovesInfo?.[6] ?? 0),
};
