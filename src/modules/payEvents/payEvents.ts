/*
 * Lists the payment and spending events as data, so that what sets one apart from another lies in
 * its record and not in a class of its own. While the module loads, `event` turns each entry's
 * five message numbers into typed requests and replies, taking the request bodies from the entry's
 * `form`. The finished records go into `payEvents`, where shared code can read which messages to
 * send and hear, which signal and red point belong to them, and which texts to show. Nothing here
 * keeps a player's progress.
 */
import type { GameSignal, RedPoint } from "../../base/GameEvents";
import type { Body } from "../../net/codec";
import { int, type MessageId, reply, request, tuple } from "../../net/message";
import {
  type Form,
  festivalSingles,
  festivalSums,
  grades,
  mergedDays,
  mergedSums,
  nodes,
  openingSums,
  singles,
  soaringSingles,
  soaringSums,
  sums,
  sumsOfFunction,
} from "./forms";

/** What an event counts: money, ingots that are spent, days on which enough was paid, or payments of one sum. */
export type Counted = "yuan" | "ingots" | "days" | "payments";

/** An event that rewards payments or spending. Its tiers stand in the table `pay_tier` by its name. */
export interface PayEvent {
  /**
   * Key of its rows in `pay_tier`, so renaming an event means renaming its rows too.
   */
  readonly name: string;
  /**
   * Often the same number as `panelId`, but not to be swapped for it: `singleSoul` is function 196
   * and panel 902114. For `festivalDay` the number 86180 stands a second time, as the argument of
   * `sumsOfFunction`, and both have to change together.
   */
  readonly funcId: number;
  /**
   * Differs from event to event even where title and form are alike, as with 902114, 902116 and
   * 902115 for the three weekly single payments.
   */
  readonly panelId: number;
  /**
   * Independent of `period`: ingots count by the week in `consume` but by the day in `dayConsume`.
   * It has to fit the form, since the tiers are measured in this unit.
   */
  readonly counted: Counted;
  /** A week from Monday on, a day, the first days of a server, or as long as it ranks the same line of growth. */
  readonly period: "week" | "day" | "opening" | "turn";
  /**
   * Gives the bodies of both requests, `asked` for `ask` and `claimed` for `claim`. Several events
   * share one form, so a change to `sums` reaches `cumulate`, `consume` and `cumulate3` at once.
   */
  readonly form: Form;
  /** 0 where the server tells it by itself. */
  readonly ask: MessageId<Body>;
  /**
   * Carries bare numbers; how many there are and in which order is up to `form.claimed`.
   */
  readonly claim: MessageId<readonly number[]>;
  /**
   * May have the same number as `changed`: `singleWeek` gives 16819321 for both. Code that
   * subscribes to the two has to allow for that.
   */
  readonly info: MessageId<Body>;
  /**
   * Has the same body type as `info`, so one handler can read both.
   */
  readonly changed: MessageId<Body>;
  /**
   * Brings a code and nothing else, neither the event nor the tier. `singleSoul` and `singleBead`
   * even share the number 16819323, so the answer alone doesn't show which of them was claimed.
   */
  readonly claimed: MessageId<readonly [code: number]>;
  /**
   * Shared between events: `cumulate`, `cumulate3`, `opening` and `festivalDay` all name
   * `CUMULATE_PAY_UPDATE`. The name of the signal therefore doesn't tell a listener which of them
   * has changed.
   */
  readonly event: GameSignal;
  /**
   * Unlike the signal, it differs for each event in the list, so one event can be lit without the
   * others.
   */
  readonly redPoint: RedPoint;
  /** Points of its grades. */
  readonly gradePoints?: readonly RedPoint[];
  /**
   * Shown to the player and not unique; `name` is what tells two events apart.
   */
  readonly title: string;
  /**
   * May hold line breaks, written as `\n`.
   */
  readonly about: string;
  /** Stands at its head instead of that of all others. */
  readonly banner?: string;
  /** Days that have passed without their payment can be made up for, at a price for each grade. */
  readonly makeUp?: {
    /**
     * Names the grade but no day, so the request can't choose which missed day is made up for.
     */
    readonly ask: MessageId<readonly [grade: number]>;
    /**
     * Built by hand in the entry, as is `ask` beside it, because `Ids` has room for the five
     * common messages alone.
     */
    readonly answered: MessageId<readonly [code: number]>;
    /** The parameter with the prices, in ingots. */
    readonly prices: number;
  };
  /** Shows on its banner what the last tier brings. */
  readonly showsLast?: true;
  /** The window where its ingots are spent; without one it is the shop. */
  readonly spentIn?: number;
  /** Offers the supreme privilege below its tiers. */
  readonly offersPrivilege?: true;
}

