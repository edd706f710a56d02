import type { ItemRecord } from "../player/messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The contents of all bags have come. */
    BAG_DATA_GOT: [];
    BAG_UPDATE: [bagId: number];
    BAG_ADD_ITEM: [item: ItemRecord];
    BAG_REMOVE_ITEM: [item: ItemRecord];
    SMELT_UPDATE: [];
    SMELT_SUCCEED: [];
    SELECT_SMELT_UPDATE: [];
    /** Whether missing items are bought without asking. */
    LACK_PROP_REMIND_CHANGE: [];
  }

  interface RedPoints {
    bagRP: boolean;
    smeltRP: boolean;
  }
}
