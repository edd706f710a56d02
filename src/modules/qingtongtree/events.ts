export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    QingTongTreeUpdate: [];
  }
}