/**
 * The order matters: all five are plain numbers, so two that are swapped still compile. The first
 * two are sent by the client, the last three come from the server.
 */
type Ids = readonly [ask: number, claim: number, info: number, changed: number, claimed: number];
/**
 * Fields that `event` fills in. They are left out of the record's type, so an entry can't set them
 * by hand; a further message needs a place here, in `Ids` and in `event`.
 */
type Told = "ask" | "claim" | "info" | "changed" | "claimed";

/**
 * Builds a full event from its numbers and the rest of its record. For `cumulate`, 2100252 becomes
 * `ask` with the body `sums.asked`, 2100253 becomes `claim` with `sums.claimed`, and the last
 * three become replies.
 */
function event(ids: Ids, record: Omit<PayEvent, Told>): PayEvent {
  // A 0 for `ask`, as in `festivalConsume`, goes through like any other number and yields a
  // request too, so whoever sends it has to look for the 0 first.
  const [ask, claim, info, changed, claimed] = ids;
  // The forms are read at once, while this module loads. If `./forms` came to import this module
  // for its values, the cycle could leave a form unset at this point and loading would fail.
  return {
    ...record,
    ask: request(ask, record.form.asked),
    claim: request(claim, record.form.claimed),
    info: reply(info),
    changed: reply(changed),
    claimed: reply(claimed),
  };
}

/**
 * Window that `mergeCost` names in `spentIn`, so its players are led there and not to the shop.
 */
const MERGED_WHEEL = 773;
/**
 * Tells the player that several payments don't add up. Each event that counts `payments` uses it,
 * so a new wording shows in all of them. It ends without a full stop, which `singleSoul` and
 * `singleBead` add themselves. It has to stand above `payEvents`, which reads it while loading.
 */
const SINGLE = "单笔充值指定金额可领取对应奖励，多次充值金额不累加";

