export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    GETYUWAN_UPDATE: [];
  }
}
