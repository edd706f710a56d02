import type { PointLike } from "../../engine/display/Sprite";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A role has lost its life; how it falls is shown next, and then "unit_dead" is raised. */
    unit_dead_ready: [unit: readonly [id: number, occ: number]];
    unit_dead: [unit: readonly [id: number, occ: number, pos: PointLike | undefined]];
    /** The player stands at the bomb with this id, or has left it. */
    JIZU_GAME_GATHER: [id?: number, occ?: number];
    PLAYER_TRIGGER_NPC: [id: number];
  }
}
