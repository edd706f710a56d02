export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SPRINT_RANK_UPDATE: [];
    /** Something that is ranked has grown, or its panel has opened: the panel tells how far the next place is. */
    SPRINT_RANK_HUODONG_ALERT: [isShown: boolean];
  }
}
