/*
 * Produces two sets of login rewards: one for the first seven days, with a row for each VIP step,
 * and one for sixty counted days.
 */
import { activityRows } from "../plan/activities";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const [BOUND_INGOT, COPPER, STRENGTHENING] = [90240001, 90330001, 11140001];
const CUMULATIVE = 2401;
const DAYS = 60;
/** The first days of a server: something for everybody, more for who has paid. */
const SERVER_DAYS = 7;
/**
 * The place in this list scales the reward and ends the id: day 7 at VIP 8 is row 73, with 220
 * ingots, 40 stones and 3 gems.
 */
const BY_VIP = [0, 1, 4, 8];
const CHOSEN_GEM = 31850001;
const WEEK = 7;

/**
 * Kept in a constant because the export must join its action_open with a second one; a plain
 * spread would let the later list replace the earlier.
 */
const fromPlan = opens({ 902341: {} });

export default {
  ...fromPlan,
  action_open: [...fromPlan.action_open, ...activityRows({ 191: {} }).action_open],
  login_reward: Array.from({ length: SERVER_DAYS }, (_, before) =>
    BY_VIP.map((vip, i) => ({
      id: 10 * (before + 1) + i,
      rankedType: 1,
      typeParame: before + 1,
      vip,
      text: vip > 0 ? `SVIP${vip}登录可领取` : "登录可领取",
      reward: [
        [BOUND_INGOT, 40 * (i + 1) + 10 * before] as const,
        [STRENGTHENING, 10 * (i + 1)] as const,
        ...(vip > 0 ? [[CHOSEN_GEM, i] as const] : []),
      ],
    })),
  ).flat(),
  day_gift: Array.from({ length: DAYS }, (_, before) => {
    const day = before + 1;
    // Day 7 brings 100 ingots instead of 20, and so does each seventh day after it.
    const times = day % WEEK === 0 ? 5 : 1;
    return {
      id: CUMULATIVE * 1000 + day,
      kind: CUMULATIVE,
      day,
      reward: [
        [BOUND_INGOT, 20 * times] as const,
        [COPPER, 10_000 * times] as const,
        [STRENGTHENING, 2 * times] as const,
      ],
    };
  }),
} satisfies Content;
