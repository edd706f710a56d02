export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    VIP_UPDATE: [];
  }
}
