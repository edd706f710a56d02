export {};

type Item = readonly [itemId: number, count: number];

declare module "../../base/GameEvents" {
  interface GameEvents {
    SERVER_ACTIVITY_BASE_DRAW_REPLY: [subFuncId: number];
    SERVER_ACTIVITY_BASE_GIFT_REPLY: [subFuncId: number];
    SERVER_ACTIVITY_BASE_RANK_REPLY: [subFuncId: number];
    SERVER_ACTIVITY_BASE_OPERATE_REPLY_SUCCESS: [subFuncId: number];
    SERVER_ACTIVITY_BASE_POOL_VALUE_REPLY: [subFuncId: number, value: number];
    /** What a draw has brought, for the board to show: the slot, and all that was won. */
    SERVER_ACTIVITY_BASE_DRAW_SHOW: [subFuncId: number, slot: number, rewards: readonly Item[]];
    /** The player's state in a common activity has changed, whatever its kind. */
    SERVER_ACTIVITY_BASE_UPDATE: [subFuncId: number];
  }

  interface RedPoints {
    [name: `activityCommon${string}RP`]: boolean;
  }
}
