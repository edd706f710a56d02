/**
 * Adds the gauntlet's event and its two red points to the shared interfaces, for type checking
 * alone.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    GLOVES_INFO_UPDATE: [];
  }

  interface RedPoints {
    glovesRP: boolean;
    glovesBuyRP: boolean;
  }
}
