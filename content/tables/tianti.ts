import { names, num, pairs, table, text } from "../table";

/** The grades of the ladder. */
const t = table(
  "tianti",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    /** Whoever has so much goes on to the next one. */
    score: num(2),
    daily: pairs(7),
    /** For reaching it. */
    promotion: pairs(8),
    icon: names(text(9), ["$", 100, 100]),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    tianti: typeof t;
  }
}
