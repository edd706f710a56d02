/**
 * Adds an event without arguments to the shared event map.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    LILIAN_XUNBAO_UPDATE: [];
  }
}
