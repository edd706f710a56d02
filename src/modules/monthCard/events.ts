export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    GET_MONTH_CARD_INFO_REPLY: [];
    UPDATE_MONTH_CARD_INFO: [];
  }
}
