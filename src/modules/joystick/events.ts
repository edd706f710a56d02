/**
 * Adds the two joystick events, both without arguments, to GameEvents.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    JOY_STICK: [];
    JOY_STICKUP: [];
  }
}
