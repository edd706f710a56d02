export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    BLESSING_UPDATE: [];
  }
}
