export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PLAYER_TITLE_UPDATE: [];
    /** A row of the list has become longer or shorter. */
    PLAYER_TITLE_OPENUPDATE: [];
    /** A row reaches below the list: it has to move up by so much. */
    MoveList: [offset: number];
  }

  interface RedPoints {
    playerTitleRP: boolean;
  }
}
