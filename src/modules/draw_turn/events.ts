/**
 * Adds the wheels' argument-free events and their red points to the shared types.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    DRAW_TURN_UPDATE: [];
    DRAW_TURN_RUNREPLY: [];
    DRAW_TURN_NEXT_ROUND: [];
    DRAW_TURN_LOG_UPDATE: [];
  }

  interface RedPoints {
    drawTurnRP: boolean;
    petDrawTrunRP: boolean;
  }
}
