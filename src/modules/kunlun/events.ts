import type { ItemRecord } from "../player/messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    KUNLUN_UPDATE: [];
    KUNLUN_STATE_UPDATE: [];
    /** What the party has given so far has come. */
    KUNLUN_GETDROPRECORD: [];
    /** The player has got something just now. */
    KUNLUN_SHOUYI: [];
    KUNLUN_SHOWSOAP: [];
    /** A catch has been judged. */
    KUNLUN_ZHUAN: [];
    KUNLUN_BAG_ADD_ITEM: [item: ItemRecord];
  }
}
