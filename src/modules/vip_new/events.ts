export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    VIPF_UPDATE: [];
  }
}
