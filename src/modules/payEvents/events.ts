/**
 * Adds the update events of the payment events to GameEvents and their red points to RedPoints.
 * PayEventModel dispatches the former without arguments and sets the latter whenever a standing
 * arrives.
 */
export {};

declare module "../../base/GameEvents" {
  interface GameEvents {
    /** One of several events that count payments has changed. */
    CUMULATE_PAY_UPDATE: [];
    CONTINUE_PAY_UPDATE: [];
    CONSUME_REWARD_UPDATE: [];
    DAY_CONSUME_REWARD_UPDATE: [];
    SOARING_EVERTDATREDATE_UPDATE: [];
    CUMULATEPAY_SHENHUN_UPDATE: [];
    CUMULATEPAY_TIANZHU_UPDATE: [];
    WEEK_SINGLE_PAY_UPDATE: [];
    SOARING_CUMULATEPAY_UPDATE: [];
    SOARING_DATCONSUMEREWARD_UPDATE: [];
    SOARING_SINGLEPAY_UPDATE: [];
  }

  // The tabs in feature.ts name several of these keys as plain strings, so a key must be spelled
  // the same in both places.
  interface RedPoints {
    rechargetatoRP: boolean;
    cumulate3RP: boolean;
    cumulate2RP: boolean;
    continuePayRP: boolean;
    continuePayGrade1RP: boolean;
    continuePayGrade2RP: boolean;
    continuePayGrade3RP: boolean;
    rechargeConsumeRP: boolean;
    dayconsumeRP: boolean;
    everyDayRebateRP: boolean;
    cumulatePayShenHunRP: boolean;
    cumulatePayTianZhuRP: boolean;
    weekSinglePayRP: boolean;
    soaringCumulatePayRP: boolean;
    soaringSinglePayRP: boolean;
    soaringDayConsumeRewardRP: boolean;
    "rpCizhou_cumulateRP 86180": boolean;
    rpCizhou_ConsumeRP: boolean;
    rpCizhou_SinglePayRP: boolean;
    rpCizhou_continuePayRP: boolean;
  }
}
