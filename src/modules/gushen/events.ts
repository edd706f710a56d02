export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** The server has told of the ancient gods. */
    GUSHEN: [];
  }

  interface RedPoints {
    guShenRP: boolean;
    [name: `gushengrade${number}RP`]: boolean;
  }
}
