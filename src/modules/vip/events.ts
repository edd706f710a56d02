export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    VIP_UPDATE: [];
    /** More or less can be bought today. */
    UPDATE_PRIVILEGE: [];
  }
}
