export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    STONE_UPDATA: [];
    UP_MASTER: [];
    /** The gem of the chosen pit is new or has risen. */
    UP_EFFECT: [];
    ONEKEY_UP_EFFECT: [];
    /** The player wants to see the gems for a pit. */
    SELECT_PIT: [pit: number];
  }

  interface RedPoints {
    stoneRP: boolean;
  }
}