/** All of them. A new one takes a line here, its tiers among the rows and its function in the plan. */
export const payEvents: readonly PayEvent[] = [
  event([2100252, 2100253, 16780716, 16780717, 16780718], {
    name: "cumulate",
    funcId: 902110,
    panelId: 144,
    counted: "yuan",
    period: "week",
    form: sums,
    event: "CUMULATE_PAY_UPDATE",
    redPoint: "rechargetatoRP",
    title: "累计充值",
    about: "本周累计充值达到指定金额\n即可领取豪礼",
  }),
  event([2100452, 2100453, 16780816, 16780817, 16780818], {
    name: "continue",
    funcId: 902151,
    panelId: 156,
    counted: "days",
    period: "week",
    form: grades,
    event: "CONTINUE_PAY_UPDATE",
    redPoint: "continuePayRP",
    gradePoints: ["continuePayGrade1RP", "continuePayGrade2RP", "continuePayGrade3RP"],
    title: "连续充值",
    about: "每日充值达到指定金额\n天数越多奖励越丰厚",
  }),
  event([2100652, 2100653, 16781016, 16781017, 16781018], {
    name: "consume",
    funcId: 902152,
    panelId: 155,
    counted: "ingots",
    period: "week",
    form: sums,
    event: "CONSUME_REWARD_UPDATE",
    redPoint: "rechargeConsumeRP",
    title: "冲榜累充",
    about: "本周累计消费元宝达到指定数量\n即可领取豪礼",
  }),
  event([2100449, 2100450, 16781936, 16781937, 16781938], {
    name: "cumulate3",
    funcId: 902111,
    panelId: 902111,
    counted: "yuan",
    period: "week",
    form: sums,
    event: "CUMULATE_PAY_UPDATE",
    redPoint: "cumulate3RP",
    offersPrivilege: true,
    title: "累充豪礼",
    about: "活动期间，累计充值达到指定金额，即可领取豪礼",
  }),
  event([2101662, 2101663, 16781926, 16781927, 16781928], {
    name: "opening",
    funcId: 902112,
    panelId: 902112,
    counted: "yuan",
    period: "opening",
    form: openingSums,
    event: "CUMULATE_PAY_UPDATE",
    redPoint: "cumulate2RP",
    title: "冲榜累充",
    about: "开服前七日累计充值\n助你冲榜登顶",
  }),
  event([2102162, 2102163, 16782426, 16782427, 16782428], {
    name: "dayConsume",
    funcId: 902113,
    panelId: 902113,
    counted: "ingots",
    period: "day",
    form: openingSums,
    event: "DAY_CONSUME_REWARD_UPDATE",
    redPoint: "dayconsumeRP",
    title: "冲榜累充",
    about: "开服前七日，每日消费元宝\n次日重新累计",
  }),
  event([2103362, 2103363, 16783626, 16783627, 16783628], {
    name: "rebate",
    funcId: 173,
    panelId: 294,
    counted: "days",
    period: "week",
    form: nodes,
    event: "SOARING_EVERTDATREDATE_UPDATE",
    redPoint: "everyDayRebateRP",
    showsLast: true,
    title: "天天返利",
    about: "每日充值，日日返利\n充满七日可得大奖",
    banner: "claims/bg_claims_days.jpg",
  }),
  event([2104162, 2104163, 16784426, 16784426, 16819323], {
    name: "singleSoul",
    funcId: 196,
    panelId: 902114,
    counted: "payments",
    period: "week",
    form: singles,
    event: "CUMULATEPAY_SHENHUN_UPDATE",
    redPoint: "cumulatePayShenHunRP",
    offersPrivilege: true,
    title: "单笔充值",
    about: `${SINGLE}。`,
  }),
  event([2104164, 2104165, 16784428, 16784428, 16819323], {
    name: "singleBead",
    funcId: 197,
    panelId: 902116,
    counted: "payments",
    period: "week",
    form: singles,
    event: "CUMULATEPAY_TIANZHU_UPDATE",
    redPoint: "cumulatePayTianZhuRP",
    offersPrivilege: true,
    title: "单笔充值",
    about: `${SINGLE}。`,
  }),
  event([2139257, 2139258, 16819321, 16819321, 16819322], {
    name: "singleWeek",
    funcId: 210,
    panelId: 902115,
    counted: "payments",
    period: "week",
    form: singles,
    event: "WEEK_SINGLE_PAY_UPDATE",
    redPoint: "weekSinglePayRP",
    offersPrivilege: true,
    title: "单笔充值",
    about: SINGLE,
  }),
  // Those beside the ranking by points.
  event([2102562, 2102563, 16783026, 16783027, 16783028], {
    name: "soaring",
    funcId: 168,
    panelId: 902403,
    counted: "yuan",
    period: "turn",
    form: soaringSums,
    event: "SOARING_CUMULATEPAY_UPDATE",
    redPoint: "soaringCumulatePayRP",
    title: "累计充值",
    about: "本轮积分冲榜期间累计充值\n助你一举登顶",
  }),
  event([2102662, 2102663, 16783029, 16783030, 16783031], {
    name: "soaringSingle",
    funcId: 169,
    panelId: 902404,
    counted: "payments",
    period: "turn",
    form: soaringSingles,
    event: "SOARING_SINGLEPAY_UPDATE",
    redPoint: "soaringSinglePayRP",
    title: "单笔充值",
    about: SINGLE,
  }),
  event([2102762, 2102763, 16783032, 16783033, 16783034], {
    name: "soaringConsume",
    funcId: 170,
    panelId: 902405,
    counted: "ingots",
    period: "day",
    form: soaringSums,
    event: "SOARING_DATCONSUMEREWARD_UPDATE",
    redPoint: "soaringDayConsumeRewardRP",
    title: "每日消费",
    about: "每日消费元宝领取豪礼\n次日重新累计",
  }),
  // Those of merged servers.
  event([2139576, 2139577, 16806948, 16806948, 16806949], {
    name: "mergeTotal",
    funcId: 902463,
    panelId: 902463,
    counted: "yuan",
    period: "week",
    form: mergedSums,
    event: "MERGE_CUMULATELE_PAY_INFO_REPLY",
    redPoint: "mergeTotalRP",
    title: "累计充值",
    about: "合服盛典期间累计充值\n即可领取豪礼",
    banner: "store/banner_hefuhuodong_1.png",
  }),
  event([2139578, 2139579, 16806950, 16806950, 16806951], {
    name: "mergeSingle",
    funcId: 902464,
    panelId: 902464,
    counted: "payments",
    period: "week",
    form: mergedSums,
    event: "MERGE_SINGLE_PAY_INFO_REPLY",
    redPoint: "mergeSingleRP",
    title: "单笔充值",
    about: SINGLE,
    banner: "store/banner_hefuhuodong_3.png",
  }),
  event([2139574, 2139575, 16806946, 16806946, 16806947], {
    name: "mergeCost",
    funcId: 902465,
    panelId: 902465,
    counted: "ingots",
    period: "week",
    form: mergedSums,
    event: "MERGE_CONSUME_REWARD_INFO_REPLY",
    redPoint: "mergeCostRP",
    title: "累计消费",
    about: "合服盛典期间累计消费元宝\n即可领取豪礼",
    banner: "store/banner_hefuhuodong_4.png",
    spentIn: MERGED_WHEEL,
  }),
  event([2139572, 2139573, 16806944, 16806944, 16806945], {
    name: "mergeContinue",
    funcId: 902466,
    panelId: 902466,
    counted: "days",
    period: "week",
    form: mergedDays,
    event: "MERGE_CONTINUE_PAY_INFO_REPLY",
    redPoint: "mergeContinueRP",
    title: "连续充值",
    about: "合服盛典期间每日充值\n天数越多奖励越丰厚",
  }),
  // Those of the festival.
  event([2119982, 2119984, 16805966, 16805966, 16805968], {
    name: "festivalDay",
    funcId: 86180,
    panelId: 902231,
    counted: "yuan",
    period: "day",
    form: sumsOfFunction(86180),
    event: "CUMULATE_PAY_UPDATE",
    redPoint: "rpCizhou_cumulateRP 86180",
    title: "每日充值",
    about: "盛典期间每日累计充值\n次日重新累计",
  }),
  event([0, 2119989, 16805973, 16805973, 16805974], {
    name: "festivalConsume",
    funcId: 902232,
    panelId: 902232,
    counted: "ingots",
    period: "week",
    form: festivalSums,
    event: "SOARING_DATCONSUMEREWARD_UPDATE",
    redPoint: "rpCizhou_ConsumeRP",
    title: "累计消费",
    about: "盛典期间累计消费元宝\n即可领取豪礼",
  }),
  event([2119985, 2119986, 16805969, 16805969, 16805970], {
    name: "festivalSingle",
    funcId: 902233,
    panelId: 902233,
    counted: "payments",
    period: "week",
    form: festivalSingles,
    event: "SOARING_SINGLEPAY_UPDATE",
    redPoint: "rpCizhou_SinglePayRP",
    title: "单笔充值",
    about: SINGLE,
  }),
  event([2119987, 2119988, 16805971, 16805971, 16805972], {
    name: "festivalContinue",
    funcId: 902234,
    panelId: 902234,
    counted: "days",
    period: "week",
    form: grades,
    event: "CONTINUE_PAY_UPDATE",
    redPoint: "rpCizhou_continuePayRP",
    title: "连续充值",
    about: "盛典期间每日充值达标\n错过的日子可以补签",
    makeUp: { ask: request(2119992, tuple(int)), answered: reply(16805977), prices: 902234 },
  }),
];
