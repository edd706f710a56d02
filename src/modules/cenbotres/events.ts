/**
 * The empty export makes this a module, so the declarations extend GameEvents.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    CENBOTRES_ALL_RECORD: [];
    CENBOTRES_EVENT_AWARDUPDATE: [];
  }

  interface RedPoints {
    [name: `cenbotresRP${number}`]: boolean;
  }
}
