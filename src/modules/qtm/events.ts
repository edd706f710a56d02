export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The player has dragged the view. */
    CAMERA_MOVE: [isDragged: boolean];
    QTM_KILL_MONSTER: [];
  }
}
