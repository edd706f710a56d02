export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** What is known of the wave challenge has changed. */
    PomoGetInfoRes: [];
    /** A run of the wave challenge is over, or has jumped ahead. */
    PomoSceneInfo: [];
  }
  interface RedPoints {
    rpActivityBCSaodang: boolean;
    rpActivityBCTask: boolean;
    rpActivityBCReward: boolean;
    rpActivityBCFight: boolean;
  }
}
