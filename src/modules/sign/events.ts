/**
 * Merges the sign-in's argument-free events and red points into the shared types.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    BLESSING_UPDATE: [];
    GET_SIGN: [];
    SIGN_REPLY: [];
    APP_ACTIVITY_UPDATE: [];
  }

  interface RedPoints {
    signRP: boolean;
    appSignRP: boolean;
  }
}
