import type { RankedPlayer } from "./DamageRanking";
import type { BossRow, Damage } from "./messages";

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** A fight has begun in the copy, or is over. */
    DUNGEON_BROADCAST_BEGIN_COMBAT: [];
    /** The banner of the gate has gone, or doesn't come. */
    DUNGEON_GATE_ANNOUNCED: [];
    DUNGEON_BROADCAST_COPY_MONSTER_WARE: [];
    DUNGEON_BROADCAST_COPY_STAR: [];
    DUNGEON_INSPIRE_UPDATE: [];
    DUNGEON_UPDATE_JOIN_AWARD: [];
    DUNGEON_TIMES_UPDATE: [];
    DUNGEON_SCENE_STATE_UPDATE: [];
    DUNGEON_BOSS_UPDATE: [];
    /** These bosses have died, or are back. */
    DUNGEON_BOSS_DEAD_REVIVE: [rows: readonly BossRow[]];
    DUNGEON_BOSS_TIMES_UPDATE: [];
    /** The player has chosen which bosses he follows, and which kinds his role goes for by itself. */
    MULTI_BOSS_FOLLOWS_UPDATE: [];
    BOSS_AUTO_FIGHT_UPDATE: [];
    /** A boss that the player follows is about to come back. */
    DUNGEON_BOSS_REVIVE_TIP: [bossId: number];
    DUNGEON_BOSS_RANKS_TOP_CHANGED: [first: Damage];
    DUNGEON_BOSS_RANKS_UPDATE: [topPlayer: RankedPlayer | null];
    DUNGEON_BOSS_RANKS_UPDATENEW: [];
    /** What stands at the left of the battle display finds its place anew. */
    ZD_ROLE_PANEL_OPEN: [];
    /** The ranking of damage stands at the top of the screen, or has gone from there. */
    SCENE_BOSS_RANK_OPEN: [];
    SCENE_BOSS_RANK_CLOSE: [];
  }

  interface RedPoints {
    multiBossRP: boolean;
    threeWorldsRP: boolean;
    bossHomeRP: boolean;
  }
}
