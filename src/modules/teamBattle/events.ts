export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    TEAM_COPY_ASK_LIST_UPDATE: [];
  }
}
