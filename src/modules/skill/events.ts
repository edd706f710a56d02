export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SKILL_INITED: [];
  }
}
