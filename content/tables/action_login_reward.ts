import { ints, num, pairs, table } from "../table";

/** What functions give once a day for logging in. */
const t = table(
  "action_login_reward",
  { key: ["actionId"] },
  {
    actionId: num(0) /** Where the gift hangs in the window; nowhere if the window has a button for it. */,
    pos: ints(1),
    isCommunity: num(2),
    tipsAward: pairs(3),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    action_login_reward: typeof t;
  }
}
