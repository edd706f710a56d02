export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    MAGIC_POSITION_UPDATE: [];
    MAGIC_POSITION_TASK_UPDATE: [];
    /** The reward of a task has been claimed. */
    MAGIC_POSITION_GET_AWARD: [];
    /** The reward of a rank has been claimed: the next one may wait on another page. */
    MAGIC_POSITION_JUMP: [];
  }

  interface RedPoints {
    magicPositionRP: boolean;
  }
}
