export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    INTENSIVE_UPDATE: [];
    /** The parts that have risen; 0 for the one that the player has chosen. */
    INTENSIVE_SUCCESS: [parts: 0 | readonly number[]];
    /** A master has risen. */
    UPGRADE_SUCCESS: [];
  }

  interface RedPoints {
    intensiveRP: boolean;
  }
}
