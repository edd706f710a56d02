import { num, pairs, table } from "../table";

/** What the tips of boxes and gifts say is inside: 1 the list itself, 2 the content of a package. */
const t = table(
  "item_reward_show",
  { key: ["id"] },
  { id: num(0), type: num(1), itemRewardList: pairs(2), dropId: num(3) },
);
export default t;

declare module "../table" {
  interface Tables {
    item_reward_show: typeof t;
  }
}
