import { num, pairs, table } from "../table";

/** The levels of beings of a kind (1: players): what the next one takes and what the level gives. */
const t = table("human", { key: ["aiId", "level"] }, { aiId: num(0), level: num(1), exp: num(2), attrs: pairs(3) });
export default t;

declare module "../table" {
  interface Tables {
    human: typeof t;
  }
}
