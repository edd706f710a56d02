import { PetModel } from "./PetModel";

/** What others ask of the pets. */
export const petFacts = {
  /** The head of the pet that fights beside the player; "" for none. */
  head(): string {
    const { cfg } = PetModel.instance;
    const first = PetModel.instance.getPetGroupData()?.find(({ groupMember }) => groupMember > 0);
    return cfg.getCfgByOccId(first?.groupMember ?? 0)?.head ?? "";
  },
};
