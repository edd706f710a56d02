import { ints, names, num, pairs, table, text } from "../table";

/** Secretaries: a row for each with each of her levels. */
const t = table(
  "secretary",
  { key: ["ID", "level"] },
  {
    ID: names(num(), ["resources/icon/secretary/$", 156, 220]),
    level: num(),
    name: text(),
    quality: num(),
    fighting: num(),
    /** [item, count] to leave this level. */
    items: ints(),
    attr: pairs(),
    modelId: num(),
    /** The order in which the pieces of her portrait are uncovered. */
    puzzle: ints(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    secretary: typeof t;
  }
}
