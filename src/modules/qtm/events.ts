export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The player has dragged the view. */
    CAMERA_MOVE: [isDragged: boolean];
    /** Whether the world is looked at; off while a game covers it. */
    CAMERA_ACTIVE: [isActive: boolean];
    /** Somebody behind the bronze gate has gone. */
    QTM_KILL_MONSTER: [];
    /** The player has tapped somebody there. */
    QTM_SCENE_TOUCH_MONSTER: [roleType: number, unitId: number];
  }
}
