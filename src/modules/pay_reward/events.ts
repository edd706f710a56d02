export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    PAYREWARD_UPDATE: [];
    /** A draw has been made. */
    PAYREWARD_RUNREPLY: [];
    PAYREWARD_BROADCAST_LIST: [];
    PAYREWARD_OPENRECORD: [];
    /** What a single draw has brought may fly to the bag from here. */
    PAY_REWARD_EFFECT: [
      gain: readonly [itemId: number, from: { readonly x: number; readonly y: number }, height: number],
    ];
  }

  interface RedPoints {
    payRewardRP: boolean;
  }
}
