export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ZXIANYU_UPDATE: [];
  }
}
