export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    VAULTLOGS_EVENT_GET: [];
    VAULTLOGS_EVENT_UPDATE: [isNewLevel: boolean];
  }
}
