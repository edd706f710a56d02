export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    TEAM_ACIENT_INFO: [];
    /** A floor is settled, and when the next one is timed. */
    TEAM_ACIENT_SCENE_INFO: [];
    TEAM_ACIENT_TIME_SYNC: [];
  }

  interface RedPoints {
    teamAcientRewardRP: boolean;
  }
}
