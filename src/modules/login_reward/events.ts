export {};

declare module "../../base/GameEvents" {
  interface RedPoints {
    loginaddupRP: boolean;
  }
}
