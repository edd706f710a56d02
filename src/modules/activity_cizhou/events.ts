export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Somebody has sent the player flowers. */
    ActivityCizhouFlowerSend: [];
  }
}
