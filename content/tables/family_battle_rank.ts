import { num, pairs, table } from "../table";

/** What the finals of the league bring each member, by the place of his guild: 1, 2, 4 and 8. */
const t = table(
  "family_battle_rank",
  { key: ["rank"] },
  {
    rank: num(),
    reward: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    family_battle_rank: typeof t;
  }
}
