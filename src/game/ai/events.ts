export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The player's role has begun to act by itself, or stopped. */
    HUMAN_BRAIN_AI_ENABLE: [];
  }
}
