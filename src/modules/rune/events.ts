export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    RUNE_UPDATE: [];
    RUNE_INALY_SUCCEED: [slot: number];
    /** A place has been touched or chosen; it counts from 0. */
    RUNE_INALY_SELECT: [index: number];
    RUNE_RESOLVE_SUCCEED: [];
    /** What is chosen to be resolved has changed. */
    updateResolveItems: [];
    /** The filters have changed: rows choose themselves anew. */
    setCheck: [];
  }

  interface RedPoints {
    runeRP: boolean;
  }
}
