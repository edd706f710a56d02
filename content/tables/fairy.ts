import { num, pairs, table, text } from "../table";

/** The kinds of escorts that players send. */
const t = table(
  "fairy",
  { key: ["id"] },
  {
    id: num(0),
    name: text(1),
    /** In ingots of both kinds. */
    price: num(2),
    quality: num(8),
    showId: num(9),
    /** How long it is under way. */
    ms: num(),
    award: pairs(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    fairy: typeof t;
  }
}
