/**
 * Adds an event without arguments and a red dot to the shared types; the empty export makes this a
 * module, so the declarations merge.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    DAY_PAY_UPDATE: [];
  }

  interface RedPoints {
    daypayRP: boolean;
  }
}
