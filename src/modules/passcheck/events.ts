export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PASSCHECK_EVENT_ALLSTATE: [];
  }
}
