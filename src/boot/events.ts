export {};

declare module "../base/GameEvents" {
  interface GameEvents {
    PRE_LOAD_OVER: [];
    /** The stage has another size. */
    RESIZE_UI: [];
  }
}
