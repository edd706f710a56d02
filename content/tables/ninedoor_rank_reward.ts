import { ints, num, pairs, table } from "../table";

/** What the places in the fight with the governors' boss bring. */
const t = table(
  "ninedoor_rank_reward",
  { key: ["id"] },
  { id: num() /** [place] or [from, to] */, condition: ints(), reward: pairs() },
);
export default t;

declare module "../table" {
  interface Tables {
    ninedoor_rank_reward: typeof t;
  }
}
