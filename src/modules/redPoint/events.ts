/**
 * Adds RED_POINT, which carries a RedPoint, to the shared event map.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    RED_POINT: [name: RedPoint];
  }
}
