export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SNAKE_TOP_UPDATE: [];
  }
}
