import type { ItemRecord } from "../player/messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The server has answered; `ComposeModel` holds the code and what was made. */
    COMPOSE_REPLY: [];
    RESOLVE_REPLY: [];
    /** What can be made and dissolved has been worked out anew. */
    COMPOSE_RED_UPDATE: [];
    /** Another piece lies in a pit of composed equipment, or one has been taken out. */
    ADD_EQUIP: [];
    /** A player without spirit tools has read where they come from. */
    DRAW_CLOSE_DIALOG: [];
    /** The player has chosen what goes into the pits of the forge. */
    COMMON_EQUIPSEL_SELITEM: [records: readonly ItemRecord[]];
  }

  interface RedPoints {
    forgeEquipRP: boolean;
    redEquipComposeRP: boolean;
    forgeGreatBeastRP: boolean;
    fivewalkEquipRP: boolean;
    resolveRP: boolean;
  }
}
