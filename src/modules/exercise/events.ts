export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    LILIAN_UPDATA: [];
  }
}
