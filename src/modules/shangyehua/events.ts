export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ZHIZUN_UPDATE: [];
  }
}
