export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PSYCHIC_INFO: [];
  }
}
