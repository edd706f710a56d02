/**
 * Adds the golden body event and red dot to the shared types; the empty export makes this a
 * module, so the block extends the existing interfaces.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /**
     * The event carries no arguments, so listeners read the model.
     */
    GOLD_BODY_UPDATE: [];
  }

  interface RedPoints {
    goldBodyRP: boolean;
  }
}
