export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The buffs on the player's own role have changed. */
    UPDATE_BUFF_LIST: [];
  }
}
