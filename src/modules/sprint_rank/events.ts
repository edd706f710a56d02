export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SPRINT_RANK_UPDATE: [];
    SPRINT_RANK_TASK_UPDATE: [];
    /** Something that is ranked has grown, or its panel has opened: the panel tells how far the next place is. */
    SPRINT_RANK_HUODONG_ALERT: [isShown: boolean];
  }

  interface RedPoints {
    sprintRankXianQiRP: boolean;
    sprintRankLingChongRP: boolean;
    sprintRankShenBingRP: boolean;
    sprintRankXianYiRP: boolean;
    sprintRankFaBaoRP: boolean;
    sprintRankEquipmentRP: boolean;
    sprintRankFighitingRP: boolean;
  }
}
