export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A rune has been forged or taken apart. */
    RUNE_COMPOSE: [];
    /** The box for forged runes has risen by a stage. */
    RUNE_STAGE_UPDATE: [];
    /** Another rune lies in the box. */
    RUNE_BOX_UPDATE: [];
  }

  interface RedPoints {
    rune_baoxiaRP: boolean;
    rune_dazaoRP: boolean;
  }
}
