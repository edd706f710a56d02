import type { Content } from "../table";

const COPPER = 90330001;
const BOUND_INGOT = 90240001;
const ROLE = 101;

/** A gift in the window of a function, once a day. */
export default {
  action_login_reward: [
    {
      actionId: ROLE,
      pos: [160, 1052],
      tipsAward: [
        [BOUND_INGOT, 20],
        [COPPER, 5000],
      ],
    },
  ],
} satisfies Content;
