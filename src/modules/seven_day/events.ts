export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    SEVEN_DAY_INFO_UPDATA: [];
  }
}
