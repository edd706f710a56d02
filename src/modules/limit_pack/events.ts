export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    LIMIT_PACK_UPDATE: [];
  }
}
