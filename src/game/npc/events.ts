export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SCENE_NPC_GATHER_STATE_UPDATE: [];
    /** The player has come to another thing that can be gathered. */
    SCENE_TRIGGERED_NPC_UPDATE: [];
  }
}
