import type { Cast } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The server lets the player onto a map; it isn't loaded yet. */
    GANE_ENTER_SCENE_RES: [];
    MOVE_MAP_REPLY: [];
    SCENE_ENTER: [mapId: number];
    SCENE_LEAVE: [mapId: number];
    minigane_eterscene: [];
    /** The map is loaded, and the server knows it. */
    PLAYER_CLIENT_READY: [];
    SCENE_ADD_MONSTERS: [];
    SCENE_ADD_BOSS: [kind: number];
    SCENE_ADD_HUMANS: [];
    SCENE_REMOVE_UNITS: [ids: readonly number[]];
    /** Players have come into view or left it. */
    BOSS_SHOW_PLAYER_INFO: [];
    BOSS_OWNER_CHANGE: [];
    BROAD_CAST_PLAY_SKILL: [cast: Cast];
    ROLE_REVIVE: [];
    /** The thrown bomb has hit: how many hundredths of his life it took. */
    JIZU_GAME_BOMB_HURT: [hit: readonly [targetId: number, share: number, sourceId: number, isDead: boolean]];
  }
}
