export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** All bosses that one meets alone are told, or some of them have changed. */
    GET_SINGLE_BOSS: [];
    UPDATE_SINGLE_BOSS: [];
  }

  interface RedPoints {
    singleBossRP: boolean;
    storyBossRP: boolean;
  }
}
