import { num, pairs, table } from "../table";

/** The ranks of cultivation in the sects, with what the next one costs. */
const t = table("six_karma_rank", { key: ["rank"] }, { rank: num(), cost: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    six_karma_rank: typeof t;
  }
}
