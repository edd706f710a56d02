import { num, pairs, table } from "../table";

/** What the places of the meeting bring: type 1 on the own server, 2 among all. */
const t = table("xiangmo_rank", { key: ["type", "rank"] }, { type: num(), rank: num(), reward: pairs() });
export default t;

declare module "../table" {
  interface Tables {
    xiangmo_rank: typeof t;
  }
}
