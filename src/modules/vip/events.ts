export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    VIP_UPDATE: [];
    /** The gift of a level was claimed. */
    VIP_GET_REWARD: [];
    /** More or less can be bought today. */
    UPDATE_PRIVILEGE: [];
  }
}
