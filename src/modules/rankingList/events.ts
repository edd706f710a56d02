export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A ranking that somebody has asked for is there. */
    RANK_UPDATE: [rankType: number];
    GET_ACTOR_RANK_SHOW_REPLY: [];
    GET_ACTOR_RANK_DATA_REPLY: [];
    RANk_USER_RES: [];
    RANK_LIKE_UPDATE: [];
    RANK_POWER_EXP: [];
    /** Places have changed in the ranking of these days. */
    RANk_CHANGE: [];
    CROSS_FAMILY_RANK_CHANGE: [];
    UPDATE_HALL_SHAME_CROSS: [];
  }

  interface RedPoints {
    halloffameRP: boolean;
    halloffameRP2: boolean;
    halloffameRP3: boolean;
    [name: `rankGod${number}_${number}`]: boolean;
  }
}
