export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    XIANFU_AREA_UPTATE: [];
    XIANFU_PET_UPDATE: [];
  }
}
