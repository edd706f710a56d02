/*
 * Describes three login activities and what each brings, using the same activity ids for the
 * schedule and for the rewards. An id changed in one place only would part an activity from its
 * reward.
 */
import { activityRows } from "../plan/activities";
import { titleItem } from "../plan/economy";
import type { Content } from "../table";

const [INGOT, BOUND_INGOT, COPPER, CHEST, BOUND_TICKET] = [90140001, 90240001, 90330001, 31950001, 94252102];
/** As much as the smallest offer costs. */
const TICKETS_A_DAY = 6;
/**
 * TITLE isn't an activity: titleItem turns it into an item id.
 */
const [DAILY, FIRST, SEVEN_DAYS, TITLE] = [5700, 5701, 5702, 105];

export default {
  ...activityRows({ [DAILY]: {}, [FIRST]: {}, [SEVEN_DAYS]: {} }),
  action_login_reward: [
    { actionId: DAILY, isCommunity: 1, tipsAward: [[BOUND_TICKET, TICKETS_A_DAY]] },
    {
      actionId: FIRST,
      isCommunity: 1,
      tipsAward: [
        [INGOT, 60],
        [BOUND_INGOT, 200],
        [COPPER, 50_000],
        [CHEST, 1],
      ],
    },
    { actionId: SEVEN_DAYS, isCommunity: 1, tipsAward: [[titleItem(TITLE), 1]] },
  ],
} satisfies Content;
