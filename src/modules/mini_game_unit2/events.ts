export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    MINI_GAME_ZOMBIE_UPDATE_SKILL: [];
    /** The dead have struck the player. */
    MINI_GAME_ZOMBIE_UPDATE_HP: [];
    MINI_GAME_ZOMBIE_UPDATE_EXP: [];
    MINI_GAME_ZOMBIE_UPDATE_BUFF: [];
    /** Somebody has thrown something, and rests now. */
    SKILL_CD_UPDATA: [skillId: number];
  }
}
