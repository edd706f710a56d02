export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SNAKE_TOP_UPDATE: [];
    SNAKE_INSPIRE_UPDATE: [];
    SNAKE_HOPE_UPDATE: [];
    SNAKE_TARGET_UPDATE: [];
    SNAKE_KILL_UPDATE: [];
    SNAKE_GAME_RANK_UPDATE: [];
    SNAKE_MAX_BOSS_UPDATE: [];
    SNAKE_ATKLOG_UPDATE: [];
    /** 0 has the role look for players by itself; without a word it keeps to whom it has. */
    SNAKE_ATK_ROLE_CHANGE: [on?: 0];
    /** 0 has it look for the bosses, an id goes for that monster. */
    SNAKE_ATK_BOSS_CHANGE: [monsterId: number];
  }

  interface RedPoints {
    /** The contest runs. */
    snakeRp: boolean;
    /** Awards for crystals wait. */
    snakeAwardRp: boolean;
  }
}
