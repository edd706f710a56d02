/*
 * Builds seven daily awards: days one to six drop the first two items of payBrings, day seven
 * keeps them all.
 */
import { activityRows } from "../plan/activities";
import { payBrings } from "../plan/economy";
import type { Content } from "../table";

export default {
  ...activityRows({ 27240: {} }),
  pay_reward_day: Array.from({ length: 7 }, (_, before) => ({
    day: before + 1,
    award: payBrings(before === 6 ? 60 : 10 + 4 * before, before).slice(before === 6 ? 0 : 2),
  })),
} satisfies Content;
