export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** After everything that the server has told of the rebirth. */
    BORN_UPDATE: [];
    /** The player has advanced. */
    BORN_EFFECT: [];
  }

  interface RedPoints {
    bornRP: boolean;
  }
}
