/**
 * Adds the carnival's red point key to the shared types.
 */
export {};

declare module "../../base/GameEvents" {
  interface RedPoints {
    theCarnivalRP: boolean;
  }
}
