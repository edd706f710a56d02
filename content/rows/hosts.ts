/*
 * Gives three ways of logging in the same reward.
 */
import type { Content } from "../table";

const BOUND_INGOT = 90240001;
const COPPER = 90330001;

const REWARD = [
  [BOUND_INGOT, 20],
  [COPPER, 5000],
] as const;

/**
 * The ids in action_login_reward repeat those of action_open, so a new host needs both.
 */
export default {
  action_open: [
    { id: 5501, name: "网页登录有礼" },
    { id: 5502, name: "伙伴应用登录有礼" },
    { id: 900911, name: "侧边栏有礼" },
  ],
  action_login_reward: [5501, 5502, 900911].map((actionId) => ({ actionId, isCommunity: 1, tipsAward: REWARD })),
} satisfies Content;
