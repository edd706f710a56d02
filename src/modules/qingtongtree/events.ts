export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    QingTongTreeUpdate: [];
  }

  interface RedPoints {
    qingtongtreeRp: boolean;
  }
}
