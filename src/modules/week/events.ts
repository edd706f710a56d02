export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    ACTIVITY_WEEK_UPDATE: [];
    ACTIVITY_WEEK_KUANGHUAN_UPDATE: [];
  }
}
