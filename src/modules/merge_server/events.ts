/**
 * Adds the events and red points of merged servers to the shared interfaces by declaration
 * merging, with no effect at run time. The empty export turns the file into a module, which such
 * an augmentation needs.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    MERGE_CUMULATELE_PAY_INFO_REPLY: [];
    MERGE_SINGLE_PAY_INFO_REPLY: [];
    MERGE_CONSUME_REWARD_INFO_REPLY: [];
    MERGE_CONTINUE_PAY_INFO_REPLY: [];
    MERGE_GIFT_INFO_REPLY: [];
    MERGE_TURN_INFO_REPLY: [];
    MERGE_TURN_GIVE_REPLY: [];
    MERGE_XUN_BAO_INFO_REPLY: [];
    MERGE_REBATE_INFO_REPLY: [];
    MERGE_XUNBAO_LOG_REPLY: [];
    MERGE_FAMILY_INFO_REPLY: [];
    MERGE_PERSON_RANK_REPLY: [];
  }

  interface RedPoints {
    mergeTotalRP: boolean;
    mergeSingleRP: boolean;
    mergeCostRP: boolean;
    mergeContinueRP: boolean;
    mergeXunBaoRP: boolean;
    mergeRebateRP: boolean;
    mergeGiftRP: boolean;
    mergeChallengeRP: boolean;
  }
}
