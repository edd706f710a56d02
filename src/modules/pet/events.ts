export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The server has answered a roll of skills; the pets follow. */
    PET_REFRESH_SKILL: [];
  }
}
