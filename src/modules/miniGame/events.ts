export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** Which levels of the mini-games are passed, or give something, has changed. */
    minigame_rwdList_responce: [];
    /** A game is over; its scene is left now. */
    minigane_leavescene: [game: number];
  }
  interface RedPoints {
    mini_gameRP: boolean;
  }
}
